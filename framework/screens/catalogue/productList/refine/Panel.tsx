import type { ReactNode } from 'react';
import { texts } from '@/framework/core/locale/language';
import { SnackBar } from '@/framework/screens/shared/SnackBar';
import { Text } from '@/framework/ui/components';
import { Button, Content, IconButton, Modal, SafeAreaView, Spinner, spoken, View } from '@/framework/ui/kit';

const KINDS = {
  productSort: {
    title: 'SORT_TITLE',
    animation: 'none',
    closeButton: 'productList.views.productSort.closeIconContainer',
    closeIcon: 'productList.views.productSort.closeIcon',
    content: 'productList.views.productSort.scrollView',
    count: 'productList.views.productSort.productCount',
  },
  filter: {
    title: 'REFINE_TITLE',
    animation: 'slide',
    closeButton: 'productList.views.filter.headerBackIconWrapper',
    closeIcon: 'productList.views.filter.headerBackIcon',
    content: 'productList.views.filter.content',
    count: 'productList.views.filter.resultCount',
  },
} as const;

interface Props {
  kind: keyof typeof KINDS;
  visible: boolean;
  /** Stands at the header's end. */
  link?: ReactNode;
  productCount?: number;
  pending?: boolean;
  onApply: () => void;
  onClose: () => void;
  children: ReactNode;
}

/** The page over the list on which it is sorted or filtered. */
export const Panel = ({ kind, visible, link, productCount, pending, onApply, onClose, children }: Props) => {
  const { title, animation, closeButton, closeIcon, content, count } = KINDS[kind];
  const { product, currency } = texts();
  return (
    <Modal visible={visible} animationType={animation} aria-label={spoken(product[title])} onRequestClose={onClose}>
      <SafeAreaView>
        <View className={`productList.views.${kind}.header`}>
          <IconButton icon="close" label={currency.CLOSE} className={closeButton} iconClassName={closeIcon} onPress={onClose} />
          <Text role="heading" className={`productList.views.${kind}.title`}>
            {product[title]}
          </Text>
          <View className="productList.views.filter.headerRemoveFilterWrapper">{link}</View>
        </View>
        <Content className={content}>{children}</Content>
        <View className={`productList.views.${kind}.footer`}>
          <Text role="status" className={count} textParams={{ count: String(productCount ?? 0) }}>
            {product.REFINE_RESULT_COUNT}
          </Text>
          <Button
            text={product.REFINE_APPLY}
            className={`productList.views.${kind}.applyButton`}
            textClassName="productList.views.productSort.applyButtonText"
            onPress={onApply}
          />
        </View>
        <SnackBar />
        {pending && <Spinner transparent color="black" />}
      </SafeAreaView>
    </Modal>
  );
};
