import type { Address } from '@/shop/values/address';
import { type Reader, render, renderJson } from '@/shop/values/render';
import type { Text } from '@/shop/values/text';

export type Content = Html | Text | Address | string | number | false | null | undefined | readonly Content[];

/** Markup that is safe to send. */
export class Html {
  constructor(readonly write: (reader: Reader) => string) {}
}

const write = (content: Content, reader: Reader): string => {
  if (content === false || content === null || content === undefined) return '';
  if (content instanceof Html) return content.write(reader);
  if (Array.isArray(content)) return content.map((part) => write(part, reader)).join('');
  return String(render(content, reader)).replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
};

/** Whatever is put in is translated and escaped. */
export const html = (markup: TemplateStringsArray, ...contents: Content[]) =>
  new Html((reader) => markup.map((part, index) => part + write(contents[index], reader)).join(''));

/** Markup of the shop's own editors, never of a visitor. */
export const trusted = (markup: Text | string) => new Html((reader) => String(render(markup, reader)));

/** A value for a script of the page. */
export const scriptValue = (value: unknown) => new Html((reader) => renderJson(value, reader).replaceAll('<', '\\u003c'));
