import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {signedOut} from '@/store/auth/signedOut';

export type CommonState = {
  /** A tab press waits to be handled. */
  isHandleOnPress: boolean;
  /** The customer pressed checkout and is being asked to confirm the address. */
  checkoutClicked: boolean;
  /** What the back end says of the one-time code it has just sent. */
  responseTextToShow: string;
};

const initialState: CommonState = {
  isHandleOnPress: false,
  checkoutClicked: false,
  responseTextToShow: '',
};

const commonSlice = createSlice({
  name: 'common',
  initialState,
  reducers: {
    saveHandleOnPress(state, {payload}: PayloadAction<boolean>) {
      state.isHandleOnPress = payload;
    },
    setOnCheckoutClicked(state, {payload}: PayloadAction<boolean>) {
      state.checkoutClicked = payload;
    },
    setResponseTextToShow(state, {payload}: PayloadAction<string | undefined>) {
      state.responseTextToShow = payload || '';
    },
  },
  extraReducers: builder => {
    builder.addCase(signedOut, () => initialState);
  },
});

export const {saveHandleOnPress, setOnCheckoutClicked, setResponseTextToShow} = commonSlice.actions;
export const commonReducer = commonSlice.reducer;
