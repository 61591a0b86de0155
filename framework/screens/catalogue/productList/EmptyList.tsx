import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Button, Icon, TouchableOpacity, View } from '@/framework/ui/kit';
import type { ProductListScreen } from './useProductList';

type Props = Pick<ProductListScreen, 'currentFilters' | 'handleRemoveFilter' | 'returnHome'>;

/** Nothing was found: the way home, and the filters that may be to blame. */
export const EmptyList = ({ currentFilters, handleRemoveFilter, returnHome }: Props) => {
  const { EMPTY_CONTENT, RETURN_HOMEPAGE, EMPTY_CONTENT_SELECTED_FILTER } = texts().product;
  return (
    <View className="productList.views.emptyList.container">
      <View className="productList.views.emptyList.emptyContent">
        <Text className="productList.views.emptyList.emptyContentText">{EMPTY_CONTENT}</Text>
        <Button text={RETURN_HOMEPAGE} onPress={returnHome} />
      </View>
      {currentFilters.length > 0 && (
        <>
          <Text className="productList.views.emptyList.selectedFiltersText">{EMPTY_CONTENT_SELECTED_FILTER}</Text>
          <View className="productList.views.emptyList.currentFiltersContainer">
            {currentFilters.map(({ key, value, label }, place) => (
              <TouchableOpacity
                // biome-ignore lint/suspicious/noArrayIndexKey: a link may name the same filter twice
                key={place}
                className="productList.views.emptyList.currentFilterWrapper"
                onPress={() => handleRemoveFilter(key, value)}
              >
                <Text>{label}</Text>
                <Icon name="close" className="productList.views.emptyList.currentFilterIcon" />
              </TouchableOpacity>
            ))}
          </View>
        </>
      )}
    </View>
  );
};
