import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

import {addClubResults} from './clubResults';
import {movaroPearlsLandingAction} from './pearlsRequests';
import {initialState} from './pearlsState';

const pearlsSlice = createSlice({
  name: 'pearls',
  initialState,
  reducers: {
    setTierInView(state, {payload}: PayloadAction<number>) {
      state.tierInView = payload;
    },
    updateStockLabel(state, {payload}: PayloadAction<{redeemable_id: number; stock_text: string}>) {
      for (const reward of [state.store, ...state.tiers].flatMap(one => one.redeemables ?? [])) {
        if (reward.id === payload.redeemable_id) {
          reward.stock_text = payload.stock_text;
        }
      }
    },
    setRedeeming(state, {payload}: PayloadAction<boolean>) {
      state.isRedeeming = payload;
    },
    resetStore(state) {
      state.store = initialState.store;
    },
    resetHasMore(state) {
      state.store.has_more = true;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(movaroPearlsLandingAction.fulfilled, (state, {payload}) => {
        state.landingLevel = payload.askedOnLevel;
        state.join_club_image = payload.join_club_image;
        state.join_club_banner = payload.join_club_banner;
        state.tiers = payload.tiers;
        state.faqs = payload.faqs;
        state.levels = payload.levels_and_benefits ?? null;
        state.terms_and_conditions = payload.terms_and_conditions ?? null;
        state.hub_config = {
          show_pearl_store_locked_tier: payload.show_pearl_store_locked_tier,
          show_pearl_store_prev_tier: payload.show_pearl_store_prev_tier,
        };
      });
    addClubResults(builder);
  },
});

export const {setTierInView, updateStockLabel, setRedeeming, resetStore, resetHasMore} =
  pearlsSlice.actions;

// What home reads. The club's own selectors are in `pearlsSelectors.ts`.
export const selectPearls = joinStore(pearlsSlice);
export const selectPearlClubBanner = (state: object) => selectPearls(state).join_club_banner;
export const selectPearlsTiers = (state: object) => selectPearls(state).tiers;
