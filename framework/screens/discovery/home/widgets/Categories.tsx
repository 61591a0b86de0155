import { useMemo } from 'react';
import { itemsOf } from '@/framework/containers/widgets/content';
import { texts } from '@/framework/core/locale/language';
import { FittedImage } from '@/framework/screens/shared/FittedImage';
import { useWidgetDirection, type WidgetDirection } from '@/framework/screens/shared/useWidgetDirection';
import { Text } from '@/framework/ui/components';
import { Spinner, TouchableOpacity, View } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';
import { usePicturesLoading } from './usePicturesLoading';
import type { WidgetProps } from './WidgetProps';

export const Categories = ({ widgetData }: WidgetProps) => {
  const tiles = useMemo(
    () => itemsOf<'title' | 'title_color' | keyof WidgetDirection>(widgetData, 'categories')?.filter(({ image }) => image),
    [widgetData],
  );
  const { loading, onLoadEnd } = usePicturesLoading(tiles?.length ?? 0);
  const open = useWidgetDirection();
  if (!tiles) return null;

  return (
    <View className="homePage.widgets.categories.container">
      <Text role="heading" className="homePage.widgets.categories.title">
        {texts().home.POPULAR_CATEGORIES}
      </Text>
      <View className="homePage.widgets.categories.content">
        {tiles.map(({ image, title, title_color: color = Colors.textDark, place, ...direction }) => (
          <View key={place} className="homePage.widgets.categories.itemWrapper">
            <TouchableOpacity activeOpacity={1} aria-label={title ?? direction.page_title} onPress={() => open(direction)}>
              <FittedImage
                uri={image}
                expectedRatio={1}
                className="homePage.widgets.categories.imageWrapper"
                onLoadEnd={onLoadEnd(place)}
              />
              <Text className="homePage.widgets.categories.text" defaultStyle={{ color }}>
                {title}
              </Text>
            </TouchableOpacity>
          </View>
        ))}
        {loading && <Spinner containerClassName="homePage.widgets.categories.spinner" />}
      </View>
    </View>
  );
};
