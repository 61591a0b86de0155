import type { Measure, Phone } from './phone';

const STOPS = [40, 80, 120, 160, 200, 240, 280, 320];
const POINTS_A_FRAME = 100;
const ROW_HEIGHT = 330;

/** What one row of two products costs on the way from one place in the list to another. */
const scroll = ({ page, spent }: Phone, from: number, to: number, step: number, countsRenders = false) =>
  spent(() => page.evaluate(`bench.countsRenders = ${countsRenders}; bench.fling(${step}, ${to})`), (to - from) / 2);

const mean = (numbers: number[]) => numbers.reduce((sum, number) => sum + number) / numbers.length;

/** The lists take turns, a stretch at a time, to meet the same machine. The first stretch warms up; two are counted. */
export const measureScrolling: Measure = async ({ shop, openPhone }) => {
  const length = 360;
  const [bare, list, favourites] = [await openPhone({ length }), await openPhone({ length }), await openPhone({ length })];
  const tiles = Array.from({ length }, (_, place) => shop.productAt(place)).map(({ name, price, productimage_set: [first] }) => ({
    name,
    price,
    picture: first?.image.replace(/\.(jpe?g|png)/, '_size400x500_cropTop.$1'),
  }));
  await bare.page.addInitScript(`globalThis.tiles = ${JSON.stringify(tiles)}`);
  await Promise.all([bare.open('bare.html'), list.openList(), favourites.open('app/', 'Favoriler')]);

  const rows = new Map([bare, list, favourites].map((phone) => [phone, [] as { ms: number; renders: number }[]]));
  for (const [n, stop] of STOPS.entries()) {
    for (const [phone, costs] of rows)
      costs.push(await scroll(phone, STOPS[n - 1] ?? 0, stop, POINTS_A_FRAME, n === 1 || n === 2));
  }
  for (const phone of rows.keys()) await phone.close();

  const warmRows = (phone: Phone) => rows.get(phone)?.slice(1) ?? [];
  const msOf = (phone: Phone) => mean(warmRows(phone).map(({ ms }) => ms));
  const counted = warmRows(list).slice(0, 2);
  return [
    { name: 'renders for a row of the list', value: mean(counted.map(({ renders }) => renders)), atMost: 210 },
    { name: 'main thread for a row, against a bare list', value: msOf(list) / msOf(bare), atMost: 2.35, isRatio: true },
    {
      name: 'a row of the favourites against a row of the list',
      value: msOf(favourites) / msOf(list),
      atMost: 1.1,
      isRatio: true,
    },
  ];
};

/** Whether a row gets dearer as the list grows. */
export const measureGrowth: Measure = async ({ openPhone }) => {
  const phone = await openPhone({ length: 2040 });
  await phone.openList();
  await scroll(phone, 0, 80, ROW_HEIGHT);
  const early = await scroll(phone, 80, 160, ROW_HEIGHT);
  await scroll(phone, 160, 1920, 10 * ROW_HEIGHT);
  const late = await scroll(phone, 1920, 2000, ROW_HEIGHT);
  await phone.close();
  return [{ name: 'a row at 2,000 products against a row at 100', value: late.ms / early.ms, atMost: 1.3, isRatio: true }];
};
