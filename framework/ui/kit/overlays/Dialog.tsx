import type { ReactNode } from 'react';
import type { ModalProps } from 'react-native';
import type { Translation } from '@/framework/core/locale/Translation';
import { View } from '@/framework/ui/kit/layout/View';
import { spoken } from '@/framework/ui/kit/text/spoken';
import { KeyboardSpacer } from '@/framework/ui/platform/KeyboardAware';
import type { ClassName } from '@/framework/ui/styles';
import { Modal } from './Modal';

interface Props extends Pick<ModalProps, 'visible' | 'animationType' | 'testID'> {
  /** Names the dialog for screen readers. */
  label: Translation | string;
  /** Covers the screen and centres the box. */
  veilClassName: ClassName;
  className: ClassName;
  /** Called by the back key. Without it the key does nothing. */
  onClose?: () => void;
  children: ReactNode;
}

/** A box in the middle of the screen, or of what the keyboard leaves of it. */
export const Dialog = ({ label, veilClassName, className, onClose, testID, children, ...modal }: Props) => (
  <Modal {...modal} transparent aria-label={spoken(label)} onRequestClose={() => onClose?.()}>
    <View className={veilClassName}>
      <View testID={testID} className={className}>
        {children}
      </View>
      <KeyboardSpacer />
    </View>
  </Modal>
);
