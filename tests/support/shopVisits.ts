import type { ShopClient, ShopResponse } from './shopClient';
import { AYSE, PASSWORD } from './shoppers';

export const BASKET = '/baskets/basket/';

/** Keys of products, with what a test relies on. */
export const GOODS = {
  /** 249.90, no offer, 25 pieces. */
  cushion: 6110,
  /** 249.90, 3 pieces. */
  scarceCushion: 6120,
  /** 1199.90, 20 % off; size M of `dressPage`. */
  dress: 5133,
  dressPage: 5130,
  /** 599.90 and 199.90; every third is free. */
  bathTowels: 6220,
  teaTowels: 6300,
  /** 399.90, 10 % off. */
  tote: 6430,
  soldOut: 6290,
  storesOnly: 6320,
  set: 7001,
};

export const signIn = (client: ShopClient, username = AYSE, password = PASSWORD) =>
  client.post('/users/login/', { json: { username, password } });

export const addToBasket = (client: ShopClient, product: number, quantity?: number) =>
  client.post(BASKET, { json: { product, quantity } });

export const basketOf = async (client: ShopClient) => (await client.get(BASKET)).body.basket;

export const applyVoucher = (client: ShopClient, voucher_code: string) =>
  client.send('PATCH', BASKET, { form: { voucher_code } });

/** The fields that a 400 complains about; any other response gives its status. */
export const refusedFields = ({ status, body }: ShopResponse) => (status === 400 ? Object.keys(body).sort() : status);
