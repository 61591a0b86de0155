import { randomBytes } from 'node:crypto';
import { type Run, shopState } from '@/shop/state';
import type { Language } from '@/shop/values/text';

export interface Session {
  readonly id: string;
  readonly userPk: number | null;
  /** What the visitor chose, if anything. */
  language?: Language;
}

/** By the value of their cookie. */
export const sessions = shopState(() => new Map<string, Session>());

export const randomKey = () => randomBytes(16).toString('hex');

export const newSession = (userPk: number | null, language?: Language): Session => ({ id: randomKey(), userPk, language });

/** Each old cookie leads to one successor, so that requests which a client sends side by side agree on it. */
export const expireSessions = (run: Run) => {
  for (const [id, { language }] of [...sessions(run)]) {
    const successor = newSession(null, language);
    sessions(run).set(id, successor).set(successor.id, successor);
  }
};
