import type { RequestDescription } from '@/framework/core/http/request';
import type { Basket } from './records';

type Write = Pick<RequestDescription, 'method' | 'data'>;

/** The writes that turn the basket `held` into the `former` one. */
export const writesToRestore = (former: Partial<Basket>, held: Partial<Basket>): Write[] => {
  const restored = (former.products ?? []).flatMap(({ pk: product, quantity, basketItem: { giftNote } }): Write[] => {
    const line = held.products?.find(({ pk }) => pk === product);
    const add = { method: 'POST', data: { product, quantity } } as const;
    const correct = { method: 'PUT', data: { product, quantity, attributes: { gift_note: giftNote } } } as const;
    if (!line) return giftNote ? [add, correct] : [add];
    return line.quantity === quantity && line.basketItem.giftNote === giftNote ? [] : [correct];
  });
  const removed = (held.products ?? [])
    .filter(({ pk }) => !former.products?.some((line) => line.pk === pk))
    .map(({ pk }): Write => ({ method: 'PUT', data: { product: pk, quantity: 0 } }));
  const lines = [...restored, ...removed];
  const { voucherCode } = former;
  if (!voucherCode || voucherCode === held.voucherCode) return lines;
  // Last, since it may want a basket of a certain value.
  return [...lines, { method: 'PATCH', data: new URLSearchParams({ voucher_code: voucherCode }) }];
};
