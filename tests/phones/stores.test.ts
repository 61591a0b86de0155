import { screen, waitFor } from '@testing-library/react-native/pure';
import { Camera } from 'expo-camera';
import * as Location from 'expo-location';
import { Platform } from 'react-native';
import type { Json } from '@/framework/core/http/request';
import type { RouteName } from '@/framework/core/navigation/routes';
import { launch, onPhone } from '@/tests/support/nativeApp';
import { findNativeView, findTabs, nativeViews, openRoute, press, readyMap, running } from '@/tests/support/nativeSteps';

const phone = onPhone();

const KADIKOY = { latitude: 40.9876, longitude: 29.0288 };
const STOCK_MAP = { title: 'Kadıköy', safelyTranslation: true, initialLatLong: KADIKOY, zoom: 15, stock: 3 };

const open = async (route: RouteName, params: object) => {
  await launch();
  await findTabs();
  openRoute(route, params);
};

beforeEach(() => {
  process.env.EXPO_PUBLIC_HAS_GOOGLE_API_KEY = 'true';
});

test.each([
  ['0123456789012', '123456789012'],
  ['012345678901', '012345678901'],
  ['00123456789012', '0123456789012'],
  ['8694210062501', '8694210062501'],
  [undefined, ''],
])('the camera reads %s twice, and "%s" is searched once', async (data, searched) => {
  await launch();
  await press('Barkod Okut');
  const { onBarcodeScanned } = (await findNativeView('CameraView')).props;
  onBarcodeScanned({ data });
  onBarcodeScanned({ data: 'second' });

  await screen.findByText(new RegExp(`^Arama: ?${searched}( \\(\\d+\\))?$`));
  const searches = () =>
    phone.shop.requests({ path: '/list/' }).map(({ query }) => new URLSearchParams(query).get('search_text'));
  await waitFor(() => expect(searches()).toEqual([searched]));
  expect(nativeViews('CameraView')).toEqual([]);
});

test.each([
  ['is refused', async () => ({ status: 'denied' })],
  ["can't be asked for", () => Promise.reject(new Error('No activity'))],
])('when the camera %s, the scanner says so', async (_, answer: Json) => {
  jest.mocked(Camera.requestCameraPermissionsAsync).mockImplementationOnce(answer);
  await launch();
  await press('Barkod Okut');
  await screen.findByText(/^Barkod okutabilmek için/);
  expect(nativeViews('CameraView')).toEqual([]);
});

test("the stock map shows the store's street, and its callout opens the directions", async () => {
  await open('MapView', STOCK_MAP);
  const map = await readyMap();
  await screen.findByText('Stokta 3 adet mevcut.');
  expect(map.props.region).toEqual({ ...KADIKOY, latitudeDelta: 0.010986328125, longitudeDelta: 0.010986328125 * (390 / 844) });

  const { Linking } = running.reactNative();
  Linking.openURL.mockResolvedValue(true);
  screen.UNSAFE_getAllByProps({ tooltip: true }).at(-1)?.props.onPress();
  expect(Linking.openURL).toHaveBeenCalledWith(expect.stringMatching(/query=40\.9876,29\.0288$/));
});

test.each([
  ['Konum servisini açmanız gerekmektedir.', async () => ({ locationServicesEnabled: false })],
  ['No provider', () => Promise.reject(new Error('No provider'))],
])('"%s" takes the place of the map', async (message, answer: Json) => {
  jest.mocked(Location.getProviderStatusAsync).mockImplementationOnce(answer);
  await open('MapView', STOCK_MAP);
  await readyMap();
  await screen.findByText(message);
  expect(nativeViews('RNMapsMapView')).toEqual([]);
});

test('a position watch ends with its screen, also one that was still starting', async () => {
  const remove = jest.fn();
  let start: ((watch: Json) => void) | undefined;
  jest.mocked(Location.watchPositionAsync).mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        start = resolve;
      }),
  );
  await open('MapView', { ...STOCK_MAP, watchPosition: true });
  await readyMap();
  await waitFor(() => expect(start).toBeDefined());
  await press('Geri');
  await waitFor(() => expect(nativeViews('RNMapsMapView')).toEqual([]));

  start?.({ remove });
  await waitFor(() => expect(remove).toHaveBeenCalled());
});

test('the store locator gives the map only stores that have a position', async () => {
  await open('Stores', { title: 'Mağazalar', safelyTranslation: true });
  await readyMap();
  await findNativeView('RNMapsMarker');
  const names = nativeViews('RNMapsMarker').map(({ props }: Json) => props.accessibilityLabel);
  expect(names).toContain('Kızılay');
  expect(names).not.toContain('Eryaman');
});

if (Platform.OS === 'android') {
  test('without a map key Android renders no map, and both pages still serve', async () => {
    process.env.EXPO_PUBLIC_HAS_GOOGLE_API_KEY = 'false';
    await open('Stores', { title: 'Mağazalar', safelyTranslation: true });
    for (const [field, place] of Object.entries({ Ülke: 'Türkiye', İl: 'İstanbul', İlçe: 'Kadıköy' })) {
      await press(`${field} Seçiniz`);
      await press(place, 'radio');
    }
    await screen.findByText('Bahariye Cad. No: 12');
    expect(nativeViews('RNMapsMapView')).toEqual([]);

    await open('MapView', STOCK_MAP);
    await screen.findByText('Stokta 3 adet mevcut.');
    expect(nativeViews('RNMapsMapView')).toEqual([]);
  });
}
