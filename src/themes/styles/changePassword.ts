import type { Sheets } from '@/framework/ui/styles';
import { Metrics } from '@/framework/ui/tokens';

export const changePassword = {
  $rules_gridElements: {
    mainContainer: { backgroundColor: '#fff' },
    mainContent: { paddingHorizontal: Metrics.doubleBaseMargin, paddingBottom: Metrics.doubleBaseMargin },
    // The card has no outline, so it is its fields that keep to the page's edge.
    contentWrapper: { alignSelf: 'stretch', marginTop: 20, marginHorizontal: -15, padding: 15, backgroundColor: '#fff' },
  },
  $rules_navigation: {
    navigationContainer: {},
  },
} satisfies Sheets;
