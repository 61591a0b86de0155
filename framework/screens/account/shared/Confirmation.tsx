import { QuestionSheet, type QuestionSheetProps } from '@/framework/ui/kit';

interface Props extends Omit<QuestionSheetProps, 'classes'> {
  sheet: 'account.gridElements' | 'address.gridElements';
}

/** Asks before the sign-out or the removal of an address. It closes before `onConfirm` runs. */
export const Confirmation = ({ sheet, onConfirm, ...props }: Props) => (
  <QuestionSheet
    {...props}
    onConfirm={() => {
      props.onClose();
      onConfirm();
    }}
    classes={{
      veil: `${sheet}.modalContainer`,
      sheet: `${sheet}.modalContent`,
      content: `${sheet}.modalHeader`,
      handle: `${sheet}.modalHeaderButton`,
      title: `${sheet}.modalTitle`,
      question: `${sheet}.modalDescription`,
      buttons: `${sheet}.modalButtonsWrapper`,
      confirm: `${sheet}.modalApproveBtnWrapper`,
      confirmText: `${sheet}.modalApproveBtnText`,
      cancel: `${sheet}.modalCancelBtnWrapper`,
      cancelText: `${sheet}.modalCancelBtnText`,
    }}
  />
);
