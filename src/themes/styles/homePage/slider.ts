import { StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { Sheets } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics } from '@/framework/ui/tokens';
import { centred, glyph, overlay, row, spacedTitle, text } from '@/src/themes/looks';

const statusBarHeight = StatusBar.currentHeight ?? initialWindowMetrics?.insets.top ?? 0;
/** What header, search bar, strip and tab bar leave of the screen. */
const swipperHeight = Metrics.screenHeight - 50 - 37 - 10 - 44 - Metrics.navBarHeight - statusBarHeight;

/** A short slide loses the top of its picture, where the words stand: they take less room there. */
const isShort = swipperHeight < 500;

const slide = { width: Metrics.screenWidth, height: swipperHeight };
const slideSpinner = { ...slide, ...centred, position: 'absolute', top: 0, left: 0 } as const;
const dot = { width: 18, height: 2 };

export const slider = {
  $rules_sliderBanner: {
    swiperWrapper: { ...slide, marginBottom: Metrics.baseMargin },
    pagination: {
      ...row,
      ...centred,
      position: 'absolute',
      right: 0,
      bottom: Metrics.smallMargin,
      left: 0,
      pointerEvents: 'none',
    },
    defaultDot: { ...dot, backgroundColor: Colors.gray, borderColor: Colors.primary },
    activeDot: { ...dot, backgroundColor: Colors.primary },
    swiperButton: { ...slide, overflow: 'hidden', backgroundColor: Colors.backgroundGray },
    spinner: slideSpinner,
    contentWrapper: {
      ...overlay,
      zIndex: 999,
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: Metrics.tripleBaseMargin,
      ...(isShort && { paddingTop: Metrics.baseMargin }),
    },
    title: {
      ...text('h2', Colors.textDark),
      ...spacedTitle(8),
      fontFamily: Fonts.type.secondary,
      marginHorizontal: Metrics.doubleSection,
      ...(isShort && { fontSize: 24, lineHeight: 28 }),
    },
    desc: {
      ...text('normal', Colors.textDark),
      textAlign: 'center',
      marginTop: Metrics.baseMargin,
      marginHorizontal: Metrics.doubleBaseMargin,
    },
    buttonView: { ...row, borderWidth: 1, paddingVertical: Metrics.baseMargin, paddingHorizontal: Metrics.doubleSection },
    buttonText: { ...text(16), lineHeight: Fonts.lineHeight.regular, marginRight: Metrics.smallMargin },
    icon: glyph(12),
    videoContainer: { ...slide, ...centred },
    videoSpinnerContainer: slideSpinner,
    image: slide,
  },
} satisfies Sheets;
