import { useState } from 'react';
import { variantOptions } from '@/framework/screens/catalogue/productDetail/pageOptions';
import { Thumbnail } from '@/framework/screens/catalogue/productDetail/Thumbnail';
import { Text } from '@/framework/ui/components';
import { TouchableOpacity, View } from '@/framework/ui/kit';
import { ContentDrawer } from './ContentDrawer';
import type { SelectorProps } from './selector';

const SHEET = 'productDetail.variants.modalVariant';

/** A long group in one row: the chosen option, and a button that opens the drawer with all of them. */
export const ModalVariant = (selector: SelectorProps) => {
  const { options, title, variantTypeLabel = title } = selector.data;
  const [isOpen, setOpen] = useState(false);
  const chosen = options.find(({ isSelected }) => isSelected);
  return (
    <View testID={selector.testID} className={`${SHEET}.container`}>
      <View className={`${SHEET}.variantContainer`}>
        {chosen && (
          <View className={`${SHEET}.variantImageContainer`}>
            <Thumbnail image={chosen.image} crop={variantOptions.modalVariant.variantImage} className={`${SHEET}.variantImage`} />
          </View>
        )}
        <View className={`${SHEET}.variantLabelContainer`}>
          <Text className={`${SHEET}.variantLabelText`}>{chosen?.label ?? title}</Text>
        </View>
        <TouchableOpacity aria-expanded={isOpen} className={`${SHEET}.variantButtonContainer`} onPress={() => setOpen(true)}>
          <Text className={`${SHEET}.variantButtonText`}>{`${options.length} ${variantTypeLabel}`}</Text>
        </TouchableOpacity>
      </View>
      {isOpen && <ContentDrawer {...selector} closeModal={() => setOpen(false)} />}
    </View>
  );
};
