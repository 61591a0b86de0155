import type { Sheets } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics } from '@/framework/ui/tokens';
import { centred, circle, ends, row, square } from '@/src/themes/looks';

const ACCENT = '#96050D';
const FAINT = '#ddd';

const body = { fontFamily: Fonts.type.base, fontSize: 15, lineHeight: 20, color: Colors.black };
const strong = { ...body, fontFamily: Fonts.type.bold };
const message = { ...body, color: ACCENT, marginTop: Metrics.smallMargin };
const spacedMessage = { ...message, marginBottom: Metrics.baseMargin };

const frame = { height: Metrics.tripleSemiMargin, borderWidth: 1, borderColor: FAINT, backgroundColor: Colors.white };
const field = {
  ...frame,
  borderRadius: 0,
  marginVertical: Metrics.smallMargin,
  paddingHorizontal: Metrics.semiMargin,
  fontFamily: Fonts.type.base,
  fontSize: 15,
  color: Colors.black,
};
const titleBar = {
  ...row,
  height: Metrics.tripleSemiMargin,
  backgroundColor: '#F9F9F9',
  borderBottomWidth: 0.5,
  borderBottomColor: '#aaa',
} as const;

const box = {
  ...centred,
  ...square(Metrics.section),
  alignSelf: 'flex-start',
  borderWidth: 1,
  borderColor: Colors.gray,
} as const;
const boxWithIcon = { ...box, ...square(Metrics.doubleBaseMargin), borderRadius: 2 };
const ticked = { backgroundColor: Colors.primary, borderColor: Colors.primary };
const answerButton = { ...centred, height: Metrics.doubleSection, borderColor: '#ccc' };

