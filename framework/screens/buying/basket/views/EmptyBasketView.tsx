import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Button, Icon, View } from '@/framework/ui/kit';

export const EmptyBasketView = ({ startShopping }: { startShopping: () => void }) => {
  const { EMPTY_BASKET_TEXT_TITLE, EMPTY_BASKET_TEXT_DESC, EMPTY_BASKET_BUTTON_TEXT } = texts().basket;
  return (
    <View className="basket.views.emptyBasketView.container">
      <Icon name="basket" className="basket.views.emptyBasketView.icon" />
      <Text className="basket.views.emptyBasketView.title">{EMPTY_BASKET_TEXT_TITLE}</Text>
      <Text className="basket.views.emptyBasketView.label">{EMPTY_BASKET_TEXT_DESC}</Text>
      <Button
        text={EMPTY_BASKET_BUTTON_TEXT}
        className="basket.views.emptyBasketView.shopButtonContainer"
        textClassName="basket.views.emptyBasketView.shopButtonText"
        onPress={startShopping}
      />
    </View>
  );
};
