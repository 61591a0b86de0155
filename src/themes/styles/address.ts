import type { Sheets, Style } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics } from '@/framework/ui/tokens';
import { centred, filledButton, glyph, outlinedButton, questionSheet, row, text } from '@/src/themes/looks';

const { smallMargin, baseMargin, semiMargin, doubleBaseMargin, tripleBaseMargin } = Metrics;

const addIcon = (color: string) => ({ ...glyph(10, color), marginRight: baseMargin });
const addText = (color: string) => ({ ...text('normal', color), fontSize: Fonts.size.regular - 1, paddingTop: smallMargin - 2 });
const EMPTY_TEXT = '#000a19';

const field = {
  height: Metrics.doubleSection,
  padding: semiMargin,
  borderWidth: 1,
  borderColor: '#848484',
  borderRadius: 0,
  fontFamily: Fonts.type.base,
  fontSize: 15,
  color: Colors.black,
} satisfies Style;

export const address = {
  $rules_gridElements: {
    mainContainer: { backgroundColor: Colors.background },
    mainContent: { paddingHorizontal: doubleBaseMargin, paddingBottom: tripleBaseMargin },
    addBtnContainer: { ...row, marginTop: baseMargin },
    addBtnWrapper: { ...outlinedButton, flex: 1 },
    addBtnIcon: addIcon(Colors.primary),
    addBtnText: addText(Colors.primary),
    addressWrapper: { marginTop: doubleBaseMargin, borderWidth: 1, borderColor: Colors.primary },
    addressHeaderWrapper: { ...row, borderBottomWidth: 1, borderBottomColor: Colors.primary },
    addressTitle: { ...text('normal'), flex: 1, minWidth: 0, paddingLeft: semiMargin, paddingVertical: baseMargin },
    // Both buttons keep their words on one line on a narrow phone.
    addressHeaderIconsWrapper: { flexDirection: 'row', flex: 1, alignSelf: 'stretch', minWidth: Metrics.isNarrow ? 164 : 184 },
    addressHeaderBtnWrapper: { ...row, ...centred, flex: 1, minHeight: 44 },
    addressHeaderBtnIcon: { ...glyph(Metrics.icons.tiny), marginRight: Metrics.isNarrow ? 2 : smallMargin },
    addressHeaderBtnText: text('medium', Colors.darkGray),
    seperateBorder: { borderLeftWidth: 1, borderLeftColor: '#e8e8e8' },
    addressContentWrapper: { gap: smallMargin, padding: semiMargin },
    addressContentTitle: text('medium', Colors.textDark),
    addressLine: text('medium', Colors.textDark),
    spinner: { ...centred, marginTop: Metrics.doubleSemiMargin },
    emptyAddressIconWrapper: { ...centred, marginTop: 2 * tripleBaseMargin, marginBottom: doubleBaseMargin },
    emptyAddressIcon: glyph(Metrics.icons.xl),
    emptyAddressTitle: { ...text('h6', EMPTY_TEXT), textAlign: 'center' },
    emptyAddressDescription: {
      ...text('normal', EMPTY_TEXT),
      textAlign: 'center',
      lineHeight: 26,
      marginVertical: Metrics.section,
    },
    addBtnDarkWrapper: { ...outlinedButton, flex: 1, backgroundColor: Colors.primary },
    addBtnDarkIcon: addIcon(Colors.white),
    addBtnDarkText: addText(Colors.white),
    ...questionSheet,
  },
  $rules_navigation: {
    navigationContainer: {},
  },
  $rules_saveAddressGridElements: {
    container: { backgroundColor: '#FFF' },
    content: { paddingHorizontal: doubleBaseMargin, paddingBottom: tripleBaseMargin },
    addressAddBtnWrapper: { ...filledButton, marginTop: Metrics.doubleSection },
    addressAddBtnText: text('normal', Colors.white),
    addressInputWrapper: { position: 'relative', marginTop: doubleBaseMargin },
    // Android would cut the letters between a full padding above and below.
    addressInput: { ...field, paddingVertical: 0 },
    addressInputMultiline: {
      ...field,
      height: 130,
      paddingVertical: semiMargin,
      color: Colors.primary,
      textAlignVertical: 'top',
    },
    addressInputLabelWrapper: {
      position: 'absolute',
      top: -8,
      left: semiMargin,
      zIndex: 1,
      paddingHorizontal: smallMargin,
      backgroundColor: Colors.white,
    },
    addressInputLabelText: text('small'),
    successContainer: { marginTop: 2 * tripleBaseMargin },
    box: centred,
    boxIcon: { ...glyph(Metrics.icons.xl), marginBottom: doubleBaseMargin },
    boxTitle: { ...text('h6'), textAlign: 'center' },
  },
} satisfies Sheets;
