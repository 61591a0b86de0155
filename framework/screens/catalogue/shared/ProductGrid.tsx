import { memo, type ReactElement, useCallback, useEffect, useRef, useState } from 'react';
import { View as NativeView, type ViewProps } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import {
  type GlyphName,
  IconButton,
  RecyclingList,
  type RecyclingListHandle,
  type RecyclingListProps,
  Spinner,
  View,
} from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';
import { startWindow } from '@/framework/ui/tokens';

/** Its elements are reused for other items, and it should stay the same function: a new one renders every cell again. */
export type ItemTemplate<Item> = (cell: { item: Item; index: number; goToTop: () => void }) => ReactElement;

type ListSettings<Item> = Partial<RecyclingListProps<Item>>;

interface Props<Item>
  extends Pick<
    ListSettings<Item>,
    'ListHeaderComponent' | 'viewabilityConfig' | 'onViewableItemsChanged' | 'itemsPerView' | 'onViewItems'
  > {
  items: Item[];
  /** When it changes, the items are those of another list, which is read from its top. */
  loadNumber?: number;
  itemTemplate: ItemTemplate<Item>;
  /** Fixed for the list's life: an owner that changes it gives a new `key`. */
  numberOfColumns?: number;
  /** May be called often. Whether a page is due is the owner's to know. */
  handleEndReached: () => void;
  /** The owner shows that it is busy; the pull indicator closes at once. */
  onRefresh?: () => void;
  containerClassName?: ClassName;
  contentContainerClassName?: ClassName;
  /** Offers a button back to the top once a window's height has been scrolled. */
  scrollToTop?: boolean;
  scrollToTopButtonClassName?: ClassName;
  scrollToTopIconClassName?: ClassName;
  scrollToTopIconName?: GlyphName;
  ListFooterComponent?: ReactElement | null;
  ListEmptyComponent?: ReactElement | null;
  /** Further settings of the list, which win over all others. */
  flatListProps?: ListSettings<Item>;
}

export const NEXT_PAGE_SPINNER = <Spinner styleName="centerPadding" color="black" />;

const WINDOW_HEIGHT = startWindow.height;
const BUTTON_LINGERS = 200;
/** In visible lengths of the list. */
const NEAR_THE_END = 1;
const VIEWED = { itemVisiblePercentThreshold: 75, minimumViewTime: 1000, waitForInteraction: true };

/** A product can come twice over two pages. */
const byPosition = (_item: unknown, index: number) => String(index);

/**
 * The list measures a cell whenever it gives it an item. Watching its size besides would cost a second measuring for
 * every row that scrolls in; an item that grows by itself says so through `useRecyclingState`.
 */
const Cell = ({ onLayout, ...props }: ViewProps) => <NativeView {...props} />;

const Grid = <Item,>({ items, loadNumber, itemTemplate, handleEndReached, ...props }: Props<Item>) => {
  const list = useRef<RecyclingListHandle<Item>>(null);
  const [isFarDown, setFarDown] = useState(false);

  const goToTop = useCallback(() => {
    list.current?.scrollToOffset({ offset: 0, animated: true });
    setTimeout(() => setFarDown(false), BUTTON_LINGERS);
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the number says when
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    setFarDown(false);
  }, [loadNumber]);

  const cameToRest = ({ y }: { y: number }) => {
    if (y !== WINDOW_HEIGHT) setFarDown(y > WINDOW_HEIGHT);
    if (!list.current || items.length === 0) return;
    // The list reports its end only once, and the page that was asked for then may have failed.
    const { height } = list.current.getWindowSize();
    if (y + height * (1 + NEAR_THE_END) >= list.current.getChildContainerDimensions().height) handleEndReached();
  };

  const renderItem = useCallback(
    ({ item, index }: { item: Item; index: number }) => itemTemplate({ item, index, goToTop }),
    [itemTemplate, goToTop],
  );

  return (
    <View className={props.containerClassName}>
      <RecyclingList
        ref={list}
        testID="productGrid"
        data={items}
        keyExtractor={byPosition}
        renderItem={renderItem}
        CellRendererComponent={Cell}
        numColumns={props.numberOfColumns ?? 2}
        contentContainerClassName={props.contentContainerClassName}
        ListHeaderComponent={props.ListHeaderComponent}
        ListFooterComponent={props.ListFooterComponent}
        ListEmptyComponent={props.ListEmptyComponent}
        onRefresh={props.onRefresh}
        onEndReached={handleEndReached}
        onEndReachedThreshold={NEAR_THE_END}
        onScrollEnd={cameToRest}
        // A slow drag on a phone ends without momentum.
        onScrollEndDrag={({ nativeEvent }) => cameToRest(nativeEvent.contentOffset)}
        viewabilityConfig={props.viewabilityConfig ?? VIEWED}
        onViewableItemsChanged={props.onViewableItemsChanged}
        itemsPerView={props.itemsPerView}
        onViewItems={props.onViewItems}
        {...props.flatListProps}
      />
      {props.scrollToTop && isFarDown && (
        <IconButton
          icon={props.scrollToTopIconName ?? 'up-arrow'}
          label={texts().spokenOnly.TO_TOP}
          className={props.scrollToTopButtonClassName}
          iconClassName={props.scrollToTopIconClassName}
          onPress={goToTop}
        />
      )}
    </View>
  );
};

/** Items that come page by page, with pull to refresh and a button back to the top. */
export const ProductGrid = memo(Grid) as typeof Grid;
