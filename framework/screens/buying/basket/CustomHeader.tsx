import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { SnackBar } from '@/framework/screens/shared/SnackBar';
import { useOneAtATime } from '@/framework/screens/shared/useOneAtATime';
import { Text } from '@/framework/ui/components';
import { Button, IconButton, View } from '@/framework/ui/kit';
import { ItemCount } from './ItemCount';
import { RemovalQuestion } from './RemovalQuestion';
import type { BasketScreen } from './useBasket';

interface Props extends Pick<BasketScreen, 'close' | 'handleEmptyBasket' | 'isLocked'> {
  /** Unknown until a basket has come. */
  totalQuantity?: number;
}

export const CustomHeader = ({ totalQuantity, close, handleEmptyBasket, isLocked }: Props) => {
  const { basket, currency } = texts();
  const [isAsking, setAsking] = useState(false);
  // After a failure the question stays, to be answered again.
  const clear = useOneAtATime(async () => {
    if (await handleEmptyBasket()) setAsking(false);
  });

  return (
    <View className="basket.gridElements.customHeaderWrapper">
      <IconButton
        icon="close"
        label={currency.CLOSE}
        className="basket.gridElements.closeButtonWrapper"
        iconClassName="basket.gridElements.closeButtonIcon"
        onPress={close}
      />
      <View className="basket.gridElements.customHeaderTitleWrapper">
        <Text role="heading" className="basket.gridElements.customHeaderTitleLight">
          {basket.PAGE_TITLE}
        </Text>
        {totalQuantity !== undefined && (
          <ItemCount totalQuantity={totalQuantity} className="basket.gridElements.customHeaderTitleBold" />
        )}
      </View>
      <Button
        text={basket.CLEAR_BASKET}
        className="basket.gridElements.clearBasketWrapper"
        textClassName="basket.gridElements.clearBasketText"
        disabledClassName="basket.gridElements.clearBasketDisabled"
        disabled={isLocked}
        onPress={() => setAsking(true)}
      />
      <RemovalQuestion
        visible={isAsking}
        title={basket.CLEAR_BASKET_TITLE}
        question={basket.CLEAR_BASKET_TEXT}
        confirmText={basket.CLEAR_BASKET_CONFIRM}
        onConfirm={clear}
        onClose={() => setAsking(false)}
      >
        <SnackBar />
      </RemovalQuestion>
    </View>
  );
};
