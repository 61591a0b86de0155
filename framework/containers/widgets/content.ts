import { read } from '@/framework/core/container/records';
import type { Json, ShopResponse } from '@/framework/core/http/request';

/** What the editors have filled in. A field that they left empty is absent, so that a default can take its place. */
export type Fields<Name extends string> = { [Field in Name]?: string };

const filled = <Name extends string>(entries: [name: string, value: unknown][]) =>
  Object.fromEntries(
    entries
      .filter(([, value]) => typeof value === 'number' || (typeof value === 'string' && value !== ''))
      .map(([name, value]) => [name, String(value)]),
  ) as Fields<Name>;

export const attributesOf = (widget: ShopResponse): Record<string, Json> => read(widget, 'data.attributes', {});

/** The plain fields of a widget. */
export const fieldsOf = <Name extends string>(widget: ShopResponse) =>
  filled<Name>(Object.entries<Json>(attributesOf(widget)).map(([name, field]) => [name, field?.value]));

/** The address of a widget's single picture or file. */
export const pictureOf = (widget: ShopResponse, name: string) => {
  const url: unknown = attributesOf(widget)[name]?.kwargs?.url;
  return typeof url === 'string' && url !== '' ? url : undefined;
};

/** The plain values and the pictures of a list's item, or of an attribute of the same shape. */
export const entryOf = <Name extends string, Picture extends string>(entry: Json) => ({
  fields: filled<Name>(Object.entries(read(entry, 'value', {}))),
  pictures: filled<Picture>(Object.entries<Json>(read(entry, 'kwargs.value', {})).map(([name, picture]) => [name, picture?.url])),
});

/** The items of a widget's list as the shop sends them. */
export const listOf = (widget: ShopResponse, list: string): Json[] => {
  const items = attributesOf(widget)[list];
  return Array.isArray(items) ? items : [];
};

/** The items of a widget's list, each with its plain values and the address of its `image`; nothing without that list. */
export const itemsOf = <Name extends string>(widget: ShopResponse, list: string) => {
  const items: unknown = attributesOf(widget)[list];
  if (!Array.isArray(items)) return undefined;
  return items.map((item, place) => ({
    ...filled<Name | 'image'>(Object.entries({ ...item?.value, image: read(item, 'kwargs.value.image.url') })),
    /** Items have no key of their own. */
    place,
  }));
};
