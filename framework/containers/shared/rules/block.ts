import { type Literal, type LiteralType, sanitize, toNumber, typeDetector } from './literals';
import { isVariable, type RuleVariables, variableValue } from './variables';

const operations = {
  '+': (left, right) => left + right,
  '-': (left, right) => left - right,
  '*': (left, right) => left * right,
  '/': (left, right) => left / right,
  '%': (left, right) => left % right,
} satisfies Record<string, (left: number, right: number) => number>;

type Evaluable = [left: string, operator: keyof typeof operations, right: string];

/** What a branch gives when it is taken. */
export type Body =
  | { type: 'variable'; valueType: 'mixed'; raw: string }
  | { type: 'literal'; value: Literal; raw: string; valueType: LiteralType }
  | { type: 'arithmetic'; valueType: 'number'; raw: string; evaluable: Evaluable };

/** Operands and operators in turn: "$price*2" → "$price", "*", "2". */
export const calcLexer = (text: string) => text.split(/([-+*/%])/);

const isOneOperation = (parts: string[]): parts is Evaluable => parts.length === 3;

export const block = (raw: string): Body => {
  if (isVariable(raw)) return { type: 'variable', valueType: 'mixed', raw };
  const valueType = typeDetector(raw);
  const evaluable = calcLexer(raw);
  if (valueType === 'string' && isOneOperation(evaluable)) return { type: 'arithmetic', valueType: 'number', raw, evaluable };
  return { type: 'literal', value: sanitize(raw, valueType), raw, valueType };
};

export const evaluator = ([left, operator, right]: Evaluable, ruleVariables: RuleVariables) => {
  const operand = (text: string) => toNumber(isVariable(text) ? variableValue(text, ruleVariables) : text);
  return operations[operator](operand(left), operand(right));
};
