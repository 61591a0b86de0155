import type { Sheets, Style } from '@/framework/ui/styles';
import { Colors, Metrics, startWindow } from '@/framework/ui/tokens';
import { centred, ends, glyph, row, SUCCESS_GREEN, square, text } from '@/src/themes/looks';
import { EDGE, statusMark } from './orderLooks';

const neutral = { color: '#000' };
const good = { color: SUCCESS_GREEN };
const undone = { color: '#d31129' };

export const status = {
  text: text(14),
  icon: { fontSize: 12, marginHorizontal: 5 },
  cancellationWaiting: neutral,
  cancelled: undone,
  waiting: neutral,
  paymentWaiting: neutral,
  confirmationWaiting: neutral,
  approved: good,
  preparing: good,
  shipped: good,
  shippedAndInformed: neutral,
  readyForPickup: neutral,
  attemptedDelivery: good,
  delivered: good,
  refunded: undone,
} satisfies Record<string, Style>;

const MARK_SIDE = 23;
const STEP_WIDTH = (startWindow.width - 2 * EDGE) / 4;
const REACHED = '#454555';
const TO_COME = '#cecece';

const headerText = (color: string) => ({ ...text('medium', color), paddingTop: 3 });
const headerIcon = (color: string) => ({ ...glyph(Metrics.icons.small, color), marginTop: 3, marginLeft: Metrics.smallMargin });
/** On the narrowest phones a date is wider than its column. */
const stepText = (color: string) =>
  ({ ...text(Metrics.isNarrow ? 'small' : 'medium', color), textAlign: 'center' }) satisfies Style;

export const trackViews = {
  $rules_orderStatusTrack: {
    statusHeaderWrapper: {
      ...ends,
      flexWrap: 'wrap',
      gap: Metrics.baseMargin,
      paddingHorizontal: EDGE,
      paddingVertical: Metrics.semiMargin,
      borderBottomWidth: 1,
      borderBottomColor: '#c6ced6',
    },
    statusWrapper: row,
    statusBox: { ...statusMark, marginTop: 3 },
    statusText: headerText('#151515'),
    orderCancelBtnWrapper: row,
    orderCancelBtnText: headerText('#404852'),
    orderCancelBtnIcon: headerIcon('#79706a'),
    // Each mark stands over the middle of its text.
    stepIconsMainWrapper: { ...ends, marginTop: EDGE, marginHorizontal: EDGE + (STEP_WIDTH - MARK_SIDE) / 2 },
    stepsMainWrapper: { flexDirection: 'row', marginHorizontal: EDGE, marginBottom: EDGE },
    stepWrapper: centred,
    stepIconWrapper: { ...square(MARK_SIDE), ...centred, borderRadius: 8 },
    stepIconActiveWrapper: { backgroundColor: Colors.primary },
    stepIconPassiveWrapper: { backgroundColor: TO_COME },
    stepIcon: glyph(10, Colors.white),
    stepTextActive: { ...stepText(REACHED), marginTop: Metrics.baseMargin },
    stepDateText: stepText(REACHED),
    stepTextPassive: { ...stepText(TO_COME), marginTop: Metrics.baseMargin },
    dividerPassive: { flex: 1, height: 1, backgroundColor: TO_COME },
    dividerActive: { flex: 1, height: 2, backgroundColor: Colors.primary },
    orderTrackBtnText: { ...headerText(Colors.blue), textDecorationLine: 'underline' },
    orderBtnIcon: headerIcon(Colors.blue),
    stepTextWrapper: { flex: 1, alignItems: 'center' },
  },
} satisfies Sheets;
