import type { ReactNode } from 'react';
import type { Basket } from '@/framework/containers/basket/records';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Price, Text } from '@/framework/ui/components';
import { View } from '@/framework/ui/kit';
import type { ClassPath } from '@/framework/ui/styles';
import { ItemCount } from './ItemCount';

const PLAIN = 'basket.gridElements.summaryModalRowText';
const SAVED = 'basket.gridElements.summaryModalRowTextGreen';

interface RowProps {
  label: Translation | string;
  className?: ClassPath;
  children: ReactNode;
}

const Row = ({ label, className = PLAIN, children }: RowProps) => (
  <View className="basket.gridElements.summaryModalRowWrapper">
    <View className="basket.gridElements.summaryModalRowTextWrapper">
      <Text className={className}>{label}</Text>
    </View>
    {children}
  </View>
);

export const SummaryRows = ({ basket: { totalQuantity, amounts, discounts = [] } }: { basket: Partial<Basket> }) => {
  const { BASKET_SUMMARY, SUB_TOTAL, BASKET_DISCOUNT } = texts().basket;
  return (
    <>
      <Row label={BASKET_SUMMARY}>
        <ItemCount totalQuantity={totalQuantity} className={PLAIN} />
      </Row>
      <Row label={SUB_TOTAL}>
        <Price price={amounts?.totalProductAmount} format={2} className="basket.gridElements.summaryModalTotalPrice" />
      </Row>
      {discounts.map(({ text, value }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a discount has no key, and two may read alike
        <Row key={place} label={text} className={SAVED}>
          <Price price={value && `-${value}`} format={2} className={SAVED} />
        </Row>
      ))}
      <Row label={BASKET_DISCOUNT}>
        <Price price={amounts?.totalDiscountAmount} format={2} className={PLAIN} />
      </Row>
    </>
  );
};
