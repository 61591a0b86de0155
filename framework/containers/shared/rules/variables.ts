import { read } from '@/framework/core/container/records';

/** What a command sees, by name. */
export type RuleVariables = Record<string, unknown>;

export const isVariable = (text: string) => /^\$\w+$/.test(text);

/** The value of "$price". */
export const variableValue = (text: string, ruleVariables: RuleVariables) => ruleVariables[text.replace('$', '')];

/** "$state.basket.basket.pk" is read from the store. Its first word only says so, and may be any. */
export const isStorePath = (path: string) => /^\$[a-z]+./.test(path);

export const getDataPath = (path: string) => path.replace(/^\$[a-z-]+\./i, '');

/** The item's own fields, and over them what the rule declares: deeper fields and values of the store. */
export const variablesOf = (item: object, state: object, declared: Readonly<Record<string, string>> = {}): RuleVariables => ({
  ...item,
  ...Object.fromEntries(
    Object.entries(declared).map(([name, path]) => [name, read(isStorePath(path) ? state : item, getDataPath(path))]),
  ),
});
