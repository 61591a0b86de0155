import type { Sheets } from '@/framework/ui/styles';
import { Colors, Metrics } from '@/framework/ui/tokens';
import { codeBoxes, glyph, row, text } from '@/src/themes/looks';

const { baseMargin, semiMargin, doubleBaseMargin, doubleSemiMargin } = Metrics;

const paddedRow = { ...row, padding: semiMargin };
const ruledRow = { ...paddedRow, borderBottomWidth: 0.5, borderBottomColor: '#ccc' };
const switchText = { ...text('medium'), flex: 1, marginLeft: baseMargin };

export const notifications = {
  $rules_gridElements: {
    container: { backgroundColor: Colors.background },
    content: { paddingHorizontal: baseMargin, paddingBottom: doubleSemiMargin, marginTop: doubleBaseMargin },
    notificationsWrapper: { marginHorizontal: -Metrics.smallMargin },
    titleContainer: ruledRow,
    contentTextWrapper: paddedRow,
    contentText: { ...text(16), flexShrink: 1 },
    emailTextWrapper: paddedRow,
    smsTextWrapper: paddedRow,
    infoTextWrapper: ruledRow,
    emailSwitchText: switchText,
    smsSwitchText: switchText,
    successText: { ...text('normal', Colors.green), textAlign: 'center' },
  },
  views: {
    $rules_smsVerification: {
      modal: { flex: 1, justifyContent: 'center', paddingHorizontal: baseMargin, backgroundColor: 'rgba(0,0,0,0.5)' },
      modalContent: { padding: doubleSemiMargin, backgroundColor: Colors.white },
      closeIconContainer: { position: 'absolute', top: 0, right: 0, zIndex: 1, padding: doubleBaseMargin },
      closeIcon: glyph(Metrics.icons.tiny),
      title: { ...text('h4'), textAlign: 'center', marginBottom: doubleBaseMargin },
      description: { ...text('normal'), textAlign: 'center' },
      button: {
        alignSelf: 'center',
        marginTop: semiMargin,
        paddingVertical: baseMargin,
        paddingHorizontal: Metrics.doubleSection,
        borderWidth: 1,
        borderColor: Colors.primary,
      },
      buttonText: text('normalSmallerVariant'),
    },
    $rules_splitInput: codeBoxes(Metrics.screenWidth * 0.10275555555555554),
  },
} satisfies Sheets;
