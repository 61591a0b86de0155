import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Text } from '@/framework/ui/components';
import { Button, View } from '@/framework/ui/kit';

interface Props {
  message: Translation;
  buttonText?: Translation;
  onPress: () => void;
}

/** Stands in the place of what didn't arrive. */
export const TryAgain = ({ message, buttonText = texts().network.BUTTON, onPress }: Props) => (
  <View className="webCheckout.tryAgain.container">
    <Text role="alert" className="webCheckout.tryAgain.message">
      {message}
    </Text>
    <Button
      text={buttonText}
      className="webCheckout.tryAgain.button"
      textClassName="webCheckout.tryAgain.buttonText"
      onPress={onPress}
    />
  </View>
);
