import { availableParallelism, loadavg } from 'node:os';
import { openBench, SLOWDOWN } from './bench';
import { measureDispatch } from './dispatch';
import { printFigure } from './figures';
import { measureMemory } from './memory';
import { measureScrolling } from './scrolling';
import { measureStart } from './start';

const measures = { dispatch: measureDispatch, start: measureStart, scrolling: measureScrolling, memory: measureMemory };

/** `npm run bench` takes some minutes; `npm run bench start memory` measures only these. */
const main = async (asked: string[]) => {
  const unknown = asked.find((name) => !(name in measures));
  if (unknown) throw new Error(`There is no measure "${unknown}", only ${Object.keys(measures).join(', ')}.`);

  const bench = await openBench();
  console.log(`Production builds in Chromium ${bench.version}, processor slowed ${SLOWDOWN} times.`);
  console.log('Medians of five; in brackets the lowest and the highest.');
  console.log(`Other work spoils the figures: the load is ${loadavg()[0]?.toFixed(1)} on ${availableParallelism()} cores.`);
  try {
    for (const [name, measure] of Object.entries(measures)) {
      if (asked.length === 0 || asked.includes(name)) (await measure(bench)).forEach(printFigure);
    }
  } finally {
    await bench.close();
  }
};

main(process.argv.slice(2)).catch((error) => {
  console.error(error);
  process.exitCode = 1;
});
