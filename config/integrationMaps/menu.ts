export const menu = {
  MENU_LIST: 'menu',
  CATEGORY: {
    ID: 'extra_context.attributes.category_id',
    LABEL: 'label',
    LEVEL: 'level',
    URL: 'url',
    PARENT_PK: 'parent_pk',
    PK: 'pk',
    VISIBLE_ATTRIBUTE: 'extra_context.attributes.visible_on_mobile_app',
    VISIBLE_CONDITION: 'extra_context.attributes.visible_on_mobile_app.value',
    IMAGE: 'extra_context.attributes.qel_images.kwargs.value.image.url',
    TWIN: 'extra_context.attributes.corporate_images.0.kwargs.value.is_twin.value',
    EXTRA_DATA: [],
  },
  REDUCE: 0,
  FILTER: [],
} as const;
