import { toNumber } from './literals';

type Comparison = (left: unknown, right: unknown) => boolean;

/** Two texts are ordered as texts, everything else as numbers. */
const ordering =
  (holds: (left: string | number, right: string | number) => boolean): Comparison =>
  (left, right) =>
    typeof left === 'string' && typeof right === 'string' ? holds(left, right) : holds(toNumber(left), toNumber(right));

const comparisons = {
  '===': (left, right) => left === right,
  '!==': (left, right) => left !== right,
  '<': ordering((left, right) => left < right),
  '>': ordering((left, right) => left > right),
  '<=': ordering((left, right) => left <= right),
  '>=': ordering((left, right) => left >= right),
  '^*': (left, right) => left !== undefined && String(left).startsWith(String(right)),
  '*$': (left, right) => left !== undefined && String(left).endsWith(String(right)),
} satisfies Record<string, Comparison>;

export type Operator = keyof typeof comparisons;

export const isOperator = (text: string): text is Operator => Object.keys(comparisons).includes(text);

export const comparator = (left: unknown, operator: Operator, right: unknown) => comparisons[operator](left, right);
