import { FlatList as NativeList, type FlatListProps as NativeProps } from 'react-native';
import { type ListProps, useList } from './useList';

export type FlatListHandle<Item> = NativeList<Item>;
export type FlatListProps<Item> = ListProps<NativeProps<Item>, Item, FlatListHandle<Item>>;

/** For short lists, and for rows that keep a state of their own. */
export const FlatList = <Item,>(props: FlatListProps<Item>) => {
  const { key, own, rest } = useList<Item, FlatListHandle<Item>, FlatListProps<Item>>(props);
  return (
    <NativeList
      // It can't change its columns while it lives.
      key={`${key}-${props.numColumns}`}
      {...own}
      {...rest}
      onScroll={(event) => {
        // The list waits for a drag before it counts anything as seen, and the browser reports none.
        own.ref.current?.recordInteraction();
        props.onScroll?.(event);
      }}
    />
  );
};
