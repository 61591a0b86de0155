import type { Style } from '@/framework/ui/styles';
import { Metrics } from '@/framework/ui/tokens';
import { text } from '@/src/themes/looks';

export const EDGE = Metrics.doubleBaseMargin;
export const HAIRLINE = '#F3F3F3';
export const WARNING_RED = '#d31129';

export const oldPrice = { ...text(16, '#898C94'), textDecorationLine: 'line-through' } satisfies Style;
