import type { Style } from '@/framework/ui/styles';
import { ApplicationStyles, Colors, Fonts, Metrics } from '@/framework/ui/tokens';

// Arrangement

export const centred = { alignItems: 'center', justifyContent: 'center' } satisfies Style;
export const row = { flexDirection: 'row', alignItems: 'center' } satisfies Style;
/** A row with its ends apart. */
export const ends = { ...row, justifyContent: 'space-between' } satisfies Style;
/** Over the whole parent. */
export const overlay = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } satisfies Style;
export const square = (side: number) => ({ width: side, height: side });
export const circle = (side: number) => ({ ...square(side), borderRadius: side / 2 });
/** Parts the rows of a list. */
export const hairlineBelow = { borderBottomWidth: 1, borderBottomColor: Colors.backgroundGrayVariant } satisfies Style;
/** Room under a page's content, so that its end can scroll clear of the messaging button. */
export const CLEAR_OF_MESSAGING = 140;
/** The same where the messaging button is raised above a screen's own controls. */
export const CLEAR_OF_RAISED_MESSAGING = CLEAR_OF_MESSAGING + 50;

// Type

type Preset = Exclude<keyof typeof Fonts.style, 'center'>;

/** Body 14/20 and caption 12/16; every other size has 1.3 times its height. */
const lineHeightOf = (fontSize: number) => (fontSize === Fonts.size.medium ? 20 : Math.round(fontSize * 1.3));

/** A preset of the tokens or a plain size, always with a line height that fits it. */
export const text = (size: Preset | number, color: string = Colors.primary) => {
  const font = typeof size === 'number' ? { fontFamily: Fonts.type.base, fontSize: size } : Fonts.style[size];
  return { lineHeight: lineHeightOf(font.fontSize), ...font, color };
};
export const boldText = (size: Preset | number, color?: string) => ({ ...text(size, color), fontFamily: Fonts.type.bold });
export const glyph = (fontSize: number, color: string = Colors.primary) => ({ fontSize, color });
/** Centred and letter-spaced. The padding balances the space behind the last letter. */
export const spacedTitle = (letterSpacing: number) =>
  ({ letterSpacing, paddingLeft: letterSpacing, textAlign: 'center' }) satisfies Style;

// Buttons

export const filledButton = { ...ApplicationStyles.button, flexDirection: 'row' } satisfies Style;
export const filledButtonText = { ...ApplicationStyles.buttonText, textAlign: 'center' } satisfies Style;
export const outlinedButton = { ...ApplicationStyles.borderedButton, flexDirection: 'row' } satisfies Style;
export const outlinedButtonText = { ...ApplicationStyles.borderedButtonText, textAlign: 'center' } satisfies Style;

// Shadows and cards

export const bottomShadow = {
  shadowColor: '#000',
  shadowOpacity: 0.1,
  shadowOffset: { width: 0, height: 2 },
  shadowRadius: 1.5,
  elevation: 3,
} satisfies Style;

/** Takes the flag `shadow` out of the given record; where it was set, a copy with the shadow comes back. */
export const addShadowtoBottom = (style: Style & { shadow?: boolean }): Style => {
  const { shadow } = style;
  delete style.shadow;
  return shadow ? { ...style, ...bottomShadow } : style;
};

/** The white card of a message. */
export const messageCard = {
  backgroundColor: '#fff',
  borderWidth: 1,
  borderColor: '#ccc',
  borderRadius: 2,
  marginBottom: Metrics.semiMargin,
} satisfies Style;

export const messageBox = { ...messageCard, ...bottomShadow, width: '70%', padding: Metrics.baseMargin } satisfies Style;

export const SUCCESS_GREEN = '#5cb85c';
export const successIcon = {
  ...glyph(40, SUCCESS_GREEN),
  fontWeight: '700',
  textAlign: 'center',
  marginBottom: Metrics.baseMargin,
} satisfies Style;

// Sheets and dialogs

/** The dim layer under a sheet ("flex-end") or a dialog ("center"). */
export const veil = (justifyContent: Style['justifyContent'] = 'center') =>
  ({ ...overlay, zIndex: 999, alignItems: 'center', justifyContent, backgroundColor: 'rgba(0, 0, 0, 0.5)' }) satisfies Style;

export const grabHandle = {
  alignSelf: 'center',
  width: 40,
  height: 5,
  borderRadius: 4,
  backgroundColor: Colors.gray,
} satisfies Style;

/** Two answers share a row in halves. Where the longest would not fit its half, the longer one takes more. */
export const answerWidth: Style =
  Metrics.screenWidth < 390 ? { flexGrow: 1, paddingHorizontal: Metrics.baseMargin } : { flex: 1 };
