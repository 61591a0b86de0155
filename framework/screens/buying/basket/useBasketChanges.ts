import { useState } from 'react';
import type { BasketError } from '@/framework/containers/basket/records';
import { openFailureSnackBar } from '@/framework/core/actions/snackBar';
import { Language, texts } from '@/framework/core/locale/language';
import { actionsOf, dispatch, storeState } from '@/framework/core/store/hooks';

const lastError = (): Partial<BasketError> => storeState().basket.error;

const tellingFailure =
  <Args extends unknown[]>(changeLine: (...args: Args) => Promise<boolean>) =>
  async (...args: Args) => {
    const isDone = await changeLine(...args);
    if (!isDone) dispatch(openFailureSnackBar(lastError().apiError?.nonFieldMessage));
    return isDone;
  };

/** The slice has one error for all basket requests. Here each failure is shown where the shopper is looking. */
export const useBasketChanges = () => {
  const { setQuantity, setGiftNote, removeGiftNote, setDiscount } = actionsOf('basket');
  const [couponError, setCouponError] = useState<BasketError['apiError']>();

  const handleDiscount = async (code: string) => {
    setCouponError(undefined);
    if (await setDiscount(code)) return true;
    const { validation, apiError } = lastError();
    if (apiError?.nonFieldMessage) setCouponError(apiError);
    else if (!validation?.discount) setCouponError({ nonFieldErrors: Language.translate(texts().product.STORE_ERROR) });
    return false;
  };

  return {
    handleChangeQuantity: tellingFailure(setQuantity),
    handleSubmitGiftNote: tellingFailure(setGiftNote),
    handleRemoveGiftNote: tellingFailure(removeGiftNote),
    handleDiscount,
    couponError,
  };
};
