/*
 * Builds the product records from the picture index and the model table. buildPages makes one page
 * for each colour of a model, buildSizes derives the articles in each size from a page, and
 * buildSets makes sets out of finished pages. Keys and codes come from positions in the index, so
 * inserting or moving an entry there renumbers what follows.
 */
import { media } from '@/shop/values/address';
import { lira } from '@/shop/values/money';
import { slugOf, t } from '@/shop/values/text';
import { mainCategoryId } from './categories';
import { MODELS } from './data/models';
import { particularsOf } from './data/particulars';
import { type Colour, INDEX, type Model } from './data/pictureIndex';
import { offersFor } from './offers';
import type { Product } from './product';

const FIRST_PK = 5010;
/**
 * Pages take 5010, 5020 and so on, with their sizes at 5011 to 5019. That leaves room for nine
 * sizes a page, and for 199 pages before the sets begin.
 */
const FIRST_SET_PK = 7001;
/** The keys after that of a page are those of its sizes. */
const PKS_PER_PAGE = 10;
/** Each larger dimension costs so much more. */
const DIMENSION_STEP = lira(200);

/** EAN-13. */
const barcodeOf = (pk: number, prefix = '869') => {
  // Twelve digits: three of prefix, four fixed and five of the key, which must not be longer.
  const digits = `${prefix}4210${String(pk).padStart(5, '0')}`;
  // Digits weigh 1 and 3 in turn. For key 5010 the digits 869421005010 sum to 58, so the check
  // digit is 2; the outer remainder below turns a 10 into 0.
  const sum = [...digits].reduce((total, digit, index) => total + Number(digit) * (index % 2 ? 3 : 1), 0);
  return `${digits}${(10 - (sum % 10)) % 10}`;
};

const buildPage = (model: Model, colour: Colour, pk: number): Product => {
  const [listPrice = 0, before, brand = ''] = MODELS[model.key] ?? [];
  const key = `${model.key}-${colour.key}`;
  const { name = model.name, price = listPrice, pictures, lostPicture, storesOnly = false, barcodeWithZero } = particularsOf(key);
  // Without an earlier price both are equal, and the product does not count as reduced.
  const prices = { price: lira(price), retailPrice: lira(before ?? price) };
  const choice = model.choices.includes('colour') ? { label: colour.name, value: slugOf(colour.name.tr) } : null;
  // The number follows the model's position, so the colours of a model share their base code.
  const baseCode = `${slugOf(INDEX.kinds[model.kind]?.tr ?? '').slice(0, 2)}-${2401 + INDEX.models.indexOf(model)}`.toUpperCase();
  // Null means there is nothing to choose, and the page itself can go into the basket. Sizes win
  // if a model has dimensions too.
  const sizeKey = (model.sizes && 'beden') ?? (model.dimensions && 'boyut') ?? null;
  return {
    ...prices,
    pk,
    pagePk: pk,
    key,
    sku: `${baseCode}-${colour.key.toUpperCase()}`,
    baseCode,
    barcode: barcodeOf(pk, barcodeWithZero && '012'),
    name,
    url: `/${slugOf(`${model.name.tr} ${choice?.value ?? ''}`)}/`,
    pictures: (lostPicture ? ['products/lost.jpg'] : colour.files.slice(0, pictures)).map(media),
    brand: { label: brand, value: slugOf(brand) },
    categoryId: mainCategoryId({ model, ...prices }),
    model,
    family: colour.family,
    colour: choice,
    size: null,
    sizeKey,
    isSet: false,
    storesOnly,
    readyToBasket: sizeKey === null,
    offers: offersFor(model, brand),
  };
};

export const buildPages = () =>
  INDEX.models
    .flatMap((model) => model.colours.map((colour) => ({ model, colour })))
    .map(({ model, colour }, index) => buildPage(model, colour, FIRST_PK + index * PKS_PER_PAGE));

/**
 * A size keeps the pagePk of its page, which leads back to it. Dimensions must be listed from
 * small to large, as the surcharge follows their position.
 */
export const buildSizes = (page: Product) =>
  (page.model?.sizes ?? page.model?.dimensions ?? []).map((size, index): Product => {
    const isDimension = page.sizeKey === 'boyut';
    // The first dimension costs the page's price, the third 400 TL more. Both prices rise alike,
    // so the saving in lira stays the same.
    const surcharge = isDimension ? index * DIMENSION_STEP : 0;
    const pk = page.pk + 1 + index;
    return {
      ...page,
      pk,
      sku: `${page.sku}-${size.toUpperCase()}`,
      barcode: barcodeOf(pk),
      price: page.price + surcharge,
      retailPrice: page.retailPrice + surcharge,
      size: { label: t(isDimension ? size.replace('x', ' × ') : size), value: size.toLowerCase() },
      readyToBasket: true,
    };
  });

/** A set is shown with the price of its cheapest member. */
export const buildSets = (pages: Product[]) =>
  INDEX.sets.flatMap(({ key, name, members, files }, index): Product[] => {
    const [cheapest] = pages.filter((page) => members.includes(page.key)).sort((a, b) => a.price - b.price);
    // A set without any known member is left out, but its position still counts for the numbers of
    // the next ones.
    if (!cheapest) return [];
    const pk = FIRST_SET_PK + index;
    const sku = `KMB-0${index + 1}`;
    const own = { pk, pagePk: pk, key, sku, baseCode: sku, barcode: barcodeOf(pk), name, url: `/${slugOf(name.tr)}/` };
    const noChoices = { model: null, family: null, colour: null, sizeKey: null, readyToBasket: false, offers: [] };
    // The order of the spreads matters: own and noChoices replace what came from the cheapest
    // member, while its brand, category and storesOnly remain. Equal prices keep a set from
    // looking reduced.
    return [{ ...cheapest, ...own, ...noChoices, retailPrice: cheapest.price, pictures: files.map(media), isSet: true }];
  });
