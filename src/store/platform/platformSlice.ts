import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {PlatformType} from '@/constants/enumerations';

export type PlatformState = {
  /** The vertical the customer is in. */
  platform_id: PlatformType;
  /** A vertical's landing page is opening or open. */
  isPlatform: boolean;
  isPlatFormModalActive: boolean;
  /** Colours that the page's hero banner lends to the header; none without its image. */
  headerTheme: HeaderTheme | null;
};

export type HeaderTheme = {image?: string; bgColor: string; textColor: string};

const initialState: PlatformState = {
  platform_id: PlatformType.RESTAURANT,
  isPlatform: false,
  isPlatFormModalActive: false,
  headerTheme: null,
};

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
    setPlatFormModal(state, {payload}: PayloadAction<boolean>) {
      state.isPlatFormModalActive = payload;
    },
    setHeaderTheme(state, {payload}: PayloadAction<HeaderTheme | null>) {
      state.headerTheme = payload;
    },
  },
});

export const {updatePlatformId, setPlatformFlag, setHeaderTheme} = platformSlice.actions;

// No screen uses this one.
export const {setPlatFormModal} = platformSlice.actions;

export const platformReducer = platformSlice.reducer;

export const selectPlatformId = (state: {platform: PlatformState}) => state.platform.platform_id;
