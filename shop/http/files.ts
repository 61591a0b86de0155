/*
 * Finds files below a folder and answers with their bytes, whole or in part. `fileIn` turns a
 * requested name into a path or undefined, and `fileReply` reads that path, so it expects a file
 * that exists.
 */
import { readFile, stat } from 'node:fs/promises';
import type { IncomingHttpHeaders } from 'node:http';
import { extname, join, sep } from 'node:path';
import { Reply } from './reply';

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpeg': 'image/jpeg',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.mjs': 'text/javascript; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.wav': 'audio/wav',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/** The file of this name, if there is one and it lies inside the folder. */
export const fileIn = async (folder: string, name: string) => {
  const file = join(folder, name);
  // `join` has already resolved any `..`, so the prefix shows where the path really leads. With
  // the separator, `/a/pub` does not admit `/a/public/x`; the folder itself must come without one
  // at its end.
  const stats = file.startsWith(folder + sep) ? await stat(file).catch(() => undefined) : undefined;
  return stats?.isFile() ? file : undefined;
};

/** Video players ask for a file piece by piece. */
export const fileReply = async (file: string, { range = '' }: IncomingHttpHeaders, caching = 'max-age=3600') => {
  const bytes = await readFile(file);
  const headers = {
    'content-type': TYPES[extname(file)] ?? 'application/octet-stream',
    'cache-control': caching,
    'accept-ranges': 'bytes',
  };
  // Other forms, such as `bytes=-500` or several ranges, do not match and get the whole file with
  // 200.
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range) ?? [];
  if (from === undefined) return new Reply(200, bytes, headers);
  // `last` is inclusive: for 1000 bytes, `bytes=900-` gives 999. An empty file gives -1, so a
  // range on it is answered with 416.
  const last = Math.min(Number(to || bytes.length), bytes.length - 1);
  if (Number(from) > last) return new Reply(416, undefined, { 'content-range': `bytes */${bytes.length}` });
  // `subarray` leaves out its end, hence the 1: `bytes=0-99` sends 100 bytes.
  return new Reply(206, bytes.subarray(Number(from), last + 1), {
    ...headers,
    'content-range': `bytes ${from}-${last}/${bytes.length}`,
  });
};
