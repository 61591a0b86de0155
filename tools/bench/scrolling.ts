import { thumbnailImageUrl } from '@/framework/core/formatting/images';
import type { BarePage } from '@/tests/bench/BareList';
import type { Bench, Phone } from './bench';
import { LONG_LIST } from './benchShop';
import { against, type Measure, sample, spread } from './figures';
import { type List, openLongList, scroll, shownList, TILE } from './longList';

const AIM = 1.25;
const FRAME = 1000 / 60;
/** Points in a frame: a strong fling that never slows down. */
const STEP = 100;

const scrollThrough = async ({ devTools, slowDown }: Phone, list: List) => {
  const workSoFar = async () =>
    (await devTools.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0;
  await devTools.send('Performance.enable');
  await slowDown();
  const workBefore = await workSoFar();
  const gaps = await scroll(list, STEP, LONG_LIST.length);
  const lost = gaps.reduce((sum, gap) => sum + Math.max(0, Math.round(gap / FRAME) - 1), 0);
  return { lost, drawn: gaps.length, work: (await workSoFar()) - workBefore };
};

/** The same products in tiles and pictures of the same size as in this list, which has been scrolled to its end. */
const barePageLike = async (list: List, { shop }: Bench): Promise<BarePage> => {
  const { height, pictureHeight, address } = await list.evaluate((node, tile) => {
    const picture = node.querySelector<HTMLImageElement>(`${tile} img[src*="/media/"]`);
    return { height: node.scrollHeight, pictureHeight: picture?.height ?? 0, address: picture?.src ?? '' };
  }, TILE);
  const size = /_size(\d+)(?:x(\d+))?/.exec(address);
  const tiles = shop.products.map(({ name, price, productimage_set: [picture] }) => ({
    name,
    price,
    picture: thumbnailImageUrl(picture?.image, Number(size?.[1]), Number(size?.[2])),
  }));
  return { tiles, pictureHeight, tileHeight: Math.round(height / (tiles.length / 2)) };
};

export const measureScrolling: Measure = async (bench) => {
  const { lost, drawn, work, bareLost, bareDrawn, bareWork } = await sample(async () => {
    const { barePage, ...app } = await bench.onPhone(async (phone) => {
      const list = await openLongList(phone.page, bench);
      return { ...(await scrollThrough(phone, list)), barePage: await barePageLike(list, bench) };
    });
    const bare = await bench.onPhone(async (phone) => {
      await phone.page.addInitScript((barePage) => Object.assign(globalThis, { barePage }), barePage);
      await phone.page.goto(`${bench.shop.url}bench/`);
      return scrollThrough(phone, await shownList(phone.page));
    });
    return { ...app, bareLost: bare.lost, bareDrawn: bare.drawn, bareWork: bare.work };
  });
  return [
    {
      name: `Frames lost in ${LONG_LIST.length} products against a bare list`,
      ...against(lost, bareLost, AIM),
      details: [
        `app ${spread(lost, 'lost')}, ${drawn.median} drawn, main thread busy for ${spread(work, 's', 1)}`,
        `bare list ${spread(bareLost, 'lost')}, ${bareDrawn.median} drawn, main thread busy for ${spread(bareWork, 's', 1)}`,
      ],
    },
  ];
};
