import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {TreasureLevel} from '@/records/vendorPage';
import {fulfilled} from '@/store/outcomes';
import type {getVendorDetailsAction} from '@/store/vendor/vendorPageRequests';

export type TreasureState = {
  /** One of the tabs on which a treasure may float is open. */
  isBottomActive: boolean;
  /** Home allows the floating treasure where its list stands now. */
  isTreasureItemVisible: boolean;
  /** Of the vendor whose details came last. */
  discountLevels: TreasureLevel[] | null;
  levelsVendorId: number | null;
  lastDiscountLevel: TreasureLevel | null;
  /** By vendor, for the lines that were added from a treasure: they outlast the vendor's page. */
  levelsByVendor: Partial<Record<number, TreasureLevel[]>>;
  // TODO(treasure): the countdown writes it.
  remainingTime: string;
};

const initialState: TreasureState = {
  isBottomActive: false,
  isTreasureItemVisible: false,
  discountLevels: null,
  levelsVendorId: null,
  lastDiscountLevel: null,
  levelsByVendor: {},
  remainingTime: '',
};

function takeLevels(state: TreasureState, levels?: TreasureLevel[]) {
  state.discountLevels = levels ?? null;
  state.lastDiscountLevel = levels?.at(-1) ?? state.lastDiscountLevel;
}

const treasureSlice = createSlice({
  name: 'treasure',
  initialState,
  reducers: {
    setBottomActive(state, {payload}: PayloadAction<boolean>) {
      state.isBottomActive = payload;
    },
    setTreasureItemVisible(state, {payload}: PayloadAction<boolean>) {
      state.isTreasureItemVisible = payload;
    },
    setDiscountLevels(state, {payload}: PayloadAction<TreasureLevel[] | undefined>) {
      takeLevels(state, payload);
    },
  },
  extraReducers: builder => {
    builder.addMatcher(
      fulfilled<typeof getVendorDetailsAction>('vendor/details'),
      (state, {payload, meta}) => {
        state.levelsVendorId = Number(meta.arg.vendor_id);
        const levels = payload.data.treasure?.discountLevels;
        takeLevels(state, levels);
        if (levels || meta.arg.treasure_id) {
          state.levelsByVendor[state.levelsVendorId] = levels;
        }
      },
    );
  },
});

export const {setBottomActive, setTreasureItemVisible, setDiscountLevels} = treasureSlice.actions;
export const treasureReducer = treasureSlice.reducer;
