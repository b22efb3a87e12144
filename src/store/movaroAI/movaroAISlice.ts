import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {signedOut} from '@/store/auth/signedOut';

export type MovaroAIState = {
  /** What the customer does now began with the assistant; events say so. */
  isAiFlowActive: boolean;
  /** While an order is being placed: whether the assistant has helped with it. */
  lockedAttribution: boolean | null;
};

const initialState: MovaroAIState = {isAiFlowActive: false, lockedAttribution: null};

const movaroAISlice = createSlice({
  name: 'movaroAI',
  initialState,
  reducers: {
    setAiFlowActive(state, {payload}: PayloadAction<boolean>) {
      state.isAiFlowActive = payload;
    },
    /** Dispatched without an answer: `aiAttributionMiddleware` fills it in. */
    lockAiCheckoutAttribution: {
      reducer(state, {payload}: PayloadAction<boolean>) {
        state.lockedAttribution = payload;
      },
      prepare: (isUsed = false) => ({payload: isUsed}),
    },
    unlockAiCheckoutAttribution(state) {
      state.lockedAttribution = null;
    },
  },
  extraReducers: builder => {
    builder.addCase(signedOut, () => initialState);
  },
});

// No screen uses the first one.
export const {setAiFlowActive, lockAiCheckoutAttribution, unlockAiCheckoutAttribution} =
  movaroAISlice.actions;

export const movaroAIReducer = movaroAISlice.reducer;
