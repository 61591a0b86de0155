export interface OutsideCall {
  sdk: 'adjust' | 'facebook' | 'firebase' | 'sentry' | 'webinstats';
  call: string;
  args: unknown[];
}

declare global {
  /** What the browser build would have sent to outside services, in order. */
  var outsideCalls: OutsideCall[] | undefined;
}

/** For a port's browser twin: makes operations that only write their call down and resolve with `result`. */
export const recorderOf =
  (sdk: OutsideCall['sdk']) =>
  <Result = void>(call: string, result?: Result) =>
  async (...args: unknown[]) => {
    globalThis.outsideCalls ??= [];
    globalThis.outsideCalls.push({ sdk, call, args });
    return result as Result;
  };
