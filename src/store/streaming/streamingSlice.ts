import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {signedOut} from '@/store/auth/signedOut';

/** The partner programme: its join sheet and the sheet that confirms it. */
export type StreamingState = {
  streamModal: boolean;
  successModal: boolean;
  /** The programmes that the customer has joined since the app started. */
  joined: number[];
  program_id: number;
  success_message: string;
};

const initialState: StreamingState = {
  streamModal: false,
  successModal: false,
  joined: [],
  program_id: 1,
  success_message: '',
};

const streamingSlice = createSlice({
  name: 'streamingReducer',
  initialState,
  reducers: {
    setStreamModal(state, {payload}: PayloadAction<boolean>) {
      state.streamModal = payload;
    },
    setJoined(state, {payload}: PayloadAction<number>) {
      state.joined.push(payload);
    },
    setProgramId(state, {payload}: PayloadAction<number>) {
      state.program_id = payload;
    },
    setSuccessModal(state, {payload}: PayloadAction<boolean>) {
      state.successModal = payload;
    },
    setSuccessMessage(state, {payload}: PayloadAction<string>) {
      state.success_message = payload;
    },
  },
  extraReducers: builder => {
    builder.addCase(signedOut, () => initialState);
  },
});

export const {setStreamModal, setJoined, setProgramId, setSuccessModal, setSuccessMessage} =
  streamingSlice.actions;
export const streamingReducer = streamingSlice.reducer;