export const ANSWER_SIZE = Metrics.isNarrow ? 15 : 'normal';

const answerButton = { ...answerWidth, ...centred, height: 40, borderWidth: 1, borderColor: Colors.primary } satisfies Style;
const answerText = (color: string) => ({ ...text(ANSWER_SIZE, color), paddingTop: 3, textAlign: 'center' }) satisfies Style;

/** The classes of the account's confirmation sheets. The filled button is the one that changes nothing. */
export const questionSheet = {
  modalContainer: {
    ...veil('flex-end'),
    width: Metrics.screenWidth,
    height: Metrics.screenHeight,
    // Android's modal reaches under the system bars, which the window's height may leave out.
    minHeight: '100%',
  },
  modalContent: {
    alignItems: 'center',
    width: '100%',
    paddingTop: Metrics.baseMargin,
    paddingBottom: Metrics.doubleSemiMargin,
    paddingHorizontal: Metrics.doubleSemiMargin,
    borderRadius: 8,
    backgroundColor: '#f5f7f9',
  },
  modalHeader: { alignSelf: 'stretch', alignItems: 'center' },
  modalHeaderButton: { ...grabHandle, marginBottom: Metrics.doubleSemiMargin, borderRadius: 3, backgroundColor: '#d0d0d0' },
  modalTitle: { ...text('h5', Colors.black), textAlign: 'center' },
  modalDescription: { ...text('normal', Colors.black), marginTop: Metrics.baseMargin, textAlign: 'center' },
  modalButtonsWrapper: { ...ends, width: '100%', marginTop: Metrics.doubleSemiMargin },
  modalApproveBtnWrapper: { ...answerButton, marginRight: Metrics.smallMargin },
  modalApproveBtnText: answerText(Colors.primary),
  modalCancelBtnWrapper: { ...answerButton, marginLeft: Metrics.smallMargin, backgroundColor: Colors.primary },
  modalCancelBtnText: answerText(Colors.white),
} satisfies Record<string, Style>;

/** The classes of a dialog with a title, a message and a foot that is its button. */
export const dialog = {
  modalContainer: veil(),
  modalContent: { width: '90%', borderRadius: 10, overflow: 'hidden', backgroundColor: Colors.white },
  modalInfoContainer: { ...centred, padding: Metrics.doubleBaseMargin },
  modalTitleView: { marginBottom: Metrics.baseMargin },
  modalTitle: { ...boldText('h5', Colors.textDark), textAlign: 'center' },
  modalButtonContainer: { width: '100%', height: 50, borderTopWidth: 1, borderTopColor: '#F3F3F3' },
  modalButton: { flex: 1, ...centred },
} satisfies Record<string, Style>;

// Parts that several screens show

/** The classes of the line that looks like a search field and opens the search. */
export const searchBar = {
  searchBar: {
    ...row,
    marginHorizontal: Metrics.doubleBaseMargin,
    marginBottom: Metrics.baseMargin,
    borderBottomWidth: 1,
    borderBottomColor: Colors.primary,
  },
  searchButton: { ...row, flex: 1, height: 36 },
  searchIcon: glyph(18),
  searchPlaceholder: { ...text('medium', Colors.grayVariant), flex: 1, paddingTop: 2, paddingLeft: Metrics.baseMargin },
} satisfies Record<string, Style>;

/** Stands in place of the camera or the map while a permission is refused. */
export const permissionNotice = {
  box: { flex: 1, width: '75%', alignSelf: 'center', justifyContent: 'center' },
  text: { ...text('h5', Colors.black), textAlign: 'center' },
} satisfies Record<string, Style>;

/** The classes `dot` and `dotActive` under a pager. */
export const pageDots = (side: number, margin: number, color: string, activeColor: string) => {
  const dot = { ...circle(side), margin, opacity: 1 };
  return { dot: { ...dot, backgroundColor: color }, dotActive: { ...dot, backgroundColor: activeColor } };
};

/** The classes of an SMS code: a line under each character, and the unseen field that takes what is typed. */
export const codeBoxes = (width: number) => {
  const box = { ...centred, width, height: Metrics.doubleSection };
  return {
    digitBox: { ...box, borderBottomWidth: 2, borderBottomColor: Colors.borderLight },
    digitBoxFocused: { ...box, borderBottomWidth: 1, borderBottomColor: Colors.primary },
    codeDigit: { ...text('h3'), lineHeight: Fonts.lineHeight.h2 },
    digitsContainer: { ...ends, alignSelf: 'stretch', marginTop: Metrics.section },
    hiddenInput: { opacity: 0, width: 1, height: 10 },
  } satisfies Record<string, Style>;
};
