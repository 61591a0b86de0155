import { PRICE_FILTER } from '@/framework/containers/productList/filters';
import type { Facet, FacetChoice } from '@/framework/containers/productList/records';
import { Text } from '@/framework/ui/components';
import { Icon, TouchableOpacity, View } from '@/framework/ui/kit';
import { FilterChoice } from './FilterChoice';
import { PriceRangeSlider } from './PriceRangeSlider';
import type { PriceRange } from './priceRange';

export interface FacetHandlers {
  selectFilter: (searchKey: string, value: FacetChoice['value']) => void;
  selectPrices: (searchKey: string, range: PriceRange) => Promise<boolean>;
}

interface Props extends FacetHandlers {
  filter: Facet;
  isOpen: boolean;
  onFold: (isOpen: boolean) => void;
}

/** One facet: its name, and under it, when unfolded, its choices. */
export const FilterItem = ({
  filter: { name, searchKey, choices, isVisual },
  isOpen,
  onFold,
  selectFilter,
  selectPrices,
}: Props) => (
  <>
    <TouchableOpacity aria-expanded={isOpen} className="productList.views.filterItem.header" onPress={() => onFold(!isOpen)}>
      <Text className="productList.views.filterItem.headerTitle">{name}</Text>
      <Icon name={isOpen ? 'remove' : 'add'} className="productList.views.filterItem.headerIcon" />
    </TouchableOpacity>
    {isOpen &&
      (searchKey === PRICE_FILTER ? (
        <PriceRangeSlider name={name} choices={choices} onRelease={(range) => selectPrices(searchKey, range)} />
      ) : (
        <View className="productList.views.filterItem.choicesContainer">
          <View role="group" aria-label={name} className="productList.views.filterItem.choicesWrapper">
            {choices.map((choice) => (
              <FilterChoice
                key={choice.value}
                choice={choice}
                isVisual={isVisual}
                onPress={() => selectFilter(searchKey, choice.value)}
              />
            ))}
          </View>
        </View>
      ))}
    <View className="productList.views.filterItem.separator" />
  </>
);
