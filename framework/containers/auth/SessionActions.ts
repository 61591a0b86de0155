import { FormActions } from '@/framework/containers/shared/FormActions';
import { isOutcomeUnknown, shopWords } from '@/framework/containers/shared/failures';
import { inBackground } from '@/framework/containers/shared/inBackground';
import { type Next, type RequestSteps, requestSteps } from '@/framework/containers/shared/requestSteps';
import { openFailureSnackBar } from '@/framework/core/actions/snackBar';
import { type Failure, isTurnedAway, isWebPage } from '@/framework/core/http/request';
import { newest } from '@/framework/core/newest';
import { sameShopper } from '@/framework/core/store/shopper';
import { action, type Deferred } from '@/framework/core/store/types';

const unanswered = action('FETCH_CURRENT_USER_UNANSWERED');
const isGuest = (failure: Failure) => isTurnedAway(failure) && !isWebPage(failure);

/** The session as it is: its token, whose it is, and its end. */
export class SessionActions extends FormActions {
  private readonly userRequests = newest();
  private sessionCheck?: Promise<boolean>;

  currentUserFulfilled = (data: unknown) => action('FETCH_CURRENT_USER_FULFILLED_FOR_INDEX', { data });
  currentUserFulfilledLogin = (data: unknown) => action('FETCH_CURRENT_USER_FULFILLED_FOR_LOGIN', { data });
  rejected = (error: unknown) => action('FETCH_AUTH_REJECTED', { error });
  clearAuthState = () => action('CLEAR_AUTH_STATE');

  /** The token comes as a cookie, which the request client keeps. */
  getCsrf = () =>
    requestSteps({
      request: () => this.request({ url: this.$urls.CSRF }),
      ignoresBody: true,
      fulfilled: () => [],
      rejected: this.rejected,
    });

  getCurrentUser = () => this.loadUser(inBackground('basket.fetchBasket'));

  retryCurrentUser = (): Deferred<void> => (dispatch, getState) => {
    if (getState().auth.isUserUnknown) void dispatch(this.getCurrentUser());
  };

  /** Finds out whether the session still holds, after a 401 or 403. One check serves all the requests that fail together. */
  checkSession = (): Deferred<Promise<boolean>> => (dispatch) => {
    this.sessionCheck ??= dispatch(this.loadUser()).finally(() => {
      this.sessionCheck = undefined;
    });
    return this.sessionCheck;
  };

  /** The response to a request from before a sign-in or sign-up would name the guest again. */
  dropCurrentUserRequest = (): Deferred<void> => () => void this.userRequests();

  getCurrentUserForLogin = () =>
    requestSteps({
      pending: this.dropCurrentUserRequest(),
      request: () => this.request({ url: this.$urls.CURRENT_USER }),
      fulfilled: (body) => [this.currentUserFulfilledLogin(body), inBackground('basket.fetchBasket')],
      rejected: (failure) => [this.rejected(failure), this.currentUserFulfilled({}), !isGuest(failure) && unanswered],
    });

  logOut = () =>
    this.endSession((failure) => [
      // The session may have ended, and only the response been lost.
      isOutcomeUnknown(failure) && this.checkSession(),
      action('LOGOUT_REJECTED'),
      (dispatch, getState) => {
        if (getState().auth.auth.user) dispatch(openFailureSnackBar(shopWords(failure)));
      },
    ]);

  /** For a cancelled membership: the app forgets the user even if the request fails. */
  forceLogOut = () => this.endSession(() => this.signedOut());

  /** A bad connection signs nobody out: only the shop can say that the session has ended. */
  private loadUser(pending?: Next): Deferred<Promise<boolean>> {
    return (dispatch, getState) => {
      const isSameShopper = sameShopper();
      // The basket in the store was the former shopper's, and has gone with them.
      const hold =
        (body: unknown): Deferred<void> =>
        () => {
          dispatch(this.currentUserFulfilled(body));
          if (!isSameShopper()) dispatch(inBackground('basket.fetchBasket'));
        };
      return dispatch(
        requestSteps({
          pending,
          request: () => this.request({ url: this.$urls.CURRENT_USER }),
          fulfilled: hold,
          rejected: (failure) => (isGuest(failure) ? hold({}) : [!getState().auth.auth.user && hold({}), unanswered]),
          only: this.userRequests,
          personal: true,
        }),
      );
    };
  }

  private endSession(rejected: RequestSteps['rejected']) {
    return requestSteps({
      pending: action('LOGOUT_PENDING'),
      request: () =>
        this.request({ method: 'POST', url: this.$urls.LOGOUT, data: {}, headers: { referer: this.$urls.BASE_URL } }),
      receipt: true,
      fulfilled: () => this.signedOut(),
      rejected,
    });
  }

  private signedOut(): Next[] {
    return [
      this.clearAuthState(),
      inBackground('basket.cleanBasket'),
      inBackground('basket.fetchBasket'),
      inBackground('menu.fetchMenu'),
    ];
  }
}
