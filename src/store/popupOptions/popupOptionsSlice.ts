import {createSlice} from '@reduxjs/toolkit';

import type {Greetings} from '@/records/routes/configs';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';
import {getCustomStickersConfigAction} from '@/store/productDetails/productDetailsRequests';

export type PopupOptionsState = {
  /** Absent until a greeting sheet has asked for them. */
  greetings?: Greetings;
};

const initialState: PopupOptionsState = {};

// TODO(product): hold the choices of the product pop-ups here.
const popupOptionsSlice = createSlice({
  name: 'popupOptions',
  initialState,
  reducers: {},
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getCustomStickersConfigAction.fulfilled, (state, {payload}) => {
        state.greetings = payload;
      });
  },
});

const selectPartition = joinStore(popupOptionsSlice);
export const selectCustomStickersGreetings = (state: object) => selectPartition(state).greetings;
