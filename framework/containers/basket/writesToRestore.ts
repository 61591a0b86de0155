import type { RequestDescription } from '@/framework/core/http/request';
import type { Basket } from './records';

type Write = Pick<RequestDescription, 'method' | 'data'>;

const lineOf = ({ products }: Partial<Basket>, product: number) => products?.find(({ pk }) => pk === product);

/** The writes that give the basket `held` back what it lacks of the `former` one, and rid it of the product that was tried. */
export const writesToRestore = (former: Partial<Basket>, held: Partial<Basket>, tried: number): Write[] => {
  const writes = (former.products ?? []).flatMap(({ pk: product, quantity, basketItem: { giftNote } }): Write[] => {
    const line = lineOf(held, product);
    const add = { method: 'POST', data: { product, quantity } } as const;
    const correct = { method: 'PUT', data: { product, quantity, attributes: { gift_note: giftNote } } } as const;
    if (!line) return giftNote ? [add, correct] : [add];
    return line.quantity === quantity && line.basketItem.giftNote === giftNote ? [] : [correct];
  });
  if (lineOf(held, tried) && !lineOf(former, tried)) writes.push({ method: 'PUT', data: { product: tried, quantity: 0 } });
  const { voucherCode } = former;
  // Last, since it may want a basket of a certain value.
  if (voucherCode && voucherCode !== held.voucherCode)
    writes.push({ method: 'PATCH', data: new URLSearchParams({ voucher_code: voucherCode }) });
  return writes;
};
