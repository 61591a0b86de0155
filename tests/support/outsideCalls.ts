import type { Json } from '@/framework/core/http/request';
import type { OutsideCall } from '@/plugins/analytics/outsideCalls';

/** The arguments of each recorded call of one operation. */
export const argsOf = (calls: OutsideCall[], sdk: OutsideCall['sdk'], call: string): Json[][] =>
  calls.filter((one) => one.sdk === sdk && one.call === call).map(({ args }) => args);
