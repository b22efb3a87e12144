import {SectionKind} from '@/constants/listing';
import {
  type InnerSection,
  isDefaultProducts,
  isInnerSection,
  type ListingEntry,
  type MarketSection,
  type SortSection,
} from '@/records/marketplace';
import type {Product} from '@/records/product';
import type {Vendor} from '@/records/vendor';

type InnerOf<Kind> = Extract<InnerSection, {items_type: Kind}>;
export type ProductSection = InnerOf<SectionKind.PRODUCTS>;

type GridRow = {key: string} & ({items: Product[]} | {section: InnerSection});

export type MarketplaceRow = {key: string} & (
  | {kind: 'section'; section: MarketSection}
  | {kind: 'productRow'; items: Product[]}
  | {kind: 'productSection'; section: ProductSection}
  | {kind: 'vendorRow'; vendor: Vendor}
  | {kind: 'productsEmpty' | 'productsSkeleton' | 'productsFailed' | 'challenge'}
);

const PER_ROW = 2;

/** Products two to a row. A section between them ends the row before it. */
function buildProductGridRows(listing: readonly ListingEntry[] = []) {
  const rows: GridRow[] = [];
  for (const entry of listing) {
    const last = rows.at(-1);
    if (isInnerSection(entry)) {
      const key = `section-${entry.Filter_id ?? entry.category_id ?? rows.length}`;
      rows.push({key, section: entry});
    } else if (last && 'items' in last && last.items.length < PER_ROW) {
      last.items.push(entry);
    } else {
      rows.push({key: `row-${rows.length}`, items: [entry]});
    }
  }
  return rows;
}

function expand(row: GridRow): MarketplaceRow[] {
  if ('items' in row) {
    return [{kind: 'productRow', ...row}];
  }
  const {key, section} = row;
  if (section.items_type === SectionKind.VENDORS) {
    return section.items.map(vendor => ({kind: 'vendorRow', key: `vendor-${vendor.id}`, vendor}));
  }
  return section.items_type === SectionKind.PRODUCTS
    ? [{kind: 'productSection', key, section}]
    : [{kind: 'section', key, section}];
}

type ListingState = {isReloadingProducts?: boolean; hasFailed?: boolean};

function listingRows(listing: readonly ListingEntry[], state: ListingState): MarketplaceRow[] {
  if (state.isReloadingProducts) {
    return [{kind: 'productsSkeleton', key: 'products-skeleton'}];
  }
  if (state.hasFailed) {
    return [{kind: 'productsFailed', key: 'products-failed'}];
  }
  return listing.length === 0
    ? [{kind: 'productsEmpty', key: 'products-empty'}]
    : buildProductGridRows(listing).flatMap(expand);
}

/** Two sections of one category, or one vendor on two pages, would share a key. */
function withOwnKeys(rows: MarketplaceRow[]) {
  const seen = new Map<string, number>();
  return rows.map(row => {
    const count = (seen.get(row.key) ?? 0) + 1;
    seen.set(row.key, count);
    return count === 1 ? row : {...row, key: `${row.key}#${count}`};
  });
}

/** A page's sections and its listing as one flat list. Without any section, the listing is empty. */
export function buildMarketplaceListData(
  sections: readonly MarketSection[],
  listing: readonly ListingEntry[],
  state: ListingState = {},
) {
  const rows = sections.flatMap((section, index): MarketplaceRow[] => {
    const name = section.category_id ?? section.id ?? section.Position ?? index;
    return isDefaultProducts(section)
      ? listingRows(listing, state)
      : [{kind: 'section', key: `${section.items_type}_${name}`, section}];
  });
  return rows.length > 0 ? withOwnKeys(rows) : listingRows([], state);
}

export const filtersOf = (section: SortSection) =>
  section.items.find(group => group.filters)?.filters ?? [];

/** The row that stays at the top: the first filter bar that has filters. */
export function findSortStickyIndex(rows: readonly MarketplaceRow[]) {
  const index = rows.findIndex(
    row =>
      row.kind === 'section' &&
      row.section.items_type === SectionKind.SORT &&
      filtersOf(row.section).length > 0,
  );
  return index < 0 ? null : index;
}

export const marketplaceListKeyExtractor = (row: MarketplaceRow) => row.key;

export const typeOfRow = (row: MarketplaceRow) =>
  row.kind === 'section' ? row.section.items_type : row.kind;
