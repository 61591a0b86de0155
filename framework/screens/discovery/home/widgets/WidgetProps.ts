import type { Answer } from '@/framework/core/request';

export interface WidgetProps {
  /** The shop's whole answer for the widget's content. */
  widgetData: Answer;
}
