import { useState } from 'react';
import type { Facet } from '@/framework/containers/productList/records';
import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { hitSlopFor, Icon, TouchableOpacity } from '@/framework/ui/kit';
import { type FacetHandlers, FilterItem } from './FilterItem';
import { Panel } from './Panel';

interface Props extends FacetHandlers {
  facets: Facet[];
  filterCount: number;
  canClear: boolean;
  productCount?: number;
  pending: boolean;
  applyFilters: () => void;
  clearFilters: () => void;
}

const AROUND_LINK = hitSlopFor({ height: 18 });

/** The filter button and its panel, which stays open while each choice is loaded. */
export const Filter = ({
  facets,
  filterCount,
  canClear,
  productCount,
  pending,
  applyFilters,
  clearFilters,
  ...handlers
}: Props) => {
  const { REFINE, FILTER_SELECTED, REFINE_CLEAR } = texts().product;
  const [visible, setVisible] = useState(false);
  const [unfolded, setUnfolded] = useState(() =>
    Object.fromEntries(facets.map(({ searchKey, isVisual }) => [searchKey, isVisual])),
  );

  const closeAfter = (step: () => void) => () => {
    step();
    setVisible(false);
  };
  const clearLink = canClear && (
    <TouchableOpacity hitSlop={AROUND_LINK} onPress={closeAfter(clearFilters)}>
      <Text className="productList.views.filter.headerRemoveFilterText">{REFINE_CLEAR}</Text>
    </TouchableOpacity>
  );

  return (
    <>
      <TouchableOpacity className="productList.views.filter.filterContainer" onPress={() => setVisible(true)}>
        <Icon name="filter-icon" className="productList.views.filter.filterIcon" />
        <Text textParams={{ count: filterCount }}>{filterCount ? FILTER_SELECTED : REFINE}</Text>
      </TouchableOpacity>
      <Panel
        kind="filter"
        visible={visible}
        link={clearLink}
        productCount={productCount}
        pending={pending}
        onApply={closeAfter(applyFilters)}
        onClose={() => setVisible(false)}
      >
        {facets.map((facet) => (
          <FilterItem
            {...handlers}
            key={facet.searchKey}
            filter={facet}
            isOpen={Boolean(unfolded[facet.searchKey])}
            onFold={(isOpen) => setUnfolded({ ...unfolded, [facet.searchKey]: isOpen })}
          />
        ))}
      </Panel>
    </>
  );
};
