import type { Session } from './session/sessions';

/** One life of one shop, from its start or reset on. All that can change hangs on it and ends with it. */
export interface Run {
  startedAt: Date;
}

const keptFor = <Owner extends object, Value>(create: (owner: Owner) => Value) => {
  const values = new WeakMap<Owner, Value>();
  return (owner: Owner) => {
    const value = values.get(owner) ?? create(owner);
    values.set(owner, value);
    return value;
  };
};

/** Data that each shop has for itself, made at their first use: `const orders = shopState(() => …)`, then `orders(run)`. */
export const shopState = <Value extends object>(create: (run: Run) => Value) => keptFor(create);

/** Data that each session has for itself. Signing in or out starts a new session. */
export const sessionState = <Value extends object>(create: (session: Session) => Value) => keptFor(create);
