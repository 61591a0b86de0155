import { toNumber } from '@/plugins/analytics/values';
import { configOf } from '@/plugins/configOf';
import { adjustSdk } from './sdk';

interface Revenue {
  amount: unknown;
  currency?: string;
  transactionId: unknown;
}

export const adjustConfig = () => configOf('vorelt-adjust-service');

/** The plug-in's own field paths and switches, not the shop's integration maps. */
export const adjustMaps = () => adjustConfig().analytics.integrationMap;

export const tokenOf = (eventKey: string) => adjustConfig().analytics.events[eventKey];

const isRecord = (value: unknown) => typeof value === 'object' && value !== null;

/** A list of plain values is joined by commas; records go as JSON. */
const asText = (value: unknown) => ([value].flat().some(isRecord) ? JSON.stringify(value) : String(value));

const keyValueMapper = (params: object) =>
  Object.fromEntries(
    Object.entries(params).flatMap(([key, value]) => (value === undefined || value === null ? [] : [[key, asText(value)]])),
  );

const revenueMapper = ({ amount, currency, transactionId }: Revenue) => ({
  revenue: toNumber(amount),
  currency,
  transactionId: String(transactionId ?? ''),
});

/** An event without a token isn't sent. */
export const _trackEvent = (eventKey: string, params: object, revenue?: Revenue) => {
  const token = tokenOf(eventKey);
  if (!token) return;
  const { partner, callback } = adjustConfig();
  adjustSdk.trackEvent({
    token,
    partner: partner ? keyValueMapper(params) : {},
    callback: callback ? keyValueMapper(params) : {},
    ...(revenue && revenueMapper(revenue)),
  });
};
