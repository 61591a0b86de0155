/*
 * Lets a test steer the shop over HTTP by mapping addresses under `/__demo/` to the controls.
 * Commands go through one wrapper that checks the origin, reads the JSON body and answers with an
 * empty object. Values out of range are refused before a control is called.
 */
import { check, failure } from '@/shop/http/errors';
import type { Fields } from '@/shop/http/fields';
import type { Handler, Routes } from '@/shop/http/router';
import { MINUTE } from '@/shop/values/dates';
import { t } from '@/shop/values/text';
import type { Controls } from './controls';

/**
 * A missing method or path becomes an empty text, which the traffic filter takes as matching
 * everything.
 */
const filterOf = (fields: Fields) => ({ method: fields.text('method'), path: fields.text('path') });

/**
 * Without a value and without `otherwise` the number is NaN, which fails both comparisons. So a
 * delay without `ms` is refused, while a failure without `times` happens once.
 */
const numberOf = (fields: Fields, name: string, [least, most]: [number, number], otherwise?: number) => {
  const value = (fields.has(name) ? fields.integer(name) : otherwise) ?? Number.NaN;
  const isAllowed = value >= least && value <= most;
  check({ [name]: !isAllowed && t(`${least} ile ${most} arasında olmalı.`, `Must be between ${least} and ${most}.`) });
  return value;
};

/** They need no token, so a web page that is open on the same machine could send them. */
const command =
  (act: (fields: Fields) => void): Handler =>
  ({ fields, headers, origin }) => {
    if (headers.origin && headers.origin !== origin) throw failure(403);
    // The body is read even for commands that ignore it, so an unreadable one is refused before
    // anything changes; an empty one is accepted.
    act(fields('json'));
    return {};
  };

export const controlRoutes = (controls: Controls): Routes => ({
  'GET /__demo/requests/': () => ({ requests: controls.requests() }),
  'DELETE /__demo/requests/': command(controls.clearRequests),
  'POST /__demo/delay/': command((fields) =>
    controls.delay({ ...filterOf(fields), ms: numberOf(fields, 'ms', [0, 60 * MINUTE]) }),
  ),
  'POST /__demo/fail/': command((fields) =>
    controls.fail({
      ...filterOf(fields),
      times: numberOf(fields, 'times', [0, Number.MAX_SAFE_INTEGER], 1),
      status: numberOf(fields, 'status', [200, 599], 500),
      body: fields.raw('body'),
      drop: fields.flag('drop'),
    }),
  ),
  'POST /__demo/expire-session/': command(controls.expireSessions),
  'POST /__demo/reset/': command(controls.reset),
});
