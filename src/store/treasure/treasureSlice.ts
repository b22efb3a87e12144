import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

export type TreasureState = {
  /** One of the tabs on which a treasure may float is open. */
  isBottomActive: boolean;
};

const initialState: TreasureState = {isBottomActive: false};

const treasureSlice = createSlice({
  name: 'treasure',
  initialState,
  reducers: {
    setBottomActive(state, {payload}: PayloadAction<boolean>) {
      state.isBottomActive = payload;
    },
  },
});

export const {setBottomActive} = treasureSlice.actions;
export const treasureReducer = treasureSlice.reducer;
