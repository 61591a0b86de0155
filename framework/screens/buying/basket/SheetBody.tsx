import type { ReactNode } from 'react';
import { texts } from '@/framework/core/locale/language';
import { SafeArea, spoken, TouchableOpacity, View } from '@/framework/ui/kit';

/** The handle is 5 high. What lies above the sheet's edge takes no presses for it. */
const HANDLE_SLOP = { top: 15, bottom: 24, left: 20, right: 20 };

/** The white sheet at the foot of the screen, under the handle that closes it. */
export const SheetBody = ({ onClose, children }: { onClose: () => void; children: ReactNode }) => (
  <SafeArea edges={['bottom']} className="basket.gridElements.summaryModalContentWrapper">
    <View className="basket.gridElements.summaryModalCloseBtnWrapper">
      <TouchableOpacity
        aria-label={spoken(texts().currency.CLOSE)}
        className="basket.gridElements.summaryModalCloseBtn"
        hitSlop={HANDLE_SLOP}
        onPress={onClose}
      />
      {children}
    </View>
  </SafeArea>
);
