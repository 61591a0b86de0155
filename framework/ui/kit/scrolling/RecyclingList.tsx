import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ListProps, useList } from './useList';

export type RecyclingListHandle<Item> = FlashListRef<Item>;
export type RecyclingListProps<Item> = ListProps<FlashListProps<Item>, Item, RecyclingListHandle<Item>>;

/** Holding on to the first visible row would keep a newly sorted list away from its top. */
const SCROLL_FREELY = { disabled: true };

/**
 * For long lists; it fills its parent. A cell that leaves the screen is reused for another item, so whatever state
 * it has must start anew with the item (`useRecyclingState`). Cells share the width: their gaps are their own padding.
 */
export const RecyclingList = <Item,>(props: RecyclingListProps<Item>) => {
  const { key, own, rest } = useList<Item, RecyclingListHandle<Item>, RecyclingListProps<Item>>(props);
  return <FlashList key={key} maintainVisibleContentPosition={SCROLL_FREELY} {...own} {...rest} />;
};
