import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {TreasureOffer} from '@/records/routes/treasure';
import type {TreasureDiscountLevel} from '@/records/vendorPage';
import {signedOut} from '@/store/auth/signedOut';
import type {addFavoriteVendorAction} from '@/store/home/favouriteVendorRequest';
import {cancelled, fulfilled, pending, rejected} from '@/store/outcomes';
import type {getVendorDetailsAction} from '@/store/vendor/vendorPageRequests';

import type {getTreasureAction} from './treasureRequests';

type Request = typeof getTreasureAction;

export type TreasureState = {
  treasure: TreasureOffer | null;
  isTreasureLoading: boolean;
  /** One of the tabs on which a treasure may float is open. */
  isBottomActive: boolean;
  /** Home allows the floating treasure where its list stands now. */
  isTreasureItemVisible: boolean;
  /** Of the vendor whose details came last. */
  discountLevels: TreasureDiscountLevel[] | null;
  levelsVendorId: number | null;
  /** By vendor, for the lines that were added from a treasure: they outlast the vendor's page. */
  levelsByVendor: Partial<Record<number, TreasureDiscountLevel[]>>;
  /** "04:05"; empty while no countdown runs. */
  remainingTime: string;
  /** The floating treasure shows on any tab, also against `isForceHideTreasure`. */
  canShowTreasure: boolean;
  isForceHideTreasure: boolean;
  /** The alert that the time has run out. */
  isPopupVisible: boolean;
  isTreasureSmall: boolean;
};

const initialState: TreasureState = {
  treasure: null,
  isTreasureLoading: false,
  isBottomActive: false,
  isTreasureItemVisible: false,
  discountLevels: null,
  levelsVendorId: null,
  levelsByVendor: {},
  remainingTime: '',
  canShowTreasure: false,
  isForceHideTreasure: false,
  isPopupVisible: false,
  isTreasureSmall: false,
};

const treasureSlice = createSlice({
  name: 'treasure',
  initialState,
  reducers: {
    setRemainingTime(state, {payload}: PayloadAction<string>) {
      state.remainingTime = payload;
    },
    resetTreasure(state) {
      state.treasure = null;
    },
    /** The time is up: no level holds until a vendor's details name it again. */
    forgetDiscountLevels(state) {
      state.discountLevels = null;
      state.levelsVendorId = null;
      state.levelsByVendor = {};
    },
    setIsTreasureSmall(state, {payload}: PayloadAction<boolean>) {
      state.isTreasureSmall = payload;
    },
    setForceHideTreasure(state, {payload}: PayloadAction<boolean>) {
      state.isForceHideTreasure = payload;
    },
    setCanShowTreasure(state, {payload}: PayloadAction<boolean>) {
      state.canShowTreasure = payload;
    },
    setPopupVisible(state, {payload}: PayloadAction<boolean>) {
      state.isPopupVisible = payload;
    },
    setBottomActive(state, {payload}: PayloadAction<boolean>) {
      state.isBottomActive = payload;
    },
    setTreasureItemVisible(state, {payload}: PayloadAction<boolean>) {
      state.isTreasureItemVisible = payload;
    },
    setDiscountLevels(state, {payload}: PayloadAction<TreasureDiscountLevel[] | undefined>) {
      state.discountLevels = payload ?? null;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, ({isBottomActive, isTreasureItemVisible}) => ({
        ...initialState,
        isBottomActive,
        isTreasureItemVisible,
      }))
      .addCase(cancelled({typePrefix: 'get_treasure'}), state => {
        state.isTreasureLoading = false;
      })
      .addMatcher(pending<Request>('get_treasure'), state => {
        state.isTreasureLoading = true;
      })
      .addMatcher(rejected<Request>('get_treasure'), state => {
        state.isTreasureLoading = false;
      })
      .addMatcher(fulfilled<Request>('get_treasure'), (state, {payload}) => {
        state.isTreasureLoading = false;
        state.treasure = payload.data ?? null;
      })
      .addMatcher(
        fulfilled<typeof addFavoriteVendorAction>('home/favouriteVendor'),
        (state, {payload}) => {
          const vendor = state.treasure?.vendors.find(({id}) => id === payload.id);
          if (vendor) {
            vendor.favourite = payload.favStatus;
          }
        },
      );
    builder.addMatcher(
      fulfilled<typeof getVendorDetailsAction>('vendor/details'),
      (state, {payload, meta}) => {
        state.levelsVendorId = Number(meta.arg.vendor_id);
        const levels = payload.data.treasure?.discountLevels;
        state.discountLevels = levels ?? null;
        if (levels || meta.arg.treasure_id) {
          state.levelsByVendor[state.levelsVendorId] = levels;
        }
      },
    );
  },
});

export const {
  forgetDiscountLevels,
  resetTreasure,
  setIsTreasureSmall,
  setPopupVisible,
  setRemainingTime,
  setBottomActive,
  setTreasureItemVisible,
} = treasureSlice.actions;

// No screen uses these.
export const {setCanShowTreasure, setDiscountLevels, setForceHideTreasure} = treasureSlice.actions;

export const treasureReducer = treasureSlice.reducer;
