import { useState } from 'react';
import type { BasketError } from '@/framework/containers/basket/records';
import { openFailureSnackBar } from '@/framework/core/actions/snackBar';
import { Language, texts } from '@/framework/core/locale/language';
import { signInBefore } from '@/framework/core/navigation/linkTo';
import { actionsOf, dispatch, storeState } from '@/framework/core/store/hooks';
import { shopperOf } from '@/framework/core/store/shopper';
import { hasSessionEnded } from '@/framework/screens/shared/hasSessionEnded';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';

/**
 * The slice has one error for all basket requests. Here each failure is shown where the shopper is looking.
 * Nothing changes a locked basket.
 */
export const useBasketChanges = (isLocked: boolean) => {
  const { setQuantity, setGiftNote, removeGiftNote, setDiscount, emptyBasket, refreshBasket } = actionsOf('basket');
  const { replace } = useOwnRoute();
  const [couponError, setCouponError] = useState<BasketError['apiError']>();

  const signInAgain = () => replace(signInBefore({ name: 'Basket', params: { title: texts().basket.PAGE_TITLE } }));

  /** Once a session has ended, the shop sees a guest's empty basket and refuses every change of the one on show. */
  const change = async (send: () => Promise<boolean>, tellFailure: (error: Partial<BasketError>) => void) => {
    if (isLocked) return false;
    const shopper = shopperOf(storeState());
    if (await send()) return true;
    const error: Partial<BasketError> = storeState().basket.error;
    const isRefused = error.apiError?.nonFieldMessage || shopperOf(storeState()) !== shopper;
    if (isRefused && (await hasSessionEnded(shopper))) signInAgain();
    else tellFailure(error);
    return false;
  };

  const changing =
    <Args extends unknown[]>(action: (...args: Args) => Promise<boolean>) =>
    (...args: Args) =>
      change(
        () => action(...args),
        ({ apiError }) => {
          dispatch(openFailureSnackBar(apiError?.nonFieldMessage));
          // The shop refuses what the basket on show still offers: it has changed elsewhere.
          if (apiError?.nonFieldMessage) void refreshBasket();
        },
      );

  const handleDiscount = (code: string, codeToRemove?: string) => {
    setCouponError(undefined);
    return change(
      () => setDiscount(code, codeToRemove),
      ({ validation, apiError }) => {
        if (apiError?.nonFieldMessage) setCouponError(apiError);
        else if (!validation?.discount) setCouponError({ nonFieldErrors: Language.translate(texts().product.STORE_ERROR) });
      },
    );
  };

  return {
    handleChangeQuantity: changing(setQuantity),
    handleSubmitGiftNote: changing(setGiftNote),
    handleRemoveGiftNote: changing(removeGiftNote),
    handleEmptyBasket: changing(emptyBasket),
    handleDiscount,
    couponError,
  };
};
