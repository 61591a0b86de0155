import { refusal } from '@/framework/containers/shared/ContainerError';
import { inBackground } from '@/framework/containers/shared/inBackground';
import { refuseForm } from '@/framework/containers/shared/refuseForm';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import type { RequestDescription } from '@/framework/core/http/request';
import { askAppleCredential } from '@/framework/core/platform/appleSignIn';
import { action, type Deferred } from '@/framework/core/store/types';
import { Validation } from '@/framework/core/validation';
import { appleForm } from './appleForm';
import type { FacebookResult, GoogleResult } from './records';
import { SessionActions } from './SessionActions';

/** The ways in. Each dispatch gives `true` when the shop has accepted. Only `login` waits for who it is. */
export class AuthActions extends SessionActions {
  loginSuccess = () => action('LOGIN_SUCCESS');
  loginSuccessFulfilled = () => action('LOGIN_SUCCESS_FULFILLED');
  passwordInitialState = () => action('FORGOT_PASSWORD_INITIAL_STATE');

  login = (email: string, password: string) => {
    const validation = Validation.validate({ email, password });
    if (validation) return refuseForm('FETCH_AUTH_REJECTED', validation);
    const { BASE_URL, LOGIN } = this.$urls;
    const headers = { referer: `${BASE_URL}login/?next=/` };
    return requestSteps({
      pending: action('FETCH_AUTH_PENDING'),
      request: () => this.request({ method: 'POST', url: LOGIN, data: { username: email, password }, headers }),
      receipt: true,
      fulfilled: () => [
        this.loginSuccess(),
        this.loginSuccessFulfilled(),
        inBackground('profile.fetchProfile'),
        inBackground(this.getCsrf()),
        inBackground('menu.fetchMenu'),
        this.getCurrentUserForLogin(),
      ],
      rejected: (failure) => this.rejected(refusal(failure)),
    });
  };

  facebookLogin = ({ token, error, errorMessage, isCancelled }: FacebookResult = {}) => {
    if (error) return this.giveUp(errorMessage ?? error);
    if (isCancelled || !token) return this.giveUp();
    const data = new URLSearchParams({ access_token: token }).toString();
    return this.outsideLogin({ method: 'POST', url: this.$urls.FACEBOOK_LOGIN, data });
  };

  googleLogin = ({ accessToken, status, error, isCancelled, inProgress, playServiceNotEnabled }: GoogleResult = {}) => {
    if (isCancelled || inProgress || playServiceNotEnabled) return this.giveUp();
    if (!status && error) return this.giveUp(error.message);
    return this.outsideLogin({ method: 'POST', url: this.$urls.GOOGLE_LOGIN, data: { access_token: accessToken } });
  };

  appleLogin = (): Deferred<Promise<boolean>> => async (dispatch) => {
    try {
      const credential = await askAppleCredential();
      if (!credential) return false;
      const headers = { 'content-type': 'application/x-www-form-urlencoded', 'x-requested-with': 'XMLHttpRequest' };
      return dispatch(this.outsideLogin({ method: 'POST', url: this.$urls.APPLE_LOGIN, data: appleForm(credential), headers }));
    } catch (failure) {
      return dispatch(this.giveUp(failure));
    }
  };

  zuventaLogin = ({ code, state }: { code: string; state: string }, redirectUri: string) => {
    const query = Object.entries({ code, state, redirect_uri: redirectUri })
      .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
      .join('&');
    return this.outsideLogin({ url: `${this.$urls.ZUVENTA_LOGIN}?${query}` });
  };

  setPasswordForm = ({ email }: { email: string }) =>
    this.postForm({
      url: this.$urls.PASSWORD_RESET,
      form: { email },
      validation: Validation.validate({ email }),
      pending: 'PASSWORD_FORM_PENDING',
      fulfilled: (reponse) => action('SET_PASSWORD_FORM', { reponse }),
      rejected: 'PASSWORD_FORM_REJECTED',
    });

  /** Exchanges a provider's token for a shop session. */
  private outsideLogin({ headers, ...description }: RequestDescription) {
    const referer = this.$urls.BASE_URL + this.$urls.CURRENT_USER;
    return requestSteps({
      pending: action('FETCH_AUTH_PENDING'),
      request: () => this.request({ ...description, headers: { ...headers, referer } }),
      receipt: true,
      fulfilled: () => [inBackground(this.getCurrentUserForLogin()), inBackground(this.getCsrf())],
      rejected: this.rejected,
    });
  }

  /** The other service gave nothing to sign in with. Without an error, the shopper has changed their mind. */
  private giveUp(error?: unknown): Deferred<Promise<boolean>> {
    return async (dispatch) => {
      if (error) dispatch(this.rejected(error));
      return false;
    };
  }
}
