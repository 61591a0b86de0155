import { read } from '@/framework/core/container/records';
import type { Answer, Json } from '@/framework/core/http/request';

/** What the editors have filled in. A field that they left empty is absent, so that a default can take its place. */
export type Fields<Name extends string> = { [Field in Name]?: string };

const filled = <Name extends string>(entries: [name: string, value: unknown][]) =>
  Object.fromEntries(
    entries
      .filter(([, value]) => typeof value === 'number' || (typeof value === 'string' && value !== ''))
      .map(([name, value]) => [name, String(value)]),
  ) as Fields<Name>;

const attributesOf = (widget: Answer) => read(widget, 'data.attributes', {});

/** The plain fields of a widget. */
export const fieldsOf = <Name extends string>(widget: Answer) =>
  filled<Name>(Object.entries<Json>(attributesOf(widget)).map(([name, field]) => [name, field?.value]));

/** The address of a widget's single picture. */
export const pictureOf = (widget: Answer, name: string): string | undefined =>
  read(attributesOf(widget), `${name}.kwargs.url`) || undefined;

/** The items of a widget's list, each with its plain values and the address of its `image`; nothing without that list. */
export const itemsOf = <Name extends string>(widget: Answer, list: string) => {
  const items: unknown = attributesOf(widget)[list];
  if (!Array.isArray(items)) return undefined;
  return items.map((item, place) => ({
    ...filled<Name | 'image'>(Object.entries({ ...item?.value, image: read(item, 'kwargs.value.image.url') })),
    /** Items have no key of their own. */
    place,
  }));
};
