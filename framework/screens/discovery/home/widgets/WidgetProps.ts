import type { Answer } from '@/framework/core/http/request';

export interface WidgetProps {
  /** The shop's whole answer for the widget's content. */
  widgetData: Answer;
}
