import { gzipSync } from 'node:zlib';
import type { Response } from '@playwright/test';
import type { Bench } from './bench';
import { against, type Measure, sample, spread } from './figures';

const SCRIPTS_AIM = 900;
const TIME_AIM = 2;

const HOME_PICTURE = 'img[src*="/media/"]';
const FIRST_TEXT = '[role=heading]';

/** In the page: notes when the first frame is drawn that shows such an element, loaded and under no spinner. */
const watchFor = (selector: string) => {
  const overlap = (one: DOMRect, other: DOMRect) =>
    one.left < other.right && other.left < one.right && one.top < other.bottom && other.top < one.bottom;
  const boxesOf = (elements: Element[]) => elements.map((element) => element.getBoundingClientRect());
  // Most pictures are drawn by the parent of an unseen `img`. Icons don't count.
  const isDrawn = (element: Element) =>
    !(element instanceof HTMLImageElement) ||
    (element.naturalWidth > 0 && element.width >= 100 && element.parentElement?.checkVisibility({ opacityProperty: true }));
  const all = (wanted: string) => [...document.querySelectorAll(wanted)].filter((element) => !element.closest('[inert]'));

  const look = () => {
    const isShown = boxesOf(all(selector).filter(isDrawn)).some(
      (box) =>
        overlap(box, new DOMRect(0, 0, innerWidth, innerHeight)) &&
        !boxesOf(all('[role=progressbar]')).some((spinner) => overlap(box, spinner)),
    );
    if (isShown) setTimeout(() => performance.mark('shown'));
    else requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
};

const start = ({ shop, onPhone }: Bench, path: string, selector: string) =>
  onPhone(async ({ page, slowDown }) => {
    const scripts: Response[] = [];
    page.on('response', (response) => response.request().resourceType() === 'script' && scripts.push(response));
    await page.addInitScript(watchFor, selector);
    await slowDown();
    await page.goto(shop.url + path);
    const shown = await page.waitForFunction(() => performance.getEntriesByName('shown')[0]?.startTime, null, { polling: 250 });

    // What the home page loads by itself after its first picture belongs to the start too.
    await page.waitForLoadState('networkidle');
    const sizes = await Promise.all(scripts.map(async (script) => gzipSync(await script.body()).length / 1024));
    return { time: Number(await shown.jsonValue()), size: sizes.reduce((sum, size) => sum + size, 0) };
  });

export const measureStart: Measure = async (bench) => {
  const { appTime, appSize, emptyTime, emptySize } = await sample(async () => {
    const empty = await start(bench, 'bench/', FIRST_TEXT);
    const app = await start(bench, 'app/', HOME_PICTURE);
    return { appTime: app.time, appSize: app.size, emptyTime: empty.time, emptySize: empty.size };
  });
  return [
    {
      name: 'Scripts loaded at the start, gzip',
      value: `${appSize.median.toFixed(0)} KiB`,
      aim: `at most ${SCRIPTS_AIM} KiB`,
      isMet: appSize.median <= SCRIPTS_AIM,
      details: [`empty app ${emptySize.median.toFixed(0)} KiB`],
    },
    {
      name: "Home page's first picture against an empty app",
      ...against(appTime, emptyTime, TIME_AIM),
      details: [`app ${spread(appTime, 'ms')}`, `empty app's first text ${spread(emptyTime, 'ms')}`],
    },
  ];
};
