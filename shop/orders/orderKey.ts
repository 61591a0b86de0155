import { createHmac } from 'node:crypto';
import type { Run } from '@/shop/state';
import type { Order } from './order';
import { orders } from './orders';

/** Names an order in addresses: the same after every start, and not to be worked out without the secret. */
export const keyOf = ({ pk }: Pick<Order, 'pk'>) =>
  createHmac('sha256', process.env.DEMO_ORDER_SECRET ?? 'demonstration')
    .update(String(pk))
    .digest('hex')
    .slice(0, 32);

export const orderByKey = (run: Run, key: string) => orders(run).all.find((order) => keyOf(order) === key);
