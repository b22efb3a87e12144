import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {PlatformType} from '@/constants/enumerations';

export type PlatformState = {
  /** The vertical the customer is in. */
  platform_id: PlatformType;
  /** A vertical's landing page is opening or open. */
  isPlatform: boolean;
};

const initialState: PlatformState = {platform_id: PlatformType.RESTAURANT, isPlatform: false};

const platformSlice = createSlice({
  name: 'platform',
  initialState,
  reducers: {
    updatePlatformId(state, {payload}: PayloadAction<PlatformType>) {
      state.platform_id = payload;
    },
    setPlatformFlag(state, {payload}: PayloadAction<boolean>) {
      state.isPlatform = payload;
    },
  },
});

export const {updatePlatformId, setPlatformFlag} = platformSlice.actions;
export const platformReducer = platformSlice.reducer;
