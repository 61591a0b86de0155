import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { itemsOf } from '@/framework/containers/widgets/content';
import { thumbnailImageUrl } from '@/framework/core/formatting';
import { useWidgetDirection } from '@/framework/screens/shared/useWidgetDirection';
import { Image, Spinner, TouchableOpacity, View } from '@/framework/ui/kit';
import { getStyle } from '@/framework/ui/styles';
import { Caption } from './Caption';
import { usePicturesLoading } from './usePicturesLoading';
import type { WidgetProps } from './WidgetProps';

const twinsOf = (widgetData: WidgetProps['widgetData']) => {
  const { width, height } = StyleSheet.flatten(getStyle('homePage.widgets.twinBanner.image'));
  return (itemsOf<'url' | 'url_direction' | 'title' | 'title_color'>(widgetData, 'twin_banner') ?? [])
    .filter(({ image }) => image)
    .map((item) => ({ ...item, image: thumbnailImageUrl(item.image, Math.round(Number(width)), Math.round(Number(height))) }));
};

export const TwinBanner = ({ widgetData }: WidgetProps) => {
  const twins = useMemo(() => twinsOf(widgetData), [widgetData]);
  const { loading, onLoadEnd } = usePicturesLoading(twins.length);
  const open = useWidgetDirection();
  if (twins.length === 0) return null;

  return (
    <View className="homePage.widgets.twinBanner.container">
      {twins.map(({ image, title, title_color, url, url_direction, place }) => (
        <TouchableOpacity key={place} disabled={!url} onPress={() => open({ url, url_direction, page_title: title })}>
          <View className="homePage.widgets.twinBanner.imageContainer">
            <Image source={{ uri: image }} className="homePage.widgets.twinBanner.image" onLoadEnd={onLoadEnd(place)} />
          </View>
          <Caption sheet="homePage.widgets.twinBanner" title={title} color={title_color} />
        </TouchableOpacity>
      ))}
      {loading && <Spinner containerClassName="homePage.widgets.twinBanner.spinner" />}
    </View>
  );
};
