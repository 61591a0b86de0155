import type { ReactNode } from 'react';
import type { Translation } from '@/framework/core/locale/Translation';
import { LoadMoreLine } from '@/framework/screens/shared/LoadMoreLine';
import { Page } from '@/framework/screens/shared/Page';
import type { Pages } from '@/framework/screens/shared/usePages';
import { Text } from '@/framework/ui/components';
import { Content, View } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';

export type OrderListClasses = Record<'container' | 'content' | 'loadMore' | 'loadMoreText' | 'empty' | 'emptyText', ClassName>;

interface Props {
  list: Pages & { orders: unknown[]; handleEndReached: () => void };
  classes: OrderListClasses;
  loadMoreText: Translation | string;
  emptyText: Translation;
  /** The cards. */
  children: ReactNode;
}

/** The frame of a paged list of orders. It says that there are none only when the shop has said so. */
export const OrderListPage = ({ list, classes, loadMoreText, emptyText, children }: Props) => {
  const { pending, failed, hasPages, orders } = list;
  return (
    <Page className={classes.container} pending={pending} failed={failed}>
      {hasPages && orders.length > 0 && (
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
      {!pending && hasPages && orders.length === 0 && (
        <View className={classes.empty}>
          <Text className={classes.emptyText}>{emptyText}</Text>
        </View>
      )}
    </Page>
  );
};
