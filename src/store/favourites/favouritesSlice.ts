import {createSlice, isAnyOf} from '@reduxjs/toolkit';

import type {ReplyOf} from '@/records/route';
import type {favouritesGet} from '@/records/routes/favourites';
import {signedOut} from '@/store/auth/signedOut';
import type {addFavoriteProductAction} from '@/store/home/favouriteProductRequest';
import {heartChanged} from '@/store/listing/hearts';
import {fulfilled, pending, rejected} from '@/store/outcomes';
import {joinStore} from '@/store/partitions';

import {
  getFavouritesAction,
  updateFavoiritesOfProductAction,
  updateFavoiritesOfVendorAction,
} from './favouritesRequests';

export type FavouritesState = {
  favouriteList: ReplyOf<typeof favouritesGet>;
  /** Otherwise a product that is missing in the list may yet be a favourite. */
  isUpToDate: boolean;
  /** How many vendors were given a heart elsewhere. The page asks for them. */
  vendorsAdded: number;
};

type Save = typeof addFavoriteProductAction;
const SAVE = 'home/favouriteProduct';

const initialState: FavouritesState = {
  favouriteList: {favourites: [], products: []},
  isUpToDate: false,
  vendorsAdded: 0,
};

const without = <Entry extends {id: number}>(entries: Entry[], id: number) =>
  entries.filter(entry => entry.id !== id);

const favouritesSlice = createSlice({
  name: 'favourites',
  initialState,
  reducers: {resetfavouritesstateAction: () => initialState},
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getFavouritesAction.fulfilled, (state, {payload}) => {
        state.favouriteList = payload;
        state.isUpToDate = true;
      })
      .addCase(updateFavoiritesOfVendorAction.fulfilled, ({favouriteList}, {meta}) => {
        favouriteList.favourites = without(favouriteList.favourites, meta.arg.vendor_id);
      })
      .addCase(updateFavoiritesOfProductAction.fulfilled, ({favouriteList}, {meta}) => {
        favouriteList.products = without(favouriteList.products, meta.arg.product_id);
      })
      // Also at its end: a list that came meanwhile may not know of it. Of a failure perhaps only the answer was lost.
      .addMatcher(
        isAnyOf(
          pending<Save>(SAVE),
          fulfilled<Save>(SAVE),
          rejected<Save>(SAVE),
          updateFavoiritesOfProductAction.rejected,
        ),
        state => {
          state.isUpToDate = false;
        },
      )
      .addMatcher(heartChanged, (state, {payload: {id, favStatus}}) => {
        if (favStatus) {
          state.vendorsAdded += 1;
        } else {
          state.favouriteList.favourites = without(state.favouriteList.favourites, id);
        }
      });
  },
});

// No screen uses this one.
export const {resetfavouritesstateAction} = favouritesSlice.actions;

const selectPartition = joinStore(favouritesSlice);
export const selectFavourites = (state: object) => selectPartition(state).favouriteList;
export const selectVendorsAdded = (state: object) => selectPartition(state).vendorsAdded;
export const selectHasFavourites = (state: object) => selectPartition(state).isUpToDate;
