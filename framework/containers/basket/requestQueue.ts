import { isOutcomeUnknown } from '@/framework/containers/shared/failures';
import { type Next, type RequestSteps, requestSteps } from '@/framework/containers/shared/requestSteps';
import { sameShopper } from '@/framework/core/store/shopper';
import type { Deferred } from '@/framework/core/store/types';

interface Change extends RequestSteps {
  /** Dispatched at once: all other steps wait until it is this change's turn. None may await a fetch, which waits for this. */
  spinner?: Next;
}

/** A change that gets no response keeps the basket from the shopper no longer than this. */
const FETCH_WAIT = 5000;

const waitFor = async (changes?: Promise<unknown>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  await Promise.race([changes, new Promise((resolve) => (timer = setTimeout(resolve, FETCH_WAIT)))]);
  clearTimeout(timer);
};

/**
 * Changes go to the shop one at a time, in the order in which they were asked for: each response then shows one change more
 * than the last. Where a response was lost, a `look` at the basket takes its place. A fetch waits for the changes before it, but
 * nothing waits for a fetch: one that was overtaken may have read an older basket, and starts over.
 */
export const requestQueue = (look: () => Deferred<unknown>) => {
  let asked = 0;
  /** Whatever was asked for before this one can only bring an older basket. */
  let latest = 0;
  let lastChange: { isSameShopper: () => boolean; end: Promise<unknown> } | undefined;
  /** What a shopper has left behind holds up nobody. */
  const earlierChanges = () => (lastChange?.isSameShopper() ? lastChange.end : undefined);

  const fetch = async <Response>(send: () => Promise<Response>): Promise<Response> => {
    const mine = ++asked;
    await waitFor(earlierChanges());
    const response = await send();
    if (mine < latest) return fetch(send);
    latest = mine;
    return response;
  };

  const change =
    ({ spinner, pending, rejected, ...steps }: Change): Deferred<Promise<boolean>> =>
    (dispatch) => {
      latest = ++asked;
      const earlier = earlierChanges();
      let isUnclear = false;
      const changing = dispatch(
        requestSteps({
          ...steps,
          personal: true,
          pending: [spinner, () => earlier, pending].flat(),
          rejected: (failure) => {
            isUnclear = isOutcomeUnknown(failure);
            return rejected(failure);
          },
        }),
      );
      // It may have been carried out all the same, and a second try would double it.
      const end = changing.then(() => isUnclear && dispatch(look())).catch(() => {});
      lastChange = { isSameShopper: sameShopper(), end };
      return changing;
    };

  return { fetch, change };
};
