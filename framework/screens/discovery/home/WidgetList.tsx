import type { CustomWidget } from '@/framework/containers/widgets/records';
import { FlatList, Spinner } from '@/framework/ui/kit';
import { HomeWidget, hasContentToRender } from './HomeWidget';
import { useMoreWidgets } from './useMoreWidgets';

interface Props {
  groupKey: string;
  widgets: CustomWidget[];
  pending: boolean;
}

const renderWidget = ({ item }: { item: CustomWidget }) => (
  <HomeWidget type={item.widget_type} slug={item.widget_slug} widgetData={item.widgetData} />
);

/** One group of widgets, which grows as the shopper nears its end. */
export const WidgetList = ({ groupKey, widgets, pending }: Props) => (
  <FlatList
    {...useMoreWidgets(groupKey, widgets.filter(hasContentToRender).length)}
    testID="widgetList"
    className="homePage.gridElements.content"
    data={widgets}
    renderItem={renderWidget}
    // Every widget stays, with its slide, its video or its web page; one without content costs nothing.
    initialNumToRender={widgets.length}
    removeClippedSubviews={false}
    showsVerticalScrollIndicator={false}
    ListFooterComponent={pending ? <Spinner styleName="centerPadding" /> : null}
  />
);
