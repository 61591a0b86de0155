import type { AuthorizationResult } from './authorization';

type Port = typeof import('./authorization');

const POLL_INTERVAL = 100;

const randomState = () => [...crypto.getRandomValues(new Uint32Array(4))].map((part) => part.toString(36)).join('');

/** Nothing while the window shows a page of another origin. */
const urlOf = (popup: Window) => {
  try {
    return new URL(popup.location.href);
  } catch {
    return undefined;
  }
};

/** The query that the window is redirected with, or nothing if the shopper closes it first. */
const waitForRedirect = async (popup: Window, redirectUri: string) => {
  while (!popup.closed) {
    const url = urlOf(popup);
    if (url && url.origin + url.pathname === redirectUri) {
      popup.close();
      return Object.fromEntries(url.searchParams);
    }
    await new Promise((resolve) => setTimeout(resolve, POLL_INTERVAL));
  }
  return undefined;
};

/** A browser can't follow the app's scheme: the provider's page opens in a window, and returns to the same path on this origin. */
export const createAuthorizationRequest: Port['createAuthorizationRequest'] = (authorizationEndpoint, config) => {
  const state = randomState();
  const redirectUri = config.redirectUri.replace(/^[^:]+:\/\//, `${location.origin}/`);
  const query = new URLSearchParams({ response_type: 'code', client_id: config.clientId, redirect_uri: redirectUri, state });
  if (config.scopes.length) query.set('scope', config.scopes.join(' '));

  let popup: Window | null = null;
  const prompt = async (): Promise<AuthorizationResult> => {
    if (popup && !popup.closed) {
      popup.focus();
      return { type: 'locked' };
    }
    popup = window.open(`${authorizationEndpoint}?${query}`, '_blank', 'popup,width=390,height=700');
    if (!popup) return { type: 'cancel' };
    const params = await waitForRedirect(popup, redirectUri);
    if (!params) return { type: 'dismiss' };
    return params.state === state && !params.error ? { type: 'success', params } : { type: 'error' };
  };
  return { state, redirectUri, prompt };
};
