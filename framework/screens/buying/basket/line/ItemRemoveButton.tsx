import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { RemovalQuestion } from '@/framework/screens/buying/basket/RemovalQuestion';
import { useOneAtATime } from '@/framework/screens/shared/useOneAtATime';
import { IconButton, View } from '@/framework/ui/kit';
import type { LineProps } from './LineProps';

export const ItemRemoveButton = ({ product, handleChangeQuantity }: LineProps) => {
  const { basket, favourite } = texts();
  const [isAsking, setAsking] = useState(false);
  const remove = useOneAtATime(() => {
    setAsking(false);
    return handleChangeQuantity(product.pk, 0, product.basketItem);
  });

  // In a view of its own the button is as high as its icon, not as the line.
  return (
    <View>
      <IconButton
        icon="trash"
        label={favourite.REMOVE}
        iconClassName="basket.itemRemoveButton.closeIcon"
        onPress={() => setAsking(true)}
      />
      <RemovalQuestion
        visible={isAsking}
        title={basket.DELETE_MODAL_TITLE}
        question={basket.DELETE_MODAL_CONFIRMATION_TITLE}
        confirmText={basket.DELETE_MODAL_REMOVE_BUTTON}
        onConfirm={remove}
        onClose={() => setAsking(false)}
      />
    </View>
  );
};
