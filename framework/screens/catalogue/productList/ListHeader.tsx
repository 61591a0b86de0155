import { memo } from 'react';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { BasketBadge, Text } from '@/framework/ui/components';
import { Header, Icon, TouchableOpacity, View } from '@/framework/ui/kit';
import { TitleWithCount } from './TitleWithCount';
import type { Columns } from './tile/columns';

interface Props {
  title?: Translation | string;
  count?: number;
  columns: Columns;
  onColumnsChange: (columns: Columns) => void;
}

/** As wide as the right side is wider than the left: it keeps a short title in the middle, and gives way to a long one. */
const COUNTERWEIGHT = { width: 40, flexShrink: 1000 };

export const ListHeader = memo(function ListHeader({ title, count, columns, onColumnsChange }: Props) {
  return (
    <Header
      bodyContent={() => (
        <>
          <View defaultStyle={COUNTERWEIGHT} />
          <TitleWithCount title={title} count={count} />
        </>
      )}
      right={() => (
        <View className="components.header.views.right.container">
          <TouchableOpacity
            className="productList.gridElements.gridIconContainer"
            onPress={() => onColumnsChange(columns === 2 ? 1 : 2)}
          >
            <Icon name={`view-0${columns}`} className="productList.gridElements.gridIcon" />
            <Text className="productList.gridElements.viewText">{texts().product.VIEW}</Text>
          </TouchableOpacity>
          <View className="productList.gridElements.basketBadgeContainer">
            <BasketBadge />
          </View>
        </View>
      )}
    />
  );
});
