import { fieldsOf, itemsOf } from '@/framework/containers/widgets/content';
import type { ShopResponse } from '@/framework/core/http/request';
import { useWidgetContent } from '@/framework/screens/content/shared/useWidgetContent';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useWidgetDirection, type WidgetDirection } from '@/framework/screens/shared/useWidgetDirection';

const landingPageOf = (widget: ShopResponse) => {
  const { desc_title: title, desc } = fieldsOf<'desc_title' | 'desc'>(widget);
  const items = itemsOf<'label' | keyof WidgetDirection>(widget, 'items') ?? [];
  return { items: items.filter(({ image }) => image), description: { title, desc } };
};

export const useLandingPageDetail = ({ route }: ScreenProps<'LandingPageDetail'>) => {
  // A content link hands the slug over as `url`.
  const { content, page } = useWidgetContent(route.params?.widgetSlug || route.params?.url, landingPageOf);
  const open = useWidgetDirection();
  return { content, page, openItem: (item: WidgetDirection) => item.url && open(item) };
};

export type LandingPageDetailScreen = ReturnType<typeof useLandingPageDetail>;
