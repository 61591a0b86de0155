/*
 * Plays the sign-in service of an outside provider by the authorization code flow. The authorize
 * page asks for consent; on agreement a fresh code is stored with the callback and state of the
 * request and sent back through the redirect. Later redeemCode looks the code up and compares the
 * same two values. The stored codes belong to one run, so a code from one run is unknown in
 * another.
 */
import { AYSE } from '@/shop/account/users';
import { HOME } from '@/shop/addresses/knownAddresses';
import type { Context } from '@/shop/http/context';
import { refusal } from '@/shop/http/errors';
import { redirect } from '@/shop/http/reply';
import type { Routes } from '@/shop/http/router';
import { html } from '@/shop/pages/html';
import { SHOP_NAME } from '@/shop/pages/layout';
import { randomKey } from '@/shop/session/sessions';
import { type Run, shopState } from '@/shop/state';
import { t } from '@/shop/values/text';
import { hasAgreed, outsidePage, yesOrNo } from './outsidePage';

/** The one person whom the stand-in knows. */
export const ZUVENTA_MEMBER = { ...AYSE, address: HOME };

const APP_CALLBACK = 'dozovarare://zuventa/mobile/login/callback/';
const BROWSER_CALLBACK = '/zuventa/mobile/login/callback/';
const TITLE = t('Zuventa ile giriş', 'Sign in with Zuventa');

/** By the code that was given for them. */
const granted = shopState(() => new Map<string, { callback: string; state: string }>());

/** A code works once, and only with the values of the request that it was given for. */
export const redeemCode = (run: Run, query: URLSearchParams) => {
  const code = query.get('code') ?? '';
  const request = granted(run).get(code);
  // The code is removed before the comparison, so an attempt with a wrong redirect_uri or state
  // uses it up too.
  granted(run).delete(code);
  // For an unknown code the left side is undefined, while a missing redirect_uri is null. The
  // strict comparison keeps these apart, so the result is false and request.state is never read
  // from undefined.
  return request?.callback === query.get('redirect_uri') && request.state === query.get('state');
};

/**
 * Validates the query for both authorize routes and returns the two values that a code is bound
 * to.
 */
const requestOf = ({ query, origin, allowedOrigins }: Context) => {
  // Accepted callbacks are the app's own scheme and the browser path on the present origin or an
  // allowed one.
  const callbacks = [APP_CALLBACK, ...[origin, ...allowedOrigins].map((allowed) => allowed + BROWSER_CALLBACK)];
  // The whole address has to be equal, so a callback without its last slash or with a query added
  // is refused.
  const callback = callbacks.find((known) => known === query.get('redirect_uri'));
  const state = query.get('state');
  if (!callback || !state || query.get('response_type') !== 'code' || !query.get('client_id'))
    throw refusal(t('Giriş isteği geçersiz.', 'The sign-in request is not valid.'));
  return { callback, state };
};

export const zuventaSignInRoutes: Routes = {
  'GET /__demo/outside/zuventa/oauth/authorize': (context) => {
    // Called only for its check: a request that is not valid is refused before the consent page is
    // built.
    requestOf(context);
    const { firstName, lastName, email } = ZUVENTA_MEMBER;
    return outsidePage(context, 'Zuventa', TITLE, [
      html`<p>${SHOP_NAME} ${t('adınızı ve e-posta adresinizi görmek istiyor.', 'would like to see your name and e-mail address.')}</p>
<p class="card"><b>${firstName} ${lastName}</b><br><span class="muted">${email}</span></p>`,
      yesOrNo(t('İzin Ver', 'Allow'), t('Vazgeç', 'Cancel')),
    ]);
  },

  'POST /__demo/outside/zuventa/oauth/authorize': (context) => {
    // The form posts to the page's own address, so the query is still there and is validated
    // again.
    const { callback, state } = requestOf(context);
    // Declining also returns to the callback, with the state, so that the app can match the answer
    // to its request. No code is stored.
    if (!hasAgreed(context)) return redirect(`${callback}?${new URLSearchParams({ error: 'access_denied', state })}`);
    const code = randomKey();
    // The code has to be stored before the redirect, because the receiver may redeem it as soon as
    // it arrives.
    granted(context.run).set(code, { callback, state });
    return redirect(`${callback}?${new URLSearchParams({ code, state })}`);
  },

  // The app in a browser reads the answer from this page's address.
  [`GET ${BROWSER_CALLBACK}`]: (context: Context) =>
    outsidePage(context, 'Zuventa', TITLE, html`<p>${t('Uygulamaya dönebilirsiniz.', 'You can return to the app.')}</p>`),
};
