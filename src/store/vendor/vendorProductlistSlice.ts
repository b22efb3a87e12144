import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {SORT_TYPES} from '@/constants/enumerations';
import type {LandingCategory, Menu} from '@/records/menu';
import type {ReplyOf} from '@/records/route';
import type {vendorsDetail} from '@/records/routes/vendorPage';
import type {Id} from '@/records/shape';
import {signedOut} from '@/store/auth/signedOut';
import type {addFavoriteVendorAction} from '@/store/home/favouriteVendorRequest';
import {fulfilled} from '@/store/outcomes';

import type {getPastOrderDetailsAction} from './menuRequests';
import type {getVendorDetailsAction} from './vendorPageRequests';

/** A menu, and what the customer has chosen in it. */
export type OpenMenu = Menu & {
  selectedCategory?: number | null;
  selectedFilter?: Id;
  selectedSortType?: SORT_TYPES;
};

export type VendorProductlistState = {
  /** By vendor: whether the customer wants to collect the order. It lasts as long as the baskets. */
  vendorTakeaway: Record<number, boolean>;
  /** The vendor last opened for pick-up from a listing. */
  takeAwayId: number | null;
  /** The same vendor's id for delivery, where it has two. */
  normalVendorId: number | null;
  /** By vendor, because one vendor's page can open above another's. */
  menus: Record<number, OpenMenu>;
  /** The last details of each open menu. The cart partition holds only the vendor asked for last. */
  pages: Record<number, ReplyOf<typeof vendorsDetail>['data']>;
  pastOrderProductIds: Record<number, {id: number}[]>;
  /** The vendor whose menu page was in view last. */
  shownVendorId: number | null;
  /** The categories through which menus were opened, by vendor and category: see `categoryKey`. */
  categoryDetails: Record<string, LandingCategory>;
};

const noMenus = {
  menus: {},
  pages: {},
  pastOrderProductIds: {},
  shownVendorId: null,
  categoryDetails: {},
};

const initialState: VendorProductlistState = {
  vendorTakeaway: {},
  takeAwayId: null,
  normalVendorId: null,
  ...noMenus,
};

/** Two vendors may number their categories alike. */
export const categoryKey = (vendorId: number, categoryId: number) => `${vendorId}_${categoryId}`;

type OfVendor<Payload> = PayloadAction<{vendor_id: number} & Payload>;

function choose(state: VendorProductlistState, vendorId: number, choice: Partial<OpenMenu>) {
  Object.assign(state.menus[vendorId] ?? {}, choice);
}

function markTakeaway(state: VendorProductlistState, {payload}: OfVendor<{value: boolean}>) {
  state.vendorTakeaway[payload.vendor_id] = payload.value;
  if (!payload.value && state.takeAwayId === payload.vendor_id) {
    state.takeAwayId = null;
  }
}

const vendorProductlistSlice = createSlice({
  name: 'vendorProductlist',
  initialState,
  reducers: {
    setIsTakeAway: markTakeaway,
    /** The checkout's way to end the mark of an order that has been placed. */
    settakeaway_id: markTakeaway,
    /** Another tab has changed them. */
    takeOverMarks(state, {payload}: PayloadAction<VendorProductlistState['vendorTakeaway']>) {
      state.vendorTakeaway = payload;
    },
    setTakeAwayId(state, {payload}: PayloadAction<number | null>) {
      state.takeAwayId = payload;
    },
    setShownVendor(state, {payload}: PayloadAction<number>) {
      state.shownVendorId = payload;
    },
    setMenu(state, {payload}: OfVendor<{menu: OpenMenu}>) {
      state.menus[payload.vendor_id] = payload.menu;
    },
    setSelectedCategory(state, {payload}: OfVendor<{id: number | null}>) {
      choose(state, payload.vendor_id, {selectedCategory: payload.id});
    },
    setFilter(state, {payload}: OfVendor<{id: Id}>) {
      choose(state, payload.vendor_id, {selectedFilter: payload.id});
    },
    setSortType(state, {payload}: OfVendor<{sortType: SORT_TYPES}>) {
      choose(state, payload.vendor_id, {selectedSortType: payload.sortType});
    },
    updateCategoryDetails(state, {payload}: OfVendor<{category: LandingCategory}>) {
      state.categoryDetails[categoryKey(payload.vendor_id, payload.category.id)] = payload.category;
    },
    resetVendorProductListStateAction: state => ({...state, ...noMenus}),
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, ({vendorTakeaway}) => ({...initialState, vendorTakeaway}))
      .addMatcher(
        fulfilled<typeof getVendorDetailsAction>('vendor/details'),
        ({pages, shownVendorId}, {payload, meta}) => {
          const vendorId = Number(meta.arg.vendor_id);
          if (vendorId === shownVendorId || pages[vendorId]) {
            pages[vendorId] = payload.data;
          }
        },
      )
      .addMatcher(
        fulfilled<typeof addFavoriteVendorAction>('home/favouriteVendor'),
        ({pages}, {payload}) => {
          const page = pages[payload.id];
          if (page) {
            page.vendorDetails.favourite = payload.favStatus;
          }
        },
      )
      .addMatcher(
        fulfilled<typeof getPastOrderDetailsAction>('vendor/pastOrderDetails'),
        (state, {payload, meta}) => {
          state.pastOrderProductIds[meta.arg.vendor_id] = payload.data;
        },
      );
  },
});

/** Of the stored marks only those for take-away matter. */
export function restoreTakeawayMarks(stored: Record<string, unknown>): VendorProductlistState {
  const marks = Object.entries(stored.vendorTakeaway ?? {}).filter(([, mark]) => mark === true);
  return {...initialState, vendorTakeaway: Object.fromEntries(marks)};
}

export const {
  resetVendorProductListStateAction,
  setFilter,
  setIsTakeAway,
  setMenu,
  setSelectedCategory,
  setShownVendor,
  setSortType,
  settakeaway_id,
  setTakeAwayId,
  takeOverMarks,
  updateCategoryDetails,
} = vendorProductlistSlice.actions;
export const vendorProductlistReducer = vendorProductlistSlice.reducer;

export const selectVendorProductlist = (state: {vendorProductlist: VendorProductlistState}) =>
  state.vendorProductlist;
