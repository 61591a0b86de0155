import { Dimensions, Platform } from 'react-native';

/**
 * Measured at start-up: `CreateApp` loads this module. Style sheets and screens load at their first use, perhaps in
 * landscape, so they take their sizes from here and never from `Dimensions`.
 */
export const startWindow = Dimensions.get('window');
export const startScreen = Dimensions.get('screen');

export const Colors = {
  background: '#FFFFFF',
  backgroundDark: '#232323',
  backgroundGray: '#f0eeed',
  backgroundGrayVariant: '#efefef',
  white: '#FFFFFF',
  black: '#000000',
  primary: '#323e48',
  textDark: '#222222',
  textGinger: '#8e502b',
  borderLight: '#d0d0d0',
  borderDark: '#343E47',
  disabled: '#DDDDDD',
  placeholder: '#474747',
  border: '#d1d1d1',
  transparent: 'transparent',
  textDisabled: '#a2a2a2',
  gray: '#DDDDDD',
  grayVariant: '#848484',
  darkGray: '#787878',
  disabledGray: '#c1c1c1',
  green: '#2ca300',
  blue: '#325c81',
  yellow: '#e3d353',
  pink: '#eac8c6',
  red: '#fa0d3a',
  cherryRed: '#981914',
  error: '#fa0d3a',
  validation: '#fa0d3a',
  grayDarkVariant: '#5e636b',
  lightBrown: '#d8b892',
  lightGray: '#e8e8e8',
  orange: '#eac89e',
  textDarkVariant: '#1d1d1d',
  lightGrayVariant: '#f7f7f7',
  lightSeparatorGray: '#d6dade',
} as const;

export const Metrics = {
  screenWidth: Math.min(startWindow.width, startWindow.height),
  screenHeight: Math.max(startWindow.width, startWindow.height),
  radiusFull: Math.round((startWindow.width + startWindow.height) / 2),
  buttonRadius: 2,
  buttonRadiusVariant: 25,
  inputRadius: 4,
  radius: 4,
  marginHorizontal: 10,
  marginVertical: 10,
  section: 25,
  smallMargin: 5,
  baseMargin: 10,
  semiMargin: 15,
  doubleBaseMargin: 20,
  doubleSemiMargin: 30,
  tripleBaseMargin: 40,
  tripleSemiMargin: 45,
  doubleBaseMarginPlatform: 10,
  doubleSection: 50,
  horizontalLineHeight: 1,
  navBarHeight: 49,
  activeOpacity: 1,
  icons: { tiny: 15, small: 20, normal: 24, medium: 30, large: 45, xl: 60, xxl: 70 },
  images: { small: 20, medium: 40, large: 60, logo: 200 },
  /** Long labels need smaller type or less padding here. */
  isNarrow: Math.min(startWindow.width, startWindow.height) < 360,
  platformIsIos: Platform.OS === 'ios',
  platformIsAndroid: Platform.OS === 'android',
} as const;

const type = { base: 'primaryRegular', bold: 'primaryBold', secondary: 'secondaryRegular' } as const;
const size = {
  h1: 38,
  h2: 34,
  h3: 30,
  h4: 26,
  h5: 20,
  h6: 19,
  input: 18,
  regular: 17,
  medium: 14,
  small: 12,
  tiny: 8.5,
} as const;
const lineHeight = { h1: 42, h2: 38, h3: 35, h4: 30, h5: 28, h6: 26, input: 24, regular: 20 } as const;

export const Fonts = {
  type,
  size,
  lineHeight,
  style: {
    h1: { fontFamily: type.base, fontSize: size.h1, lineHeight: lineHeight.h1 },
    h2: { fontFamily: type.base, fontSize: size.h2, lineHeight: lineHeight.h2 },
    h3: { fontFamily: type.base, fontSize: size.h3, lineHeight: lineHeight.h3 },
    h4: { fontFamily: type.base, fontSize: size.h4, lineHeight: lineHeight.h4 },
    h5: { fontFamily: type.base, fontSize: size.h5, lineHeight: lineHeight.h5 },
    h6: { fontFamily: type.base, fontSize: size.h6, lineHeight: lineHeight.h6 },
    normal: { fontFamily: type.base, fontSize: size.regular, lineHeight: lineHeight.regular },
    normalSmallerVariant: { fontFamily: type.base, fontSize: size.regular - 1, lineHeight: lineHeight.regular - 2 },
    medium: { fontFamily: type.base, fontSize: size.medium },
    mediumSmallerVariant: { fontFamily: type.base, fontSize: size.medium - 1 },
    small: { fontFamily: type.base, fontSize: size.small },
    description: { fontFamily: type.base, fontSize: size.medium },
    center: { textAlign: 'center' },
    mainTitle: { fontFamily: type.base, fontSize: size.h1 - 2, lineHeight: lineHeight.h1 - 1 },
    titleSecondary: { fontFamily: type.secondary, fontSize: size.h4 - 2, lineHeight: lineHeight.h5 - 1 },
  },
} as const;

const button = { alignItems: 'center', justifyContent: 'center', height: 40, backgroundColor: Colors.primary } as const;
const buttonText = {
  ...Fonts.style.normalSmallerVariant,
  lineHeight: lineHeight.regular,
  paddingTop: Metrics.platformIsIos ? 3 : 0,
  paddingHorizontal: Metrics.smallMargin,
  color: Colors.white,
} as const;

export const ApplicationStyles = {
  button,
  buttonText,
  borderedButton: { ...button, backgroundColor: Colors.background, borderWidth: 1, borderColor: Colors.primary },
  borderedButtonText: { ...buttonText, color: Colors.primary },
} as const;
