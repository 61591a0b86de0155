/*
 * Keeps the baskets of a run of the shop and changes their lines. basketOf finds or creates the
 * basket, and the other functions work on the object it returned, in place. Products go in and out
 * through setLine, which moveBasket also uses. The two obstacle functions change nothing: they
 * give a reason in both languages, or false if the purchase can go ahead. setLine asks neither
 * them nor the stock.
 */
import type { Product } from '@/shop/catalogue/product';
import { stockOf } from '@/shop/catalogue/stock';
import type { Session } from '@/shop/session/sessions';
import { type Run, shopState } from '@/shop/state';
import { inBoth, t } from '@/shop/values/text';
import type { Voucher } from './vouchers';

export interface Line {
  id: number;
  product: Product;
  quantity: number;
  giftNote: string;
}

export interface Basket {
  pk: number;
  lines: Line[];
  voucher?: Voucher;
}

export const EMPTY_BASKET = t('Sepetiniz boş.', 'Your basket is empty.');

/**
 * The key is the account's number or the session object itself, so a guest's basket is found by
 * the identity of that object; a copy of the session would get a new basket.
 */
const baskets = shopState(() => ({ byOwner: new Map<number | Session, Basket>(), nextLineId: 441 }));

/** A user's basket stays with the account, a guest's with the session. */
export const basketOf = (run: Run, session: Session) => {
  const { byOwner } = baskets(run);
  const owner = session.userPk ?? session;
  // The first basket gets 90210, the second 90211. The numbers stay distinct only while no entry
  // is deleted from the map.
  const basket = byOwner.get(owner) ?? { pk: 90210 + byOwner.size, lines: [] };
  byOwner.set(owner, basket);
  return basket;
};

export const lineOf = (basket: Basket, productPk: number | undefined) =>
  basket.lines.find(({ product }) => product.pk === productPk);

export const setLine = (run: Run, basket: Basket, product: Product, change: Partial<Pick<Line, 'quantity' | 'giftNote'>>) => {
  const line = lineOf(basket, product.pk);
  // A known line is changed in place and keeps its id and position. A new one starts with one
  // piece and no note, unless the change says otherwise.
  if (line) Object.assign(line, change);
  else basket.lines.push({ id: baskets(run).nextLineId++, product, quantity: 1, giftNote: '', ...change });
  // This is how a product is removed: a quantity of zero or less drops its line.
  basket.lines = basket.lines.filter(({ quantity }) => quantity > 0);
};

export const emptyBasket = (basket: Basket) => {
  basket.lines = [];
  basket.voucher = undefined;
};

/**
 * The two baskets must be different objects, since the first one is emptied at the end.
 */
export const moveBasket = (run: Run, from: Basket, to: Basket) => {
  for (const { product, quantity, giftNote } of from.lines) {
    const kept = lineOf(to, product.pk);
    // Pieces of the same product add up, but not beyond the stock: 3 moved onto 4 with 5 in stock
    // make 5. Without stock the result is 0 and setLine drops the line.
    setLine(run, to, product, {
      quantity: Math.min(quantity + (kept?.quantity ?? 0), stockOf(run, product)),
      giftNote: giftNote || (kept?.giftNote ?? ''),
    });
  }
  to.voucher = from.voucher ?? to.voucher;
  // Has to come last, as it clears the lines and the voucher read above.
  emptyBasket(from);
};

/** Why so many pieces can't be bought, if they can't. */
export const obstacle = (run: Run, product: Product, quantity: number) => {
  if (product.isSet) return t('Kombin ürünleri tek tek sepete eklenir.', 'The products of a set are added one by one.');
  if (product.storesOnly) return t('Bu ürün yalnızca mağazalarımızda satılıyor.', 'This product is sold in our stores only.');
  const stock = stockOf(run, product);
  if (stock === 0) return t('Bu ürün tükendi.', 'This product is sold out.');
  if (!product.readyToBasket) return t('Lütfen beden veya boyut seçiniz.', 'Please choose a size.');
  return (
    quantity > stock && t(`Bu üründen en fazla ${stock} adet alabilirsiniz.`, `You can buy at most ${stock} of this product.`)
  );
};

/** Others may have bought the last pieces since they were put in. */
export const basketObstacle = (run: Run, { lines }: Basket) => {
  // An empty basket counts as an obstacle too; otherwise the loop would find nothing wrong with
  // it.
  if (lines.length === 0) return EMPTY_BASKET;
  for (const { product, quantity } of lines) {
    const reason = obstacle(run, product, quantity);
    if (reason) return inBoth((language) => `${product.name[language]}: ${reason[language]}`);
  }
  return false;
};
