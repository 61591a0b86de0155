import type { Sheets } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics } from '@/framework/ui/tokens';
import { CLEAR_OF_MESSAGING, centred, codeBoxes, filledButton, glyph, row, square, text, veil } from '@/src/themes/looks';
import { agreementViewer, closeIcon, closeRow, formContent, greeting, page, submitButton, tabs } from '@/src/themes/signInLooks';

const clubSwitch = { transform: [{ scale: 1 }], marginLeft: Metrics.smallMargin };

export const signUp = {
  $rules_gridElements: {
    container: page,
    headerWrapper: closeRow,
    closeIcon,
    content: { ...formContent, paddingBottom: CLEAR_OF_MESSAGING },
    navigationTabsContainer: tabs.row,
    loginTabButton: tabs.other,
    loginTabText: tabs.otherText,
    signUpTabButton: tabs.current,
    signUpTabText: tabs.currentText,
    description: greeting,
    passwordDescription: text('small', Colors.grayDarkVariant),
    passwordDescriptionSuccess: { color: Colors.green },
    signInContainer: { ...row, ...centred, marginTop: Metrics.doubleBaseMargin },
    signIn: text('medium', Colors.grayVariant),
    signInUnderlined: { ...text('medium'), textDecorationLine: 'underline', marginLeft: Metrics.smallMargin },
    agreementsMargin: { height: Metrics.baseMargin },
    ...submitButton({ marginTop: Metrics.tripleBaseMargin }),
  },
  $rules_signUpModal: agreementViewer({ grows: true }),
  views: {
    $rules_clubSwitch: {
      container: {
        ...row,
        marginLeft: -Metrics.smallMargin,
        marginTop: Metrics.doubleBaseMargin,
        marginBottom: Metrics.semiMargin,
      },
      switch: clubSwitch,
      switchActive: clubSwitch,
      text: { ...Fonts.style.small, color: Colors.primary, marginLeft: Metrics.baseMargin },
      infoButtonWrapper: square(Metrics.semiMargin),
      modalContainer: { ...veil(), width: Metrics.screenWidth, height: Metrics.screenHeight },
      modalCloseButton: { top: -16, alignSelf: 'flex-end' },
      modalCloseButtonIcon: glyph(20, '#fff'),
      modalContent: { width: '80%', padding: Metrics.semiMargin, backgroundColor: '#fff', borderRadius: 12 },
      modalContentScrollView: { flexDirection: 'row', flexWrap: 'wrap' },
    },
    $rules_smsVerification: {
      header: { ...row, justifyContent: 'center', width: '100%', height: 48, backgroundColor: Colors.white },
      backButton: { position: 'absolute', left: Metrics.doubleBaseMargin },
      title: { ...text(Fonts.size.input), lineHeight: Fonts.lineHeight.regular + 1 },
      form: { alignItems: 'center', padding: Metrics.tripleBaseMargin, borderColor: Colors.gray },
      countdown: { ...text('h5'), lineHeight: Fonts.lineHeight.h2 - 1, marginBottom: Metrics.tripleBaseMargin },
      description: { ...text(16), textAlign: 'center' },
      ...codeBoxes(Metrics.screenWidth * (28.9 / 375)),
      buttonsContainer: { flexDirection: 'row', alignSelf: 'stretch' },
      buttonWrapper: { flex: 4, marginTop: Metrics.doubleSection },
      sendButton: filledButton,
      sendButtonDisabled: { ...filledButton, opacity: 0.5 },
      sendButtonText: { ...text('normalSmallerVariant', Colors.white), letterSpacing: 2.67, paddingLeft: 2.67 },
      resendButton: { marginTop: Metrics.doubleBaseMargin, borderBottomWidth: 1, borderBottomColor: Colors.primary },
      resendText: text('medium'),
    },
  },
} satisfies Sheets;
