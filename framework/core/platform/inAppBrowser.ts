import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';

/** Shows a page in a browser tab over the app: in the browser that is wished for, if it can do that. */
export const openInAppBrowser = async (address: string, wished: string) => {
  const { browserPackages, defaultBrowserPackage } = await getCustomTabsSupportingBrowsersAsync();
  const browserPackage = browserPackages.includes(wished) ? wished : defaultBrowserPackage || 'com.android.chrome';
  await openBrowserAsync(address, { showTitle: true, browserPackage });
};
