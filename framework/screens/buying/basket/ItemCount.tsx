import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import type { ClassName } from '@/framework/ui/styles';

/** "3 Ürün". None is the text "0", since the number would fill the placeholder with nothing. */
export const ItemCount = ({ totalQuantity, className }: { totalQuantity?: number; className: ClassName }) => (
  <Text className={className} textParams={{ totalQuantity: totalQuantity || '0' }}>
    {texts().basket.ITEMS}
  </Text>
);
