export const contact = {
  SUBJECT_TEXT: 'title',
  SUBJECT_VALUE: 'id',
  IS_ORDER_NEEDED: 'order_required',
  EXTRA_DATA: [],
} as const;
