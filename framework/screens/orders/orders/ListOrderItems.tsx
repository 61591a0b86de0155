import { useState } from 'react';
import type { Order } from '@/framework/containers/orders/records';
import { type OrderFilter, orderStatusOf } from '@/framework/containers/orders/status';
import { texts } from '@/framework/core/locale/language';
import { MultiItemCard } from '@/framework/screens/orders/shared/MultiItemCard';
import { Button, Icon, Input, View } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';

const SHEET = 'orders.gridElements';
const FILTERS = [
  ['all', 'FILTER_ALL'],
  ['inProgress', 'FILTER_INPROGRESS'],
  ['canceled', 'FILTER_CANCELED'],
  ['delivered', 'FILTER_DELIVERED'],
] as const;
const TO_FULL_HEIGHT = { top: 7, bottom: 7 };

/** Search and status filter don't combine: the one that was used last picks the orders. */
export const ListOrderItems = ({ orders }: { orders: Order[] }) => {
  const [{ search, filter, isSearching }, setChoice] = useState({ search: '', filter: 'all' as OrderFilter, isSearching: false });
  const isShown = ({ number, status }: Order) =>
    isSearching ? number.includes(search) : filter === 'all' || orderStatusOf(status.value).group === filter;

  return (
    <>
      <View className={`${SHEET}.orderSearchContainer`}>
        <Icon name="search" className={`${SHEET}.searchIcon`} />
        <Input
          className={`${SHEET}.searchInput`}
          placeholder={texts().orders.NUMBER}
          options={{ placeholderColor: Colors.placeholder }}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="search"
          value={search}
          onChangeText={(text) => setChoice({ search: text, filter, isSearching: true })}
        />
      </View>
      <View role="radiogroup" className={`${SHEET}.statusFilterWrapper`}>
        {FILTERS.map(([name, textKey]) => (
          <Button
            key={name}
            role="radio"
            aria-checked={name === filter}
            text={texts().orders[textKey]}
            className={name === filter ? `${SHEET}.statusFilterActiveBtn` : `${SHEET}.statusFilterPassiveBtn`}
            textClassName={`${SHEET}.statusFilterBtnText`}
            activeOpacity={1}
            hitSlop={TO_FULL_HEIGHT}
            onPress={() => setChoice({ search, filter: name, isSearching: false })}
          />
        ))}
      </View>
      {orders.filter(isShown).map((order) => (
        <MultiItemCard key={order.id} order={order} />
      ))}
    </>
  );
};
