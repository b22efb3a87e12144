import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {signedOut} from '@/store/auth/signedOut';

export type MovaroAIState = {
  /** What the customer does now began with the assistant; events say so. */
  isAiFlowActive: boolean;
  /** While an order is being placed: whether the assistant has helped with it. */
  lockedAttribution: boolean | null;
  /** The customer talks instead of writing. */
  isConversationModeActive: boolean;
  /** The phone listens for the assistant's name. */
  isWakeWordActive: boolean;
  /** Replies are spoken too. */
  isSoundOn: boolean;
};

const initialState: MovaroAIState = {
  isAiFlowActive: false,
  lockedAttribution: null,
  isConversationModeActive: false,
  isWakeWordActive: false,
  isSoundOn: true,
};

const movaroAISlice = createSlice({
  name: 'movaroAI',
  initialState,
  reducers: {
    setAiFlowActive(state, {payload}: PayloadAction<boolean>) {
      state.isAiFlowActive = payload;
    },
    setConversationModeActive(state, {payload}: PayloadAction<boolean>) {
      state.isConversationModeActive = payload;
    },
    toggleWakeWord(state) {
      state.isWakeWordActive = !state.isWakeWordActive;
    },
    toggleSound(state) {
      state.isSoundOn = !state.isSoundOn;
    },
    /** Dispatched without an answer: `aiAttributionMiddleware` fills it in. */
    lockAiCheckoutAttribution: {
      reducer(state, {payload}: PayloadAction<boolean>) {
        state.lockedAttribution = payload;
      },
      prepare: (isUsed?: boolean) => ({payload: isUsed === true}),
    },
    unlockAiCheckoutAttribution(state) {
      state.lockedAttribution = null;
    },
  },
  extraReducers: builder => {
    builder.addCase(signedOut, () => initialState);
  },
});

export const {
  setAiFlowActive,
  setConversationModeActive,
  toggleWakeWord,
  toggleSound,
  lockAiCheckoutAttribution,
  unlockAiCheckoutAttribution,
} = movaroAISlice.actions;

export const movaroAIReducer = movaroAISlice.reducer;
