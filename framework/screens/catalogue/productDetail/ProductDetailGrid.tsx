import { texts } from '@/framework/core/locale/language';
import { ImageViewer } from '@/framework/screens/catalogue/shared/gallery';
import { contentOptions } from '@/framework/screens/shared/contentOptions';
import { LoadFailure } from '@/framework/screens/shared/LoadFailure';
import { ZuventaPaymentButton } from '@/framework/screens/shared/zuventa/ZuventaPaymentButton';
import { ArView, BasketBadge, hasArModel } from '@/framework/ui/components';
import { Container, Content, Header, Spinner, View } from '@/framework/ui/kit';
import { AddToCartButton } from './AddToCartButton';
import { FavouriteButton, ShareButton } from './HeaderButtons';
import { ProductAccordion } from './info';
import { AddedCartModal } from './modals/AddedCartModal';
import { QuickAddToCart } from './modals/QuickAddToCart';
import { ErrorModal, ProductValidationModal } from './modals/WarningModals';
import { ProductSummary } from './ProductSummary';
import { productDetailComponentOptions } from './pageOptions';
import { StickyPrice } from './prices/StickyPrice';
import { QuantityButtons } from './QuantityButtons';
import type { ProductDetailScreen } from './useProductDetail';
import { Variants } from './variants/Variants';

const { quickAddToCart, validationModal } = productDetailComponentOptions;

export const ProductDetailGrid = ({ product, heart, unchosen, favouriteError, addedCount, ...screen }: ProductDetailScreen) => (
  <Container className="productDetail.gridElements.container">
    <Header
      rightContent={() => (
        <View className="productDetail.gridElements.favouriteAndShareContainer">
          {heart && <FavouriteButton {...heart} />}
          <ShareButton url={screen.url} title={screen.title} />
          <BasketBadge />
        </View>
      )}
    />
    {/* The spinner covers this box alone: the way back stays open however long the shop takes. */}
    <View className="productDetail.gridElements.body">
      {screen.hasFailed && <LoadFailure />}
      {product && (
        <>
          <Content
            className="productDetail.gridElements.content"
            options={contentOptions.content}
            scrollTopContainerClassName="productDetail.gridElements.contentScrollTopContainer"
            scrollTopIconClassName="productDetail.gridElements.contentScrollTopIcon"
          >
            <View className="productDetail.imageViewer.swiperImageWrapper">
              <ImageViewer product={product} />
              {hasArModel(product) && <ArView product={product} />}
            </View>
            <ProductSummary product={product} />
            <Variants
              variants={product.variants}
              status="productDetail"
              product={product}
              onSelect={screen.handleChangeVariant}
            />
            <QuantityButtons stock={product.stock} quantity={screen.quantity} onPress={screen.setQuantity} />
            <ProductAccordion product={product} />
            <View className="productDetail.gridElements.contentFoot" />
          </Content>
          <View className="productDetail.gridElements.stickyBottomArea">
            <StickyPrice product={product} />
            <AddToCartButton inStock={product.inStock} pending={screen.basketPending} onPress={screen.addToCart} />
          </View>
        </>
      )}
      {screen.pending && <Spinner transparent color="black" />}
    </View>
    {screen.fastCheckout.isOffered && (
      <ZuventaPaymentButton
        buttonText={texts().zuventa.ZUVENTA_PAYMENT_BUTTON}
        disabled={!screen.isBuyable || screen.basketPending || screen.fastCheckout.isBusy}
        onPress={screen.buyNow}
      />
    )}

    {quickAddToCart.isEnable && product && unchosen[0] && (
      <QuickAddToCart
        product={product}
        group={unchosen[0]}
        onVariantSelection={screen.handleChangeVariant}
        onClose={screen.validationReset}
      />
    )}
    {favouriteError && <ErrorModal error={favouriteError.reason} onClose={screen.handleFavouriteError} />}
    {validationModal.isEnable && unchosen.length > 0 && (
      <ProductValidationModal groups={unchosen} onClose={screen.validationReset} />
    )}
    {addedCount !== undefined && <AddedCartModal quantity={addedCount} hideModal={screen.hideProductAddedModalHandler} />}
  </Container>
);
