import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {signedOut} from '@/store/auth/signedOut';
import {createBasketId} from '@/store/multiCart/baskets';
import {addToBasket} from '@/store/multiCart/multiCartSlice';

export type CommonState = {
  /** A tab press waits to be handled. */
  isHandleOnPress: boolean;
  /** The customer pressed checkout and is being asked to confirm the address. */
  checkoutClicked: boolean;
  /** The baskets that the customer has unselected in the hub. One that is added to is wanted again. */
  leftForLater: string[];
  /** What the back end says of the one-time code it has just sent. */
  responseTextToShow: string;
};

const initialState: CommonState = {
  isHandleOnPress: false,
  checkoutClicked: false,
  leftForLater: [],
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
    leaveForLater(state, {payload}: PayloadAction<string[]>) {
      state.leftForLater = payload;
    },
    setResponseTextToShow(state, {payload}: PayloadAction<string | undefined>) {
      state.responseTextToShow = payload || '';
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(addToBasket, (state, {payload: {vendor_info}}) => {
        const wanted = createBasketId(vendor_info.id, vendor_info.platform_id);
        state.leftForLater = state.leftForLater.filter(id => id !== wanted);
      });
  },
});

export const {saveHandleOnPress, setOnCheckoutClicked, leaveForLater, setResponseTextToShow} =
  commonSlice.actions;
export const commonReducer = commonSlice.reducer;
