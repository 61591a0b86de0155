/*
 * Defines the category tree and tells which products belong where. TREE is written as nested rows;
 * flatten turns it once into a flat list in which each category knows its ancestors and tests
 * their ranges along with its own. Children are not stored but looked up through parentOf. The
 * order of the rows matters, because mainCategoryId takes the first match.
 */
import { type Address, media } from '@/shop/values/address';
import { slugOf, type Text, t } from '@/shop/values/text';
import type { Product } from './product';

/**
 * These few fields are enough to sort a product in, so buildPage can ask for the category before
 * the product is complete.
 */
type Listed = Pick<Product, 'model' | 'price' | 'retailPrice'>;
type Range = (product: Listed) => boolean;

export interface Category {
  id: number;
  name: Text;
  url: string;
  /** From the top down. */
  ancestors: Category[];
  picture?: Address;
  /**
   * Already covers the ancestors, so callers need not test them again.
   */
  includes: Range;
}

/** A category holds what its range and those of all its ancestors hold. */
type Row = [id: number, name: Text, range: Range, children?: Row[], picture?: string];

/**
 * First takes the field, then the accepted values, and returns the test. A product without a model
 * fits none of these ranges, which keeps sets out of them.
 */
const by =
  (field: 'department' | 'kind' | 'key') =>
  (...values: string[]): Range =>
  ({ model }) =>
    model !== null && values.includes(model[field]);
const [department, kind, model] = [by('department'), by('kind'), by('key')];

// biome-ignore format: the tree as the menu shows it
const TREE: Row[] = [
  [100, t('Kadın', 'Women'), department('women'), [
    [112, t('Elbise', 'Dresses'), kind('dress'), [
      [113, t('Midi Elbise', 'Midi Dresses'), model('linen-midi-dress', 'meadow-dress', 'shirt-dress', 'knit-dress', 'dot-shift-dress')],
      [114, t('Maxi Elbise', 'Maxi Dresses'), model('maxi-dress', 'garden-maxi-dress')],
      [115, t('Keten Elbise', 'Linen Dresses'), model('linen-midi-dress', 'shirt-dress')],
    ]],
    [120, t('Gömlek', 'Shirts'), kind('shirt', 'blouse')],
    [130, t('Tişört', 'T-Shirts'), kind('tee', 'top')],
    [140, t('Triko', 'Knitwear'), kind('jumper', 'cardigan', 'vest'), [
      [141, t('Kazak', 'Jumpers'), kind('jumper')],
      [142, t('Hırka', 'Cardigans'), kind('cardigan')],
      [143, t('Süveter', 'Vests'), kind('vest')],
    ]],
    [150, t('Kaban', 'Coats'), kind('coat')],
    [160, t('Pantolon', 'Trousers'), kind('trousers', 'shorts'), [
      [161, t('Uzun Pantolon', 'Long Trousers'), kind('trousers')],
      [162, t('Şort', 'Shorts'), kind('shorts')],
    ]],
    [170, t('Etek', 'Skirts'), kind('skirt')],
  ], 'dresses'],
  [200, t('Erkek', 'Men'), department('men'), [
    [210, t('Gömlek', 'Shirts'), kind('shirt')],
    [220, t('Tişört', 'T-Shirts'), kind('tee')],
    [230, t('Kazak', 'Jumpers'), kind('jumper')],
    [240, t('Ceket', 'Jackets'), kind('jacket')],
    [250, t('Pantolon', 'Trousers'), kind('trousers', 'shorts')],
  ], 'men'],
  [300, t('Çocuk', 'Children'), department('children'), [
    [310, t('Çocuk Elbise', 'Children’s Dresses'), kind('dress')],
    [320, t('Üst Giyim', 'Tops'), kind('tee', 'sweatshirt')],
    [330, t('Pantolon', 'Trousers'), kind('trousers')],
  ], 'children'],
  [400, t('Ev Tekstili', 'Home Textiles'), department('home'), [
    [410, t('Nevresim', 'Bedding'), kind('bedding', 'pillowcase')],
    [420, t('Kırlent', 'Cushions'), kind('cushion')],
    [430, t('Havlu', 'Towels'), kind('towels', 'kitchen-towels'), [
      [431, t('Banyo Havlusu', 'Bath Towels'), kind('towels')],
      [432, t('Mutfak Havlusu', 'Tea Towels'), kind('kitchen-towels')],
    ]],
    [440, t('Battaniye', 'Throws'), kind('throw')],
    [450, t('Perde', 'Curtains'), kind('curtain')],
  ], 'cushions'],
  [500, t('Çanta', 'Bags'), kind('bag'), [], 'bags'],
  [600, t('İndirim', 'Sale'), ({ price, retailPrice }) => price < retailPrice, [
    [610, t('Giyim', 'Clothing'), department('women', 'men', 'children')],
    [620, t('Ev', 'Home'), department('home')],
    [630, t('Siteye Özel', 'Web Only'), kind('bag')],
  ]],
];

const flatten = (rows: Row[], parent?: Category): Category[] =>
  rows.flatMap(([id, name, range, children = [], picture]) => {
    // Made before its children, because they take their address and their ancestors from it.
    const category: Category = {
      id,
      name,
      url: `${parent?.url ?? '/'}${slugOf(name.tr)}/`,
      ancestors: parent ? [...parent.ancestors, parent] : [],
      picture: picture ? media(`banners/category-${picture}.jpg`) : undefined,
      // Asks upwards through the parents: category 115 checks its own models, then 112 the kind,
      // then 100 the department. That is why shirts can be listed under women and men with the
      // same kind. A top category has no parent and its own range decides.
      includes: (product) => range(product) && (parent?.includes(product) ?? true),
    };
    return [category, ...flatten(children, category)];
  });

/** Parents before their children. */
export const CATEGORIES = flatten(TREE);

/**
 * Undefined for a top category, which is what lets childrenOf find the top ones when called
 * without a parent.
 */
export const parentOf = ({ ancestors }: Category) => ancestors.at(-1);

/** Without a category: the top ones. */
export const childrenOf = (parent?: Category) => CATEGORIES.filter((category) => parentOf(category) === parent);

/** The category under which the books keep a product: the first of the second level that holds it. */
export const mainCategoryId = (product: Listed) => {
  // Sale stands last in the tree, so a reduced dress for women is still found under 100 and gets
  // 112, even if 113 holds it too.
  const top = childrenOf().find(({ includes }) => includes(product));
  // If no child fits, the top category itself is the answer, as for 500, which has no children. If
  // not even a top one fits, the result is 0.
  return (childrenOf(top).find(({ includes }) => includes(product)) ?? top)?.id ?? 0;
};
