import { type Body, block } from './block';
import { isOperator, type Operator } from './comparator';
import { type Literal, type LiteralType, sanitize, typeDetector } from './literals';

export type Token =
  | { type: 'keyword' | 'logicalOperator'; value: string }
  | { type: 'variable'; value: string; isBodyOpen: false }
  | { type: 'operator'; value: Operator }
  | { type: 'block'; value: Body }
  | { type: LiteralType; value: Literal };

/** Reads a command character by character. Every flag says what the text gathered in `buffer` may turn out to be. */
class Scanner {
  readonly tokens: Token[] = [];
  private buffer = '';
  private afterDirective = false;
  private inCondition = false;
  private isBodyOpen = false;
  private inVariable = false;
  private inOperator = false;
  private inLogical = false;
  private inQuotes = false;

  read(character: string) {
    if (character === '@') this.directive();
    else if (character === '(') this.openCondition();
    else if (character === ')') this.closeCondition();
    else if (character === "'") this.apostrophe();
    else if (' \r\n'.includes(character)) this.blank();
    else this.gather(character);
  }

  private directive() {
    if (this.isBodyOpen && this.buffer) {
      this.tokens.push({ type: 'block', value: block(this.buffer) });
      this.isBodyOpen = false;
    }
    this.buffer = '';
    this.afterDirective = true;
  }

  private openCondition() {
    if (this.afterDirective) {
      this.tokens.push({ type: 'keyword', value: this.buffer });
      this.inCondition = true;
      this.isBodyOpen = false;
      this.buffer = '';
    } else if (this.isBodyOpen) {
      this.buffer = '';
    }
  }

  private closeCondition() {
    if (this.isBodyOpen) {
      this.tokens.push({ type: 'block', value: block(this.buffer) });
    } else if (this.inCondition) {
      this.emitLiteral();
      this.inCondition = false;
      this.inQuotes = false;
      this.isBodyOpen = true;
    }
    this.buffer = '';
  }

  private apostrophe() {
    if (this.inQuotes) {
      this.tokens.push({ type: 'string', value: this.buffer });
      this.buffer = '';
    }
    this.inQuotes = !this.inQuotes;
  }

  private blank() {
    this.endWord();
    if (this.inQuotes) this.buffer += ' ';
    else if (!this.isBodyOpen) this.buffer = '';
  }

  private endWord() {
    const value = this.buffer;
    if (this.inVariable && !this.isBodyOpen) {
      this.tokens.push({ type: 'variable', value, isBodyOpen: false });
      this.inVariable = false;
    } else if (this.inOperator && isOperator(value)) {
      this.tokens.push({ type: 'operator', value });
      this.inOperator = false;
    } else if (this.inLogical && (value === '&&' || value === '||')) {
      this.tokens.push({ type: 'logicalOperator', value });
      this.buffer = '';
      this.inLogical = false;
    } else if (this.inCondition && !this.inQuotes && !this.inLogical) {
      this.emitLiteral();
      this.inOperator = false;
    } else if (value === 'else') {
      this.tokens.push({ type: 'keyword', value });
      this.buffer = '';
      this.isBodyOpen = true;
    }
  }

  private gather(character: string) {
    if ('&|'.includes(character)) this.inLogical ||= this.afterDirective;
    else if (character === '$') this.inVariable ||= !this.isBodyOpen && !this.inOperator;
    else if ('*^<>='.includes(character)) this.inOperator ||= !this.buffer;
    else if (character === '!') this.inOperator = !this.inOperator;
    this.buffer += character;
  }

  private emitLiteral() {
    const type = this.inQuotes ? 'string' : typeDetector(this.buffer);
    this.tokens.push({ type, value: sanitize(this.buffer, type) });
  }
}

export const lexer = (command: string) => {
  const scanner = new Scanner();
  for (const character of command) scanner.read(character);
  return scanner.tokens.filter(({ value }) => value !== '');
};
