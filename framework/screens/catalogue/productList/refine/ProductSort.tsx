import { Fragment, useState } from 'react';
import type { SortOption } from '@/framework/containers/productList/records';
import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Icon, TouchableOpacity, View } from '@/framework/ui/kit';
import { Panel } from './Panel';

interface Props {
  sorts: SortOption[];
  productCount?: number;
  /** Without a value the shop sorts as it likes. */
  onSort: (value?: string) => void;
}

/** The sort button and its panel. The order in force is named only once the shopper has looked at the orders. */
export const ProductSort = ({ sorts, productCount, onSort }: Props) => {
  const [visible, setVisible] = useState(false);
  const [wasOpened, setOpened] = useState(false);
  const [marked, mark] = useState<string>();
  const inForce = wasOpened ? sorts.find(({ isSelected }) => isSelected) : undefined;

  const open = () => {
    mark(inForce?.value);
    setOpened(true);
    setVisible(true);
  };
  const apply = () => {
    setVisible(false);
    onSort(marked);
  };

  return (
    <>
      <TouchableOpacity className="productList.views.productSort.container" onPress={open}>
        <Icon name="sort-icon" className="productList.views.productSort.icon" />
        <Text numberOfLines={1}>{inForce?.label ?? texts().product.SORT}</Text>
      </TouchableOpacity>
      <Panel kind="productSort" visible={visible} productCount={productCount} onApply={apply} onClose={() => setVisible(false)}>
        <View role="radiogroup">
          {sorts.map(({ label, value }) => (
            <Fragment key={value}>
              <TouchableOpacity
                role="radio"
                aria-checked={value === marked}
                className="productList.views.productSort.sortItemContainer"
                onPress={() => mark(value)}
              >
                <View className="productList.views.productSort.checkOuter">
                  {value === marked && <View className="productList.views.productSort.checkInner" />}
                </View>
                <Text className="productList.views.productSort.label">{label}</Text>
              </TouchableOpacity>
              <View className="productList.views.productSort.separator" />
            </Fragment>
          ))}
        </View>
      </Panel>
    </>
  );
};
