import { memo } from 'react';
import { View } from '@/framework/ui/kit';

interface Props {
  count: number;
  activeIndex: number;
  /** The AR badge lies in the picture's lower left corner: the dots are centred in the room that it leaves. */
  isBesideBadge: boolean;
}

export const ScrollViewIndicators = memo(function ScrollViewIndicators({ count, activeIndex, isBesideBadge }: Props) {
  return (
    <View
      className={[
        'productList.views.scrollViewIndicators.dotsWrapper',
        isBesideBadge && 'productList.views.scrollViewIndicators.besideBadge',
      ]}
    >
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
