import { extname, resolve } from 'node:path';
import { found } from '@/shop/http/errors';
import { fileIn, fileReply } from '@/shop/http/files';
import type { Handler, Routes } from '@/shop/http/router';
import { PICTURES, sizedPicture } from './sized';

const PAGE_FILES = resolve(__dirname, '../pages/static');
// Not by `require.resolve`: the development server's loader adds a query to the names that it gives.
const JQUERY = resolve(__dirname, '../../node_modules/jquery/dist/jquery.min.js');

export const mediaRoutes: Routes = {
  'GET /media/*file': async ({ param, headers }) =>
    fileReply(found((await fileIn(PICTURES, param('file'))) ?? (await sizedPicture(param('file')))), headers),
  'GET /static/jquery.js': ({ headers }) => fileReply(JQUERY, headers),
  'GET /static/:file': async ({ param, headers }) =>
    fileReply(found(await fileIn(PAGE_FILES, param('file'))), headers, 'no-cache'),
};

/** A built app. An address that names no file is one of its screens; a file with a hash in its name never changes. */
export const buildRoutes = (name: string, folder: string): Routes => {
  const serve: Handler = async ({ param, headers }) => {
    const wanted = extname(param('file')) ? param('file') : 'index.html';
    const caching = /[0-9a-f]{32}/.test(wanted) ? 'max-age=31536000, immutable' : 'no-cache';
    return fileReply(found(await fileIn(resolve(folder), wanted)), headers, caching);
  };
  return { [`GET /${name}/`]: serve, [`GET /${name}/*file`]: serve };
};
