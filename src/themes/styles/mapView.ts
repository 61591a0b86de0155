import type { Sheets } from '@/framework/ui/styles';
import { Colors, Metrics } from '@/framework/ui/tokens';
import { centred, glyph, permissionNotice, row, text } from '@/src/themes/looks';

const body = text('medium', Colors.textDark);
const bubble = { borderRadius: 15, borderWidth: 1, borderColor: Colors.borderLight, backgroundColor: Colors.background };

export const mapView = {
  $rules_gridElements: {
    permissionTextContainer: permissionNotice.box,
    errorText: permissionNotice.text,
    calloutContainer: { width: Metrics.screenWidth * 0.8, gap: Metrics.smallMargin },
    storeInfoWrapper: { ...bubble, gap: Metrics.baseMargin, padding: Metrics.semiMargin },
    getDirectionWrapper: { ...bubble, ...row, ...centred, alignSelf: 'flex-start', minWidth: 125, gap: 3, padding: 8 },
    getDirectionText: body,
    row: { ...row, gap: Metrics.baseMargin },
    name: body,
    text: { ...body, flexShrink: 1 },
    icon: glyph(17),
    green: { color: Colors.green },
    ginger: { color: Colors.textGinger },
  },
} satisfies Sheets;
