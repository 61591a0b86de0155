import type { Sheets } from '@/framework/ui/styles';

export const stores = {
  $rules_gridElements: {
    container: {},
    inputContainer: {},
    inputButton: {},
    text: {},
    placeholderColor: {},
    icon: {},
    closeIcon: {},
    stickyArea: {},
    button: {},
    buttonText: {},
    listByLocationButton: {},
    listByLocationButtonText: {},
    mapContainer: {},
    store: {},
    storeAddressWrapper: {},
    storeAddress: {},
    storePhoneWrapper: {},
    storePhone: {},
    noStore: {},
  },
} satisfies Sheets;
