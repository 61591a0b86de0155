import type { Sheets } from '@/framework/ui/styles';
import { cancelRefund, cancelViews } from './cancellation';
import { cardViews } from './cards';
import { detailViews, orderDetail } from './detail';
import { list, oldOrders, refunds } from './lists';
import { oldDetailViews, oldOrderDetail } from './oldDetail';
import { status, trackViews } from './status';

export const orders = {
  $rules_gridElements: list,
  $rules_status: status,
  views: { ...cancelViews, ...detailViews, ...cardViews, ...oldDetailViews, ...trackViews },
  orderDetail,
  cancelRefund,
  oldOrders,
  refunds,
  oldOrderDetail,
} satisfies Sheets;
