import { useEffect } from 'react';
import { openFailureSnackBar } from '@/framework/core/actions/snackBar';
import { texts } from '@/framework/core/locale/language';
import { dispatch } from '@/framework/core/store/hooks';
import { useVariantChooser } from '@/framework/screens/catalogue/shared/useVariantChooser';
import { VariantOptions } from '@/framework/screens/catalogue/shared/VariantOptions';
import { LoadFailure } from '@/framework/screens/shared/LoadFailure';
import { Text } from '@/framework/ui/components';
import { Icon, IconButton, Modal, SafeArea, ScrollView, Spinner, spoken, TouchableOpacity, View } from '@/framework/ui/kit';

const SHEET = 'favouriteList.views.variantModal';
const OPTION_CLASSES = {
  title: `${SHEET}.variantLabel`,
  row: `${SHEET}.optionsContainer`,
  option: `${SHEET}.optionContainer`,
  selectedOption: `${SHEET}.optionContainerSelected`,
  disabledOption: `${SHEET}.optionContainerDisabled`,
  label: `${SHEET}.optionLabel`,
  selectedLabel: `${SHEET}.optionLabelSelected`,
  disabledLabel: `${SHEET}.optionLabelDisabled`,
} as const;

/** The sheet that puts a favourite into the basket. It opens once the product has loaded; a failure is told instead. */
export const VariantModal = (owner: Parameters<typeof useVariantChooser>[0]) => {
  const { onClose } = owner;
  const { product, groups, loading, hasFailed, choose, add } = useVariantChooser(owner);
  const isMissing = hasFailed && !product;
  useEffect(() => {
    if (!isMissing) return;
    dispatch(openFailureSnackBar());
    onClose();
  }, [isMissing, onClose]);
  if (!product) return <Spinner transparent />;

  const { ADD_TO_CART } = texts().product;
  return (
    <Modal transparent animationType="fade" aria-label={product.name} onRequestClose={onClose}>
      <View className={`${SHEET}.container`}>
        <TouchableOpacity aria-hidden focusable={false} className={`${SHEET}.closeArea`} onPress={onClose} />
        <SafeArea edges={['bottom']} className={`${SHEET}.contentContainer`}>
          <IconButton
            icon="close"
            label={texts().currency.CLOSE}
            className={`${SHEET}.closeIconContainer`}
            iconClassName={`${SHEET}.closeIcon`}
            onPress={onClose}
          />
          <ScrollView bounces={false}>
            {groups.map((group) => (
              <VariantOptions
                key={group.key}
                group={group}
                classes={OPTION_CLASSES}
                onChoose={({ value }) => choose(group.key, value)}
              />
            ))}
          </ScrollView>
          {hasFailed && <LoadFailure />}
          <TouchableOpacity
            aria-label={spoken(ADD_TO_CART)}
            disabled={loading}
            className={`${SHEET}.addToCartButton`}
            onPress={add}
          >
            {loading ? (
              <Spinner color="#fff" />
            ) : (
              <>
                <Icon name="add-to-cart" className={`${SHEET}.addToCartIcon`} />
                <Text className={`${SHEET}.addToCartButtonText`}>{ADD_TO_CART}</Text>
              </>
            )}
          </TouchableOpacity>
          <View className={`${SHEET}.productNameContainer`}>
            <Text className={`${SHEET}.productName`}>{product.name}</Text>
          </View>
        </SafeArea>
      </View>
    </Modal>
  );
};
