/*
 * Picks stores for a query, first by township and then, if a position is given, by distance from
 * it. With a position the result is sorted nearest first and can be limited by radius and
 * quantity.
 */
import { wholeNumber } from '@/shop/http/fields';
import { type Position, STORES } from './stores';

const EARTH_RADIUS_KM = 6371;

/**
 * Great-circle distance by the haversine formula, with positions as latitude and longitude in
 * degrees. One degree of latitude comes to about 111.2 km.
 */
const kilometres = (from: Position, to: Position) => {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const haversine = (degrees: number) => Math.sin(radians(degrees) / 2) ** 2;
  const share = haversine(to[0] - from[0]) + Math.cos(radians(from[0])) * Math.cos(radians(to[0])) * haversine(to[1] - from[1]);
  return 2 * EARTH_RADIUS_KM * Math.asin(Math.sqrt(share));
};

export const findStores = (query: URLSearchParams) => {
  // A missing or unreadable parameter becomes NaN, which the checks below treat as not given.
  const number = (name: string) => Number.parseFloat(query.get(name) ?? '');
  const townshipPk = wholeNumber(query.get('township'));
  const stores = STORES.filter(({ township }) => townshipPk === undefined || township.pk === townshipPk);
  const here: Position = [number('latitude'), number('longitude')];
  // Without both coordinates, radius and quantity have no effect and the stores keep their listed
  // order.
  if (!here.every(Number.isFinite)) return stores;

  // With nearest=true the radius is ignored, so a visitor far from every store still gets the
  // closest ones.
  const isBounded = query.get('nearest') !== 'true' && Number.isFinite(number('radius'));
  return stores
    .flatMap((store) => (store.position ? [{ store, distance: kilometres(here, store.position) }] : []))
    .filter(({ distance }) => !isBounded || distance <= number('radius'))
    .sort((a, b) => a.distance - b.distance)
    .slice(0, number('quantity') >= 0 ? number('quantity') : undefined)
    .map(({ store }) => store);
};
