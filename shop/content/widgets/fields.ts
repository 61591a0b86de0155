/*
 * Shared building blocks for the widget modules, which wrap values in the shape clients read:
 * `value` for the content, `kwargs` for the addresses of files. `plain` and `files` wrap each
 * field of a widget, while `item` wraps a whole list entry at once. The link helpers return bare
 * fields, to be spread into either.
 */
import type { Product } from '@/shop/catalogue/product';
import type { Run } from '@/shop/state';
import { type Address, media } from '@/shop/values/address';
import { inBoth, type Text } from '@/shop/values/text';

/** The `attributes` of widgets, by their slug. */
export type Widgets = Record<string, object | ((run: Run) => object)>;

export const INK = '#222222';
export const SLATE = '#323e48';
export const WHITE = '#FFFFFF';

const mapValues = <From, To>(record: Record<string, From>, change: (value: From) => To) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value)]));

export const banner = (name: string) => media(`banners/${name}.jpg`);

export const plain = (values: Record<string, unknown>) => mapValues(values, (value) => ({ value }));

/**
 * The value is the bare file name and the full address goes into `kwargs`: a path ending in
 * `banners/company.jpg` gives `company.jpg`.
 */
export const files = (addresses: Record<string, Address>) =>
  mapValues(addresses, (url) => ({ value: url.path.split('/').at(-1), kwargs: { url } }));

/** An item of a list, with its plain values and its pictures. */
export const item = (value: object, pictures?: Record<string, Address>) => ({
  value,
  kwargs: pictures && { value: mapValues(pictures, (url) => ({ url })) },
});

export const toList = (url: string, page_title: Text) => ({ url, url_direction: 'ProductList', page_title });

/**
 * Sets open on a screen of their own, hence the different direction.
 */
export const toProduct = ({ url, name, isSet }: Product) => ({
  url,
  url_direction: isSet ? 'CombineDetail' : 'ProductDetail',
  page_title: name,
});

/**
 * Wraps each language separately, so the result is again a text in both.
 */
export const tagged = (tag: 'p' | 'b', text: Text) => inBoth((language) => `<${tag}>${text[language]}</${tag}>`);
