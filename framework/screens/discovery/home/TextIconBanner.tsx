import { fieldsOf, pictureOf } from '@/framework/containers/widgets/content';
import { Text } from '@/framework/ui/components';
import { Image, View } from '@/framework/ui/kit';
import { Fonts } from '@/framework/ui/tokens';
import type { WidgetProps } from './widgets/WidgetProps';

/** The one line of news under the search bar. */
export const TextIconBanner = ({ widgetData }: WidgetProps) => {
  const {
    label,
    label_color: color = '#616260',
    background_color: backgroundColor = '#f3efed',
    font_family: fontFamily = Fonts.type.base,
  } = fieldsOf<'label' | 'label_color' | 'background_color' | 'font_family'>(widgetData);
  const icon = pictureOf(widgetData, 'icon');
  return (
    <View className="homePage.widgets.textIconBanner.container" defaultStyle={{ backgroundColor }}>
      <Text className="homePage.widgets.textIconBanner.label" defaultStyle={{ color, fontFamily }}>
        {label}
      </Text>
      {!!icon && (
        <View className="homePage.widgets.textIconBanner.icon">
          <Image source={{ uri: icon }} resizeMode="contain" className="homePage.widgets.textIconBanner.icon" />
        </View>
      )}
    </View>
  );
};
