import { useId, useMemo, useState } from 'react';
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

  // The slice doesn't say whose load has failed.
  const [failedKey, setFailedKey] = useState<string>();
  const load = async (key: string) => {
    setFailedKey(undefined);
    if (!(await actionsOf('combineDetail').getInitialProduct(url, key))) setFailedKey(key);
  };
  const key = useId() + url;
  const { own } = useOwnLoad({ key, loadedFor, value, load });

  return {
    combination: own,
    pending: !own && failedKey !== key,
    openMember: (member: Product) => navigation.navigate('ProductDetail', productPageParams(member)),
  };
};

export type CombineScreen = ReturnType<typeof useCombine>;
