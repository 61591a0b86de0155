import type { Sheets } from '@/framework/ui/styles';
import { Colors, Metrics } from '@/framework/ui/tokens';
import { centred, row, searchBar, text } from '@/src/themes/looks';
import { banners } from './banners';
import { slider } from './slider';
import { spareWidgets } from './spareWidgets';

export const homePage = {
  $rules_gridElements: {
    container: { backgroundColor: Colors.background },
    headerBodyContainer: { ...centred, flex: 1 },
    headerImageWrapper: { height: '100%', paddingVertical: Metrics.smallMargin },
    headerImage: { height: '100%', aspectRatio: 33 / 41 },
    content: { flex: 1 },
    tabViewContainer: { flex: 1 },
    tabViewUnderline: { height: 2, backgroundColor: '#b70234' },
    tabViewText: text(13),
    ...searchBar,
    header: { ...row, height: 50, paddingHorizontal: Metrics.baseMargin, backgroundColor: Colors.background },
  },
  widgets: { ...banners, ...slider, ...spareWidgets },
} satisfies Sheets;
