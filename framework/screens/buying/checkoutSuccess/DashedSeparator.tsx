import { View } from '@/framework/ui/kit';
import { Metrics } from '@/framework/ui/tokens';

const DASHES = [...Array(Math.ceil(Metrics.screenWidth / Metrics.baseMargin)).keys()];

/** Drawn dash by dash: iOS can't dash a border on one side only. */
export const DashedSeparator = () => (
  <View className="checkoutSuccess.views.dashedSeparator.container">
    {DASHES.map((dash) => (
      <View key={dash} className="checkoutSuccess.views.dashedSeparator.dash" />
    ))}
  </View>
);
