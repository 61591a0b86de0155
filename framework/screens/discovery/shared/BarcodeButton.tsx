import { useNavigation } from '@react-navigation/core';
import { texts } from '@/framework/core/locale/language';
import type { RouteParams } from '@/framework/core/navigation/routes';
import { hitSlopFor, Icon, spoken, TouchableOpacity } from '@/framework/ui/kit';
import { searchUrl } from './searchUrl';

const SIZE = 25;
const hitSlop = hitSlopFor({ width: SIZE, height: SIZE });

/** Opens the scanner under this title. */
export const BarcodeButton = ({ title, searchKey = '' }: { title: RouteParams['title']; searchKey?: string }) => {
  const navigation = useNavigation();
  const params = { title, safelyTranslation: true, url: searchUrl(searchKey), navigateAfterScan: 'ProductList' } as const;
  return (
    <TouchableOpacity
      aria-label={spoken(texts().barcodeScanner.SCAN_BARCODE)}
      hitSlop={hitSlop}
      onPress={() => navigation.navigate('BarcodeScanner', params)}
    >
      <Icon name="barcode" size={SIZE} />
    </TouchableOpacity>
  );
};
