import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Icon, View } from '@/framework/ui/kit';
import { Colors, Metrics } from '@/framework/ui/tokens';

const SHEET = 'favouriteList.views.emptyList';

export const EmptyList = () => (
  <View className={`${SHEET}.container`}>
    <View className={`${SHEET}.iconPrimaryContainer`}>
      <Icon name="favourite-empty" size={Metrics.icons.xxl} />
      <View className={`${SHEET}.iconSecondaryContainer`}>
        <Icon name="favourite-full" size={Metrics.icons.normal + 3} color={Colors.lightBrown} />
      </View>
    </View>
    <Text className={`${SHEET}.title`}>{texts().favourite.EMPTY_FAVOURITE_TEXT_TITLE}</Text>
    <Text className={`${SHEET}.content`}>{texts().favourite.EMPTY_FAVOURITE_TEXT_DESC}</Text>
  </View>
);
