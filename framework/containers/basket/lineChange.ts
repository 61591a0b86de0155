import { action, type Deferred, type State } from '@/framework/core/store/types';
import type { LineChange } from './records';

export interface RequestedChange {
  pk: number;
  quantity: number;
  /** The quantity comes on top of the line's own; otherwise it replaces it. */
  isAdded?: boolean;
}

const lineOf = ({ basket }: State, pk: number) => basket.basket.products?.find((line) => line.pk === pk);

/** Tells analytics of one change alone, for when responses are out of turn and the basket shows several at once. */
export const reportLineChange =
  ({ pk, quantity, isAdded }: RequestedChange, atRequest: State): Deferred<void> =>
  (dispatch, getState) => {
    const earlier = lineOf(atRequest, pk);
    const line = lineOf(getState(), pk) ?? earlier;
    const from = earlier?.quantity ?? 0;
    const lineChange: LineChange | undefined = line && { line, from, to: isAdded ? from + quantity : quantity };
    dispatch(action('BASKET_CHANGED_OUT_OF_TURN', { data: { lineChange } }));
  };
