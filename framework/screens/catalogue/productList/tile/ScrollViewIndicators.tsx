import { memo } from 'react';
import { View } from '@/framework/ui/kit';

export const ScrollViewIndicators = memo(function ScrollViewIndicators({
  count,
  activeIndex,
}: {
  count: number;
  activeIndex: number;
}) {
  return (
    <View className="productList.views.scrollViewIndicators.dotsWrapper">
      {[...Array(count).keys()].map((place) => (
        <View
          key={place}
          className={[
            'productList.views.scrollViewIndicators.dot',
            place === activeIndex && 'productList.views.scrollViewIndicators.activeDot',
          ]}
        />
      ))}
    </View>
  );
});
