import { contentOptions } from '@/framework/screens/shared/contentOptions';
import { Page } from '@/framework/screens/shared/Page';
import { Content, View } from '@/framework/ui/kit';
import { BasketSummary } from './BasketSummary';
import { CampaignSwiper } from './CampaignSwiper';
import { CouponCode } from './CouponCode';
import { CustomHeader } from './CustomHeader';
import { BasketItem } from './line/BasketItem';
import { basketItemOptions } from './line/basketItemOptions';
import { LineContent } from './line/LineContent';
import type { BasketScreen } from './useBasket';
import { EmptyBasketView } from './views/EmptyBasketView';

const FilledBasket = ({ basket, favourites, isFavouriteActive, handleChangeQuantity, ...screen }: BasketScreen) => (
  <>
    {!!basket.upsell?.length && <CampaignSwiper items={basket.upsell} />}
    <Content
      className="basket.gridElements.content"
      options={contentOptions.content}
      scrollTopContainerClassName="basket.gridElements.contentScrollTopContainer"
      scrollTopIconClassName="basket.gridElements.contentScrollTopIcon"
    >
      {basket.products?.map((product) => (
        <BasketItem
          key={product.basketItem.id}
          product={product}
          options={basketItemOptions}
          deleteModalType="actionSheet"
          isFavouriteActive={isFavouriteActive}
          isInFavourites={isFavouriteActive && favourites.includes(product.pk)}
          handleChangeQuantity={handleChangeQuantity}
          handleAddToFavourite={screen.handleAddToFavourite}
        >
          <LineContent
            handleSubmitGiftNote={screen.handleSubmitGiftNote}
            handleRemoveGiftNote={screen.handleRemoveGiftNote}
            product={product}
            handleChangeQuantity={handleChangeQuantity}
            openProduct={screen.openProduct}
          />
        </BasketItem>
      ))}
      <View className="basket.gridElements.couponCode">
        <CouponCode
          voucherCode={basket.voucherCode}
          validation={screen.validation}
          apiError={screen.couponError}
          handleDiscount={screen.handleDiscount}
        />
      </View>
    </Content>
    <View className="basket.gridElements.checkoutButtonsContainer">
      <BasketSummary basket={basket} confirmBasket={screen.confirmBasket} fastCheckout={screen.fastCheckout} />
    </View>
  </>
);

export const BasketGrid = (screen: BasketScreen) => {
  const { basket, hasBasket, isEmpty, pending } = screen;
  return (
    <Page
      className="basket.gridElements.container"
      pending={pending}
      failed={screen.failed}
      header={<CustomHeader {...screen} totalQuantity={hasBasket ? (basket.totalQuantity ?? 0) : undefined} />}
    >
      {!!basket.products?.length && <FilledBasket {...screen} />}
      {isEmpty && !pending && <EmptyBasketView startShopping={screen.startShopping} />}
    </Page>
  );
};
