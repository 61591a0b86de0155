import type { Sheets } from '@/framework/ui/styles';

export const loyalty = {
  $rules_gridElements: {
    container: {},
    bannerImg: {},
    bannerText: {},
    bannerButtonText: {},
    bannerButtonWrapper: {},
    signUpButton: {},
    signUpText: {},
    contentWrapper: {},
    loyaltyImg: {},
    loyaltyTitle: {},
    loyaltyText: {},
    bottomLoyaltyWrapper: {},
    roseTitle: {},
    silverTitle: {},
    goldTitle: {},
  },
} satisfies Sheets;
