import { useNavigation } from '@react-navigation/core';
import { fieldsOf, pictureOf } from '@/framework/containers/widgets/content';
import { FittedImage } from '@/framework/screens/shared/FittedImage';
import { TouchableOpacity, View } from '@/framework/ui/kit';
import { Caption } from './Caption';
import type { WidgetProps } from './WidgetProps';

export const SingleBanner = ({ widgetData }: WidgetProps) => {
  const navigation = useNavigation();
  const { title, title_color, url } = fieldsOf<'title' | 'title_color' | 'url'>(widgetData);
  const image = pictureOf(widgetData, 'image');
  if (!image) return null;

  return (
    <View className="homePage.widgets.singleBanner.container">
      <TouchableOpacity
        className="homePage.widgets.singleBanner.content"
        disabled={!url}
        onPress={() => navigation.navigate('ProductList', { url, title, safelyTranslation: true })}
      >
        <FittedImage uri={image} expectedRatio={1 / 0.45} />
        <Caption sheet="homePage.widgets.singleBanner" title={title} color={title_color} />
      </TouchableOpacity>
    </View>
  );
};
