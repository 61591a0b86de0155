import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, type ViewabilityConfig } from 'react-native';
import { RefreshControl } from '@/framework/ui/platform/RefreshControl';
import { type OnScrollEnd, useScrollEnd } from '@/framework/ui/platform/useScrollEnd';
import { type ClassName, getStyle } from '@/framework/ui/styles';
import { DEFAULT_BATCH, useViewedItems, type ViewReports } from './useViewedItems';

interface OwnProps<Item, Handle> extends ViewReports<Item> {
  ref?: Ref<Handle>;
  className?: ClassName;
  contentContainerClassName?: ClassName;
  viewabilityConfig?: ViewabilityConfig;
  refreshing?: boolean;
  onRefresh?: () => void;
  /** Where the list has come to rest. Unlike the momentum events, this works in the browser too. */
  onScrollEnd?: OnScrollEnd;
}

/** The props of a platform's list, as the kit offers them. */
export type ListProps<Native, Item, Handle> = OwnProps<Item, Handle> &
  Omit<Native, keyof OwnProps<Item, Handle> | 'style' | 'refreshControl' | 'onMomentumScrollEnd'>;

const VIEWED: ViewabilityConfig = { viewAreaCoveragePercentThreshold: 50, minimumViewTime: 200, waitForInteraction: true };

/** What the kit adds to either list: classes, batches of viewed items, pull to refresh and the end of a scroll. */
export const useList = <Item, Handle extends { getScrollableNode(): unknown }, Rest extends object>({
  ref,
  className,
  contentContainerClassName,
  viewabilityConfig = VIEWED,
  itemsPerView = DEFAULT_BATCH,
  onViewItems,
  onViewableItemsChanged,
  refreshing = false,
  onRefresh,
  onScrollEnd,
  ...rest
}: OwnProps<Item, Handle> & Rest) => {
  const list = useRef<Handle>(null);
  useImperativeHandle<Handle | null, Handle | null>(ref, () => list.current);
  const own = {
    ...useScrollEnd(list, onScrollEnd),
    ref: list,
    style: StyleSheet.flatten(getStyle(className)),
    contentContainerStyle: getStyle(contentContainerClassName),
    viewabilityConfig,
    onViewableItemsChanged: useViewedItems({ itemsPerView, onViewItems, onViewableItemsChanged }),
    refreshControl: onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />,
  };
  return { key: `flatListElement-${itemsPerView}`, own, rest };
};
