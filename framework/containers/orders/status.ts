export type OrderFilter = 'all' | 'inProgress' | 'canceled' | 'delivered';

export interface OrderStatus {
  /** The filter of the order list that shows it, besides "all". */
  group?: Exclude<OrderFilter, 'all'>;
  colour?: string;
  /** How far the track is marked: 0 approved, 1 preparing, 2 shipped, 3 delivered. */
  step: 0 | 1 | 2 | 3;
}

export const OrderStatusCodes: Record<string, OrderStatus> = {
  '50': { group: 'inProgress', step: 0 },
  '100': { group: 'canceled', colour: '#981914', step: 0 },
  '200': { group: 'inProgress', step: 0 },
  '300': { group: 'inProgress', step: 0 },
  '350': { group: 'inProgress', step: 0 },
  '400': { group: 'inProgress', colour: '#d89d4d', step: 0 },
  '450': { group: 'inProgress', step: 1 },
  '500': { group: 'inProgress', colour: '#325c81', step: 2 },
  '510': { group: 'inProgress', step: 2 },
  '520': { group: 'inProgress', step: 2 },
  '540': { group: 'inProgress', step: 2 },
  '546': { group: 'inProgress', step: 0 },
  '550': { group: 'delivered', colour: '#2ca300', step: 3 },
  '600': { group: 'canceled', colour: '#79706a', step: 0 },
};

/** What the code in an order's `status.value` means. An unknown one is in no group and has no colour. */
export const orderStatusOf = (code = ''): OrderStatus => OrderStatusCodes[code] ?? { step: 0 };
