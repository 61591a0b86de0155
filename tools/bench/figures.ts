import type { Bench } from './bench';

const RUNS = 5;

export interface Figure {
  name: string;
  value: string;
  aim: string;
  isMet: boolean;
  /** What the value was made of. */
  details: string[];
}

export type Measure = (bench: Bench) => Promise<Figure[]>;

export interface Sample {
  median: number;
  low: number;
  high: number;
}

/** Runs one after another and gives each number's median. What is compared belongs in one run, to meet the same machine. */
export const sample = async <Name extends string>(run: () => Promise<Record<Name, number>>) => {
  const runs: Record<Name, number>[] = [];
  while (runs.length < RUNS) runs.push(await run());

  const sampleOf = (name: Name) => {
    const sorted = runs.map((numbers) => numbers[name]).sort((one, other) => one - other);
    return { median: sorted[Math.floor(RUNS / 2)], low: sorted[0], high: sorted.at(-1) };
  };
  const names = Object.keys(runs[0] ?? {}) as Name[];
  return Object.fromEntries(names.map((name) => [name, sampleOf(name)])) as Record<Name, Sample>;
};

/** "412 ms (398 to 440)" */
export const spread = ({ median, low, high }: Sample, unit: string, digits = 0) =>
  `${median.toFixed(digits)} ${unit} (${low.toFixed(digits)} to ${high.toFixed(digits)})`;

/** The app may take so many times what its baseline takes. */
export const against = (app: Sample, baseline: Sample, times: number) => ({
  value: baseline.median ? `${(app.median / baseline.median).toFixed(2)} ×` : `${app.median} against 0`,
  aim: `at most ${times} ×`,
  isMet: app.median <= baseline.median * times,
});

export const printFigure = ({ name, value, aim, isMet, details }: Figure) => {
  console.log(`\n${name.padEnd(52)}${value.padEnd(16)}aim: ${aim.padEnd(22)}${isMet ? 'met' : 'NOT MET'}`);
  for (const detail of details) console.log(`    ${detail}`);
};
