import { type Answer, type Failure, type Json, readable } from '@/framework/core/request';
import { shopperOf } from '@/framework/core/store/shopper';
import type { Action, Deferred } from '@/framework/core/store/types';
import type { Newest } from './newest';

type Next = Action | Deferred<unknown> | false | undefined;

interface RequestSteps {
  /** Said before the request leaves. */
  pending?: Next | Next[];
  request: () => Promise<Answer>;
  /**
   * What follows from the answer, in this order. A step that takes its time holds up the next one.
   * Without a parameter it doesn't read the body, and an empty answer will do.
   */
  fulfilled: (body: Json) => Next | Next[];
  rejected: (failure: Failure) => Next | Next[];
  /** Nothing follows from a request that a later one of the same `newest` has replaced. */
  only?: Newest;
  /** Nothing follows from it once the shopper who asked has left. */
  personal?: boolean;
}

/**
 * The road of nearly every request. It never throws: a failure is an action too, and the dispatch gives `false`,
 * so that whoever waits for it doesn't go on as if all were well.
 */
export const requestSteps =
  ({ pending, request, fulfilled, rejected, only, personal }: RequestSteps): Deferred<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isNewest = only?.() ?? (() => true);
    const asker = personal && shopperOf(getState());
    const counts = () => isNewest() && (!asker || asker === shopperOf(getState()));

    const run = async (next: Next | Next[]) => {
      for (const step of [next].flat()) {
        const running = step && dispatch(step as Deferred<unknown>);
        if (running) await running;
      }
    };
    await run(pending);
    try {
      const answer = await request();
      if (!counts()) return false;
      await run(fulfilled(fulfilled.length ? readable(answer).data : undefined));
      return true;
    } catch (failure) {
      if (counts()) await run(rejected(failure as Failure));
      return false;
    }
  };
