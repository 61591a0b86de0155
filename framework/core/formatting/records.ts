/** A plain record: no list, no date, no instance of a class. */
export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** @edition */
export const isString = (value: unknown): value is string => typeof value === 'string';
/** @edition */
export const isFunction = (value: unknown): value is (...args: never[]) => unknown => typeof value === 'function';

/** @edition */
// biome-ignore lint/suspicious/noShadowRestrictedNames: editions import it by this name
export const hasOwnProperty = (record: object, key: PropertyKey) => Object.hasOwn(record, key);

/** {color: [red, blue], size: M} → [{color: red}, {color: blue}, {size: M}] */
export const buildParamObject = <Value>(record: Record<string, Value | Value[]>) =>
  Object.entries(record).flatMap(([name, values]) =>
    (Array.isArray(values) ? values : [values]).map((value): Record<string, Value> => ({ [name]: value })),
  );

type Pair = Record<string, string | undefined>;

const encodedPair = (pair: string): Pair => {
  const [name = '', value] = pair.split('=');
  return { [name]: value };
};

/** Takes the address of a list apart: "/kadin/?sorter=price&color=red". Without a reader the values stay encoded. */
export const urlParser = (address = '', readPair = encodedPair) => {
  const [base = '', query = '', ...more] = address.split('?');
  const pairs = more.length ? [] : query.split('&').filter(Boolean).map(readPair);
  return { base, filters: pairs.filter((pair) => !('sorter' in pair)), sorters: pairs.filter((pair) => 'sorter' in pair) };
};

/** A multipart form. What is absent has no part, else the shop would keep the word "undefined"; records and lists go as JSON. */
export const prepareFormData = (record: object) => {
  const form = new FormData();
  for (const [name, value] of Object.entries(record)) {
    if (value === undefined || value === null) continue;
    form.append(name, typeof value === 'object' ? JSON.stringify(value) : String(value));
  }
  return form;
};

/**
 * With a function: the items of the first list that it pairs with an item of the second.
 * With a key: those whose value under it no item of the second list has under `otherKey`.
 */
export const difference = <Item, Other = Item>(
  first: readonly Item[] | undefined,
  second: readonly Other[] | undefined,
  by: (keyof Item & string) | ((item: Item, other: Other) => boolean),
  otherKey?: keyof Other,
) =>
  (first ?? []).filter((item) =>
    typeof by === 'function'
      ? second?.some((other) => by(item, other))
      : !second?.some((other) => (other[(otherKey ?? by) as keyof Other] as unknown) === item[by]),
  );
