import type { ReactNode } from 'react';
import type { pagedList } from '@/framework/containers/shared/pagedList';
import type { Translation } from '@/framework/core/locale/Translation';
import { LoadFailure } from '@/framework/screens/shared/LoadFailure';
import { LoadMoreLine } from '@/framework/screens/shared/LoadMoreLine';
import { Page } from '@/framework/screens/shared/Page';
import { Text } from '@/framework/ui/components';
import { Content, View } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';

type Paging = Omit<typeof pagedList, 'error'>;

/** The paging fields of a slice, for `useFields`. */
export const pagingOf = ({ pending, infinitePending, initialSuccess, next }: Paging) => ({
  pending,
  infinitePending,
  initialSuccess,
  next,
});

export type OrderListClasses = Record<'container' | 'content' | 'loadMore' | 'loadMoreText' | 'empty' | 'emptyText', ClassName>;

interface Props {
  list: Paging & { orders: unknown[]; handleEndReached: () => void };
  classes: OrderListClasses;
  loadMoreText: Translation | string;
  emptyText: Translation;
  /** The cards. */
  children: ReactNode;
}

/** The frame of a paged list of orders. It says that there are none only when the shop has said so. */
export const OrderListPage = ({ list, classes, loadMoreText, emptyText, children }: Props) => {
  const { pending, initialSuccess, orders } = list;
  return (
    <Page className={classes.container} pending={pending}>
      {initialSuccess && orders.length > 0 && (
        <Content className={classes.content}>
          {children}
          <LoadMoreLine
            next={list.next}
            pending={list.infinitePending}
            text={loadMoreText}
            className={classes.loadMore}
            textClassName={classes.loadMoreText}
            onPress={list.handleEndReached}
          />
        </Content>
      )}
      {!pending && initialSuccess && orders.length === 0 && (
        <View className={classes.empty}>
          <Text className={classes.emptyText}>{emptyText}</Text>
        </View>
      )}
      {!pending && !initialSuccess && <LoadFailure />}
    </Page>
  );
};
