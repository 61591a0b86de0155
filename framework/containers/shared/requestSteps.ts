import { reportFault } from '@/framework/core/faults';
import { type Answer, type Failure, type Json, readable } from '@/framework/core/http/request';
import { sameShopper } from '@/framework/core/store/shopper';
import type { Action, Deferred } from '@/framework/core/store/types';
import type { Newest } from './newest';
import { CODE_WANTED } from './smsCode';

export type Next = Action | Deferred<unknown> | false | undefined;

export interface Validity {
  /** Nothing follows from a request that a later one of the same `newest` has replaced. */
  only?: Newest;
  /** Nothing follows from it once the shopper who asked has left. */
  personal?: boolean;
}

/** Begins a question. What it gives back says whether its answer still counts. */
export const beginQuestion = ({ only, personal }: Validity) => {
  const isNewest = only?.() ?? (() => true);
  const isSameShopper = sameShopper();
  return () => isNewest() && (!personal || isSameShopper());
};

export interface RequestSteps extends Validity {
  /** Said before the request leaves. */
  pending?: Next | Next[];
  request: () => Promise<Answer>;
  /** What follows from the response, in this order. A step that takes its time holds up the next one. */
  fulfilled: (body: Json, status: number) => Next | Next[];
  rejected: (failure: Failure) => Next | Next[];
  /** The answer only confirms a write. It may be empty, but a web page in its place means that the shop was never reached. */
  receipt?: boolean;
  /** Any 2xx is a success, whatever its body. Without this or `receipt`, a body that isn't JSON fails the request. */
  ignoresBody?: boolean;
  /** A 202 asks for an SMS code by its status alone, so its body isn't read. */
  mayWantCode?: boolean;
}

/**
 * The road of nearly every request. It never throws: a failure is an action too, and the dispatch gives `false`,
 * so that whoever waits for it doesn't go on as if all were well.
 */
export const requestSteps =
  ({
    pending,
    request,
    fulfilled,
    rejected,
    receipt,
    ignoresBody,
    mayWantCode,
    ...validity
  }: RequestSteps): Deferred<Promise<boolean>> =>
  async (dispatch) => {
    const counts = beginQuestion(validity);
    const run = async (next: Next | Next[]) => {
      for (const step of [next].flat()) {
        const running = step && dispatch(step as Deferred<unknown>);
        if (!running) continue;
        await running;
        if (!counts()) return;
      }
    };
    await run(pending);
    try {
      const answer = await request();
      if (!counts()) return false;
      const skipsBody = ignoresBody || (mayWantCode && answer.status === CODE_WANTED);
      await run(fulfilled(skipsBody ? undefined : readable(answer, receipt).data, answer.status));
      return true;
    } catch (failure) {
      reportFault(failure);
      if (counts()) await run(rejected(failure as Failure));
      return false;
    }
  };
