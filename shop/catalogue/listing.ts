/*
 * Applies a query's search, filters, sorting and paging to a list of pages. `filterList` does the
 * work and serves both the HTML page and `listJson`, which shapes the result for the app. The
 * pages are narrowed first, then sorted, then cut into a page of results, so the total counts
 * everything found. Each facet is counted on a narrowing of its own, which leaves out that facet's
 * choices.
 */
import { pageOf } from '@/shop/http/paging';
import type { Run } from '@/shop/state';
import { PAGES } from './catalogue';
import { CATEGORIES, childrenOf } from './categories';
import { CATEGORY_KEY, categoriesToChoose, FACETS, type Facet, type FacetChoice } from './facets';
import { DEFAULT_SORTER, type List, SORTERS } from './lists';
import type { Product } from './product';
import { listedProduct } from './productJson';
import { searchPages } from './search';

const PAGE_SIZE = 20;

/** What a query makes of a list. */
export const filterList = (run: Run, list: List, query: URLSearchParams) => {
  // An empty parameter, as in "renk=", counts as not given.
  const valuesOf = (key: string) => query.getAll(key).filter(Boolean);
  const texts = valuesOf('search_text').filter((text) => text.trim());
  // Several search texts widen the search: a page that matches one of them is a hit.
  const hits = new Set(texts.flatMap(searchPages));
  // A facet whose values are all unknown stays in here with nothing chosen, so no page passes it
  // and the list comes out empty.
  const filters = FACETS.filter(({ key }) => valuesOf(key).length > 0).map((facet) => ({
    facet,
    chosen: facet.choices.filter(({ value }) => valuesOf(facet.key).includes(value)),
  }));
  // Choices within a facet are alternatives, while different facets must all hold. With two
  // colours and one size chosen, a page needs either colour and that size. `except` leaves one
  // facet out, since otherwise choosing blue would make every other colour count only pages that
  // are also blue.
  const narrow = (pages: Product[], except?: Facet) =>
    pages.filter(
      (page) =>
        (texts.length === 0 || hits.has(page)) &&
        filters.every(({ facet, chosen }) => facet === except || chosen.some(({ holds }) => holds(page, run))),
    );

  // A category without children offers its siblings as choices, so they must be within its reach.
  const siblings = list.category && childrenOf(list.category).length === 0 ? categoriesToChoose(list.category) : [];
  // The siblings include the category itself, so the reach covers at least its own pages as far as
  // `includes` tells.
  const reach = siblings.length > 0 ? PAGES.filter((page) => siblings.some(({ includes }) => includes(page))) : list.pages;
  const named = valuesOf(CATEGORY_KEY);
  // The range widens only when the query names a sibling. On a list of dresses, asking for coats
  // would otherwise look for coats among dresses and find none.
  const range = siblings.some(({ id }) => named.includes(String(id))) ? reach : list.pages;
  // The category named last decides which categories are offered next; without a known one, the
  // list's own does.
  const category = CATEGORIES.find(({ id }) => String(id) === named.at(-1)) ?? list.category;

  /** A choice counts what it would find together with the other facets' choices. */
  const facetJson = (facet: Facet) => {
    // The category facet counts over the whole reach, even when no sibling is named, so that the
    // siblings don't show 0.
    const pages = narrow(facet.key === CATEGORY_KEY ? reach : range, facet);
    const quantity = ({ holds }: FacetChoice) => pages.filter((page) => holds(page, run)).length;
    const isSelected = ({ value }: FacetChoice) => valuesOf(facet.key).includes(value);
    // A chosen choice stays although it finds nothing, or the shopper couldn't take it back.
    const finding = facet.choices.filter((choice) => isSelected(choice) || quantity(choice) > 0);
    const choices = (facet.offer?.(finding, category) ?? finding).map((choice) => {
      const { label, value, hex = null, url = list.url, depth = 0 } = choice;
      return { label, value, quantity: quantity(choice), is_selected: isSelected(choice), hex, url, depth };
    });
    return { name: facet.name, key: facet.key, search_key: facet.key, widget_type: facet.widget, data: { choices } };
  };

  const sorter = SORTERS.find(({ value }) => value === query.get('sorter')) ?? DEFAULT_SORTER;
  // `narrow` returns a new array, so sorting in place leaves the list's own pages in their order.
  const found = narrow(range).sort(sorter.order);
  return {
    ...pageOf(query, found, PAGE_SIZE),
    total: found.length,
    sorter,
    facets: found.length > 0 ? FACETS.map(facetJson).filter(({ data }) => data.choices.length > 0) : [],
  };
};

/**
 * Runs the filter and renames its result into the fields that the app reads. Only the products on
 * the current page are turned into JSON; the facets and the total cover all that was found.
 */
export const listJson = (run: Run, list: List, query: URLSearchParams) => {
  const { number, pages, entries, total, sorter, facets } = filterList(run, list, query);
  return {
    pagination: { current_page: number, num_pages: pages, page_size: PAGE_SIZE, total_count: total },
    category: list.category ? { pk: list.category.id, name: list.name } : null,
    landing_page: list.isLandingPage ? { name: list.name } : null,
    sorters: SORTERS.map(({ label, value }) => ({ label, value, is_selected: value === sorter.value })),
    facets,
    products: entries.map((page) => listedProduct(run, page)),
  };
};
