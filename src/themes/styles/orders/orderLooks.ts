import type { Style } from '@/framework/ui/styles';
import { Colors, Metrics, startWindow } from '@/framework/ui/tokens';
import { CLEAR_OF_MESSAGING, square } from '@/src/themes/looks';

export const EDGE = Metrics.doubleBaseMargin;

export const whitePage = { backgroundColor: '#fff' } satisfies Style;
export const pageContent = { paddingHorizontal: EDGE, paddingBottom: CLEAR_OF_MESSAGING } satisfies Style;

export const thinFrame = { borderWidth: 0.5, borderColor: '#ddd' } satisfies Style;
export const card = { ...thinFrame, marginTop: EDGE, borderRadius: 2, backgroundColor: '#fff' } satisfies Style;
export const cardRow = { padding: Metrics.semiMargin, borderBottomWidth: 0.5, borderBottomColor: '#ccc' } satisfies Style;

/** The screen fills it with the colour of the order's status. */
export const statusMark = { ...square(16), marginRight: Metrics.baseMargin, borderRadius: 4 } satisfies Style;

/** The classes of the square picture beside an order line. */
export const linePicture = {
  itemImageWrapper: { ...square((startWindow.width - 90) * 0.3), backgroundColor: Colors.backgroundGray },
  itemImage: { width: '100%', aspectRatio: 1 },
} satisfies Record<string, Style>;
export const besidePicture = { flex: 1, gap: Metrics.baseMargin, marginLeft: Metrics.semiMargin } satisfies Style;
