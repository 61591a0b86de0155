import { texts } from '@/framework/core/locale/language';
import { SignInPage } from '@/framework/screens/signingIn/shared/SignInPage';
import { Button } from '@/framework/ui/kit';
import type { GuestLoginScreen } from './useGuestLogin';

export const GuestLoginGrid = ({ continueAsGuest, ...signInForm }: GuestLoginScreen) => (
  <SignInPage {...signInForm} sheet="guestLogin.gridElements">
    <Button
      text={texts().checkoutGuestLogin.CONTINUE_WITHOUT_LOGIN}
      iconName="next-arrow"
      className="guestLogin.gridElements.continueWithoutLoginWrapper"
      textClassName="guestLogin.gridElements.continueWithoutLoginText"
      iconClassName="guestLogin.gridElements.arrowIcon"
      hitSlop={10}
      onPress={continueAsGuest}
    />
  </SignInPage>
);
