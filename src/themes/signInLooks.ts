import type { Style } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics } from '@/framework/ui/tokens';
import { centred, filledButton, glyph, row, text } from './looks';

// What the pages for signing in, signing up and buying as a guest have in common.

export const page = { backgroundColor: Colors.white } satisfies Style;
export const formContent = { paddingHorizontal: Metrics.tripleBaseMargin } satisfies Style;

export const closeRow = {
  height: 50,
  alignItems: 'flex-end',
  justifyContent: 'center',
  paddingHorizontal: Metrics.doubleBaseMargin,
} satisfies Style;
export const closeIcon = { ...glyph(Metrics.icons.tiny), marginRight: -3 } satisfies Style;

const tab = (borderBottomColor: string) =>
  ({ ...centred, width: '50%', paddingVertical: Metrics.baseMargin, borderBottomWidth: 1, borderBottomColor }) satisfies Style;

export const tabs = {
  row: { ...row, justifyContent: 'center', marginTop: Metrics.baseMargin },
  current: tab(Colors.primary),
  currentText: text('normal'),
  other: tab(Colors.backgroundGray),
  otherText: text('normal', Colors.grayVariant),
} satisfies Record<string, Style>;

export const greeting = {
  ...text('medium'),
  textAlign: 'center',
  marginTop: Metrics.doubleBaseMargin,
  marginBottom: Metrics.baseMargin,
} satisfies Style;

export const submitText = text('normal', Colors.white);

/** The classes of a form's button, which is grey until the consents are given. */
export const submitButton = (margins: Style) => {
  const box = { ...centred, ...margins, padding: Metrics.baseMargin, borderWidth: 1, borderColor: Colors.transparent };
  return {
    button: { ...box, backgroundColor: Colors.primary },
    buttonText: submitText,
    buttonDisabled: { ...box, backgroundColor: '#989EA3' },
  } satisfies Record<string, Style>;
};

/** The classes of the page that asks for address and password. */
export const signInPage = {
  mainContainer: page,
  mainContent: { ...formContent, paddingBottom: Metrics.platformIsIos ? 0 : Metrics.semiMargin },
  headerWrapper: closeRow,
  closeIcon,
  navigationWrapper: tabs.row,
  signInBtn: tabs.current,
  signInBtnText: tabs.currentText,
  registerBtn: tabs.other,
  registerBtnText: tabs.otherText,
  descriptionText: greeting,
  forgotPassWrapper: { alignSelf: 'flex-end' },
  forgotPassText: { ...text('medium', Colors.grayVariant), textDecorationLine: 'underline' },
  loginBtn: { ...filledButton, marginTop: Metrics.tripleBaseMargin },
  loginBtnText: submitText,
  seperatorWrapper: { ...row, marginVertical: Metrics.doubleBaseMargin },
  seperatorLine: { flex: 1, height: 1, backgroundColor: Colors.primary },
  seperatorText: { ...text('medium', Colors.grayVariant), marginHorizontal: Metrics.baseMargin },
  othersWrapper: row,
  othersBtn: { ...centred, flex: 1, height: 40, borderWidth: 1, borderColor: Colors.primary },
  othersMiddle: { marginHorizontal: Metrics.baseMargin },
  othersBtnIcon: glyph(Metrics.icons.small),
} satisfies Record<string, Style>;

const VIEWER_HEADER_HEIGHT = Metrics.doubleSection + Metrics.baseMargin;

/** The classes of the sheet that shows an agreement. Its header has room for one line, unless it `grows`. */
export const agreementViewer = ({ grows }: { grows: boolean }) =>
  ({
    modal: { flex: 1, backgroundColor: Colors.transparent },
    safeArea: { backgroundColor: Metrics.platformIsIos ? 'rgba(0, 0, 0, 0.7)' : 'rgba(0, 0, 0, 0.5)' },
    pdfHeader: {
      ...centred,
      ...(grows ? { minHeight: VIEWER_HEADER_HEIGHT } : { height: VIEWER_HEADER_HEIGHT }),
      marginTop: Metrics.doubleSection + Metrics.doubleBaseMargin,
      backgroundColor: '#f5f5f5',
      borderTopLeftRadius: Metrics.baseMargin,
      borderTopRightRadius: Metrics.baseMargin,
    },
    holder: {
      position: 'absolute',
      top: Metrics.smallMargin,
      width: Metrics.section + Metrics.baseMargin,
      height: Metrics.smallMargin,
      borderRadius: 2.5,
      backgroundColor: 'rgba(60, 60, 67, 0.3)',
    },
    closeIcon: glyph(Fonts.size.small),
    closeIconWrapper: { position: 'absolute', top: Metrics.section, left: Metrics.doubleBaseMargin, zIndex: 9 },
    agreementTitle: {
      ...text('h5', Colors.black),
      textAlign: 'center',
      // Margins: in a browser the line that is cut off would show in a padding.
      marginTop: Metrics.smallMargin + (grows ? Metrics.baseMargin : 0),
      marginBottom: grows ? Metrics.baseMargin : 0,
      paddingHorizontal: Metrics.doubleSemiMargin + Metrics.smallMargin,
    },
    blankPage: { flexGrow: 1, backgroundColor: Colors.white },
  }) satisfies Record<string, Style>;
