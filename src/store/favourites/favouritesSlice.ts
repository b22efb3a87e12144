import {createSlice} from '@reduxjs/toolkit';

import {signedOut} from '@/store/auth/signedOut';

import {
  type FavouriteList,
  getFavouritesAction,
  updateFavoiritesOfProductAction,
  updateFavoiritesOfVendorAction,
} from './favouritesRequests';

export type FavouritesState = {favouriteList: FavouriteList};

const initialState: FavouritesState = {favouriteList: {favourites: [], products: []}};

const without = <Entry extends {id: number}>(entries: Entry[] | undefined, id: number) =>
  entries?.filter(entry => Number(entry.id) !== Number(id));

const favouritesSlice = createSlice({
  name: 'favourites',
  initialState,
  reducers: {resetfavouritesstateAction: () => initialState},
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getFavouritesAction.fulfilled, (state, {payload}) => {
        state.favouriteList = payload;
      })
      .addCase(updateFavoiritesOfVendorAction.fulfilled, ({favouriteList}, {payload}) => {
        favouriteList.favourites = without(favouriteList.favourites, payload.id);
      })
      .addCase(updateFavoiritesOfProductAction.fulfilled, ({favouriteList}, {payload}) => {
        favouriteList.products = without(favouriteList.products, payload.id);
      });
  },
});

export const {resetfavouritesstateAction} = favouritesSlice.actions;
export const favouritesReducer = favouritesSlice.reducer;

export const selectFavourites = (state: {favourites: FavouritesState}) =>
  state.favourites.favouriteList;
