import { useEffect } from 'react';
import { NO_ERROR } from '@/framework/containers/shared/ContainerError';
import { actionsOf, useFields } from '@/framework/core/store/hooks';

export const useCoupons = () => {
  useEffect(() => void actionsOf('coupons').fetchCoupons(), []);

  return useFields(({ coupons: { pending, error, basketOffers, futureOffers, discountOffers, expiredOffers } }) => ({
    pending,
    hasFailed: error !== NO_ERROR,
    basketOffers,
    futureOffers,
    discountOffers,
    expiredOffers,
  }));
};

export type CouponsScreen = ReturnType<typeof useCoupons>;
