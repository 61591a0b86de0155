/*
 * Checks how the shop's variant groups become colour swatches for listed products and choices for
 * the product page. Both mappers get raw groups built by `colour`, some with nulls or missing
 * parts, and must drop the unusable piece without losing its neighbours.
 */
import { productChoicesMapper } from '@/framework/containers/productDetail/choices';
import { ListedProductMappers } from '@/framework/containers/productList/ListedProductMappers';
import { openApp } from '@/tests/support/app';

openApp();

/**
 * `fields` is spread last, so a test can replace a default even with undefined or null.
 */
const colour = (value: string, fields: object = {}) => ({
  value,
  label: value.toUpperCase(),
  in_stock: true,
  is_selectable: true,
  product: { absolute_url: `/${value}/`, productimage_set: [{ image: `${value}.jpg` }] },
  ...fields,
});

test('a colour that is sold out or lacks its product or pictures costs only its own swatch', () => {
  const options = [
    colour('red'),
    colour('sold', { in_stock: false }),
    colour('closed', { is_selectable: false }),
    colour('bare', { product: undefined }),
    colour('blank', { product: { productimage_set: null } }),
    null,
    colour('blue'),
  ];
  // Swatches come from the 'renk' group alone; 'm.jpg' in the 'beden' group must not appear.
  const groups = [null, { attribute_key: 'beden', options: [colour('m')] }, { attribute_key: 'renk', options }];

  expect(new ListedProductMappers().swatchesMapper(groups)).toEqual(['red.jpg', 'blue.jpg']);
});

test('a chooser keeps every group and option that can be sent to the shop, and needs a product', () => {
  // The option with an empty value is dropped, while 'b' stays: its null label falls back to the
  // value and its null product only costs the `url`. Groups without options or without a key are
  // dropped.
  const options = [colour('a', { is_selected: true }), colour('b', { label: null, product: null }), colour('')];
  const variants = [{ attribute_key: 'kumas', attribute_name: 'Kumaş', options }, { attribute_key: 'dolgu' }, { options }];

  expect(productChoicesMapper({ product: { pk: 1 }, variants })?.groups).toEqual([
    {
      key: 'kumas',
      title: 'Kumaş',
      options: [
        { value: 'a', label: 'A', isSelected: true, isSelectable: true, url: '/a/' },
        { value: 'b', label: 'b', isSelected: false, isSelectable: true },
      ],
    },
  ]);
  expect(productChoicesMapper({ variants })).toBeUndefined();
});
