import type { JSHandle } from '@playwright/test';
import type { Json } from '@/framework/core/http/request';
import { action } from '@/framework/core/store/types';
import { storeOf } from '@/tests/support/storeOf';
import { type Measure, sample, spread } from './figures';
import { type List, openLongList, TILE } from './longList';

const AIM = 0.1;
const TILES = 200;
/** Each changes a slice that no tile reads. */
const ACTIONS = [action('FETCH_COUPONS_PENDING'), action('FETCH_COUPONS_REJECTED', { error: {} })];
const ROUNDS = 500;

/** The list mounts what fits into it, so the app is made taller until enough does. Gives the number of tiles. */
const mountTiles = (list: List) =>
  list.evaluate(
    async (node, { tile, wanted }) => {
      const mounted = () => node.querySelectorAll(tile).length;
      for (let step = 0; mounted() < wanted; step++) {
        if (step === 1000) throw new Error(`The list mounts only ${mounted()} tiles.`);
        document.getElementById('root')?.style.setProperty('height', `${innerHeight + step * 200}px`);
        node.dispatchEvent(new Event('scroll'));
        await new Promise((done) => setTimeout(done, 30));
      }
      await new Promise((done) => setTimeout(done, 1000));
      return mounted();
    },
    { tile: TILE, wanted: TILES },
  );

/** With all that an action leaves for later in the same task: analytics, and what React draws because of it. */
const costOfAction = (store: JSHandle<Json>) =>
  store.evaluate(
    async ({ dispatch }, { actions, rounds }) => {
      const begin = performance.now();
      for (let round = 0; round < rounds; round++) for (const one of actions) await dispatch(one);
      await new Promise((done) => setTimeout(done));
      return (performance.now() - begin) / (rounds * actions.length);
    },
    { actions: ACTIONS, rounds: ROUNDS },
  );

export const measureDispatch: Measure = async (bench) => {
  const { tiles, slices, ...costs } = await sample(() =>
    bench.onPhone(async ({ page, slowDown }) => {
      const tiles = await mountTiles(await openLongList(page, bench));
      const store = await storeOf(page);
      const slices = await store.evaluate(({ getState }) => Object.keys(getState()).length);
      const fast = await costOfAction(store);
      await slowDown();
      return { tiles, slices, 'not slowed': fast, slowed: await costOfAction(store) };
    }),
  );
  return Object.entries(costs).map(([pace, cost]) => ({
    name: `One action beside ${TILES} tiles, ${pace}`,
    value: `${cost.median.toFixed(3)} ms`,
    aim: `under ${AIM} ms`,
    isMet: cost.median < AIM,
    details: [`${spread(cost, 'ms', 3)} with ${tiles.median} tiles mounted and ${slices.median} slices`],
  }));
};
