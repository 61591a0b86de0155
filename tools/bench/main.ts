import { loadavg } from 'node:os';
import { type Figure, type Measure, openBench } from './phone';
import { measurePresses } from './presses';
import { measureGrowth, measureScrolling } from './scrolling';
import { measureStart } from './start';

const measures: Record<string, Measure> = {
  start: measureStart,
  scroll: measureScrolling,
  press: measurePresses,
  growth: measureGrowth,
};

const print = ({ name, value, atMost, isRatio }: Figure) => {
  const isMet = atMost === undefined || value <= atMost;
  if (!isMet && !isRatio) process.exitCode = 1;
  const aim = atMost === undefined ? '' : `at most ${atMost}${isMet ? '' : ': NOT MET'}`;
  console.log(`${name.padEnd(52)}${(isRatio ? `${value.toFixed(2)} ×` : value.toFixed(0)).padEnd(10)}${aim}`);
};

/** `npm run bench` takes all measures, `npm run bench start press` only these. */
const main = async (asked: string[]) => {
  const unknown = asked.find((name) => !(name in measures));
  if (unknown) throw new Error(`There is no measure "${unknown}", only ${Object.keys(measures).join(', ')}.`);

  const bench = await openBench();
  console.log(
    `The production build in Chromium, signed in. Load ${loadavg()[0]?.toFixed(1)}: other work moves ratios, not counts.`,
  );
  try {
    for (const [name, measure] of Object.entries(measures)) {
      if (asked.length === 0 || asked.includes(name)) (await measure(bench)).forEach(print);
    }
  } finally {
    await bench.close();
  }
};

void main(process.argv.slice(2));
