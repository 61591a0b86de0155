import { useState } from 'react';
import { Pressable } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import { Modal, SheetBody, spoken, View } from '@/framework/ui/kit';
import { getStyle } from '@/framework/ui/styles';
import { SummaryRows } from './SummaryRows';
import { sheetClasses } from './sheetClasses';
import { TotalAndButtons } from './TotalAndButtons';
import type { BasketScreen } from './useBasket';

type Props = Pick<BasketScreen, 'basket' | 'confirmBasket' | 'fastCheckout'>;

/** The bar at the foot, and the sheet that tells how its total comes about. */
export const BasketSummary = ({ basket, confirmBasket, fastCheckout }: Props) => {
  const [isOpen, setOpen] = useState(false);
  const total = basket.amounts?.totalAmount;
  const close = () => setOpen(false);
  const bar = { total, fastCheckout, onPlaceOrder: confirmBasket };

  return (
    <View
      className={[
        'basket.gridElements.basketSummaryMainWrapper',
        !fastCheckout.isOffered && 'basket.gridElements.basketSummaryInset',
      ]}
    >
      <TotalAndButtons {...bar} onTotalPress={() => setOpen(true)} />
      <Modal
        transparent
        visible={isOpen}
        animationType="slide"
        aria-label={spoken(texts().basket.BASKET_SUMMARY)}
        onRequestClose={close}
      >
        {/* For the hand alone: everybody else has the handle. */}
        <Pressable accessible={false} tabIndex={-1} style={getStyle('basket.gridElements.summaryModalOutSide')} onPress={close} />
        <SheetBody classes={sheetClasses} onClose={close}>
          <SummaryRows basket={basket} />
          <View className="basket.gridElements.summaryModalDiveder" />
          <View className="basket.gridElements.summaryModalRowWrapper">
            <TotalAndButtons {...bar} inSheet onTotalPress={close} onPressCallBack={close} />
          </View>
        </SheetBody>
      </Modal>
    </View>
  );
};
