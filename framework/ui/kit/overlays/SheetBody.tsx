import type { ReactNode } from 'react';
import { texts } from '@/framework/core/locale/language';
import { TouchableOpacity } from '@/framework/ui/kit/buttons/TouchableOpacity';
import { SafeArea } from '@/framework/ui/kit/layout/SafeArea';
import { View } from '@/framework/ui/kit/layout/View';
import { spoken } from '@/framework/ui/kit/text/spoken';
import type { ClassName } from '@/framework/ui/styles';

export type SheetBodyClasses = Record<'sheet' | 'content' | 'handle', ClassName>;

interface Props {
  classes: SheetBodyClasses;
  onClose: () => void;
  children: ReactNode;
}

/** The handle is 5 high. What lies above the sheet's edge takes no presses for it. */
const HANDLE_SLOP = { top: 15, bottom: 24, left: 20, right: 20 };

/** The white sheet at the foot of a modal, under the handle that closes it. */
export const SheetBody = ({ classes, onClose, children }: Props) => (
  <SafeArea edges={['bottom']} className={classes.sheet}>
    <View className={classes.content}>
      <TouchableOpacity
        aria-label={spoken(texts().currency.CLOSE)}
        className={classes.handle}
        hitSlop={HANDLE_SLOP}
        onPress={onClose}
      />
      {children}
    </View>
  </SafeArea>
);
