import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, useWindowDimensions } from 'react-native';
import type { VariantOption } from '@/framework/containers/productDetail/records';
import { texts } from '@/framework/core/locale/language';
import { productDetailComponentOptions } from '@/framework/screens/catalogue/productDetail/pageOptions';
import { Thumbnail } from '@/framework/screens/catalogue/productDetail/Thumbnail';
import { Price, Text } from '@/framework/ui/components';
import { Content, IconButton, Modal, SafeAreaView, TouchableOpacity, View } from '@/framework/ui/kit';
import type { SelectorProps } from './selector';

const SHEET = 'productDetail.modals.contentDrawer';

const slide = (progress: Animated.Value, toValue: 0 | 1) =>
  Animated.timing(progress, { toValue, duration: 800, useNativeDriver: Platform.OS !== 'web' });

const Item = ({ option, testID, onPress }: { option: VariantOption; testID: string; onPress: () => void }) => {
  const { isSelected, isSelectable, image, label, price, retailPrice } = option;
  const greyed = !isSelectable && (`${SHEET}.modalDisabledPrice` as const);
  return (
    <TouchableOpacity
      testID={testID}
      role="radio"
      aria-checked={isSelected}
      disabled={!isSelectable}
      className={[`${SHEET}.itemContainer`, isSelected && `${SHEET}.selectedItemContainer`]}
      onPress={onPress}
    >
      <View className={`${SHEET}.itemInfoContainer`}>
        <View className={`${SHEET}.itemImageWrapper`}>
          <Thumbnail
            image={image}
            crop={productDetailComponentOptions.contentDrawer.modalImage}
            resizeMode="contain"
            className={[`${SHEET}.itemImage`, !isSelectable && `${SHEET}.disabledItemImage`]}
          />
        </View>
        <Text className={[`${SHEET}.itemLabelText`, !isSelectable && `${SHEET}.itemLabelTextDisabled`]}>{label}</Text>
      </View>
      <View className={`${SHEET}.itemPriceContainer`}>
        <Price className={[`${SHEET}.priceContent`, greyed]} price={price} />
        {retailPrice ? <Price className={[`${SHEET}.retailPriceContent`, greyed]} price={retailPrice} /> : null}
      </View>
    </TouchableOpacity>
  );
};

/** Slides in from the right with every option of a group and its price. */
export const ContentDrawer = ({ data, status, variantSelection, closeModal }: SelectorProps & { closeModal: () => void }) => {
  const { width } = useWindowDimensions();
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => slide(progress, 1).start(), [progress]);

  const close = () => slide(progress, 0).start(({ finished }) => finished && closeModal());

  // A choice can end the quick sheet, and on iOS two nested modals that unmount together leave an empty one that blocks
  // the app. So in the sheet the choice is reported only when this modal has gone.
  const heldChoice = useRef<() => void>(undefined);
  useEffect(() => () => heldChoice.current?.(), []);
  const choose = ({ value }: VariantOption) => {
    const report = () => variantSelection(data.key, value, status);
    if (status === 'modal') heldChoice.current = report;
    else report();
    close();
  };

  const opacity = progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0, 1] });
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [width, 0] });
  return (
    <Modal transparent aria-label={data.title} onRequestClose={() => {}}>
      <SafeAreaView>
        <Animated.View testID="drawer-container" style={{ flex: 1, flexDirection: 'row', opacity, transform: [{ translateX }] }}>
          <TouchableOpacity
            testID="drawer-background"
            aria-hidden
            focusable={false}
            className={`${SHEET}.outofModal`}
            onPress={close}
          />
          <View className={`${SHEET}.modalContent`}>
            <IconButton
              testID="drawer-close-button"
              icon="close"
              label={texts().currency.CLOSE}
              className={`${SHEET}.modalCloseIconWrapper`}
              iconClassName={`${SHEET}.modalCloseIcon`}
              onPress={close}
            />
            <View role="radiogroup" aria-label={data.title} className={`${SHEET}.itemsContainer`}>
              <Content>
                {data.options.map((option, place) => (
                  <Item key={option.value} option={option} testID={`option-${place}`} onPress={() => choose(option)} />
                ))}
              </Content>
            </View>
          </View>
        </Animated.View>
      </SafeAreaView>
    </Modal>
  );
};
