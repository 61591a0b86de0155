import type { IncomingMessage } from 'node:http';
import { t } from '@/shop/values/text';
import { refusal } from './errors';
import { Fields, isRecord } from './fields';

export type BodyFormat = 'json' | 'form' | 'multipart';

export interface Body {
  format: BodyFormat | 'empty' | 'unreadable' | 'too large';
  values: Record<string, unknown> | null;
}

const MAX_BYTES = 1024 * 1024;
const UNREADABLE: Body = { format: 'unreadable', values: null };

const parseJson = (text: string): Body => {
  try {
    const values: unknown = JSON.parse(text);
    return isRecord(values) ? { format: 'json', values } : UNREADABLE;
  } catch {
    return UNREADABLE;
  }
};

const parseMultipart = (text: string, boundary: string): Body => {
  const [, ...parts] = `\r\n${text}`.split(`\r\n--${boundary}`);
  if (!parts.pop()?.startsWith('--')) return UNREADABLE;
  const values = parts.flatMap((part) => {
    const headEnd = part.indexOf('\r\n\r\n');
    const name = /; *name="([^"]*)"/i.exec(part.slice(0, Math.max(headEnd, 0)))?.[1];
    return name ? [[name, part.slice(headEnd + 4)]] : [];
  });
  return { format: 'multipart', values: Object.fromEntries(values) };
};

const parse = (text: string, type: string): Body => {
  if (text === '') return { format: 'empty', values: null };
  const boundary = /^multipart\/form-data;.*boundary="?([^";]+)/i.exec(type)?.[1];
  if (boundary && text.includes(`--${boundary}`)) return parseMultipart(text, boundary);
  // Clients send forms under any content type, so a form is known by its looks.
  if (/^&*[\w.%+-]+=/.test(text)) return { format: 'form', values: Object.fromEntries(new URLSearchParams(text)) };
  return /^application\/json/i.test(type) ? parseJson(text) : UNREADABLE;
};

export const readBody = async (request: IncomingMessage): Promise<Body> => {
  const chunks: Buffer[] = [];
  let size = 0;
  // What is too much is read and thrown away: a client that is cut off while sending never sees the answer.
  for await (const chunk of request) {
    size += chunk.length;
    if (size <= MAX_BYTES) chunks.push(chunk);
  }
  if (size > MAX_BYTES) return { format: 'too large', values: null };
  return parse(Buffer.concat(chunks).toString(), request.headers['content-type'] ?? '');
};

/** Refuses a body that has none of the given formats. No body is a body without fields. */
export const fieldsOf = ({ format, values }: Body, accepted: BodyFormat[]) => {
  if (format === 'too large') throw refusal(t('İstek çok büyük.', 'The request is too large.'));
  if (format === 'empty' || accepted.some((one) => one === format)) return new Fields(values);
  throw refusal(t('İstek okunamadı.', 'The request could not be read.'));
};
