import { useIsFocused } from '@react-navigation/core';
import { useEffect, useEffectEvent, useState } from 'react';
import type { ValidationType } from '@/framework/containers/productDetail/actions';
import type { Product } from '@/framework/containers/productDetail/records';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { addedToBasket } from '@/framework/screens/catalogue/shared/snackBars';
import { useBasketErrorAlert } from '@/framework/screens/catalogue/shared/useBasketErrorAlert';
import { useFastCheckout } from '@/framework/screens/shared/zuventa/useFastCheckout';
import { productDetailConfig } from './pageOptions';

/**
 * Both buttons only ask for the check whether all is chosen. The add, or the fast checkout, follows when the check
 * passes: at once, or after the last choice in the quick sheet. Without a `product` nothing can be added.
 */
export const useAddToCart = (product: Product | undefined, quantity: number) => {
  const { variantValidation, setVariantValidationType, resetValidation } = actionsOf('productDetail');
  const { addToCart, productAddedModalHide } = actionsOf('basket');
  const inFront = useIsFocused();
  const { validation, askedBy, basketPending, isAdded } = useFields(({ productDetail, basket }) => ({
    validation: productDetail.variantValidation,
    askedBy: productDetail.variantValidationType,
    basketPending: basket.pending,
    isAdded: basket.productAddedModal,
  }));
  /** How many pieces this page has sent: the stepper may move on before the shop answers. */
  const [sent, setSent] = useState<number>();
  const fastCheckout = useFastCheckout();
  useBasketErrorAlert();

  // An add during a fast checkout would be paid with it.
  const requestCheck = (type: ValidationType) => {
    if (!product || fastCheckout.isBusy) return;
    setVariantValidationType(type);
    variantValidation();
  };

  const add = useEffectEvent(() => {
    if (!product) return;
    resetValidation();
    if (askedBy === 'zuventa') {
      // The choice in the quick sheet may have led to a sold-out variant.
      if (product.inStock === true) void fastCheckout.buyProduct(product);
      return;
    }
    // An add that was answered after its screen had been left has raised the notice for nobody.
    productAddedModalHide();
    setSent(quantity);
    const isModal = productDetailConfig.addToCartAnimation === 'modal';
    void addToCart(product, quantity, isModal ? { modal: true } : { snackbar: addedToBasket() });
  });
  useEffect(() => {
    if (validation && validation.length === 0) add();
  }, [validation]);

  useEffect(() => {
    if (!inFront) return;
    return () => {
      resetValidation();
      setSent(undefined);
    };
  }, [inFront, resetValidation]);

  return {
    basketPending,
    /** The groups that the shopper is being asked for. */
    unchosen: (inFront && validation) || [],
    /** What the notice tells, for as long as it shows. */
    addedCount: inFront && isAdded ? sent : undefined,
    addToCart: () => requestCheck(''),
    fastCheckout,
    buyNow: () => requestCheck('zuventa'),
    validationReset: resetValidation,
    hideProductAddedModalHandler: productAddedModalHide,
  };
};
