import type { IncomingHttpHeaders } from 'node:http';
import type { Body } from '@/shop/http/body';
import type { Run } from '@/shop/state';
import { LANGUAGES, type Language } from '@/shop/values/text';
import { newSession, randomKey, type Session, sessions } from './sessions';

/** The forms of the shop's own pages can't send a header; they carry the token in this field. */
export const TOKEN_FIELD = 'csrf_token';

const cookie = ({ cookie = '' }: IncomingHttpHeaders, name: string) =>
  new RegExp(`(?:^|; *)${name}=([A-Za-z0-9]+)(?:;|$)`).exec(cookie)?.[1];

/** Session and anti-forgery token of one request: what came with it, and what its answer must set. */
export class Visit {
  session: Session;
  private token: string;
  private setsToken = false;
  private readonly sent: { id?: string; token?: string };

  constructor(
    private readonly run: Run,
    private readonly headers: IncomingHttpHeaders,
  ) {
    this.sent = { id: cookie(headers, 'osessionid'), token: cookie(headers, 'csrftoken') };
    this.session = sessions(run).get(this.sent.id ?? '') ?? newSession(null);
    this.token = this.sent.token ?? randomKey();
  }

  language(): Language {
    const wishes = (this.headers['accept-language'] ?? '').toLowerCase().split(',');
    const known = wishes.flatMap((wish) => LANGUAGES.filter((language) => wish.trim().split(/[-_;]/)[0] === language));
    return this.session.language ?? known[0] ?? 'tr';
  }

  /** Whoever is shown the token also gets its cookie. */
  issueToken() {
    this.setsToken = true;
    return this.token;
  }

  hasToken({ format, values }: Body) {
    const given = this.headers['x-csrftoken'] ?? (format === 'form' ? values?.[TOKEN_FIELD] : undefined);
    return this.sent.token !== undefined && given === this.sent.token;
  }

  signIn(userPk: number) {
    this.replaceSession(userPk);
    this.token = randomKey();
    this.setsToken = true;
  }

  signOut() {
    this.replaceSession(null);
  }

  /** Keeps the session and gives the cookies that the client doesn't have yet. */
  close(isSecure: boolean) {
    const { id } = this.session;
    if (!sessions(this.run).has(id)) sessions(this.run).set(id, this.session);
    const attributes = `Path=/; SameSite=Lax${isSecure ? '; Secure' : ''}`;
    return [
      id !== this.sent.id && `osessionid=${id}; ${attributes}; HttpOnly; Max-Age=2592000`,
      this.setsToken && `csrftoken=${this.token}; ${attributes}; Max-Age=31449600`,
    ].filter((line) => line !== false);
  }

  private replaceSession(userPk: number | null) {
    const { id, language } = this.session;
    // The old cookie stays known, as an empty guest's: a request still under way with it must not set a third one.
    sessions(this.run).set(id, { id, userPk: null, language });
    this.session = newSession(userPk, language);
  }
}
