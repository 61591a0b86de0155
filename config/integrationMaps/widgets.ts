export const widgets = {
  WIDGETS: 'attributes.element',
  WIDGET_ID: 'value.widget_id',
  WIDGET_TYPE: 'value.widget_type',
  WIDGET_SLUG: 'value.widget_slug',
  WIDGET_DATA: 'value.widgetData',
  EXTRA_DATA: [],
} as const;
