import { layoutDirection } from '@/framework/core/platform/layoutDirection';
import type { Sheets, Style } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics, startScreen, startWindow } from '@/framework/ui/tokens';
import {
  boldText,
  centred,
  ends,
  glyph,
  messageBox,
  messageCard,
  overlay,
  pageDots,
  row,
  square,
  successIcon,
  text,
} from '@/src/themes/looks';

/** The natural size of the AR badge's picture. */
export const badgeImageWidth = 320;
export const badgeImageHeight = 84;

const wholeWindow = { width: startWindow.width, height: startWindow.height };

/** Lies behind the glyph, so that the bag frames its count. */
const countBadge = (left: number, top: number) =>
  ({
    position: 'absolute',
    left,
    top,
    zIndex: -1,
    width: 22,
    height: 15,
    borderRadius: 1,
    backgroundColor: '#b49d8f',
  }) satisfies Style;
const countText = (size: number) => ({ ...text(size, Colors.white), lineHeight: 15, textAlign: 'center' }) satisfies Style;
const headerItem = { width: 45, height: '100%', ...centred } satisfies Style;

const zoomViewer = {
  zoomIndicatorsContainer: { position: 'absolute', bottom: 40, zIndex: 999, width: '100%', ...row, ...centred },
  // Its ground shows only over a zoomed picture, where the bare icon would be lost.
  zoomViewerCloseIconWrapper: {
    position: 'absolute',
    top: 20,
    right: 20,
    zIndex: 99,
    margin: -7,
    padding: 7,
    borderRadius: 20,
    backgroundColor: '#fff',
  },
  zoomViewerCloseIcon: { ...glyph(22, '#000'), backgroundColor: 'transparent' },
} satisfies Record<string, Style>;
const carouselDots = pageDots(10, 5, '#ffffff', '#d8d8d8');

const infoLine = { ...row, ...centred, marginVertical: 20 } satisfies Style;
const infoValue = { fontFamily: Fonts.type.bold, marginHorizontal: Metrics.smallMargin } satisfies Style;

const field = {
  height: Metrics.tripleSemiMargin,
  marginVertical: Metrics.baseMargin,
  paddingHorizontal: Metrics.doubleBaseMargin,
  paddingTop: Metrics.semiMargin,
  paddingBottom: Metrics.baseMargin,
  borderWidth: 0.5,
  borderRadius: 0,
  borderColor: Colors.primary,
  backgroundColor: Colors.background,
  color: Colors.black,
  fontFamily: Fonts.type.base,
  fontSize: Fonts.size.medium,
} satisfies Style;
const fieldLabel = (color: string) =>
  ({
    ...text('small', color),
    position: 'absolute',
    zIndex: 1,
    top: 2,
    left: Metrics.semiMargin,
    paddingHorizontal: Metrics.smallMargin,
    backgroundColor: Colors.white,
  }) satisfies Style;

const DRAWER_LINE = '#e7e7e7';
const drawerEdges = { marginLeft: 30, marginRight: 28 };
const drawerIcon = glyph(12, '#000');

