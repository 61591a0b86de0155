import { useNavigation } from '@react-navigation/core';
import { itemsOf } from '@/framework/containers/widgets/content';
import { shopUrl } from '@/framework/core/http/shopUrl';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { FittedImage } from '@/framework/screens/shared/FittedImage';
import { Text } from '@/framework/ui/components';
import { TouchableOpacity, View } from '@/framework/ui/kit';
import type { WidgetProps } from './WidgetProps';

const pageOf = (url: string) => shopUrl(ServiceContainer.get('integrationMaps').urls.WIDGETS_BASE + url);

/** Preview pictures, each of which opens the page of its video. */
export const VideoBanner = ({ widgetData }: WidgetProps) => {
  const navigation = useNavigation();
  const videos = itemsOf<'label' | 'desc' | 'url'>(widgetData, 'items');
  if (!videos?.length) return null;

  return (
    <View className="homePage.widgets.videoBanner.container">
      {videos.map(({ label, desc, url, image, place }) => (
        <TouchableOpacity
          key={place}
          className="homePage.widgets.videoBanner.container"
          disabled={!url}
          onPress={() => url && navigation.navigate('WebViewVideo', { url: pageOf(url), title: label, safelyTranslation: true })}
        >
          {!!label && (
            <View className="homePage.widgets.videoBanner.titleWrapper">
              <View className="homePage.widgets.videoBanner.titleLine" />
              <View className="homePage.widgets.videoBanner.title">
                <Text align="center">{label}</Text>
              </View>
              <View className="homePage.widgets.videoBanner.titleLine" />
            </View>
          )}
          {!!desc && (
            <View className="custom.spacing.mb10">
              <Text className="homePage.widgets.videoBanner.desc">{desc}</Text>
            </View>
          )}
          <FittedImage uri={image} expectedRatio={16 / 9} />
        </TouchableOpacity>
      ))}
    </View>
  );
};
