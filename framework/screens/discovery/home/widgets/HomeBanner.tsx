import { fieldsOf, pictureOf } from '@/framework/containers/widgets/content';
import { texts } from '@/framework/core/locale/language';
import { useWidgetDirection, type WidgetDirection } from '@/framework/screens/shared/useWidgetDirection';
import { Text } from '@/framework/ui/components';
import { Icon, Image, TouchableOpacity, View } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';
import type { WidgetProps } from './WidgetProps';

export const HomeBanner = ({ widgetData }: WidgetProps) => {
  const open = useWidgetDirection();
  const fields = fieldsOf<'title' | 'title_color' | keyof WidgetDirection>(widgetData);
  const { title, title_color: color = Colors.textDark, page_title } = fields;
  const image = pictureOf(widgetData, 'image');
  if (!image) return null;

  return (
    <View className="homePage.widgets.homeBanner.container">
      <TouchableOpacity onPress={() => open(fields)}>
        {!!title && (
          <View className="homePage.widgets.homeBanner.titleWrapper">
            <Text className="homePage.widgets.homeBanner.title" defaultStyle={{ color }}>
              {title}
            </Text>
            <View className="homePage.widgets.homeBanner.seeAllWrapper">
              <Text className="homePage.widgets.homeBanner.seeAllText">{texts().home.SEE_ALL}</Text>
              <Icon name="next-arrow" size={10} color={Colors.textDark} />
            </View>
          </View>
        )}
        <View className="homePage.widgets.homeBanner.image">
          <Image source={{ uri: image }} alt={title ? undefined : page_title} className="homePage.widgets.homeBanner.image" />
        </View>
      </TouchableOpacity>
    </View>
  );
};
