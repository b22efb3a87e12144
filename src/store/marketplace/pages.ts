import {SectionKind} from '@/constants/listing';
import {
  CATEGORIES,
  type FilterEntry,
  isDefaultProducts,
  type ListingEntry,
  type MarketCategory,
  type MarketplaceRequest,
  type MarketSection,
} from '@/records/marketplace';

import {hasActiveMarketplaceListingFilters, type MarketplaceSelections} from './selections';

/** The root of the marketplace, or one of its categories. */
export type MarketplacePage = MarketplaceSelections & {
  sections: MarketSection[];
  categories: MarketCategory[];
  categoriesHeader: string;
  /** All pages of the listing so far. */
  products: ListingEntry[];
  productsHeader: string;
  /** The last of them; 0 before the first. */
  page: number;
  hasMore: boolean;
  loading: boolean;
  loadingMore: boolean;
  /** The first page has failed. */
  error: boolean;
  /** A later one has. */
  errorMore: boolean;
  /** The id of the only request whose end counts. */
  awaited: string | null;
};

export const emptyPage = (selectedFilterBy: FilterEntry[] = []): MarketplacePage => ({
  sections: [],
  categories: [],
  categoriesHeader: '',
  products: [],
  productsHeader: '',
  page: 0,
  hasMore: true,
  loading: false,
  loadingMore: false,
  error: false,
  errorMore: false,
  awaited: null,
  selectedFilterBy,
  selectedFilterIds: [],
  selectedCuisines: [],
});

export const getPageKey = (categoryId?: number | string) =>
  categoryId ? `cat_${categoryId}` : 'root';

const isSort = (section: MarketSection) => section.items_type === SectionKind.SORT;

/** The filter bar stands directly above the listing, whatever positions the back end gives. */
const reorderMarketplaceSections = (sections: MarketSection[]) => [
  ...sections.filter(section => !isSort(section) && !isDefaultProducts(section)),
  ...sections.filter(isSort),
  ...sections.filter(isDefaultProducts).slice(0, 1),
];

const prepareMarketplaceSections = (sections: MarketSection[]) =>
  reorderMarketplaceSections([...sections].sort((a, b) => (a.Position ?? 0) - (b.Position ?? 0)));

/** Empties the listing, and gives up what it waits for. The rest of the page stays. */
export function resetMarketplaceListingProducts(page: MarketplacePage) {
  page.products = [];
  page.productsHeader = '';
  page.page = 0;
  page.hasMore = true;
  page.loadingMore = false;
  page.errorMore = false;
  page.awaited = null;
  page.sections.filter(isDefaultProducts).forEach(section => (section.items = []));
}

/** An emptied page comes without filters at first. What its bar still offers of the choice is then asked for. */
function chooseAgain(page: MarketplacePage) {
  const offered = page.sections
    .filter(isSort)
    .flatMap(({items}) => items.flatMap(({filters = []}) => filters.map(({id}) => id)));
  page.selectedFilterBy = page.selectedFilterBy.filter(({id}) => offered.includes(id));
  if (page.selectedFilterBy.length > 0) {
    resetMarketplaceListingProducts(page);
  }
}

export function takeReply(page: MarketplacePage, asked: MarketplaceRequest, sent: MarketSection[]) {
  const sections = prepareMarketplaceSections(sent);
  const listing = sections.find(isDefaultProducts);
  page.page = asked.page ?? 1;
  page.hasMore = listing?.has_more ?? false;
  if (page.page > 1) {
    page.products.push(...(listing?.items ?? []));
    return;
  }

  page.products = listing?.items ?? [];
  page.productsHeader = listing?.header ?? listing?.Header ?? '';
  if (hasActiveMarketplaceListingFilters(asked)) {
    page.sections = page.sections.map(held =>
      listing && isDefaultProducts(held) ? {...held, ...listing} : held,
    );
  } else {
    const categories = sections.find(section => section.items_type === CATEGORIES);
    page.sections = sections;
    page.categories = categories?.items ?? [];
    page.categoriesHeader = categories?.header ?? '';
    chooseAgain(page);
  }
}
