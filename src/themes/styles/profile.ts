import type { Sheets, Style } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics } from '@/framework/ui/tokens';
import {
  boldText,
  CLEAR_OF_MESSAGING,
  centred,
  ends,
  filledButton,
  messageCard,
  outlinedButton,
  text,
  veil,
} from '@/src/themes/looks';
import { agreementViewer } from '@/src/themes/signInLooks';

const { smallMargin, baseMargin, semiMargin, doubleBaseMargin } = Metrics;

/** `left` takes back the margin of the first one, so that the row begins at the form's edge. */
const choice = { marginLeft: baseMargin, left: -baseMargin, borderWidth: 1, borderColor: Colors.grayVariant } satisfies Style;
const choicePadding = { padding: baseMargin, ...(Metrics.isNarrow && { paddingHorizontal: 7 }) };
const choiceSize = Metrics.isNarrow && { fontSize: Fonts.size.small };
const choiceLabel = { ...text('medium', Colors.grayVariant), ...choicePadding, ...choiceSize };
const maritalChoice = { ...choice, marginTop: baseMargin };

const backdrop = { ...centred, flex: 1, padding: doubleBaseMargin, backgroundColor: veil().backgroundColor };
const viewer = agreementViewer({ grows: false });

export const profile = {
  $rules_gridElements: {
    container: { backgroundColor: Colors.white },
    content: { paddingBottom: CLEAR_OF_MESSAGING },
    profileFormContainer: { paddingHorizontal: doubleBaseMargin, backgroundColor: Colors.white },
    deleteAccountText: { ...text('medium', '#9d9d9d'), textAlign: 'center', marginVertical: doubleBaseMargin },
    genderButton: choice,
    genderButtonActive: { backgroundColor: Colors.primary },
    genderLabel: choiceLabel,
    genderLabelActive: { color: Colors.white },
    // A band between two lines: its sides lie off the screen.
    bottomContainer: {
      ...ends,
      marginHorizontal: -1,
      paddingVertical: semiMargin,
      paddingLeft: doubleBaseMargin,
      paddingRight: baseMargin,
      borderWidth: 1,
      borderColor: Colors.primary,
    },
    getMaritalStatusButton: maritalChoice,
    getMaritalStatusButtonActive: { ...maritalChoice, ...centred, ...choicePadding, backgroundColor: Colors.primary },
    getMaritalStatusLabel: choiceLabel,
    getMaritalStatusLabelActive: { color: Colors.white, ...choiceSize },
  },
  views: {
    $rules_footerSection: {
      container: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
      checkBoxLabel: { ...text('medium'), lineHeight: 18, paddingTop: 1 },
      ...viewer,
      closeIconWrapper: { ...viewer.closeIconWrapper, zIndex: 1 },
      agreementTitle: { ...viewer.agreementTitle, ...text('h6', Colors.black) },
      quitModal: backdrop,
      quitModalContent: { alignSelf: 'stretch', padding: doubleBaseMargin, backgroundColor: Colors.white },
      quitModalTitle: { ...text('normalSmallerVariant'), textAlign: 'center' },
      quitModalDescription: { ...text('medium'), textAlign: 'center', marginTop: baseMargin, marginBottom: doubleBaseMargin },
      quitNoButton: { ...outlinedButton, flex: 1, marginRight: smallMargin },
      quitNoButtonText: text('medium'),
      quitYesButton: { ...outlinedButton, flex: 1, marginLeft: smallMargin, backgroundColor: Colors.primary },
      quitYesButtonText: text('medium', Colors.white),
    },
    $rules_welcomeSuccessModal: {
      container: backdrop,
      content: { ...messageCard, ...centred, alignSelf: 'stretch', padding: doubleBaseMargin },
      title: boldText(Fonts.size.h5),
      description: { ...text('normalSmallerVariant'), textAlign: 'center', marginTop: baseMargin },
      button: { ...filledButton, alignSelf: 'stretch', marginTop: doubleBaseMargin, borderWidth: 1, borderColor: Colors.primary },
      buttonText: text('normalSmallerVariant', Colors.white),
    },
  },
} satisfies Sheets;
