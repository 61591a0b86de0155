import type { Sheets } from '@/framework/ui/styles';
import { Fonts, Metrics } from '@/framework/ui/tokens';
import { centred, glyph, row, text } from '@/src/themes/looks';
import { signInPage } from '@/src/themes/signInLooks';

export const guestLogin = {
  $rules_gridElements: {
    ...signInPage,
    signInBtn: { ...signInPage.signInBtn, paddingHorizontal: Metrics.baseMargin },
    registerBtn: { ...signInPage.registerBtn, paddingHorizontal: Metrics.semiMargin },
    // Half over the form's edges: the English words need more than the fields' width.
    continueWithoutLoginWrapper: {
      ...row,
      ...centred,
      marginTop: Metrics.section * 4,
      marginHorizontal: Metrics.smallMargin - Metrics.tripleBaseMargin,
    },
    continueWithoutLoginText: {
      ...text(Metrics.isNarrow ? Fonts.size.regular - 1 : Fonts.size.input),
      lineHeight: Fonts.lineHeight.input,
      letterSpacing: 0.45,
      textDecorationLine: 'underline',
      textAlign: 'center',
      flexShrink: 1,
    },
    arrowIcon: { ...glyph(Fonts.style.mediumSmallerVariant.fontSize), marginLeft: Metrics.baseMargin },
  },
} satisfies Sheets;
