import { type ReactNode, useId, useState } from 'react';
import type { Translation } from '@/framework/core/locale/Translation';
import { TouchableOpacity } from '@/framework/ui/kit/buttons/TouchableOpacity';
import { View } from '@/framework/ui/kit/layout/View';
import { ModalComponent } from '@/framework/ui/kit/overlays/ModalComponent';
import { spoken } from '@/framework/ui/kit/text/spoken';
import type { ClassName, Style } from '@/framework/ui/styles';
import { Validation } from './Validation';
import { hasMessages, type Validated } from './validated';

export interface CheckBoxProps extends Validated {
  value?: boolean;
  /** How the box starts when there is no `value`. */
  defaultValue?: boolean;
  onStatusChange?: (checked: boolean) => void;
  /** Names the box for screen readers. Without it they read `content`, which neither phone can tie to the box. */
  label?: string | Translation;
  /** Off, the box ignores presses and looks as ever. */
  boxClickable?: boolean;
  /** Off, the box ignores presses and is greyed. */
  isSelectable?: boolean;
  circle?: boolean;
  /** Renders the words beside the box. */
  content?: (openModal: () => void) => ReactNode;
  /** Renders the agreement that the words may open; approving it ticks the box. */
  modalContent?: () => ReactNode;
  modalTitle?: Translation;
  modalFooterVisible?: boolean;
  modalApprove?: Translation;
  modalDisapprove?: Translation;
}

interface Look {
  row: { className?: ClassName; defaultStyle?: Style };
  boxClassName: (checked: boolean) => ClassName;
  /** Inside the box while it is ticked. */
  mark: ReactNode;
}

const words = { flex: 1 };
/** Check boxes stand 10 apart, and so far from their words: more would take presses meant for a neighbour. */
const AROUND_BOX = { top: 5, bottom: 5, left: 20, right: 10 };

/** Follows `value`. An unticked box ticks itself at once; one that the caller holds ticked waits for the caller. */
const useChecked = ({ value, defaultValue = false, onStatusChange }: CheckBoxProps) => {
  const [own, setOwn] = useState({ value, checked: value ?? defaultValue });
  if (own.value !== value) setOwn({ value, checked: Boolean(value) });

  const change = (checked: boolean) => {
    if (checked !== own.checked) onStatusChange?.(checked);
    if (!value) setOwn({ value, checked });
  };
  return [own.checked, change] as const;
};

/** All that both kinds of check box do; each brings its own look. */
export const CheckBoxFrame = ({ row, boxClassName, mark, ...props }: CheckBoxProps & Look) => {
  const { label, content, modalContent, boxClickable = true, isSelectable = true } = props;
  const { validation, validationClassName = 'forms.checkBox.validationText' } = props;
  const [checked, change] = useChecked(props);
  const [modalOpen, setModalOpen] = useState(false);
  const wordsId = useId();

  const answer = (approved: boolean) => {
    change(approved);
    setModalOpen(false);
  };

  return (
    <>
      <View {...row}>
        <TouchableOpacity
          testID="checkBox"
          className={boxClassName(checked)}
          role="checkbox"
          aria-checked={checked}
          aria-invalid={hasMessages(validation)}
          {...(label ? { 'aria-label': spoken(label) } : content && { 'aria-labelledby': wordsId })}
          disabled={!boxClickable || !isSelectable}
          hitSlop={AROUND_BOX}
          onPress={() => change(!checked)}
        >
          {checked && mark}
        </TouchableOpacity>
        {content && (
          <View id={wordsId} defaultStyle={words}>
            {content(() => setModalOpen(true))}
          </View>
        )}
      </View>
      {modalContent && modalOpen && (
        <ModalComponent
          title={props.modalTitle}
          isFooterVisible={props.modalFooterVisible}
          approveText={props.modalApprove}
          disapproveText={props.modalDisapprove}
          handleModalStatus={answer}
        >
          {modalContent()}
        </ModalComponent>
      )}
      <Validation validation={validation} className={validationClassName} />
    </>
  );
};
