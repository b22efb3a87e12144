import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {FeedId, Reel} from '@/records/reels';
import type {FavouriteReelsQuery} from '@/records/routes/reels';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

import {getFavouriteReelsAction} from './reelsRequests';

export type ReelsState = {
  playbackReels: Reel[];
  playbackInitialIndex: number;
  title: string;
  feedId: FeedId | null;
  /** The saved products, as known for `feedId`. */
  favouriteReelProductIds: number[];
  favouriteReelsLoadedKey: string | null;
  favouriteReelsLoadingKey: string | null;
};

const NO_KEYS = {favouriteReelsLoadedKey: null, favouriteReelsLoadingKey: null};
const NO_FAVOURITES = {...NO_KEYS, favouriteReelProductIds: []};

const initialState: ReelsState = {
  playbackReels: [],
  playbackInitialIndex: 0,
  title: '',
  feedId: null,
  ...NO_FAVOURITES,
};

export type Playback = {reels: Reel[]; initialIndex: number; title: string; feedId: FeedId | null};
type OfProduct = PayloadAction<{product_id: number}>;

const keyOf = ({feed_id, country_code}: FavouriteReelsQuery) => `${feed_id}-${country_code}`;

const reelsSlice = createSlice({
  name: 'reels',
  initialState,
  reducers: {
    setPlaybackReels: (state, {payload}: PayloadAction<Playback>) => ({
      ...state,
      ...(payload.feedId !== state.feedId && NO_FAVOURITES),
      playbackReels: payload.reels,
      playbackInitialIndex: payload.initialIndex,
      title: payload.title,
      feedId: payload.feedId,
    }),
    clearPlaybackReels: state => ({...state, playbackReels: [], playbackInitialIndex: 0}),
    addFavouriteReelProduct(state, {payload}: OfProduct) {
      const ids = state.favouriteReelProductIds;
      state.favouriteReelProductIds = [...new Set([...ids, payload.product_id])];
      // An answer that is still on its way may have been given before.
      state.favouriteReelsLoadingKey = null;
    },
    removeFavouriteReelProduct(state, {payload}: OfProduct) {
      const ids = state.favouriteReelProductIds;
      state.favouriteReelProductIds = ids.filter(id => id !== payload.product_id);
      state.favouriteReelsLoadingKey = null;
    },
    clearFavouriteReels: state => ({...state, ...NO_FAVOURITES}),
    invalidateFavouriteReelsCache: state => ({...state, ...NO_KEYS}),
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getFavouriteReelsAction.pending, (state, {meta}) => {
        state.favouriteReelsLoadingKey = keyOf(meta.arg);
      })
      .addCase(getFavouriteReelsAction.fulfilled, (state, {meta, payload}) => {
        // Any other answer is of a feed or a market that has been left.
        if (state.favouriteReelsLoadingKey === keyOf(meta.arg)) {
          const ids = payload.data?.products?.map(({product_id}) => product_id);
          state.favouriteReelProductIds = [...new Set(ids)];
          state.favouriteReelsLoadedKey = keyOf(meta.arg);
          state.favouriteReelsLoadingKey = null;
        }
      })
      .addCase(getFavouriteReelsAction.rejected, (state, {meta}) => {
        if (state.favouriteReelsLoadingKey === keyOf(meta.arg)) {
          state.favouriteReelsLoadingKey = null;
        }
      });
  },
});

export const {
  setPlaybackReels,
  clearPlaybackReels,
  addFavouriteReelProduct,
  removeFavouriteReelProduct,
  clearFavouriteReels,
  invalidateFavouriteReelsCache,
} = reelsSlice.actions;

export const selectReels = joinStore(reelsSlice);

export const selectIsReelProductSaved = (state: object, productId?: number) =>
  productId !== undefined && selectReels(state).favouriteReelProductIds.includes(productId);
