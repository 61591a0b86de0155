import { useNavigation } from '@react-navigation/core';
import { texts } from '@/framework/core/locale/language';
import { useFields } from '@/framework/core/store/hooks';
import { View } from '@/framework/ui/kit/layout/View';
import { spoken } from '@/framework/ui/kit/text/spoken';
import { Text } from '@/framework/ui/kit/text/Text';
import { IconButton } from './IconButton';

interface Props {
  sheet: 'components.header.views.right' | 'components.basketBadge';
  hitSlop?: number;
}

/** The bag with the number of pieces in it. It opens the basket. */
export const BasketButton = ({ sheet, hitSlop }: Props) => {
  const navigation = useNavigation();
  const { count } = useFields(({ basket }) => ({ count: basket.basket?.totalQuantity ?? 0 }));
  const title = texts().basket.PAGE_TITLE;
  return (
    <IconButton
      icon="basket"
      label={count > 0 ? `${spoken(title)} ${count}` : title}
      className={`${sheet}.item`}
      iconClassName={`${sheet}.icon`}
      hitSlop={hitSlop}
      onPress={() => navigation.navigate('Basket', { title })}
      badge={
        count > 0 && (
          <View className={`${sheet}.countBadge`}>
            <Text className={`${sheet}.countText`} safelyTranslation>
              {count}
            </Text>
          </View>
        )
      }
    />
  );
};
