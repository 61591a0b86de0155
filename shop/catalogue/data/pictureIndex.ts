/*
 * Reads the index of pictures once, when the module loads, and turns its pairs of Turkish and
 * English strings into texts on the way. A missing or malformed file therefore stops the import
 * and not some later request.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { isRecord } from '@/shop/http/fields';
import { PICTURES } from '@/shop/media/sized';
import { type Text, t } from '@/shop/values/text';

export interface Colour {
  key: string;
  name: Text;
  family: string;
  files: string[];
}

export interface Model {
  key: string;
  kind: string;
  department: string;
  name: Text;
  material: Text;
  pattern: Text;
  choices: ('colour' | 'size' | 'dimension')[];
  sizes?: string[];
  dimensions?: string[];
  colours: Colour[];
}

interface PictureIndex {
  kinds: Record<string, Text>;
  departments: Record<string, Text>;
  families: Record<string, { name: Text; hex: string }>;
  models: Model[];
  sets: { key: string; name: Text; members: string[]; files: string[] }[];
}

/**
 * `JSON.parse` calls this for inner values before outer ones. A record with `tr` and `en` becomes
 * a text; if it also has `hex`, as a colour family does, the text moves to `name` beside it.
 */
const withTexts = (_name: string, value: unknown) => {
  if (!isRecord(value) || typeof value.tr !== 'string') return value;
  const name = t(value.tr, String(value.en));
  return value.hex ? { name, hex: value.hex } : name;
};

/** What the pictures show. The products are built after it, so that name, colour and picture agree. */
export const INDEX: PictureIndex = JSON.parse(readFileSync(join(PICTURES, 'index.json'), 'utf8'), withTexts);
