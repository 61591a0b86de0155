import type { ReactNode } from 'react';
import type { Translation } from '@/framework/core/locale/Translation';
import { Button } from '@/framework/ui/kit/buttons/Button';
import { View } from '@/framework/ui/kit/layout/View';
import { spoken } from '@/framework/ui/kit/text/spoken';
import { Text } from '@/framework/ui/kit/text/Text';
import type { ClassName } from '@/framework/ui/styles';
import { Modal } from './Modal';
import { SheetBody, type SheetBodyClasses } from './SheetBody';

export type QuestionSheetClasses = SheetBodyClasses &
  Record<'veil' | 'title' | 'question' | 'buttons' | 'confirm' | 'confirmText' | 'cancel' | 'cancelText', ClassName>;

export interface QuestionSheetProps {
  classes: QuestionSheetClasses;
  visible: boolean;
  title: Translation;
  question: Translation;
  confirmText: Translation;
  cancelText: Translation;
  onConfirm: () => void;
  onClose: () => void;
  /** Stands at the screen's foot, below the sheet. */
  children?: ReactNode;
}

/** Asks for confirmation in a sheet at the foot of the screen. */
export const QuestionSheet = ({
  classes,
  visible,
  title,
  question,
  confirmText,
  cancelText,
  onConfirm,
  onClose,
  children,
}: QuestionSheetProps) => (
  <Modal transparent visible={visible} animationType="slide" aria-label={spoken(title)} onRequestClose={onClose}>
    <View className={classes.veil}>
      <SheetBody classes={classes} onClose={onClose}>
        <Text role="heading" className={classes.title}>
          {title}
        </Text>
        <Text className={classes.question}>{question}</Text>
        <View className={classes.buttons}>
          <Button
            text={confirmText}
            className={classes.confirm}
            textClassName={classes.confirmText}
            // The sheet can still be pressed while it slides away.
            onPress={visible ? () => onConfirm() : undefined}
          />
          <Button text={cancelText} className={classes.cancel} textClassName={classes.cancelText} onPress={onClose} />
        </View>
      </SheetBody>
      <View className="custom.alignSelf.stretch">{children}</View>
    </View>
  </Modal>
);
