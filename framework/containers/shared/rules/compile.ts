import { evaluator } from './block';
import { interpreter } from './interpreter';
import { lexer } from './lexer';
import { type RuleVariables, variableValue } from './variables';

/** @edition Whether a text has the form of a command. */
export const isDsl = (text = '') => /^\s*@(if|else).*@endif\s*$/s.test(text);

/** The value of a command such as "@if($price > 100) high @else low @endif"; nothing when no branch is taken. */
export const compile = (command?: string, ruleVariables: RuleVariables = {}, fallback?: unknown): unknown => {
  if (!command) return fallback;
  const chosen = interpreter(lexer(command), ruleVariables);
  if (chosen?.type !== 'block') return undefined;

  const body = chosen.value;
  if (body.type === 'variable') return variableValue(body.raw, ruleVariables);
  return body.type === 'arithmetic' ? evaluator(body.evaluable, ruleVariables) : body.value;
};
