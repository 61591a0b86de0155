import type { ShopResponse } from '@/framework/core/http/request';

export interface WidgetProps {
  /** The shop's whole response for the widget's content. */
  widgetData: ShopResponse;
}
