/*
 * Keeps the full vendor list, its sort row and the position from which further pages are asked. A
 * full load replaces the sections and remembers the key of the default one; each further page is
 * appended under that key, so it needs a full load before it. Changes to hearts are applied to the
 * stored vendors from wherever they were made. Loading ends on success, failure and cancellation
 * alike.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {PAGE_LENGTH, Slug} from '@/constants/listing';
import type {LoginModal, Section} from '@/records/listing';
import {signedOut} from '@/store/auth/signedOut';
import {cancelled} from '@/store/outcomes';
import {joinStore} from '@/store/partitions';

import {favouriteRemoved, heartChanged, setHeart} from './hearts';
import {vendorAllListAction, vendorsloadMoreAction} from './listingRequests';
import {
  appendPage,
  isSortRow,
  noSections,
  removeSections,
  replaceSections,
  type Sections,
  sectionsSelector,
} from './sections';

/** The list that "See All" opens. */
export type VendorsState = Sections & {
  vendors_default_unique_key: string;
  sort: Section[];
  /**
   * Where the next further page begins. It starts at PAGE_LENGTH, not 0, because the full load
   * brings the first page.
   */
  vendorsStart: number;
  initialLoading: boolean;
  login_modal: LoginModal | null;
  /** Entries of the last further page that had any. */
  filterPlatformDataLength?: number;
};

const initialState: VendorsState = {
  ...noSections,
  vendors_default_unique_key: '',
  sort: [],
  vendorsStart: PAGE_LENGTH,
  initialLoading: false,
  login_modal: null,
};

/**
 * Serves as the case reducer for failure and cancellation too, and leaves the sections that were
 * there before.
 */
function endLoading(state: VendorsState) {
  state.initialLoading = false;
}

const vendorsSlice = createSlice({
  name: 'vendors',
  initialState,
  reducers: {
    resetVedorsStateAction: () => initialState,
    // The sort row and the default key stay. Until a full load stores sections again, appendPage
    // finds nothing under that key and adds nothing.
    resetVendorsrAdapter(state) {
      removeSections(state);
      state.vendorsStart = PAGE_LENGTH;
    },
    resetSortAction(state) {
      state.sort = [];
    },
    setVendorFilterStartAction(state, {payload}: PayloadAction<number>) {
      state.vendorsStart = payload;
    },
  },
  extraReducers: builder => {
    // Redux Toolkit demands that all addCase calls come before the first addMatcher, so new cases
    // belong above the heart matchers.
    builder
      .addCase(signedOut, () => initialState)
      .addCase(vendorAllListAction.pending, state => {
        state.initialLoading = true;
        state.login_modal = null;
      })
      .addCase(vendorAllListAction.fulfilled, (state, {payload}) => {
        const {app_categories: sections, login_modal = null} = payload;
        const lists = sections.filter(({category_slug}) => category_slug === Slug.DEFAULT);
        // The last stored list wins: keys 'a' and 'b' give 'b', and no default list gives ''.
        state.vendors_default_unique_key = replaceSections(state, lists).at(-1)?.uniqueKey ?? '';
        state.sort = sections.filter(isSortRow);
        state.login_modal = login_modal;
        endLoading(state);
      })
      .addCase(vendorAllListAction.rejected, endLoading)
      .addCase(cancelled(vendorAllListAction), endLoading)
      .addCase(vendorsloadMoreAction.fulfilled, (state, {payload: [page]}) => {
        // An empty or absent page changes nothing, so the start stays where it was.
        if (page?.sentCount) {
          appendPage(state, state.vendors_default_unique_key, page);
          state.filterPlatformDataLength = page.sentCount;
          // Moves by a full page, not by the number of entries kept, since appendPage may have
          // left out doubles.
          state.vendorsStart += PAGE_LENGTH;
        }
      })
      .addMatcher(heartChanged, (state, {payload}) =>
        setHeart(state, payload.id, payload.favStatus),
      )
      .addMatcher(favouriteRemoved, (state, {meta}) => setHeart(state, meta.arg.vendor_id, 0));
  },
});

export const {resetVendorsrAdapter, setVendorFilterStartAction} = vendorsSlice.actions;

// No screen uses these.
export const {resetSortAction, resetVedorsStateAction} = vendorsSlice.actions;

export const selectVendors = joinStore(vendorsSlice);
export const vendorsList = sectionsSelector(selectVendors);
