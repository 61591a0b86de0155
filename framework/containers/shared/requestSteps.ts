import { reportFault } from '@/framework/core/faults';
import { type Failure, type Json, readable, type ShopResponse } from '@/framework/core/http/request';
import type { Newest } from '@/framework/core/newest';
import { sameShopper } from '@/framework/core/store/shopper';
import type { Action, Deferred } from '@/framework/core/store/types';
import { CODE_WANTED } from './smsCode';

export type Next = Action | Deferred<unknown> | false | undefined;

export interface Validity {
  /** The response is stale, and dropped, once a later request of the same `newest` has started. */
  only?: Newest;
  /** The response is stale, and dropped, once the shopper who sent the request has signed out. */
  personal?: boolean;
}

/** Returns a check that is false once the response is stale. */
export const trackRequest = ({ only, personal }: Validity) => {
  const isNewest = only?.() ?? (() => true);
  const isSameShopper = sameShopper();
  return () => isNewest() && (!personal || isSameShopper());
};

export interface RequestSteps extends Validity {
  /** Dispatched before the request, which waits for the async ones. */
  pending?: Next | Next[];
  request: () => Promise<ShopResponse>;
  /** The actions to dispatch for the response, in order. Each async one is awaited before the next. */
  fulfilled: (body: Json, status: number) => Next | Next[];
  rejected: (failure: Failure) => Next | Next[];
  /** Asked after a failure: has the shop carried the write out all the same? Then it counts as fulfilled, with an empty body. */
  wasDone?: (failure: Failure) => Promise<boolean>;
  /** The response only confirms a write. It may be empty, but a web page in its place means that the shop was never reached. */
  receipt?: boolean;
  /** Any 2xx is a success, whatever its body. Without this or `receipt`, a body that isn't JSON fails the request. */
  ignoresBody?: boolean;
  /** A 202 asks for an SMS code by its status alone, so its body isn't read. */
  mayWantCode?: boolean;
}

/**
 * The thunk behind nearly every request. It never throws: a failure is an action too, and the dispatch resolves to `false`,
 * so that a caller can stop there.
 */
export const requestSteps =
  ({
    pending,
    request,
    fulfilled,
    rejected,
    wasDone,
    receipt,
    ignoresBody,
    mayWantCode,
    ...validity
  }: RequestSteps): Deferred<Promise<boolean>> =>
  async (dispatch) => {
    const counts = trackRequest(validity);
    const run = async (next: Next | Next[]) => {
      for (const step of [next].flat()) {
        const running = step && dispatch(step as Deferred<unknown>);
        if (!running) continue;
        await running;
        if (!counts()) return;
      }
    };
    await run(pending);
    if (!counts()) return false;
    try {
      const response = await request();
      if (!counts()) return false;
      const skipsBody = ignoresBody || (mayWantCode && response.status === CODE_WANTED);
      await run(fulfilled(skipsBody ? undefined : readable(response, receipt).data, response.status));
      return true;
    } catch (failure) {
      reportFault(failure);
      const isDone = counts() && (await wasDone?.(failure as Failure)) === true;
      if (!counts()) return false;
      await run(isDone ? fulfilled({}, 200) : rejected(failure as Failure));
      return isDone;
    }
  };
