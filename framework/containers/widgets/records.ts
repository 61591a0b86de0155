import type { ShopResponse } from '@/framework/core/http/request';

/** One widget of the home page. */
export interface CustomWidget {
  /** Its group: one list of the home page. */
  widget_id: number | string;
  widget_type?: string;
  widget_slug?: string;
  /** The whole response for its content, whose fields lie in `data.attributes`. Absent until it has been fetched. */
  widgetData?: ShopResponse;
}

/** The widgets of each group. Groups with whole numbers come first, rising; the others as they first appear. */
export type WidgetGroups = Record<string, CustomWidget[]>;

export interface WidgetElement {
  value?: Partial<CustomWidget>;
}

/** The home page as the shop sends it, with the content that has been fetched so far. */
export interface WidgetList {
  attributes: { element: WidgetElement[] };
}

/** Where the shop names no group. */
export const DEFAULT_GROUP = 1;

/** Whether there is content to fetch. A "wis_banner" is a web page and has none; a widget of no type is never rendered. */
export const lacksContent = ({ widget_type, widgetData }: Partial<CustomWidget> = {}) =>
  !widgetData && widget_type !== 'wis_banner' && widget_type !== '';

export const withContent = (list: WidgetList, contents: Map<WidgetElement, ShopResponse>): WidgetList => {
  const element = list.attributes.element.map((entry) =>
    contents.has(entry) ? { ...entry, value: { ...entry.value, widgetData: contents.get(entry) } } : entry,
  );
  return { ...list, attributes: { ...list.attributes, element } };
};

export const withoutEmptyElements = (list: WidgetList): WidgetList => ({
  ...list,
  attributes: { ...list.attributes, element: list.attributes.element.filter((entry) => entry?.value) },
});
