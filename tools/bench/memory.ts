import type { Phone } from './bench';
import { LONG_LIST } from './benchShop';
import { type Measure, sample, spread } from './figures';
import { type List, openLongList, scroll } from './longList';

/** In percent. The engine goes on compiling, so two heaps are never equal to the byte. */
const TOLERANCE = 1;
/** Points in a frame: about a row. */
const STEP = 400;

const throughAndBack = async ({ page, devTools }: Phone, list: List) => {
  await scroll(list, STEP, LONG_LIST.length);
  await scroll(list, -STEP, 1);
  // Pictures under way and the list's timers would count as kept.
  await page.waitForTimeout(1000);
  await devTools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  const { nodes } = await devTools.send('Memory.getDOMCounters');
  return { heap: usedSize / 2 ** 20, nodes };
};

export const measureMemory: Measure = async (bench) => {
  const { first, second, firstNodes, secondNodes, growth } = await sample(() =>
    bench.onPhone(async (phone) => {
      const list = await openLongList(phone.page, bench);
      const one = await throughAndBack(phone, list);
      const two = await throughAndBack(phone, list);
      const growth = (two.heap / one.heap - 1) * 100;
      return { first: one.heap, second: two.heap, firstNodes: one.nodes, secondNodes: two.nodes, growth };
    }),
  );
  return [
    {
      name: 'Memory, second pass against the first (not slowed)',
      value: `${growth.median > 0 ? '+' : ''}${growth.median.toFixed(1)} %`,
      aim: `the same, within ${TOLERANCE} %`,
      isMet: growth.median <= TOLERANCE,
      details: [
        `first pass: script heap ${spread(first, 'MiB', 2)}, ${firstNodes.median} page nodes`,
        `second pass: script heap ${spread(second, 'MiB', 2)}, ${secondNodes.median} page nodes`,
      ],
    },
  ];
};
