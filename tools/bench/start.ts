import { gzipSync } from 'node:zlib';
import type { RoundTrip } from './benchShop';
import { type Bench, type Measure, threadMs } from './phone';

const LATENCY_MS = 150;
const RUNS = 5;

const isPicture = ({ path }: RoundTrip) => path.startsWith('/media/');

/** The longest chain of round trips of which each began after the one before had ended. */
const tripsInARow = (trips: RoundTrip[]) => {
  const lengths = new Map<RoundTrip, number>();
  for (const trip of trips) {
    const before = [...lengths].filter(([earlier]) => earlier.to <= trip.from && !isPicture(earlier));
    lengths.set(trip, 1 + Math.max(0, ...before.map(([, length]) => length)));
  }
  return Math.max(0, ...lengths.values());
};

const start = async ({ openPhone }: Bench, path: string, firstSight: string, counting = false) => {
  const { page, front, devTools, close } = await openPhone({ latency: LATENCY_MS, counting });
  const bundles: Promise<Buffer>[] = [];
  page.on('response', (response) => counting && response.url().endsWith('.js') && bundles.push(response.body()));
  const stamps: Record<string, number> = {};
  devTools.on('Performance.metrics', ({ title, metrics }) => Object.assign(stamps, { [title]: threadMs(metrics) }));

  await page.addInitScript(`bench.watchFor(${JSON.stringify(firstSight)})`);
  await page.goto(front.url + path);
  await page.waitForFunction('bench.shown', null, { polling: 100 });
  const { at, src, modules } = await page.evaluate<{ at: number; src?: string; modules: number }>('bench.shown');
  const kib = (await Promise.all(bundles)).reduce((sum, bundle) => sum + gzipSync(bundle).length / 1024, 0);
  await close();

  const trips = tripsInARow(front.trips.filter((trip) => trip.to <= at && (!isPicture(trip) || src?.includes(trip.path))));
  return { ms: Number(stamps.shown) - Number(stamps.begun), modules, kib, trips };
};

/** From opening the app to the home page's first picture. */
export const measureStart: Measure = async (bench) => {
  const startApp = (counting?: boolean) => start(bench, 'app/', 'img[src*="/media/"]', counting);
  const { modules, kib } = await startApp(true);
  const runs = [];
  while (runs.length < RUNS) runs.push({ app: await startApp(), empty: await start(bench, 'empty.html', '[dir=auto]') });
  const ratios = runs.map(({ app, empty }) => app.ms / empty.ms).sort((one, other) => one - other);
  return [
    { name: 'modules run before the first picture', value: modules, atMost: 950 },
    // A slow machine can make one request wait for another that it doesn't need.
    { name: 'round trips in a row before it', value: Math.min(...runs.map(({ app }) => app.trips)), atMost: 6 },
    { name: 'scripts loaded at the start, KiB gzip', value: kib, atMost: 650 },
    { name: 'main thread until then, against an empty app', value: Number(ratios[Math.floor(RUNS / 2)]), isRatio: true },
  ];
};
