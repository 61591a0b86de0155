import { existsSync } from 'node:fs';
import { mkdir, rename, stat } from 'node:fs/promises';
import { dirname, join, resolve } from 'node:path';
import { fileIn } from '@/shop/http/files';
import { randomKey } from '@/shop/session/sessions';

export const PICTURES = resolve(__dirname, '../pictures');
const CACHE = resolve(__dirname, '../../.cache/shop-pictures');
const SIZED = /^(.+)_size([1-9]\d*)(?:x([1-9]\d*))?_cropTop(\.(?:jpe?g|png|gif))$/;
const MAX_SIDE = 4096;

const scale = async (original: string, file: string, width: number, height?: number) => {
  // Loading the library takes longer than starting the shop, and most tests never need it.
  const sharp: typeof import('sharp').default = require('sharp');
  await mkdir(dirname(file), { recursive: true });
  // Shops that run side by side share the cache: none may see half a file.
  const draft = `${file}.${randomKey()}`;
  await sharp(original).resize({ width, height, fit: 'cover', position: 'top' }).toFile(draft);
  await rename(draft, file);
};

/** The file of a name like "a_size400x500_cropTop.jpg", made when it is first asked for. */
export const sizedPicture = async (name: string) => {
  const [, stem, width, height, extension] = SIZED.exec(name) ?? [];
  if (!stem || Number(width) > MAX_SIDE || Number(height) > MAX_SIDE) return undefined;
  const original = await fileIn(PICTURES, stem + extension);
  if (!original) return undefined;

  const { size, mtimeMs } = await stat(original);
  const file = join(
    CACHE,
    original.slice(PICTURES.length),
    `${size}-${Math.round(mtimeMs)}-${width}x${height ?? ''}${extension}`,
  );
  if (!existsSync(file)) await scale(original, file, Number(width), height ? Number(height) : undefined);
  return file;
};
