import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Metrics } from '@/framework/ui/tokens';

const inset = { margin: Metrics.doubleBaseMargin };

/** Stands in for content that couldn't be loaded or rendered. */
export const LoadFailure = ({ color }: { color?: string }) => (
  <Text role="alert" align="center" hexColor={color} defaultStyle={inset}>
    {texts().product.STORE_ERROR}
  </Text>
);
