import type { Filter } from './query';
import type { Facet, FacetChoice } from './records';

export const CATEGORY_FILTER = 'category_ids';

/** The filters that the shopper can take back: not those that make the list what it is. */
export const chosenFilters = (filters: Filter[]) =>
  filters.filter((filter) => ![CATEGORY_FILTER, 'search_text', 'format'].some((key) => key in filter));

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
