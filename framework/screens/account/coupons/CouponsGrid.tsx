import { texts } from '@/framework/core/locale/language';
import { LoadFailure } from '@/framework/screens/shared/LoadFailure';
import { Page } from '@/framework/screens/shared/Page';
import { Content } from '@/framework/ui/kit';
import { CouponCard } from './CouponCard';
import type { CouponsScreen } from './useCoupons';

export const CouponsGrid = ({ pending, hasFailed, basketOffers, futureOffers, discountOffers, expiredOffers }: CouponsScreen) => {
  const { ACTIVE_COUPONS, EMPTY_ACTIVE_COUPONS, FUTURE_COUPONS, BASKET_COUPONS, EXPIRED_COUPONS } = texts().coupons;
  return (
    <Page className="coupons.gridElements.container" pending={pending}>
      {!pending && (
        <Content className="coupons.gridElements.content">
          {hasFailed && <LoadFailure />}
          <CouponCard title={ACTIVE_COUPONS} coupons={basketOffers} emptyMessage={hasFailed ? undefined : EMPTY_ACTIVE_COUPONS} />
          <CouponCard title={FUTURE_COUPONS} coupons={futureOffers} />
          <CouponCard title={BASKET_COUPONS} coupons={discountOffers} />
          <CouponCard title={EXPIRED_COUPONS} coupons={expiredOffers} />
        </Content>
      )}
    </Page>
  );
};
