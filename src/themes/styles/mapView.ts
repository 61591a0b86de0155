import type { Sheets } from '@/framework/ui/styles';

export const mapView = {
  $rules_gridElements: {
    permissionTextContainer: {},
    errorText: {},
    calloutContainer: {},
    storeInfoWrapper: {},
    getDirectionWrapper: {},
    getDirectionText: {},
    row: {},
    name: {},
    text: {},
    icon: {},
    green: {},
    ginger: {},
  },
} satisfies Sheets;
