import { entryOf, itemsOf, listOf } from '@/framework/containers/widgets/content';
import type { Json, ShopResponse } from '@/framework/core/http/request';
import type { ListBanner } from '@/framework/core/navigation/routes';
import { Colors } from '@/framework/ui/tokens';

/** A product list that a banner or a button opens. */
export interface ListLink {
  place: number;
  title: string;
  url?: string;
  banner?: ListBanner;
}

export interface Banner extends ListLink {
  image?: string;
  imageTitleColor: string;
}

export interface CategoryButton extends ListLink {
  color: string;
  backgroundColor: string;
  /** Only a group has them. */
  subCategories?: ListLink[];
}

type CategoryField = 'name' | 'url' | `${'name' | 'button'}_color` | `banner_${'title' | 'text'}${'' | '_color'}`;

const categoryOf = (item: Json, place: number): CategoryButton => {
  const { fields, pictures } = entryOf<CategoryField, 'banner_image'>(item);
  const banner = {
    image: pictures.banner_image,
    title: fields.banner_title,
    text: fields.banner_text,
    titleColor: fields.banner_title_color,
    textColor: fields.banner_text_color,
  };
  const hasBanner = (item.value.banner_image && banner.image) || banner.title || banner.text;
  return {
    place,
    title: fields.name ?? '',
    url: fields.url,
    banner: hasBanner ? banner : undefined,
    color: fields.name_color ?? Colors.black,
    backgroundColor: fields.button_color ?? Colors.lightGray,
  };
};

/** An item's kind goes by the members that it has, even empty ones: no `url` makes a group, a parent a sub-category. */
const categoriesOf = (widget: ShopResponse) => {
  const items = listOf(widget, 'categories').filter((item) => item?.value && typeof item.value === 'object');
  const childrenOf = (name: unknown) =>
    items.filter(({ value }) => 'parent_category' in value && value.parent_category === name).map(categoryOf);

  return items.flatMap((item, place) => {
    if (!('url' in item.value)) return { ...categoryOf(item, place), subCategories: childrenOf(item.value.name) };
    return 'parent_category' in item.value ? [] : categoryOf(item, place);
  });
};

export const specialPageContentOf = (widget: ShopResponse) => {
  const banners = (itemsOf<'url' | 'title' | 'image_title_color'>(widget, 'banners') ?? []).map(
    ({ place, url, image, title = '', image_title_color = Colors.black }): Banner => ({
      place,
      url,
      image,
      title,
      imageTitleColor: image_title_color,
    }),
  );
  return { categories: categoriesOf(widget), topBanners: banners.slice(0, 2), bottomBanners: banners.slice(2) };
};
