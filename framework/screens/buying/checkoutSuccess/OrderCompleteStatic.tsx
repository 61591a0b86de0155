import { Language, texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Text } from '@/framework/ui/components';
import { type GlyphName, Icon, View } from '@/framework/ui/kit';

const SHEET = 'checkoutSuccess.widgets.orderCompleteStatic';

interface StepProps {
  icon: GlyphName;
  size: number;
  first: Translation;
  bold?: Translation;
  last?: Translation;
}

/** Some pieces bring a blank of their own and some don't. */
const words = (piece: Translation) => Language.translate(piece).trim();

const Step = ({ icon, size, first, bold, last }: StepProps) => (
  <View className={`${SHEET}.listItemContainer`}>
    <View className={`${SHEET}.iconContainer`}>
      <Icon name={icon} size={size} />
    </View>
    <Text className={`${SHEET}.listItemText`}>
      {words(first)}
      {bold && ' '}
      {bold && <Text className={`${SHEET}.listItemTextBold`}>{words(bold)}</Text>}
      {last && ` ${words(last)}`}
    </Text>
  </View>
);

/** What happens next, the same for every order. */
export const OrderCompleteStatic = () => {
  const { NEXT_TITLE, ORDER_INFO, SHIPPING_INFO, PACKAGE_INFO, DELIVERY_INFO } = texts().checkout;
  return (
    <View className={`${SHEET}.container`}>
      <View className="custom.spacing.mb20">
        <Text role="heading" className={`${SHEET}.title`}>
          {NEXT_TITLE}
        </Text>
      </View>
      <Step icon="whatsnext01" size={35} first={ORDER_INFO.FIRST} bold={ORDER_INFO.ACCOUNT} last={ORDER_INFO.LAST} />
      <Step icon="siparisonay-email" size={25} first={SHIPPING_INFO} />
      <Step icon="siparisonay-sms" size={40} first={PACKAGE_INFO} />
      <Step
        icon="siparisonay-kargo"
        size={25}
        first={DELIVERY_INFO.FIRST}
        bold={DELIVERY_INFO.CONTACT_US}
        last={DELIVERY_INFO.LAST}
      />
    </View>
  );
};
