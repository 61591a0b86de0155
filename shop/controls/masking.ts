/*
 * Replaces secrets with a mask before a request is logged, going by the names of fields, query
 * parameters and headers and not by their values.
 */
import { isRecord } from '@/shop/http/fields';

const MASK = '***';
/**
 * Matches anywhere in a name, so `new_password` is masked, but `code` must be the whole name:
 * `postal_code` stays readable.
 */
const SECRET = /password|token|authorization|card_?number|cvv|cvc|^code$|voucher_code|security_code/i;
const MAX_DEPTH = 10;

/**
 * The depth limit ends the recursion: what lies more than ten levels down becomes the mask,
 * whatever its name.
 */
export const maskValues = (value: unknown, depth = 0): unknown => {
  if (depth > MAX_DEPTH) return MASK;
  if (Array.isArray(value)) return value.map((entry) => maskValues(entry, depth + 1));
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, entry]) => [name, SECRET.test(name) ? MASK : maskValues(entry, depth + 1)]),
  );
};

export const maskQuery = (search: string) =>
  search.replace(/(?<=^|[&?])([^&?=]+)=[^&]*/g, (pair, name) => (SECRET.test(name) ? `${name}=${MASK}` : pair));

const maskHeader = (name: string, value: string) => {
  // Keeps the cookies' names: `a=1; b=2` becomes `a=***; b=***`.
  if (name === 'cookie') return value.replace(/=[^;]*/g, `=${MASK}`);
  if (name === 'referer') return maskQuery(value);
  return SECRET.test(name) ? MASK : value;
};

export const maskHeaders = (headers: NodeJS.Dict<string | string[]>) =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name, maskHeader(name, String(value))]));
