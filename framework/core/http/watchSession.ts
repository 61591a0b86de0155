import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, storeState } from '@/framework/core/store/hooks';
import { shopperOf } from '@/framework/core/store/shopper';
import { type Failure, isTurnedAway, type Request } from './request';
import { isShopUrl, shopUrl } from './shopUrl';

const isSignedIn = () => ServiceContainer.has('store') && shopperOf(storeState()) !== undefined;

/**
 * A 401 or 403 while a user is held may mean that the session has expired. The failure waits for that answer: a shopper
 * who is signed out by it gets no message about a request of the old session.
 */
export const watchSession =
  (request: Request): Request =>
  async (description) => {
    try {
      return await request(description);
    } catch (failure) {
      const isRefused = isTurnedAway(failure as Failure) && isShopUrl(shopUrl(description.url));
      const isUserRequest = description.url === ServiceContainer.get('integrationMaps').urls.CURRENT_USER;
      if (isRefused && !isUserRequest && isSignedIn()) await actionsOf('auth').checkSession();
      throw failure;
    }
  };
