export const contact = {
  SUBJECT_TEXT: 'title',
  SUBJECT_VALUE: 'id',
  IS_ORDER_NEEDED: 'order_required',
  TOPICS: 'topics',
  SUB_TOPICS: 'sub_topics',
  EXTRA_DATA: [],
} as const;
