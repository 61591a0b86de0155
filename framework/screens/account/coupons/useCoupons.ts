import { useEffect } from 'react';
import { NO_ERROR } from '@/framework/containers/shared/ContainerError';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { useLoadAgain } from '@/framework/screens/shared/useLoadAgain';

export const useCoupons = () => {
  const load = () => void actionsOf('coupons').fetchCoupons();
  useEffect(load, []);

  const { isLoading, isComplete, hasFailed, ...offers } = useFields(({ coupons }) => ({
    isLoading: coupons.pending,
    isComplete: coupons.isComplete,
    hasFailed: coupons.error !== NO_ERROR,
    basketOffers: coupons.basketOffers,
    futureOffers: coupons.futureOffers,
    discountOffers: coupons.discountOffers,
    expiredOffers: coupons.expiredOffers,
  }));
  const { pending, failed } = useLoadAgain({ hasData: isComplete, hasFailed, isLoading, load });

  // The four lists show one by one, so an incomplete page hasn't failed yet.
  return { ...offers, isShown: isComplete || !pending, pending, failed: failed && hasFailed };
};

export type CouponsScreen = ReturnType<typeof useCoupons>;
