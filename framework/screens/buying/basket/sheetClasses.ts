import type { SheetBodyClasses } from '@/framework/ui/kit';

/** The frame of the basket's summary sheet and of its questions. */
export const sheetClasses: SheetBodyClasses = {
  sheet: 'basket.gridElements.summaryModalContentWrapper',
  content: 'basket.gridElements.summaryModalCloseBtnWrapper',
  handle: 'basket.gridElements.summaryModalCloseBtn',
};
