// What the general, the grocery and the market landing have in common: state, actions and results.
import type {ActionReducerMapBuilder, PayloadAction} from '@reduxjs/toolkit';

import {PAGE_LENGTH} from '@/constants/listing';
import type {Announcement} from '@/records/listing';
import {fulfilled, pending} from '@/store/outcomes';

import {
  type ChangedHearts,
  favouriteRemoved,
  heartChanged,
  setHeart,
  setHearts,
  unwrapSingles,
} from './hearts';
import type {LandingPrefix, LandingThunks} from './listingRequests';
import {
  appendPage,
  isDefaultVendors,
  isProductsPage,
  isSortRow,
  keyOf,
  nextStart,
  noSections,
  removeSections,
  replaceSections,
  replaceVendors,
  type Sections,
} from './sections';
import {askedBy, type Selections} from './selections';

export type LandingState = Sections & {
  /** The route key of the landing that holds the partition. */
  visit: string | null;
  /** The vertical that the sections belong to. */
  loadedPlatformId: number | null;
  platform_default_unique_key: string;
  platform_sort_unique_key: string;
  platform_paginated_products_unique_key: string;
  sortIndex: number[];
  app_announcement: Announcement | null;
  /** Entries of the vendor page that came last; a short one is the end. */
  filterPlatformDataLength: number;
  /** A filtered reload is under way. */
  isFilterPlatormLoading: boolean;
  /** The list is to scroll to its head. */
  isPlatformflatListRef: boolean;
  platformFilterStart: number;
  platformPaginatedProductsStart: number;
  paginatedProductsHasMore: boolean;
  /** What the listed vendors were chosen by. */
  listedBy: Selections;
  /** The same for all other sections, which a filtered reload leaves as they are. */
  loadedBy: Selections;
};

const nothingChosen: Selections = {
  selectedFilterIds: [],
  selectedFilterBy: [],
  selectedCuisines: [],
};

export const initialLanding: LandingState = {
  ...noSections,
  visit: null,
  loadedPlatformId: null,
  platform_default_unique_key: '',
  platform_sort_unique_key: '',
  platform_paginated_products_unique_key: '',
  sortIndex: [],
  app_announcement: null,
  filterPlatformDataLength: 0,
  isFilterPlatormLoading: false,
  isPlatformflatListRef: false,
  platformFilterStart: PAGE_LENGTH,
  platformPaginatedProductsStart: PAGE_LENGTH,
  paginatedProductsHasMore: false,
  listedBy: nothingChosen,
  loadedBy: nothingChosen,
};

const LANDING_FIELDS = Object.keys(initialLanding) as (keyof LandingState)[];

export const landingReducers = {
  /** Starts afresh with what is given. What else the partition keeps, such as the views, stays. */
  holdLanding(state: LandingState, {payload}: PayloadAction<Partial<LandingState>>) {
    const held = {...initialLanding, ...payload};
    Object.assign(state, Object.fromEntries(LANDING_FIELDS.map(field => [field, held[field]])));
  },
  releaseLanding(state: LandingState) {
    state.visit = null;
  },
  catchUpOnHearts(state: LandingState, {payload}: PayloadAction<ChangedHearts>) {
    setHearts(state, payload);
  },
  resetPlatformFilterAdapter(state: LandingState) {
    removeSections(state);
    state.loadedPlatformId = null;
  },
  setIsPlatformflatListRef(state: LandingState, {payload}: PayloadAction<boolean>) {
    state.isPlatformflatListRef = payload;
  },
  setPlatformFilterStartAction(state: LandingState, {payload}: PayloadAction<number>) {
    state.platformFilterStart = payload;
  },
  setPlatformPaginatedProductsStartAction(state: LandingState, {payload}: PayloadAction<number>) {
    state.platformPaginatedProductsStart = payload;
  },
  isFilterPlatformResultLoding(state: LandingState, {payload}: PayloadAction<boolean>) {
    state.isFilterPlatormLoading = payload;
  },
};

/** `ownsVertical` says whether a heart that was sent with that vertical concerns this partition. */
export function addLandingResults(
  builder: Pick<ActionReducerMapBuilder<LandingState>, 'addMatcher'>,
  prefix: LandingPrefix,
  ownsVertical: (platformId: number) => boolean,
) {
  const load = `${prefix}/vendorList` as const;
  const reload = `${prefix}/sortList` as const;

  builder
    .addMatcher(pending<LandingThunks['vendorList']>(load), (state, {meta}) => {
      if (!meta.arg.isRenewal) {
        state.app_announcement = null;
      }
    })
    .addMatcher(fulfilled<LandingThunks['vendorList']>(load), (state, {payload, meta}) => {
      const stored = replaceSections(state, payload.app_categories);
      state.loadedPlatformId = meta.arg.platform_id;
      state.app_announcement = payload.app_annoucement ?? null;
      state.platform_default_unique_key = keyOf(stored, isDefaultVendors);
      state.platform_sort_unique_key = keyOf(stored, isSortRow);
      state.platform_paginated_products_unique_key = keyOf(stored, isProductsPage);
      const sortIndex = state.ids.indexOf(state.platform_sort_unique_key);
      state.sortIndex = sortIndex < 0 ? [] : [sortIndex];
      const vendors = state.entities[state.platform_default_unique_key];
      state.filterPlatformDataLength = vendors?.sentCount ?? 0;
      state.platformFilterStart = nextStart(meta.arg.end, vendors);
      state.paginatedProductsHasMore = stored.some(isProductsPage);
      state.platformPaginatedProductsStart = PAGE_LENGTH;
      state.listedBy = askedBy(meta.arg);
      state.loadedBy = state.listedBy;
    })
    .addMatcher(fulfilled<LandingThunks['sortList']>(reload), (state, {payload, meta}) => {
      const key = state.platform_default_unique_key;
      state.platform_default_unique_key = replaceVendors(state, key, payload);
      state.isFilterPlatormLoading = false;
      state.filterPlatformDataLength = payload?.sentCount ?? 0;
      state.platformFilterStart = nextStart(meta.arg.end, payload);
      state.listedBy = askedBy(meta.arg);
    })
    .addMatcher(fulfilled<LandingThunks['loadMore']>(`${prefix}/loadMore`), (state, {payload}) => {
      appendPage(state, state.platform_default_unique_key, payload);
      state.filterPlatformDataLength = payload?.sentCount ?? 0;
    })
    .addMatcher(
      fulfilled<LandingThunks['loadMorePaginatedProducts']>(`${prefix}/loadMorePaginatedProducts`),
      (state, {payload}) => {
        const key = state.platform_paginated_products_unique_key;
        appendPage(state, key, payload);
        state.paginatedProductsHasMore = key !== '' && Boolean(payload?.items.length);
      },
    )
    .addMatcher(heartChanged, (state, {payload, meta}) => {
      if (ownsVertical(meta.arg.platform_id)) {
        unwrapSingles(state, String(payload.entityId || state.platform_default_unique_key));
        setHeart(state, payload.id, payload.favStatus);
      }
    })
    .addMatcher(favouriteRemoved, (state, {meta}) => setHeart(state, meta.arg.vendor_id, 0));
}
