import { read, readFields } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { type CustomWidget, DEFAULT_GROUP, type WidgetGroups, type WidgetList } from './records';

export class WidgetMappers {
  protected readonly $widgets = ServiceContainer.get('integrationMaps').widgets;

  widgetsMapper(body: Json): { _widgets: WidgetGroups; widgets: WidgetList } {
    const groups = new Map<string, CustomWidget[]>();
    for (const element of read(body, this.$widgets.WIDGETS, [])) {
      const widget = this.widgetMapper(element);
      const key = String(widget.widget_id);
      groups.set(key, [...(groups.get(key) ?? []), widget]);
    }
    return { _widgets: Object.fromEntries(groups), widgets: body };
  }

  widgetMapper(element: Json): CustomWidget {
    return {
      widget_id: read(element, this.$widgets.WIDGET_ID, DEFAULT_GROUP),
      ...readFields(element, this.$widgets, {
        widget_type: 'WIDGET_TYPE',
        widget_slug: 'WIDGET_SLUG',
        widgetData: 'WIDGET_DATA',
      }),
    };
  }
}
