import { BasketButton, View } from '@/framework/ui/kit';

/** The basket button of screens that fill the header's right side themselves. */
export const BasketBadge = () => (
  <View className="components.basketBadge.container">
    <BasketButton sheet="components.basketBadge" hitSlop={10} />
  </View>
);
