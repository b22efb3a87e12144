import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {InfoSheet} from '@/records/common';
import type {RowKind, RowOf} from '@/records/homeRows';
import {signedOut} from '@/store/auth/signedOut';

import {type HomeState, initialState} from './homeState';
import type {LandingPayload} from './landingMerge';
import {addLandingResults, applyLandingStructure} from './landingResults';
import {addDealsResults, addOrderAgainResults, addRewardResults} from './otherResults';

type CouponModal = {status: boolean; draw_coupon_modal_force_hide?: boolean};
type OrdersWanted = {platform_id?: number; resetAll?: boolean};

const homeSlice = createSlice({
  name: 'home',
  initialState,
  reducers: {
    setLandingData(state, {payload}: PayloadAction<LandingPayload>) {
      applyLandingStructure(state, payload);
    },
    resetLandingData(state) {
      state.landingData = [];
    },
    setBannerInfo(state, {payload}: PayloadAction<InfoSheet | null>) {
      state.bannerInfo = payload;
    },
    setNavigation(state, {payload}: PayloadAction<boolean>) {
      state.isNav = payload;
    },
    setIsAutoNavigatedToLogin(state) {
      state.isAutoNavigatedToLogin = true;
    },
    setCuisineId(state, {payload}: PayloadAction<number | null>) {
      state.selectedCuisineId = payload;
    },
    setCouponModal(state, {payload}: PayloadAction<CouponModal>) {
      state.drawCouponModal = payload.status;
      state.draw_coupon_modal_force_hide = payload.draw_coupon_modal_force_hide ?? false;
    },
    /** Ends a claim. Unless a next challenge came with it, there is none until the status is asked. */
    setRewardInfo(state) {
      const {reward} = state;
      if (reward.reward_info) {
        state.gift_info = reward.gift_info && {...state.gift_info, ...reward.gift_info};
        reward.reward_info = null;
      }
    },
    setOrderListByPlatform(state, {payload}: PayloadAction<OrdersWanted>) {
      state.orderAgainList = state.initialReorderList
        .filter(order => payload.resetAll || order.platform_id === payload.platform_id)
        .slice(0, state.MaxReordersToShow);
    },
  },
  extraReducers: builder => {
    builder.addCase(signedOut, () => initialState);
    addLandingResults(builder);
    addRewardResults(builder);
    addOrderAgainResults(builder);
    addDealsResults(builder);
  },
});

export const {setLandingData, setBannerInfo, setNavigation, setCuisineId, setRewardInfo} =
  homeSlice.actions;

// No screen uses these.
export const {resetLandingData, setCouponModal, setIsAutoNavigatedToLogin, setOrderListByPlatform} =
  homeSlice.actions;

export const homeReducer = homeSlice.reducer;

type WithHome = {home: HomeState};

// As a number: importing the enumeration would bring every row's shape into the start.
const APPS: RowKind.APPS = 21;

export const selectLandingData = (state: WithHome) => state.home.landingData;
/** No screen uses it. */
export const selectLandingItemById = (state: WithHome, id: number | string) =>
  selectLandingData(state).find(row => String(row.id) === String(id));
export const getLandingItemByType = <Kind extends RowKind>(state: WithHome, type: Kind) =>
  selectLandingData(state).find(row => row.type === type) as RowOf<Kind> | undefined;
/** No screen uses it. */
export const getOrderFromPlatforms = (state: WithHome) => getLandingItemByType(state, APPS);
