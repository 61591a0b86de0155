import { comparator, type Operator } from './comparator';
import type { Token } from './lexer';
import { type RuleVariables, variableValue } from './variables';

/** The comparisons of one branch. Its first logical operator joins them all, and without any it holds. */
class Condition {
  private readonly results: boolean[] = [];
  private joinedBy?: string;

  add(result: boolean) {
    this.results.push(result);
  }
  join(logicalOperator: string) {
    this.joinedBy ??= logicalOperator;
  }
  get holds() {
    return this.joinedBy === '||' ? this.results.includes(true) : !this.results.includes(false);
  }
}

/** The body of the first branch whose condition holds, or what follows "@else". */
export const interpreter = (tokens: Token[], ruleVariables: RuleVariables) => {
  let condition = new Condition();
  let inBranch = false;
  let left: string | undefined;
  /** The operator whose right side is still to come. */
  let operator: Operator | undefined;
  let chosen: Token | undefined;

  const compare = (by: Operator, right: Token) => {
    if (!left) throw new Error(`The comparison "${by}" has no variable on its left side`);
    return comparator(variableValue(left, ruleVariables), by, right.value);
  };

  for (const [index, token] of tokens.entries()) {
    if (!chosen && (token.value === 'if' || token.value === 'elseif')) {
      condition = new Condition();
      inBranch = true;
    } else if (!chosen && inBranch && token.value === 'else') {
      chosen = tokens[index + 1];
      inBranch = false;
    } else if (token.type === 'logicalOperator') {
      condition.join(token.value);
    } else if (token.value === 'endif') {
      inBranch = false;
    } else if (token.type === 'variable') {
      if (!operator) left = token.value;
      operator = undefined;
    } else if (token.type === 'operator') {
      operator = token.value;
    } else if (operator) {
      condition.add(compare(operator, token));
      operator = undefined;
    } else if (!chosen && token.type === 'block' && condition.holds) {
      chosen = token;
    }
  }
  return chosen;
};
