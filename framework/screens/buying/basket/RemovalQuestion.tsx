import { texts } from '@/framework/core/locale/language';
import { QuestionSheet, type QuestionSheetClasses, type QuestionSheetProps } from '@/framework/ui/kit';
import { sheetClasses } from './sheetClasses';

const classes: QuestionSheetClasses = {
  ...sheetClasses,
  veil: 'basket.gridElements.summaryModalWrapper',
  title: 'basket.itemRemoveButton.removeModalTitle',
  question: 'basket.itemRemoveButton.removeModalText',
  buttons: 'basket.itemRemoveButton.removeModalButtonsWrapper',
  confirm: 'basket.itemRemoveButton.removeModalConfirmButtonWrapper',
  confirmText: 'basket.itemRemoveButton.removeModalConfirmButtonText',
  cancel: 'basket.itemRemoveButton.removeModalCancelButtonWrapper',
  cancelText: 'basket.itemRemoveButton.removeModalCancelButtonText',
};

/** Asks before a line, or all of them, leaves the basket. */
export const RemovalQuestion = (props: Omit<QuestionSheetProps, 'classes' | 'cancelText'>) => (
  <QuestionSheet {...props} classes={classes} cancelText={texts().basket.DELETE_MODAL_CANCEL_BUTTON} />
);
