import { fieldsOf, pictureOf } from '@/framework/containers/widgets/content';
import type { ShopResponse } from '@/framework/core/http/request';
import { texts } from '@/framework/core/locale/language';
import { useWidgetContent } from '@/framework/screens/content/shared/useWidgetContent';

const getContent = (widget: ShopResponse) => {
  const fields = fieldsOf<'text' | 'image_title' | `${'store' | 'country' | 'award'}_count`>(widget);
  const { STORE, COUNTRY, AWARD } = texts().account;
  return {
    html: fields.text,
    image: pictureOf(widget, 'image'),
    imageTitle: fields.image_title,
    figures: [
      { icon: 'store', count: fields.store_count, label: STORE },
      { icon: 'country', count: fields.country_count, label: COUNTRY },
      { icon: 'medal', count: fields.award_count, label: AWARD },
    ] as const,
  };
};

export const useCorporate = () => useWidgetContent('mobile-corporate', getContent);

export type CorporateScreen = ReturnType<typeof useCorporate>;
