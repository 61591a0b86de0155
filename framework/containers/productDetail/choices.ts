import { read, readList } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import type { Product } from './records';

export interface Choice {
  label: string;
  value: string;
  isSelected: boolean;
  isSelectable: boolean;
  /** The page of the product that it leads to. */
  url?: string;
}

export interface ChoiceGroup {
  key: string;
  title: string;
  options: Choice[];
}

/** A product page as a tile's chooser needs it. Its product is the one that the choices so far lead to. */
export interface ProductChoices {
  product: Product;
  groups: ChoiceGroup[];
}

const selectors = () => ServiceContainer.get('integrationMaps').productDetail;

const choiceMapper = (option: Json): Choice => {
  const { LABEL, VALUE, IS_SELECTED, IS_SELECTABLE, URL } = selectors().CHOOSER;
  const value = String(read(option, VALUE, ''));
  return {
    label: read(option, LABEL) || value,
    value,
    isSelected: Boolean(read(option, IS_SELECTED)),
    isSelectable: Boolean(read(option, IS_SELECTABLE)),
    url: read(option, URL),
  };
};

const groupMapper = (group: Json): ChoiceGroup => {
  const { CHOOSER, VARIANT_OPTIONS } = selectors();
  return {
    key: read(group, CHOOSER.KEY, ''),
    title: read(group, CHOOSER.TITLE, ''),
    options: readList(group, VARIANT_OPTIONS)
      .map(choiceMapper)
      .filter(({ value }) => value),
  };
};

/** Leaves out what can't be sent to the shop: an option without a value, a group without a key, a page without a product. */
export const productChoicesMapper = (body: Json): ProductChoices | undefined => {
  const product = ServiceContainer.get('dataContainers').productDetail.model.productMapper(body);
  const groups = readList(body, selectors().VARIANTS).map(groupMapper);
  return product.pk ? { product, groups: groups.filter(({ key, options }) => key && options.length) } : undefined;
};
