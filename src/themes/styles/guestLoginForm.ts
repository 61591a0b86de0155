import type { Sheets } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics } from '@/framework/ui/tokens';
import { glyph, text } from '@/src/themes/looks';
import { agreementViewer, closeIcon, closeRow, formContent, page, submitButton } from '@/src/themes/signInLooks';

export const guestLoginForm = {
  $rules_gridElements: {
    container: page,
    closeIconContainer: closeRow,
    closeIcon,
    content: { ...page, ...formContent },
    pageTitleContainer: { alignItems: 'center', marginTop: Metrics.baseMargin, marginBottom: Metrics.doubleBaseMargin },
    pageTitle: { ...text('h6'), letterSpacing: 0.45, textAlign: 'center' },
    infoContainer: {
      flexDirection: 'row',
      marginTop: Metrics.smallMargin,
      marginBottom: Metrics.doubleSemiMargin + Metrics.smallMargin,
    },
    infoIcon: { ...glyph(Metrics.icons.tiny, Colors.blue), marginTop: 2.5, marginRight: Metrics.baseMargin },
    infoText: { ...text('mediumSmallerVariant'), lineHeight: Fonts.lineHeight.regular, flex: 1 },
    sendButtonContainer: { marginTop: Metrics.section },
    ...submitButton({ marginVertical: Metrics.semiMargin }),
  },
  views: {
    $rules_agreementModal: agreementViewer({ grows: false }),
    $rules_agreements: {
      marginView: { height: Metrics.baseMargin },
    },
  },
} satisfies Sheets;
