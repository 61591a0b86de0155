import { useIsFocused } from '@react-navigation/core';
import { useEffect } from 'react';
import { hideAlert, showAlert } from '@/framework/core/actions/alert';
import { Language, texts } from '@/framework/core/locale/language';
import { actionsOf, dispatch, useFields } from '@/framework/core/store/hooks';
import type { Deferred } from '@/framework/core/store/types';

const acknowledge = () => {
  actionsOf('basket').clearError();
  dispatch(hideAlert());
};

/** The text domain that has the dialog's title and button. */
type Domain = 'product' | 'favourite';

const tellRefusal =
  (domain: Domain): Deferred<void> =>
  (dispatch, getState) => {
    const { alert, basket } = getState();
    const { BASKET_ERROR_MODAL_TITLE, BASKET_ERROR_MODAL_BUTTON } = texts()[domain];
    // A link can bring another screen to the front while the dialog is still open.
    if (alert.visible && alert.options?.buttons?.[0]?.onPress === acknowledge) return;
    dispatch(
      showAlert({
        title: Language.translate(BASKET_ERROR_MODAL_TITLE),
        description: basket.error.apiError?.nonFieldMessage || Language.translate(texts().product.STORE_ERROR),
        buttons: [{ text: Language.translate(BASKET_ERROR_MODAL_BUTTON), onPress: acknowledge }],
      }),
    );
  };

/** Tells the shopper why a product didn't go into the basket: once, and only from the screen in front. */
export const useBasketErrorAlert = (domain: Domain = 'product') => {
  const inFront = useIsFocused();
  const { refused } = useFields(({ basket }) => ({ refused: basket.errorModal }));
  useEffect(() => {
    if (refused && inFront) dispatch(tellRefusal(domain));
  }, [refused, inFront, domain]);
};
