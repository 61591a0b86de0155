/*
 * Checks which shop addresses the app may be built for, then that the native commands stop with a
 * readable message when the address or a needed tool is wrong.
 */
import { checkShopUrl } from '@/config/native/checkShopUrl';
import { runNode, scratchFolder } from '@/tests/support/nativeProjects';
import { EXPO } from '@/tools/native/prebuild';

/**
 * Stands in for the Android SDK folder or for `PATH`, so the tools aren't found even on a machine
 * that has them.
 */
const emptyFolder = scratchFolder();
const LOCAL_SHOP = { EXPO_PUBLIC_BASE_URL: 'http://localhost:8081/' };
const HTTP_SHOP = { EXPO_PUBLIC_BASE_URL: 'http://shop.example/' };
const command = (platform: string) => ['node_modules/.bin/tsx', 'tools/native/main.ts', platform];

test.each([
  'https://shop.example/',
  'http://localhost:8081/',
  'http://127.0.0.1:8080/',
  'http://10.0.2.2/',
  'http://172.31.0.1/',
  'http://192.168.1.20:8081/',
  'http://[::1]/',
  'http://laptop.local/',
])('the app may be built for %s', (url) => expect(() => checkShopUrl(url)).not.toThrow());

// 172.32 lies just past the private range, which ends with 172.31. In the next two the real host
// is under `shop.example`: one merely begins like a private address, the other has `localhost` as
// a user name.
test.each([
  'http://shop.example/',
  'http://172.32.0.1/',
  'http://10.0.0.1.shop.example/',
  'http://localhost@shop.example/',
  'ftp://localhost/',
])('the app is not built for %s', (url) => expect(() => checkShopUrl(url)).toThrow('Use https'));

// The local shop passes the address check, so those runs get as far as looking for the tool.
test.each([
  ['npm run android', "Android Studio isn't installed", command('android'), { ...LOCAL_SHOP, ANDROID_HOME: emptyFolder }],
  ['npm run ios', "Xcode isn't installed", command('ios'), { ...LOCAL_SHOP, PATH: emptyFolder }],
  ['npm run ios', 'Use https', command('ios'), HTTP_SHOP],
  ["Expo's own CLI", 'Use https', [EXPO, 'config'], HTTP_SHOP],
])('%s stops with "%s"', async (_, message, words, settings) => {
  await expect(runNode(words, settings)).rejects.toMatchObject({ code: 1, stderr: expect.stringContaining(message) });
});
