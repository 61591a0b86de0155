import { chromium } from '@playwright/test';
import { launchOptions, phoneOptions } from '@/tests/support/chromium';
import { AYSE, PASSWORD } from '@/tests/support/shoppers';
import { type Conditions, LIST, startBenchShop } from './benchShop';

/**
 * A phone runs the bundle in an interpreter, so the page does too. That also keeps the JIT's whims out of the figures.
 * And with a debugger attached the engine parses functions a second time for their positions, unless it notes them at once.
 */
const NO_JIT = '--js-flags=--no-opt --no-maglev --no-sparkplug --no-enable-lazy-source-positions';

export const threadMs = (metrics: { name: string; value: number }[]) =>
  (metrics.find(({ name }) => name === 'ThreadTime')?.value ?? 0) * 1000;

export const openBench = async () => {
  const shop = await startBenchShop();
  const browser = await chromium.launch({ ...launchOptions, args: [...launchOptions.args, NO_JIT] });

  /** A page with empty caches whose shopper is signed in. Counting costs time, so a timed start goes without. */
  const openPhone = async ({ counting = true, ...conditions }: Conditions & { counting?: boolean }) => {
    const front = await shop.openFront(conditions);
    const page = await browser.newPage(phoneOptions);
    page.setDefaultTimeout(90_000);
    page.on('pageerror', (error) => Promise.reject(error));
    await page.addInitScript({ path: `${__dirname}/inPage.js` });
    if (counting) await page.addInitScript('bench.count()');

    const { csrf_token } = await (await page.request.get(`${front.url}csrf_token/`)).json();
    await page.request.post(`${front.url}users/login/`, {
      data: { username: AYSE, password: PASSWORD },
      headers: { 'x-csrftoken': csrf_token },
    });
    front.trips.length = 0;

    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
    const meter = async () => ({
      ms: threadMs((await devTools.send('Performance.getMetrics')).metrics),
      renders: await page.evaluate<number>('bench.counts.renders'),
    });

    /** Processor time of the main thread, and renders, that the work takes. */
    const spent = async (work: () => Promise<unknown>, per = 1) => {
      const [before, , after] = [await meter(), await work(), await meter()];
      return { ms: (after.ms - before.ms) / per, renders: (after.renders - before.renders) / per };
    };
    const quiet = async () => {
      do await page.waitForTimeout(300);
      while (front.trips.some(({ to }) => to > Date.now() - 250));
    };
    const open = async (path: string, tab?: string) => {
      await page.goto(front.url + path);
      if (tab) await page.getByRole('tab', { name: tab }).tap();
      await page.waitForFunction(`document.querySelector('[role=group][aria-label]:not([inert] *) img')`, null, { polling: 200 });
      await quiet();
    };
    const openList = () => open(`app/#link=${encodeURIComponent(new URL(LIST, front.url.replace('http:', 'https:')).href)}`);

    return { page, front, devTools, spent, quiet, open, openList, close: () => page.close().finally(front.close) };
  };

  return { shop, openPhone, close: () => Promise.all([browser.close(), shop.close()]) };
};

export type Bench = Awaited<ReturnType<typeof openBench>>;
export type Phone = Awaited<ReturnType<Bench['openPhone']>>;

export interface Figure {
  name: string;
  value: number;
  atMost?: number;
  /** A ratio of times is noisy: it is reported, and fails nothing. A count must hold. */
  isRatio?: boolean;
}
export type Measure = (bench: Bench) => Promise<Figure[]>;
