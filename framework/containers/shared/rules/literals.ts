export type Literal = string | number | boolean | null;
export type LiteralType = 'string' | 'number' | 'boolean' | null;

export const typeDetector = (text: string): LiteralType => {
  if (text.toLowerCase() === 'null') return null;
  if (text === 'true' || text === 'false') return 'boolean';
  return /^[+-]?\d+(\.\d+)?$/.test(text) ? 'number' : 'string';
};

export const escapeQuotes = (text = '') => text.replace(/^['"](.*)['"]$/s, '$1');

/** The value that a text stands for. A number is a whole one: its fraction is dropped. */
export const sanitize = (text: string, type: LiteralType): Literal => {
  if (type === 'string') return escapeQuotes(text);
  if (type === 'number') return Number.parseInt(text, 10);
  if (type === 'boolean') return text === 'true';
  return text === 'null' ? null : text;
};

const DECIMAL = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i;

/** Stricter than `Number`: "0x10", "Infinity", lists and records are no numbers. */
export const toNumber = (value: unknown) => {
  if (typeof value === 'string') return !value.trim() || DECIMAL.test(value.trim()) ? Number(value) : Number.NaN;
  return typeof value === 'object' && value !== null ? Number.NaN : Number(value);
};
