/*
 * Holds the landing state shared by the verticals that have no partition of their own, together
 * with the choice between cards and list. The landing reducers and the handling of answers come
 * from `landing`; this slice adds the view toggles and decides which platform ids it accepts.
 * Selectors read it through the partition that joinStore gives.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {SCOPED_PLATFORM_LISTING_IDS, VendorListView} from '@/constants/listing';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

import {addLandingResults, initialLanding, landingReducers, type LandingState} from './landing';
import {sectionsSelector} from './sections';

/** How vendors are shown. It outlives every landing. */
const initialViews = {
  toggleValue: VendorListView.CARDS,
  groceryToggle: VendorListView.LIST,
  restaurantListViewUserOverridden: false,
  groceryListViewUserOverridden: false,
};

/** The landing of every vertical but grocery and market. Its selections are in `filter`. */
export type PlatformFilterState = LandingState & typeof initialViews;

const initialState: PlatformFilterState = {...initialLanding, ...initialViews};

const platformFilterSlice = createSlice({
  name: 'platformFilter',
  initialState,
  reducers: {
    ...landingReducers,
    updateToggleValue(state, {payload}: PayloadAction<VendorListView>) {
      state.toggleValue = payload;
    },
    updateGroceryToggleValue(state, {payload}: PayloadAction<VendorListView>) {
      state.groceryToggle = payload;
    },
    // Setting a toggle does not set this mark, so a press by the customer needs both actions. The
    // mark is only ever raised here; signing out lowers it.
    markRestaurantVendorListToggleFromUser(state) {
      state.restaurantListViewUserOverridden = true;
    },
    markGroceryVendorListToggleFromUser(state) {
      state.groceryListViewUserOverridden = true;
    },
  },
  extraReducers: builder => {
    // Signing out replaces the whole state, so the views and their marks go back to their defaults
    // as well.
    builder.addCase(signedOut, () => initialState);
    // The complement of the scoped slices, which each accept a single id: an id in
    // SCOPED_PLATFORM_LISTING_IDS is refused here.
    addLandingResults(builder, 'platformfilter', id => !SCOPED_PLATFORM_LISTING_IDS.includes(id));
  },
});

export const platformFilterActions = platformFilterSlice.actions;
export const {
  updateToggleValue,
  updateGroceryToggleValue,
  markRestaurantVendorListToggleFromUser,
  markGroceryVendorListToggleFromUser,
} = platformFilterActions;

export const selectPlatformFilter = joinStore(platformFilterSlice);
export const platformSelectSortAndDefaultFilters = sectionsSelector(selectPlatformFilter);
/** No screen uses it. */
export const selectGroceryToggle = (state: object) => selectPlatformFilter(state).groceryToggle;
