import { useEffect, useRef, useState } from 'react';
import { textGenerator } from '@/framework/core/formatting';
import { Language, texts } from '@/framework/core/locale/language';
import { actionsOf } from '@/framework/core/store/hooks';
import { searchUrl } from '@/framework/screens/discovery/shared/searchUrl';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';
import { pluginRegistry } from '@/plugins';
import { normalizeBarcode } from './normalizeBarcode';

export const useBarcodeScanner = ({ route }: ScreenProps<'BarcodeScanner'>) => {
  const [permission, setPermission] = useState<'asking' | 'granted' | 'refused'>('asking');
  useEffect(() => {
    pluginRegistry.VoreltBarcodeScanner.requestPermissionsAsync().then(
      ({ status }) => setPermission(status === 'granted' ? 'granted' : 'refused'),
      () => setPermission('refused'),
    );
  }, []);

  const { replace } = useOwnRoute();
  // The camera reports a code many times a second, also before the next render.
  const scanned = useRef(false);
  const onBarCodeScanned = ({ data }: { data?: string }) => {
    if (scanned.current) return;
    scanned.current = true;

    const searchKey = normalizeBarcode(data);
    actionsOf('search').barcodeSearched({ searchText: searchKey });
    const title = textGenerator(Language.translate(texts().search.SEARCH_TITLE_LIST), { searchKey });
    replace({
      name: route.params?.navigateAfterScan ?? 'ProductList',
      params: { searchKey, title, url: searchUrl(searchKey), safelyTranslation: true },
    });
  };

  return { permission, onBarCodeScanned };
};

export type BarcodeScannerScreen = ReturnType<typeof useBarcodeScanner>;
