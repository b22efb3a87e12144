import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {SectionKind} from '@/constants/listing';
import type {Section} from '@/records/listing';
import type {ChefDetails, PrimeWindow} from '@/records/routes/prime';
import type {Vendor} from '@/records/vendor';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {signedOut} from '@/store/auth/signedOut';
import {setHomeIsLoading} from '@/store/listing/filterSlice';
import {isSwimline} from '@/store/listing/sections';
import {cancelled} from '@/store/outcomes';
import {joinStore} from '@/store/partitions';

import {getPrimeChefDetailsAction, getPrimeVendors} from './primeRequests';

type PrimeState = {
  /** The selected cuisines, in the order of their selection. */
  ids: number[];
  vendors: Vendor[];
  /** Banners and cuisines. They come with the first page of a visit, and stay. */
  vendorCategories: Section[];
  /** They are the last address's, and make way once no cuisine is chosen. */
  isHeaderOld: boolean;
  filterResultsCount: number;
  /** Where the next window begins. It moves on only when a window has come. */
  nextStart: number;
  isFetching: boolean;
  /** The requests for windows since the last change of address: another place has other vendors. */
  asked: string[];
  reachedEnd: boolean;
  /** Why the last window did not come. */
  vendorsError: string | null;
  /** The chef who was last asked for. */
  chefId: number | string | null;
  chefDetails: ChefDetails | null;
  isLoading: boolean;
  error: string | null;
};

const emptyList = {vendors: [], nextStart: 0, reachedEnd: false, vendorsError: null};
const initialState: PrimeState = {
  ...emptyList,
  ids: [],
  vendorCategories: [],
  isHeaderOld: false,
  filterResultsCount: 0,
  isFetching: false,
  asked: [],
  chefId: null,
  chefDetails: null,
  isLoading: false,
  error: null,
};

/** The page asks anew as soon as it is in front. */
const clearVisit = (state: PrimeState): PrimeState => ({
  ...state,
  ...emptyList,
  ids: [],
  vendorCategories: [],
  isHeaderOld: false,
  isFetching: false,
  asked: [],
});

/** Who delivers depends on the place. Chosen cuisines stay, and the header, where they can be taken back. */
const clearPlace = (state: PrimeState): PrimeState =>
  state.ids.length > 0
    ? {...state, ...emptyList, isHeaderOld: true, isFetching: false, asked: []}
    : clearVisit(state);

type Asked = {requestId: string; arg: PrimeWindow};

const isWanted = (state: PrimeState, {requestId, arg: {start, cuisines}}: Asked) =>
  state.asked.includes(requestId) &&
  start === state.nextStart &&
  cuisines.join() === state.ids.join();

function takeWindow(state: PrimeState, {start, end, cuisines}: PrimeWindow, sections: Section[]) {
  if (state.isHeaderOld && cuisines.length === 0) {
    state.vendorCategories = [];
    state.isHeaderOld = false;
  }
  const isHeld = ({items_type}: Section) =>
    state.vendorCategories.some(held => held.items_type === items_type);
  for (const section of start === 0 ? sections : []) {
    if (section.items_type !== SectionKind.VENDORS && section.items.length && !isHeld(section)) {
      state.vendorCategories.push(section);
    }
  }

  const lists = sections.filter(section => section.items_type === SectionKind.VENDORS);
  const list = start === 0 ? lists.at(-1) : lists[0];
  const items = list?.items ?? [];
  // A vendor whose rank has changed meanwhile may come in two windows.
  const known = new Set(state.vendors.map(({id}) => id));
  state.vendors.push(...items.flatMap(one => (isSwimline(one) || known.has(one.id) ? [] : one)));
  state.filterResultsCount = items.length > 0 ? (list?.vendor_count ?? 0) : 0;
  // By what was sent: a vendor who could not be read fills a window too.
  state.reachedEnd = (list?.sentCount ?? 0) < end - start;
  state.nextStart = end;
}

const primeSlice = createSlice({
  name: 'prime',
  initialState,
  reducers: {
    selectCuisine: (state, {payload}: PayloadAction<number>) => ({
      ...state,
      ...emptyList,
      ids: [...new Set([...state.ids, payload])],
      isFetching: true,
    }),
    unselectCuisine: (state, {payload}: PayloadAction<number>) => ({
      ...state,
      ...emptyList,
      ids: state.ids.filter(id => id !== payload),
    }),
    clearSelectedCuisines: state => ({...state, ...emptyList, ids: []}),
    clearPrimeVendors: clearVisit,
    clearPrimeChefDetails: state => ({...state, chefDetails: null, error: null}),
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(setDeliveryDeatilsAction, clearPlace)
      .addCase(setHomeIsLoading, (state, {payload}) => (payload ? clearPlace(state) : state))
      .addCase(getPrimeVendors.pending, (state, {meta}) => {
        state.asked.push(meta.requestId);
        state.isFetching = true;
        state.filterResultsCount = 0;
        state.vendorsError = null;
      })
      .addCase(getPrimeVendors.fulfilled, (state, {meta, payload}) => {
        if (isWanted(state, meta)) {
          state.isFetching = false;
          state.vendorsError = null;
          takeWindow(state, meta.arg, payload.data.app_categories);
        }
      })
      .addCase(getPrimeVendors.rejected, (state, {meta, error}) => {
        if (isWanted(state, meta)) {
          state.isFetching = false;
          state.vendorsError = error.message || 'Failed to fetch vendor details';
        }
      })
      .addCase(getPrimeChefDetailsAction.pending, (state, {meta}) => {
        state.chefId = meta.arg.chef_id;
        state.isLoading = true;
        state.error = null;
      })
      .addCase(getPrimeChefDetailsAction.fulfilled, (state, {meta, payload}) => {
        if (meta.arg.chef_id === state.chefId) {
          state.isLoading = false;
          state.chefDetails = payload.data ?? null;
        }
      })
      .addCase(getPrimeChefDetailsAction.rejected, (state, {meta, error}) => {
        if (meta.arg.chef_id === state.chefId) {
          state.isLoading = false;
          state.chefDetails = null;
          state.error = error.message || 'Failed to fetch chef details';
        }
      })
      .addCase(cancelled(getPrimeChefDetailsAction), state => {
        state.isLoading = false;
      });
  },
});

export const {selectCuisine, unselectCuisine, clearPrimeVendors} = primeSlice.actions;

// No screen uses these.
export const {clearPrimeChefDetails, clearSelectedCuisines} = primeSlice.actions;

export const selectPrime = joinStore(primeSlice);
