import { texts } from '@/framework/core/locale/language';
import { LoadFailure } from '@/framework/screens/shared/LoadFailure';
import { Page } from '@/framework/screens/shared/Page';
import { Content } from '@/framework/ui/kit';
import { CouponCard } from './CouponCard';
import type { CouponsScreen } from './useCoupons';

export const CouponsGrid = ({ isShown, pending, failed, ...offers }: CouponsScreen) => {
  const { ACTIVE_COUPONS, EMPTY_ACTIVE_COUPONS, FUTURE_COUPONS, BASKET_COUPONS, EXPIRED_COUPONS } = texts().coupons;
  return (
    <Page className="coupons.gridElements.container" pending={pending}>
      {isShown && (
        <Content className="coupons.gridElements.content">
          {failed && <LoadFailure />}
          <CouponCard
            title={ACTIVE_COUPONS}
            coupons={offers.basketOffers}
            emptyMessage={failed ? undefined : EMPTY_ACTIVE_COUPONS}
          />
          <CouponCard title={FUTURE_COUPONS} coupons={offers.futureOffers} />
          <CouponCard title={BASKET_COUPONS} coupons={offers.discountOffers} />
          <CouponCard title={EXPIRED_COUPONS} coupons={offers.expiredOffers} />
        </Content>
      )}
    </Page>
  );
};
