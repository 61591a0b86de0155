export interface OutsideCall {
  sdk: 'adjust' | 'facebook' | 'firebase' | 'sentry' | 'webinstats';
  call: string;
  args: unknown[];
}

declare global {
  /** What the browser build would have sent to outside services, in order. */
  var outsideCalls: OutsideCall[] | undefined;
}

/** A port's browser twin: an operation that isn't among its `own` only writes its call down. */
export const recorded = <Port extends object>(sdk: OutsideCall['sdk'], own: Partial<Port> = {}) =>
  new Proxy(own as Port, {
    get: (port, call: string & keyof Port) =>
      port[call] ??
      (async (...args: unknown[]) => {
        globalThis.outsideCalls ??= [];
        globalThis.outsideCalls.push({ sdk, call, args });
      }),
  });
