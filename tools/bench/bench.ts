import { type CDPSession, chromium, type Page } from '@playwright/test';
import { launchOptions, phoneOptions } from '@/tests/support/chromium';
import { startBenchShop } from './benchShop';

export const SLOWDOWN = 4;

export interface Phone {
  page: Page;
  devTools: CDPSession;
  slowDown: () => Promise<unknown>;
}

export const openBench = async () => {
  const shop = await startBenchShop();
  const browser = await chromium.launch(launchOptions);

  /** A phone with empty caches, whose shopper has seen the introduction. A page that crashes gives no figure. */
  const onPhone = async <Result>(use: (phone: Phone) => Promise<Result>) => {
    const page = await browser.newPage(phoneOptions);
    const crashes: Error[] = [];
    page.on('pageerror', (error) => crashes.push(error));
    await page.addInitScript(() => localStorage.setItem('didAppLaunchBefore', 'true'));
    // tsx wraps named functions in this helper, also in those that are sent to the page.
    await page.addInitScript('globalThis.__name = (named) => named');
    const devTools = await page.context().newCDPSession(page);

    const slowDown = () => devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    const result = await use({ page, devTools, slowDown }).finally(() => page.close());
    if (crashes[0]) throw crashes[0];
    return result;
  };

  return { shop, onPhone, version: browser.version(), close: () => Promise.all([browser.close(), shop.close()]) };
};

export type Bench = Awaited<ReturnType<typeof openBench>>;
