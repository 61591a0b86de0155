import { useId, useMemo } from 'react';
import type { Product } from '@/framework/containers/combineDetail/records';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { useOwnLoad } from '@/framework/screens/catalogue/shared/useOwnLoad';
import { productPageParams } from '@/framework/screens/shared/productPageParams';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';

export const useCombine = ({ navigation, route }: ScreenProps<'CombineDetail'>) => {
  const { url } = route.params;
  const { product, combineProducts, loadedFor } = useFields(({ combineDetail }) => ({
    product: combineDetail.product,
    combineProducts: combineDetail.group_products,
    loadedFor: combineDetail.screenKey,
  }));
  const value = useMemo(() => ({ product, combineProducts }), [product, combineProducts]);

  const key = useId() + url;
  const { own, hasFailed } = useOwnLoad({
    key,
    loadedFor,
    value,
    load: (shown) => actionsOf('combineDetail').getInitialProduct(url, key, shown !== undefined),
  });

  return {
    combination: own,
    page: { pending: !own && !hasFailed, failed: !own && hasFailed },
    openMember: (member: Product) => navigation.navigate('ProductDetail', productPageParams(member)),
  };
};

export type CombineScreen = ReturnType<typeof useCombine>;
