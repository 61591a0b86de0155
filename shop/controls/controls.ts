import { expireSessions } from '@/shop/session/sessions';
import { type Run, shopState } from '@/shop/state';
import { type ArrangedResponse, type Delay, type Failure, type RequestFilter, Traffic } from './traffic';

export const traffic = shopState(() => new Traffic());

/** What a test can do to a shop. `currentRun` gives all of the shop's state, so a reset only has to begin a new run. */
export const createControls = () => {
  let run: Run = { startedAt: new Date() };
  return {
    currentRun: () => run,
    controls: {
      /** Oldest first, with secrets masked. */
      requests: (filter?: RequestFilter) => traffic(run).requests(filter),
      clearRequests: () => traffic(run).clearRequests(),
      /** Matching answers wait so long, until `{ ms: 0 }`. */
      delay: (delay: Delay) => traffic(run).delay(delay),
      /** The next matching requests change nothing and get this answer. */
      fail: (failure: Failure) => traffic(run).fail(failure),
      /** The next matching request is dealt with, but its response is lost on the way. */
      lose: (filter: RequestFilter) => traffic(run).fail({ ...filter, drop: true, isCarriedOut: true }),
      /** The next matching requests get this response in place of the shop's own. */
      respond: (response: ArrangedResponse) => traffic(run).fail({ status: 200, ...response }),
      /** The next matching request is dealt with at once, but its answer waits until the returned function is called. */
      hold: (filter: RequestFilter = {}) => traffic(run).hold(filter),
      expireSessions: () => expireSessions(run),
      reset: () => {
        run = { startedAt: new Date() };
      },
    },
  };
};

export type Controls = ReturnType<typeof createControls>['controls'];
