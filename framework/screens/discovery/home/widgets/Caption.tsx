import { Text } from '@/framework/ui/components';
import { Icon, View } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';

interface Props {
  sheet: 'homePage.widgets.twinBanner' | 'homePage.widgets.singleBanner';
  title: string | undefined;
  color: string | undefined;
}

/** The words and the arrow under a banner's picture. */
export const Caption = ({ sheet, title, color = Colors.textDark }: Props) =>
  !!title && (
    <View className={`${sheet}.titleContainer`}>
      <Text className={`${sheet}.title`} defaultStyle={{ color }}>
        {title}
      </Text>
      <Icon name="next-arrow" size={10} color={color} />
    </View>
  );