export const components = {
  $rules_arView: {
    webViewWrapper: { height: startScreen.height * 0.7, alignSelf: 'stretch', marginHorizontal: 10 },
    closeIcon: { position: 'absolute', top: 25, right: 25, margin: 5, zIndex: 99 },
    closeButton: { ...overlay, width: startScreen.width, opacity: 0 },
    modalContent: { flex: 1, ...centred, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
    image: { width: '100%', flex: 1 },
    webView: { backgroundColor: Colors.transparent },
  },
  $rules_barcodeGenerator: {
    container: centred,
    subText: { ...text(16, '#555'), textAlign: 'center', marginTop: 10, fontWeight: 'bold' },
  },
  $rules_basketBadge: {
    container: { ...square(Metrics.icons.normal + 1), alignSelf: 'center', marginLeft: 5, marginRight: 10 },
    item: { width: '100%', height: '100%', ...centred, paddingTop: 2 },
    icon: glyph(Metrics.icons.normal),
    countBadge: countBadge(1, 7.5),
    countText: countText(13),
  },
  $rules_box: {
    boxContainer: { width: '100%', alignSelf: 'stretch', flex: 1, alignItems: 'center', justifyContent: 'space-between' },
    boxContent: { flex: 1, alignSelf: 'stretch', ...centred },
    boxTitleText: { ...text(18, Colors.textDark), textAlign: 'center', marginBottom: Metrics.smallMargin },
    boxContentText: { ...text('medium'), textAlign: 'center' },
    boxButton: { alignSelf: 'stretch', elevation: 3, bottom: 0, left: 0 },
    box: messageBox,
    successIcon,
  },
  $rules_carouselImageViewer: {
    carouselDotsContainer: { position: 'absolute', left: 0, right: 0, bottom: 0, ...row, ...centred },
    dot: { ...carouselDots.dot, borderWidth: 2, borderColor: '#ececea' },
    dotActive: { ...carouselDots.dotActive, borderWidth: 2, borderColor: '#979797' },
    carouselImageWrapper: { backgroundColor: Colors.backgroundGray },
    carouselImage: { width: '100%', aspectRatio: 1 },
    ...zoomViewer,
  },
  $rules_currencyInfo: {
    container: infoLine,
    label: {},
    currency: infoValue,
    endLabel: { textDecorationLine: 'underline' },
  },
  $rules_imageViewer: {
    ...pageDots(8, 3, '#ddd', '#000'),
    swiperImageWrapper: { backgroundColor: '#fff' },
    swiperImage: { width: '100%', aspectRatio: 1 },
    ...zoomViewer,
    zoomViewer: { flex: 1, backgroundColor: '#fff' },
    zoomPage: { flex: 1, ...centred },
    zoomImage: overlay,
  },
  $rules_input: {
    regular: field,
    invalidContainer: { ...field, borderColor: Colors.red },
    multiLine: { ...field, height: 3 * Metrics.tripleSemiMargin, textAlignVertical: 'top' },
    disabled: { backgroundColor: Colors.gray },
    inputValidationText: text('small', Colors.red),
    label: fieldLabel(Colors.primary),
    labelInvalid: fieldLabel(Colors.red),
    secureTextIconWrapper: {
      position: 'absolute',
      alignSelf: 'flex-end',
      paddingRight: Metrics.doubleBaseMargin,
      marginTop: Metrics.section,
    },
    secureTextIcon: glyph(Metrics.icons.small - 3, Colors.black),
  },
  $rules_languageInfo: {
    container: infoLine,
    label: {},
    language: infoValue,
    endLabel: { textDecorationLine: 'underline' },
  },
  $rules_pickerModal: {
    modal: { ...wholeWindow, alignItems: 'center', justifyContent: 'flex-end', backgroundColor: 'rgba(119,119,119, 0.2)' },
    modalOuter: wholeWindow,
    modalItemsContainer: { width: startWindow.width, maxHeight: startWindow.height / 2, backgroundColor: '#fff' },
    modalHeaderContainer: { ...ends, paddingHorizontal: 20, paddingVertical: 10, backgroundColor: '#f7f7f7' },
    modalHeaderCloseIcon: glyph(15),
    scrollView: {},
    modalBottomSafe: { flex: 1, backgroundColor: '#fff' },
    pickerItemContainer: { paddingVertical: 12, borderBottomWidth: 1, borderBottomColor: '#ccc' },
    pickerItemText: { ...text(18), textAlign: 'center' },
  },
  $rules_promotion: {
    container: { ...centred, padding: 7, backgroundColor: '#DEDEDE' },
    promotionText: boldText(15, '#2F3032'),
  },
  $rules_promotionText: {
    container: {
      borderWidth: 1,
      borderColor: '#a80000',
      paddingHorizontal: 10,
      paddingVertical: 3,
      marginRight: 'auto',
      maxWidth: '100%',
    },
    content: text(16, '#a80000'),
  },
  $rules_search: {
    container: { flexDirection: 'row', height: 40, paddingHorizontal: 10, paddingVertical: 5, backgroundColor: '#fff' },
    searchInputContainer: { flexGrow: 1, backgroundColor: '#f6f6f6' },
    searchInput: {
      ...text(15, '#000'),
      height: 30,
      paddingLeft: 10,
      borderWidth: 1,
      borderColor: '#e8e8e8',
      textAlign: layoutDirection.isRTL() ? 'right' : 'left',
    },
    searchButton: { position: 'absolute', top: 5, right: 10 },
    searchIcon: glyph(20),
    barcodeScannerButton: { width: 40 },
    barcodeScannerIcon: { ...glyph(20), top: 5, textAlign: 'right' },
  },
  $rules_successModal: {
    container: { flex: 1, ...centred, padding: Metrics.doubleBaseMargin, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
    content: { ...messageCard, alignSelf: 'stretch', padding: Metrics.doubleBaseMargin, backgroundColor: Colors.white },
    contentIcon: { ...glyph(Metrics.icons.large, Colors.green), textAlign: 'center', marginBottom: Metrics.doubleBaseMargin },
    contentTitle: { ...text(Fonts.size.medium + 1, Colors.green), textAlign: 'center' },
    contentText: { color: Colors.green, textAlign: 'center', marginBottom: Metrics.doubleBaseMargin },
  },
  $rules_wpButton: {
    button: { position: 'absolute', bottom: 85, right: 0 },
    optionalPages: { position: 'absolute', bottom: 135, right: 0 },
    image: square(50),
  },
  header: {
    $rules_container: {
      header: { ...row, height: 50, paddingHorizontal: Metrics.baseMargin, backgroundColor: Colors.background },
    },
    views: {
      $rules_body: {
        // The margin balances that of the right side.
        container: { ...row, ...centred, flex: 1, height: '100%', marginLeft: 14 },
        title: { ...text(Fonts.size.regular + 1), lineHeight: Fonts.lineHeight.regular + 1, flexShrink: 1 },
      },
      $rules_left: {
        container: { ...row, height: '100%' },
        item: headerItem,
        icon: glyph(Metrics.icons.small),
      },
      $rules_right: {
        container: { ...row, height: '100%', marginLeft: 14 },
        item: { ...headerItem, paddingTop: 2 },
        icon: glyph(Metrics.icons.normal),
        countBadge: countBadge(11, 20),
        countText: countText(11),
      },
    },
  },
  sidebar: {
    $rules_account: {
      container: {
        ...ends,
        ...drawerEdges,
        paddingTop: 24,
        paddingBottom: 18,
        borderBottomWidth: 1,
        borderBottomColor: DRAWER_LINE,
      },
      userInfo: { flex: 1 },
      account: row,
      headerUserName: { ...text(13, '#e95151'), letterSpacing: 0, fontFamily: 'icomoon' },
      accountText: { ...text(13, '#000'), letterSpacing: 0, fontFamily: 'icomoon' },
      accountIconContainer: centred,
      accountIcon: glyph(20),
      loginArea: { ...row, marginTop: -10, marginBottom: -10 },
      loginBtn: { paddingVertical: Metrics.baseMargin },
      signupBtn: { paddingVertical: Metrics.baseMargin },
      loginSeperator: { marginHorizontal: Metrics.smallMargin },
      loginAreaBtnText: { ...text(13), letterSpacing: 0 },
    },
    $rules_container: {
      container: { flex: 1, backgroundColor: '#fff' },
      menuContainer: { flex: 1, justifyContent: 'space-between' },
    },
    $rules_drawerHeader: {
      headerTopContainer: { ...row, ...drawerEdges, paddingVertical: Metrics.baseMargin },
      headerLogoContainer: { flex: 2 },
      headerLogo: { width: '100%', height: 50, resizeMode: 'contain' },
      headerCloseBtnContainer: { flex: 1, alignItems: 'flex-end' },
      headerCloseBtnIcon: glyph(16, '#888888'),
    },
    $rules_footer: {
      container: { ...drawerEdges, paddingBottom: Metrics.baseMargin },
      seperator: { height: 1, marginVertical: 10, backgroundColor: DRAWER_LINE },
      trackDeliveryBtn: { ...row, paddingVertical: 10 },
      localizationBtn: { ...row, paddingVertical: 10 },
      localizationBtnText: { ...text('medium'), marginLeft: 10 },
      copyrightText: { ...text(10, Colors.grayDarkVariant), letterSpacing: 0 },
    },
    $rules_menu: {
      sceneWidth: { width: '100%', paddingLeft: 30, paddingRight: 25, paddingTop: 13 },
      sidebarListItem: { ...row, paddingVertical: 13 },
      goToHomeContainer: row,
      goHomeIcon: drawerIcon,
      listItemContainer: { ...ends, flex: 1 },
      listItemIcon: drawerIcon,
      listItemText: { ...text(12, '#000'), flex: 7, letterSpacing: 1, fontFamily: 'icomoon' },
      listItemSubtext: text(10, '#000'),
      goBackContainer: row,
      goBackIcon: drawerIcon,
      backTextContainer: { flex: 1, marginLeft: Metrics.baseMargin },
      seeAllTextContainer: { alignItems: 'flex-end' },
      iconItemContainer: { flex: 1, alignItems: 'flex-end' },
      prevMenuContainer: { paddingBottom: 10, borderBottomWidth: 1, borderBottomColor: DRAWER_LINE },
    },
  },
} satisfies Sheets;