export const forms = {
  $rules_button: {
    bordered: { ...centred, padding: Metrics.semiMargin, backgroundColor: Colors.white, borderWidth: 1, borderColor: ACCENT },
    borderedButtonText: { color: ACCENT, fontFamily: Fonts.type.bold },
    buttonText: { color: '#FFF', fontFamily: Fonts.type.bold, textAlign: 'center' },
    buttonValidationText: { color: ACCENT, marginBottom: Metrics.doubleBaseMargin },
    buttonWithIcon: { ...centred, flexDirection: 'row', backgroundColor: '#000', paddingHorizontal: 15, paddingVertical: 13 },
    disabled: { backgroundColor: '#d4d4d4' },
    regular: {
      ...centred,
      padding: Metrics.semiMargin,
      backgroundColor: Colors.primary,
      borderWidth: 1,
      borderColor: Colors.transparent,
    },
  },
  $rules_checkBox: {
    checkWithIconContainer: { flexDirection: 'row', alignItems: 'flex-start' },
    boxWithIcon,
    boxWithIconCircle: { ...boxWithIcon, borderRadius: 12.5 },
    checkedBoxWithIcon: ticked,
    checkedBoxWithIconCircle: { ...ticked, borderRadius: 12.5 },
    box,
    checkedBox: { ...square(Metrics.semiMargin), backgroundColor: ACCENT },
    boxDisabled: { backgroundColor: '#f6f6f6', borderColor: '#d6d6d6' },
    boxCircle: { ...box, ...circle(Metrics.section) },
    checkedBoxCircle: { ...circle(Metrics.semiMargin), backgroundColor: ACCENT },
    labelContainer: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'flex-end',
      marginLeft: Metrics.baseMargin,
      paddingTop: 2,
    },
    labelText: { ...Fonts.style.small, lineHeight: Fonts.lineHeight.regular - 4, color: Colors.primary },
    labelTextClickable: { textDecorationLine: 'underline' },
    validationText: spacedMessage,
    checkIcon: { color: Colors.white, fontSize: 8 },
  },
  $rules_datePicker: {
    container: {
      ...frame,
      ...ends,
      paddingHorizontal: Metrics.doubleBaseMargin,
    },
    selectedText: body,
    placeholderText: { color: FAINT, ...(Metrics.isNarrow && { fontSize: Fonts.size.small }) },
    selectedIcon: { fontSize: Fonts.size.tiny, color: Colors.grayVariant },
    placeholderIcon: { color: FAINT },
    modalContainer: { backgroundColor: Colors.white, justifyContent: 'flex-end' },
  },
  $rules_imagePicker: {
    container: { marginVertical: Metrics.baseMargin },
    button: {
      ...centred,
      flexDirection: 'row',
      padding: Metrics.baseMargin,
      backgroundColor: 'white',
      borderWidth: 1,
      borderColor: Colors.borderLight,
      borderRadius: 5,
    },
    buttonText: { fontSize: 17, lineHeight: 20 },
    icon: { color: '#000', fontSize: 25, marginRight: Metrics.baseMargin },
    imagesNameContainer: { marginTop: Metrics.baseMargin },
    imageName: { fontSize: 12 },
    disabled: { opacity: 0.3 },
    descriptionText: { fontSize: 12, color: '#474747', marginTop: Metrics.smallMargin },
    imageNameContainer: { ...ends },
    imagePickerValidationText: message,
    deleteButton: square(14),
    deleteButtonIcon: { fontSize: 13 },
  },
  $rules_input: {
    regular: field,
    multiLine: { ...field, height: 130, paddingVertical: Metrics.baseMargin, textAlignVertical: 'top' },
    disabled: { backgroundColor: FAINT },
    inputValidationText: { ...spacedMessage, marginTop: 0 },
    inputLabelText: strong,
    secureTextIconWrapper: { position: 'absolute', alignSelf: 'flex-end', paddingRight: 20, marginTop: 20 },
    secureTextIcon: { color: '#000', fontSize: 20 },
  },
  $rules_modal: {
    modalContent: { flexGrow: 1, padding: Metrics.doubleBaseMargin, backgroundColor: '#FFF' },
    header: { ...titleBar, justifyContent: 'center', paddingHorizontal: Metrics.tripleBaseMargin },
    title: { ...strong, textAlign: 'center' },
    // The margins count from 15 above the bar, which puts the glyph in its middle.
    closeIcon: { fontSize: 15, position: 'absolute', top: -15, right: 0, marginTop: 30, marginRight: 10, zIndex: 999 },
    footerContainer: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: '#ccc' },
    buttonWrapper: { flex: 1 },
    approveButton: { ...answerButton, borderLeftWidth: 1 },
    disapproveButton: { ...answerButton, borderRightWidth: 1 },
    approveText: strong,
    disapproveText: strong,
  },
  $rules_picker: {
    inputContainer: {
      width: '100%',
      height: Metrics.doubleSection,
      justifyContent: 'center',
      padding: Metrics.semiMargin,
      backgroundColor: Colors.white,
      borderWidth: 1,
      borderColor: Colors.grayVariant,
    },
    text: { ...body, flexShrink: 1 },
    // Reaches over the field's padding, so that the whole field takes the press.
    placeholderAndIcon: {
      ...ends,
      height: Metrics.doubleSection - 2,
      marginHorizontal: -Metrics.semiMargin,
      paddingHorizontal: Metrics.semiMargin,
    },
    backIcon: { fontSize: Fonts.size.regular, color: Colors.primary },
    placeholderColor: { color: Colors.primary },
    inputIcon: { fontSize: Fonts.size.tiny, color: Colors.grayVariant, marginLeft: Metrics.baseMargin },
    inputIconPlaceHolder: { color: Colors.grayVariant },
    modal: { backgroundColor: Colors.white },
    header: titleBar,
    headerText: { ...strong, flex: 1, textAlign: 'center', marginRight: 55 },
    itemWrapper: {
      paddingVertical: Metrics.semiMargin,
      paddingHorizontal: Metrics.doubleBaseMargin,
      backgroundColor: Colors.transparent,
      borderBottomWidth: 0.5,
      borderBottomColor: Colors.gray,
    },
    itemText: body,
    validationText: message,
    itemWrapperSelected: { backgroundColor: Colors.gray },
    pickerLabel: {
      ...Fonts.style.small,
      position: 'absolute',
      top: -Metrics.baseMargin,
      left: Metrics.semiMargin,
      zIndex: 1,
      paddingHorizontal: Metrics.smallMargin,
      color: Colors.primary,
      backgroundColor: Colors.white,
    },
  },
  $rules_radioButton: {
    container: { ...row, maxWidth: '100%', marginRight: Metrics.doubleSemiMargin },
    groupContainer: { alignSelf: 'stretch' },
    groupTitle: strong,
    radio: { ...centred, ...circle(25), borderWidth: 1, borderColor: FAINT },
    radioLabel: { ...body, flexShrink: 1, marginLeft: Metrics.baseMargin },
    radiosContainer: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      rowGap: Metrics.baseMargin,
      marginTop: Metrics.baseMargin,
      marginBottom: Metrics.smallMargin,
    },
    selectedRadio: { ...circle(15), backgroundColor: ACCENT },
    validationText: message,
  },
  $rules_rnPicker: {
    input: { ...frame, flexDirection: 'row', paddingHorizontal: Metrics.semiMargin, color: 'black' },
    validationText: message,
    placeHolder: { color: 'black' },
    iconContainer: { height: '100%', justifyContent: 'center', marginRight: 10 },
  },
  $rules_switch: {
    switchActive: {},
    switchPassive: {},
  },
  $rules_validation: {
    validationText: spacedMessage,
  },
} satisfies Sheets;
