import type { Sheets } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics } from '@/framework/ui/tokens';
import { glyph, row, spacedTitle, text } from '@/src/themes/looks';

const { smallMargin, baseMargin, semiMargin, doubleBaseMargin } = Metrics;

export const landingPageDetail = {
  $rules_gridElements: {
    container: { backgroundColor: Colors.background },
    content: { paddingBottom: Metrics.tripleBaseMargin },
    imageWrapper: { marginBottom: baseMargin },
    image: { width: Metrics.screenWidth },
    labelWrapper: {
      ...row,
      position: 'absolute',
      bottom: 20,
      left: doubleBaseMargin,
      right: doubleBaseMargin,
      justifyContent: 'center',
    },
    label: { ...text('h5', Colors.white), letterSpacing: 1, flexShrink: 1, textAlign: 'center' },
    icon: { ...glyph(Metrics.icons.tiny, Colors.white), marginLeft: baseMargin },
    showMoreWrapper: { ...row, alignSelf: 'flex-end', marginTop: baseMargin },
    showMoreIcon: { ...glyph(10), marginLeft: smallMargin },
    showMoreText: text('small'),
    descriptionWrapper: { padding: doubleBaseMargin },
    title: {
      ...spacedTitle(5),
      fontFamily: Fonts.type.secondary,
      fontSize: Fonts.size.h4 + 2,
      lineHeight: Fonts.lineHeight.h3,
      color: Colors.textDark,
      marginBottom: semiMargin,
    },
    description: { ...text('medium', Colors.textDark), lineHeight: Fonts.lineHeight.regular },
  },
} satisfies Sheets;
