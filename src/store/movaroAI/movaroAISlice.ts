import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {signedOut} from '@/store/auth/signedOut';

export type MovaroAIState = {
  /** What the customer does now began with the assistant; events say so. */
  isAiFlowActive: boolean;
};

const initialState: MovaroAIState = {isAiFlowActive: false};

const movaroAISlice = createSlice({
  name: 'movaroAI',
  initialState,
  reducers: {
    setAiFlowActive(state, {payload}: PayloadAction<boolean>) {
      state.isAiFlowActive = payload;
    },
  },
  extraReducers: builder => {
    builder.addCase(signedOut, () => initialState);
  },
});

// No screen uses this one.
export const {setAiFlowActive} = movaroAISlice.actions;

export const movaroAIReducer = movaroAISlice.reducer;
