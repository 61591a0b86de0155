import { useEffect, useEffectEvent, useId, useState } from 'react';
import type { ChoiceMode } from '@/framework/containers/productDetail/actions';
import type { NoProduct, Product } from '@/framework/containers/productDetail/records';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { useOwnLoad } from '@/framework/screens/catalogue/shared/useOwnLoad';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';
import { useAddToCart } from './useAddToCart';
import { useFavourite } from './useFavourite';

const isProduct = (held: Product | NoProduct | undefined): held is Product => held?.pk !== undefined;

export const useProductDetail = ({ route, navigation }: ScreenProps<'ProductDetail'>) => {
  const { url = '', title } = route.params ?? {};
  const actions = actionsOf('productDetail');
  const [quantity, setQuantity] = useState(1);
  const { loaded, loadedFor, pending } = useFields(({ productDetail }) => ({
    loaded: productDetail.product,
    loadedFor: productDetail.screenKey,
    pending: productDetail.pending,
  }));

  // Not the route's key: a link that is opened twice has the same one, and would find the last visit's product and choices.
  const key = useId() + url;
  const load = (shown?: Product | NoProduct) => {
    setQuantity(1);
    actions.resetValidation();
    actions.clearFavouriteError();
    actions.clearFavouriteStatus();
    return actions.getInitialProduct(url, key, isProduct(shown) ? shown : undefined);
  };
  const { own, hasFailed, isMine, inFront, mayAct } = useOwnLoad({ key, loadedFor, value: loaded, load });
  const isSet = isProduct(own) && own.isCombine;
  const product = isProduct(own) && !isSet ? own : undefined;

  // A link doesn't say that it leads to a set, which has a page of another kind.
  const { replace } = useOwnRoute();
  const showSet = useEffectEvent(() => replace({ name: 'CombineDetail', params: route.params }));
  useEffect(() => {
    if (isSet) showSet();
  }, [isSet]);

  /** While another variant is on its way, the product on show is no longer the one that the shopper means. */
  const settled = mayAct && !pending ? product : undefined;

  return {
    url,
    title,
    product,
    hasFailed: hasFailed && !product,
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
