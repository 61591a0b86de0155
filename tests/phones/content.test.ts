import { screen, waitFor } from '@testing-library/react-native/pure';
import { Platform } from 'react-native';
import { watchedConnection } from '@/tests/support/connection';
import { launch, onPhone, openWebView } from '@/tests/support/nativeApp';
import { findNativeView, findTabs, nativeViews, openRoute, press, pressFirst, running } from '@/tests/support/nativeSteps';

const phone = onPhone();

test('the shopper reads an agreement, an answer and a content page, which adds to the basket', async () => {
  await launch();
  await press('Menü', 'tab');
  await press('DESTEK');
  await press('Sözleşmeler');
  await press('Üyelik Sözleşmesi');
  const pdf = await findNativeView('Pdf');
  expect(pdf.props.source).toEqual({ uri: `${phone.shop.url}media/documents/uyelik.pdf` });
  // Without these the viewer writes "0.00%", and leaves it there when the download has failed.
  expect(pdf.props.renderActivityIndicator()).toBeTruthy();
  pdf.props.onError(new Error('DownloadFailed'));
  await waitFor(() => expect(nativeViews('Pdf').length).toBe(0));
  await press('Kapat');
  await press('Geri');

  await press('Sıkça Sorulan Sorular');
  await press('Teslimat');
  await press('Siparişim ne zaman gelir?');
  await screen.findByText('1 - 3 iş gününde.');
  await press('Geri');
  await press('Geri');

  await press('KAMPANYALAR');
  await pressFirst('İNCELE');
  const { page } = await openWebView('Nevresimde İndirim');
  expect(page().localStorage.getItem('isMobileApp')).toBe('true');
  page().document.getElementById('add')?.click();
  await waitFor(() => expect(phone.shop.requests({ method: 'POST', path: '/baskets/' })).toMatchObject([{ status: 200 }]));

  const { Linking, UIManager } = running.reactNative();
  Linking.openURL.mockResolvedValue(true);
  const { onShouldStartLoadWithRequest, onOpenWindow } = screen.getByLabelText('Nevresimde İndirim').props;
  for (const url of ['file:///etc/hosts', 'mailto:a@example.com']) onShouldStartLoadWithRequest({ nativeEvent: { url } });
  expect(Linking.openURL.mock.calls).toEqual([['mailto:a@example.com']]);

  // iOS shows a new window in the same view by itself.
  if (Platform.OS === 'ios') return;
  for (const targetUrl of ['tel:4440000', 'https://example.com/']) onOpenWindow({ nativeEvent: { targetUrl } });
  expect(Linking.openURL.mock.lastCall).toEqual(['tel:4440000']);
  const [, command, [script]] = UIManager.dispatchViewManagerCommand.mock.lastCall;
  expect([command, script]).toEqual(['injectJavaScript', expect.stringContaining('"https://example.com/"')]);
});

test('the video page turns to landscape, and leaving it restores portrait', async () => {
  const { pressBackKey } = await launch();
  await findTabs();
  // Asked for after the launch, so that they are the running app's.
  const { lockAsync, OrientationLock } = require('expo-screen-orientation');

  openRoute('WebViewVideo', { url: `${phone.shop.url}widgets/video-yaz-kombin/` });
  await waitFor(() => expect(lockAsync.mock.calls).toEqual([[OrientationLock.LANDSCAPE]]));
  if (Platform.OS === 'android') pressBackKey();
  else await press('Geri');
  await waitFor(() => expect(lockAsync.mock.calls).toEqual([[OrientationLock.LANDSCAPE], [OrientationLock.PORTRAIT_UP]]));
});

test('a page loads once more when the new connection carries nothing at first', async () => {
  const turn = watchedConnection();
  await launch();
  await findTabs();
  const restore = phone.shop.fail({ path: '/widgets/faq', drop: true, times: 99 });
  openRoute('Faq');
  await screen.findByText(/^Bir hata oluştu/);
  turn(false);
  phone.shop.clearRequests();
  turn(true);
  await waitFor(() => expect(phone.shop.requests({ path: '/widgets/faq' })).toHaveLength(1));
  restore();
  await screen.findByText('İade ve Değişim');
});

test('a web page that failed starts again with the connection, and one that the system has ended at once', async () => {
  const turn = watchedConnection();
  await launch();
  await findTabs();
  openRoute('WebViewPages', { webViewUrl: `${phone.shop.url}iletisim/`, title: 'İletişim', safelyTranslation: true });
  const tell = async (event: string, nativeEvent: object = {}) => {
    const view = await screen.findByLabelText('İletişim');
    view.props[event]({ nativeEvent, persist() {}, isDefaultPrevented: () => false });
  };
  const spinners = () => screen.queryAllByTestId('spinner-activity-indicator').length;

  for (const [event, nativeEvent] of [
    ['onLoadingError', { code: -1009, description: 'offline' }],
    ['onHttpError', { statusCode: 502 }],
  ] as const) {
    await tell(event, nativeEvent);
    await screen.findByText(/^Bir hata oluştu/);
    expect(spinners()).toBe(0);
    turn(false);
    turn(true);
    await waitFor(() => expect(spinners()).toBe(1));
  }

  // The new connection carries nothing at first.
  await tell('onHttpError', { statusCode: 502 });
  await screen.findByText(/^Bir hata oluştu/);
  await waitFor(() => expect(spinners()).toBe(1));

  await tell('onLoadingFinish');
  await waitFor(() => expect(spinners()).toBe(0));
  await tell(Platform.OS === 'ios' ? 'onContentProcessDidTerminate' : 'onRenderProcessGone');
  await waitFor(() => expect(spinners()).toBe(1));
  expect(screen.queryByText(/^Bir hata oluştu/)).toBeNull();
});
