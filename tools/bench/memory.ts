import type { CDPSession } from '@playwright/test';
import type { Phone } from './bench';
import { LONG_LIST } from './benchShop';
import { type Figure, type Measure, type Sample, sample, spread } from './figures';
import { type List, openLongList, scroll } from './longList';

/** In percent: two heaps are never equal to the byte. */
const TOLERANCE = 1;
/** Points in a frame: about a row. */
const STEP = 400;
const MEBIBYTE = 2 ** 20;

/** The engine goes on compiling what runs often. That grows the heap too, but it is no leak. */
const compiledCode = async (devTools: CDPSession) => {
  let text = '';
  const collect = ({ chunk }: { chunk: string }) => {
    text += chunk;
  };
  devTools.on('HeapProfiler.addHeapSnapshotChunk', collect);
  await devTools.send('HeapProfiler.takeHeapSnapshot');
  devTools.off('HeapProfiler.addHeapSnapshotChunk', collect);

  const { snapshot, nodes } = JSON.parse(text);
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [type, size] = [fields.indexOf('type'), fields.indexOf('self_size')];
  let bytes = 0;
  for (let at = 0; at < nodes.length; at += fields.length)
    if (types[type][nodes[at + type]] === 'code') bytes += nodes[at + size];
  return bytes;
};

const throughAndBack = async ({ page, devTools }: Phone, list: List) => {
  await scroll(list, STEP, LONG_LIST.length);
  await scroll(list, -STEP, 1);
  // Pictures under way and the list's timers would count as kept.
  await page.waitForTimeout(1000);
  await devTools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  const { nodes } = await devTools.send('Memory.getDOMCounters');
  return { heap: usedSize / MEBIBYTE, data: (usedSize - (await compiledCode(devTools))) / MEBIBYTE, nodes };
};

const comparison = (name: string, first: Sample, second: Sample, ...details: string[]): Figure => {
  const growth = (second.median / first.median - 1) * 100;
  return {
    name,
    value: `${growth > 0 ? '+' : ''}${growth.toFixed(1)} %`,
    aim: `the same, within ${TOLERANCE} %`,
    isMet: growth <= TOLERANCE,
    details: [`first pass ${spread(first, 'MiB', 2)}, second ${spread(second, 'MiB', 2)}`, ...details],
  };
};

export const measureMemory: Measure = async (bench) => {
  const { heap, data, nodes, heapAgain, dataAgain, nodesAgain } = await sample(() =>
    bench.onPhone(async (phone) => {
      const list = await openLongList(phone.page, bench);
      const first = await throughAndBack(phone, list);
      const second = await throughAndBack(phone, list);
      return { ...first, heapAgain: second.heap, dataAgain: second.data, nodesAgain: second.nodes };
    }),
  );
  return [
    comparison(
      'Script heap on a second pass, not slowed',
      heap,
      heapAgain,
      `page nodes ${nodes.median}, then ${nodesAgain.median}`,
    ),
    comparison("The same without the engine's compiled code", data, dataAgain),
  ];
};
