import type { DeepLinkEntry } from './table';

export const segmentsOf = (path: string) => path.split('/').filter(Boolean);
const isParameter = (segment: string) => /^:\w+$/.test(segment);

const isUriMatched = (pattern: string, path: string, exact = true) => {
  if (!exact) return new RegExp(pattern).test(path);
  const [wanted, given] = [segmentsOf(pattern), segmentsOf(path)];
  return wanted.length === given.length && wanted.every((segment, place) => isParameter(segment) || segment === given[place]);
};

/** The values stay percent-encoded. */
const getParams = (pattern: string, path: string) => {
  const given = segmentsOf(path);
  const pairs = segmentsOf(pattern).flatMap((segment, place) =>
    isParameter(segment) && given[place] ? [[segment.slice(1), given[place]]] : [],
  );
  return Object.fromEntries(pairs);
};

/** The page that the path alone names, exact patterns before loose ones. The entry takes on the path's parameters. */
export const getDirectPage = (table: DeepLinkEntry[], path: string) => {
  const entry = table
    .sort((one, other) => Number(other.exact ?? true) - Number(one.exact ?? true))
    .find(({ verifyRequired, viewname, exact }) => verifyRequired === false && isUriMatched(viewname, path, exact));
  if (entry) entry.params = { ...entry.params, ...getParams(entry.viewname, path) };
  return entry;
};
