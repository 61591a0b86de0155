import { useEffect, useEffectEvent, useId, useState } from 'react';
import type { ChoiceMode } from '@/framework/containers/productDetail/actions';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { useOwnLoad } from '@/framework/screens/catalogue/shared/useOwnLoad';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useAddToCart } from './useAddToCart';
import { useFavourite } from './useFavourite';

export const useProductDetail = ({ route, navigation }: ScreenProps<'ProductDetail'>) => {
  const { url = '', title } = route.params ?? {};
  const actions = actionsOf('productDetail');
  const [quantity, setQuantity] = useState(1);
  const { loaded, loadedFor, initialSuccessAt, pending } = useFields(({ productDetail }) => ({
    loaded: productDetail.product,
    loadedFor: productDetail.screenKey,
    initialSuccessAt: productDetail.initialSuccessAt,
    pending: productDetail.pending,
  }));

  const load = (key: string) => {
    setQuantity(1);
    actions.resetValidation();
    actions.clearFavouriteError();
    actions.clearFavouriteStatus();
    void actions.getInitialProduct(url, key);
  };
  // Not the route's key: a link that is opened twice has the same one, and would find the last visit's product and choices.
  const visit = useId();
  const { own, isMine, inFront, mayAct } = useOwnLoad({ key: visit + url, loadedFor, value: loaded, load });
  const product = own?.pk === undefined ? undefined : own;

  // The slice doesn't say whose load has failed: it is that of the page in front.
  const [hasFailed, setHasFailed] = useState(false);
  const noteOutcome = useEffectEvent(() => inFront && setHasFailed(initialSuccessAt === 0));
  useEffect(() => {
    if (!pending) noteOutcome();
  }, [pending]);

  /** While another variant is on its way, the product on show is no longer the one that the shopper means. */
  const settled = mayAct && !pending ? product : undefined;

  return {
    url,
    title,
    product,
    isShown: isMine || !hasFailed,
    isBuyable: isMine && product?.inStock === true,
    pending: inFront && pending,
    quantity,
    setQuantity,
    handleChangeVariant: (key: string, value: string, mode: ChoiceMode) => {
      void actions.setVariant(key, value, mode);
      setQuantity(1);
    },
    ...useAddToCart(settled, quantity),
    ...useFavourite(settled, isMine, navigation),
  };
};

export type ProductDetailScreen = ReturnType<typeof useProductDetail>;
