import type { DeepLinkEntry } from './table';

export const segmentsOf = (path: string) => path.split('/').filter(Boolean);

const parse = (pattern: string) =>
  segmentsOf(pattern).map((segment) => {
    const isParameter = /^:\w+$/.test(segment);
    return { isParameter, name: isParameter ? segment.slice(1) : segment };
  });

const isUriMatched = (pattern: string, path: string, exact = true) => {
  if (!exact) return new RegExp(pattern).test(path);
  const [wanted, given] = [parse(pattern), segmentsOf(path)];
  return wanted.length === given.length && wanted.every(({ isParameter, name }, place) => isParameter || name === given[place]);
};

/** The values stay percent-encoded. */
const getParams = (pattern: string, path: string) => {
  const given = segmentsOf(path);
  const pairs = parse(pattern).flatMap(({ isParameter, name }, place) =>
    isParameter && given[place] ? [[name, given[place]]] : [],
  );
  return Object.fromEntries(pairs);
};

/** Sorts in place, larger values first. An absent value counts as true. */
const sortForKey = <Entry>(list: Entry[], key: keyof Entry) =>
  list.sort((one, other) => Number(other[key] ?? true) - Number(one[key] ?? true));

/** Matches paths against patterns such as "wishlists/:slug". */
export const URIManager = { parse, isUriMatched, getParams, sortForKey };

/** The page that the path alone names, exact patterns before loose ones. The entry takes on the path's parameters. */
export const getDirectPage = (table: DeepLinkEntry[], path: string) => {
  const entry = URIManager.sortForKey(table, 'exact').find(
    ({ verifyRequired, viewname, exact }) => verifyRequired === false && URIManager.isUriMatched(viewname, path, exact),
  );
  if (entry) entry.params = { ...entry.params, ...URIManager.getParams(entry.viewname, path) };
  return entry;
};
