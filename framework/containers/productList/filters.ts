import { isTrackingParameter } from '@/framework/core/http/isTrackingParameter';
import { type Filter, parseListAddress } from './query';
import type { Facet, FacetChoice } from './records';

export const CATEGORY_FILTER = 'category_ids';
export const PRICE_FILTER = 'price';

/** What the shopper can take back by itself. */
export interface ChosenFilter {
  key: string;
  value: Filter[string];
  label: string;
}

/**
 * The filters as the shopper has chosen them: without those that make the list what it is, and with all bands of a price
 * range as one.
 */
export const chosenFilters = (filters: Filter[]): ChosenFilter[] => {
  const chosen = filters
    .flatMap((filter) => Object.entries(filter))
    .filter(([key]) => ![CATEGORY_FILTER, 'search_text', 'format'].includes(key))
    .map(([key, value]) => ({ key, value, label: String(value ?? key) }));
  const isBand = ({ key }: ChosenFilter) => key === PRICE_FILTER;
  const [first, ...others] = chosen.filter(isBand);
  if (!first) return chosen;
  const label = [first, ...others.slice(-1)].map((band) => band.label).join(' – ');
  return [...chosen.filter((filter) => !isBand(filter)), { ...first, label }];
};

export const withoutFilter = (filters: Filter[], key: string, value: Filter[string]) => {
  const removed = filters.findIndex((filter) => key in filter && filter[key] === value);
  return filters.filter((filter, index) => (key === PRICE_FILTER ? !(key in filter) : index !== removed));
};

/** The filters that a list is opened with: those of its address, then the route's. */
export const openingFilters = ({ url, filters }: { url?: string; filters?: Filter[] }) =>
  [...parseListAddress(url).filters, ...(Array.isArray(filters) ? filters : [])].filter(
    (filter) => !Object.keys(filter).some(isTrackingParameter),
  );

/** A chosen category with children leaves the facet, whose choices are then its children: only clearing takes it back. */
export const hasChosenCategory = (filters: Filter[], opening: Filter[]) => {
  const categoriesOf = (list: Filter[]) => list.flatMap((filter) => filter[CATEGORY_FILTER] ?? []).map(String);
  return categoriesOf(filters).some((category) => !categoriesOf(opening).includes(category));
};

const withSelection = (facet: Facet, isSelected: (choice: FacetChoice) => boolean | undefined): Facet => ({
  ...facet,
  choices: facet.choices.map((choice) => ({ ...choice, isSelected: isSelected(choice) })),
});

export const toggleChoice = (facets: Facet[], searchKey: string, value: FacetChoice['value']) =>
  facets.map((facet) =>
    facet.searchKey === searchKey
      ? withSelection(facet, (choice) => (choice.value === value ? !choice.isSelected : choice.isSelected))
      : facet,
  );

/** Selects the choices from `low` to `high` and no others. Their facet moves to the end. */
export const selectRange = (facets: Facet[], searchKey: string, [low, high]: readonly [number, number]) => {
  const range = facets.find((facet) => facet.searchKey === searchKey);
  if (!range) return facets;
  const selected = withSelection(range, ({ value }) => Number(value) >= low && Number(value) <= high);
  return [...facets.filter((facet) => facet !== range), selected];
};

/**
 * The search text and the category make the list, so they stay; all else follows from the selected choices.
 * A category that is itself a choice counts as one, or it could never be unselected.
 */
export const filtersOf = (facets: Facet[], current: Filter[]): Filter[] => {
  const offered = facets
    .filter(({ searchKey }) => searchKey === CATEGORY_FILTER)
    .flatMap(({ choices }) => choices.map(({ value }) => String(value)));
  const kept = current.filter(
    (filter) => filter.search_text || (filter[CATEGORY_FILTER] && !offered.includes(String(filter[CATEGORY_FILTER]))),
  );
  const selected = facets.flatMap(({ searchKey, choices }) =>
    choices.filter(({ isSelected }) => isSelected).map(({ value }) => ({ [searchKey]: value })),
  );
  return [...kept, ...selected];
};
