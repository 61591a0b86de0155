import { memo, type ReactNode, useState } from 'react';
import type { Product } from '@/framework/containers/productDetail/records';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Text } from '@/framework/ui/components';
import { type GlyphName, Icon, TouchableOpacity, View } from '@/framework/ui/kit';
import { DetailsAndCare, ProductCare } from './DetailsAndCare';
import { ItemContent } from './ItemContent';
import { PaymentOptions } from './PaymentOptions';
import { StoreModal } from './StoreModal';

interface Item {
  title: Translation;
  icon: GlyphName;
  show?: boolean;
  /** Unfolds under the title. */
  content?: ReactNode;
  /** Covers the screen instead. */
  modal?: ReactNode;
}

const itemsOf = ({ pk, info, attributes }: Product, close: () => void): Item[] => {
  const words = texts().product;
  const { extraDescription, paketIcerik, productCare = '' } = attributes;
  return [
    {
      title: words.DETAILS_AND_CARE_TITLE,
      icon: 'product-tag',
      content: <DetailsAndCare info={info} extraDescription={extraDescription} paketIcerik={paketIcerik} />,
    },
    {
      title: words.PRODUCT_CARE_TITLE,
      icon: 'final-laundry',
      show: Boolean(productCare),
      content: <ProductCare productCare={productCare} />,
    },
    {
      title: words.RETURN_AND_CHANGE_TITLE,
      icon: 'product-return',
      content: <Text className="productDetail.views.productAccordion.elementContent">{words.RETURN_AND_CHANGE_CONTENT}</Text>,
    },
    { title: words.PAYMENT_OPTIONS_TITLE, icon: 'product-installment', content: <PaymentOptions pk={pk} /> },
    { title: words.STORE_TITLE, icon: 'product-store', modal: <StoreModal pk={pk} onClose={close} /> },
  ];
};

/** What there is to know about a product, one item open at a time. */
export const ProductAccordion = memo(function ProductAccordion({ product }: { product: Product }) {
  // An item is known by its icon, not by its place: the care item comes and goes with the variant.
  const [open, setOpen] = useState<GlyphName>();
  const items = itemsOf(product, () => setOpen(undefined)).filter(({ show = true }) => show);

  return (
    <View className="productDetail.views.productAccordion.container">
      {items.map(({ title, icon, content, modal }) => {
        const isOpen = icon === open;
        return (
          <View key={icon}>
            <TouchableOpacity
              aria-expanded={isOpen}
              activeOpacity={0.9}
              className="productDetail.views.productAccordion.itemHeader"
              onPress={() => setOpen(isOpen ? undefined : icon)}
            >
              <View className="productDetail.views.productAccordion.row">
                <Icon name={icon} className="productDetail.views.productAccordion.elementIcon" />
                <Text className="productDetail.views.productAccordion.elementTitle">{title}</Text>
              </View>
              <Icon name={isOpen ? 'remove' : 'add'} className="productDetail.views.productAccordion.icon" />
            </TouchableOpacity>
            {content ? <ItemContent isOpen={isOpen}>{content}</ItemContent> : isOpen && modal}
          </View>
        );
      })}
    </View>
  );
});
