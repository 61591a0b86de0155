import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, storeState } from '@/framework/core/store/hooks';
import { shopperOf } from '@/framework/core/store/shopper';
import type { Failure, Request } from './request';
import { isShopUrl, shopUrl } from './shopUrl';

const isSignedIn = () => ServiceContainer.has('store') && shopperOf(storeState()) !== undefined;

/**
 * A 401 while a user is held may mean that the session has expired. The failure waits for that answer: a shopper who is
 * signed out by it gets no message about a request of the old session.
 */
export const watchSession =
  (request: Request): Request =>
  async (description) => {
    try {
      return await request(description);
    } catch (failure) {
      const isUnauthorized = (failure as Failure).response?.status === 401 && isShopUrl(shopUrl(description.url));
      const isUserRequest = description.url === ServiceContainer.get('integrationMaps').urls.CURRENT_USER;
      if (isUnauthorized && !isUserRequest && isSignedIn()) await actionsOf('auth').checkSession();
      throw failure;
    }
  };
