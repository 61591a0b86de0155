import { secretStore } from '@/framework/core/deviceStore';

/** The session itself travels in the platform's cookie jar. These two pieces, "name=value", feed the token header. */
const held = { csrf: '', session: '' };

/** Keeps the token and the session that a cookie text holds; what it lacks stays as it was. */
export const setConfig = (cookies: string) => {
  for (const piece of cookies.split(/[;,]/)) {
    if (piece.includes('csrftoken')) held.csrf = piece;
    else if (piece.includes('osessionid')) held.session = piece;
  }
};

export const getCookie = () =>
  ['ajs_group_id=null', held.csrf, held.session].flatMap((piece) => (piece ? `${piece};` : [])).join(' ');

export const csrfToken = () => held.csrf.split('=')[1];

export const keepCookies = (cookies: string) => {
  setConfig(cookies);
  void secretStore.set('cookie', getCookie());
};

export const restoreCookies = async () => setConfig((await secretStore.get('cookie')) ?? '');
