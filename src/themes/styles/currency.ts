import type { Sheets } from '@/framework/ui/styles';
import { Metrics } from '@/framework/ui/tokens';
import { text } from '@/src/themes/looks';

const frame = { borderWidth: 0.5, borderColor: '#ddd' };

export const currency = {
  $rules_gridElements: {
    container: { backgroundColor: '#fff' },
    content: { paddingHorizontal: Metrics.doubleBaseMargin, backgroundColor: '#fff' },
    titleWrapper: { ...frame, marginTop: 30, padding: Metrics.semiMargin, borderTopLeftRadius: 4, borderTopRightRadius: 4 },
    title: text(16),
    currencyContainer: { ...frame, paddingHorizontal: Metrics.semiMargin },
    currencyWrapper: { paddingVertical: 5 },
  },
} satisfies Sheets;
