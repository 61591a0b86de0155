import { type ReactNode, Suspense, useRef, useState } from 'react';
import type { Product } from '@/framework/containers/basket/records';
import { texts } from '@/framework/core/locale/language';
import { useOneAtATime } from '@/framework/screens/shared/useOneAtATime';
import { Text } from '@/framework/ui/components';
import { type GlyphName, Icon, View } from '@/framework/ui/kit';
import type { SwipeRowHandle } from '@/framework/ui/platform/SwipeRow';
import type { BasketItemOptions } from './basketItemOptions';
import { DeleteModal, type DeleteModalProps } from './DeleteModal';
import { LazySwipeRow } from './LazySwipeRow';
import type { LineProps } from './LineProps';

interface Props extends LineProps, Pick<DeleteModalProps, 'isInFavourites' | 'isFavouriteActive'> {
  options: BasketItemOptions;
  deleteModalType?: DeleteModalProps['type'];
  deleteModalAnimationType?: DeleteModalProps['animationType'];
  handleAddToFavourite: (pk: number, product: Product) => Promise<boolean>;
  children: ReactNode;
}

const RemoveArea = ({ iconName = 'trash' }: { iconName?: GlyphName }) => (
  <View className="basket.basketItem.swipeableContentContainer">
    <Icon name={iconName} className="basket.basketItem.swipeableContentIcon" />
    <Text className="basket.basketItem.swipeableContentText">{texts().basket.SWIPE_CONTENT_REMOVE}</Text>
  </View>
);

/** The frame round a line. Where the options say so, a swipe removes the line, at once or after a question. */
export const BasketItem = ({
  product,
  options,
  deleteModalType,
  deleteModalAnimationType,
  handleChangeQuantity,
  handleAddToFavourite,
  children,
  ...favourites
}: Props) => {
  const row = useRef<SwipeRowHandle>(null);
  const [isAsking, setAsking] = useState(false);
  const removeLine = useOneAtATime(() => handleChangeQuantity(product.pk, 0, product.basketItem));
  const content = <View className="basket.basketItem.container">{children}</View>;
  if (!options.swipeToDelete) return content;

  const handleCloseModal = () => {
    setAsking(false);
    row.current?.close();
  };
  const handleRemoveProduct = () => {
    handleCloseModal();
    void removeLine();
  };
  const handleMoveItemToFavourite = async () => {
    handleCloseModal();
    if (await handleAddToFavourite(product.pk, product)) handleRemoveProduct();
  };

  return (
    <Suspense fallback={content}>
      <LazySwipeRow
        ref={row}
        action={<RemoveArea {...options.swipeToDeleteOptions} />}
        onOpen={options.openModalForDelete ? () => setAsking(true) : handleRemoveProduct}
      >
        {content}
      </LazySwipeRow>
      {isAsking && (
        <DeleteModal
          {...favourites}
          type={deleteModalType}
          animationType={deleteModalAnimationType}
          name={product.name}
          removeItem={handleRemoveProduct}
          handleMoveItemToFavourite={handleMoveItemToFavourite}
          closeModal={handleCloseModal}
        />
      )}
    </Suspense>
  );
};
