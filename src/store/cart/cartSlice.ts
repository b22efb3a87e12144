import {createSlice, isAnyOf, type PayloadAction} from '@reduxjs/toolkit';

import type {CartItem, CartProduct} from '@/records/cart';
import type {Params} from '@/records/common';
import type {Product} from '@/records/product';
import {signedOut} from '@/store/auth/signedOut';
import {setIsTakeAway, settakeaway_id} from '@/store/vendor/vendorProductlistSlice';

import {type CartState, initialState} from './cartState';
import {charityReducers} from './charityReducers';
import {lineReducers} from './lineReducers';
import {makeLine} from './lines';
import {proxyReducers} from './proxyReducers';
import {takeVendorPageReplies, vendorPageReducers} from './vendorPageReducers';

const cartSlice = createSlice({
  name: 'cart',
  initialState,
  reducers: {
    ...lineReducers,
    ...proxyReducers,
    ...charityReducers,
    ...vendorPageReducers,
    resetCartStateAction: () => initialState,
    /** The lines of a past order take the place of the cart's own. */
    fillCartFromReorder(state, {payload}: PayloadAction<{vendor_id: number; items: CartItem[]}>) {
      proxyReducers.clearMultiCartProxy(state);
      lineReducers.resetCartItems(state);
      state.items = payload.items.flatMap(item => makeLine(item) ?? []);
      state.reorder_vendor_id = payload.vendor_id;
    },
    /** The order as another tab has left it; a basket that this one shows stays in front of it. */
    takeOverOrder(state, {payload}: PayloadAction<CartState>) {
      const {items, cartComments, takeaway_id} = payload;
      if (state.isMultiCartProxy) {
        state._ownCartBeforeProxy = {items, cartComments};
      } else {
        Object.assign(state, {items, cartComments});
      }
      if (state._takeawayProxyActive) {
        state._takeawayIdBeforeProxy = takeaway_id;
      } else {
        state.takeaway_id = takeaway_id;
      }
      state.vehicleNumber = payload.vehicleNumber;
      state.reorder_vendor_id = payload.reorder_vendor_id;
      state.ai_assistant_used = payload.ai_assistant_used;
    },
    setCartComments(state, {payload}: PayloadAction<string>) {
      state.cartComments = payload;
    },
    setCartAiAssistantUsed(state, {payload}: PayloadAction<boolean>) {
      state.ai_assistant_used = payload;
    },
    setCartToTakeAway(state, {payload}: PayloadAction<{vendor_id: number | null}>) {
      state.takeaway_id = payload.vendor_id;
    },
    setVehicleNumber(state, {payload}: PayloadAction<string>) {
      state.vehicleNumber = payload;
    },
    setProductSuggestions(state, {payload}: PayloadAction<Product[]>) {
      state.productSuggestions = payload;
    },
    setUpSaleProducts(state, {payload}: PayloadAction<Product[]>) {
      state.upSaleProducts = payload;
    },
    setOrderVerificationData(state, {payload}: PayloadAction<Params | null>) {
      state.orderVerificationData = payload;
    },
    updateLoadingCart(state, {payload}: PayloadAction<boolean>) {
      state.isLoading = payload;
    },
    updateOutOfZone(state, {payload}: PayloadAction<boolean>) {
      state.is_odz = payload;
    },
  },
  extraReducers: builder => {
    builder.addCase(signedOut, () => initialState);
    takeVendorPageReplies(builder);
    // The switch sets `takeaway_id` also without lines here; it would outvote a later choice of delivery.
    builder.addMatcher(isAnyOf(setIsTakeAway, settakeaway_id), (state, {payload}) => {
      const isLeftOver = (takeaway_id: number | null, lines: CartProduct[] = []) =>
        !payload.value &&
        takeaway_id === payload.vendor_id &&
        !lines.some(line => line.vendor_id === payload.vendor_id);
      if (isLeftOver(state.takeaway_id, state.items)) {
        state.takeaway_id = null;
      }
      // It would come back with the end of the basket's copy.
      if (isLeftOver(state._takeawayIdBeforeProxy, state._ownCartBeforeProxy?.items)) {
        state._takeawayIdBeforeProxy = null;
      }
    });
  },
});

export const {
  addToCart,
  decreaseQuantity,
  removeFromCart,
  takeListPrices,
  resetCartItems,
  resetCartStateAction,
  fillCartFromReorder,
  takeOverOrder,
  setCartComments,
  setCartAiAssistantUsed,
  setCartToTakeAway,
  setVehicleNumber,
  setOrderVerificationData,
  updateLoadingCart,
  updateOutOfZone,
  populateFromMultiCart,
  setCartLines,
  clearMultiCartProxy,
  resetVendorDetailsBeforeProxy,
  setProxyCheckoutInProgress,
  addToCartCharity,
  increaseCharityQuantity,
  decreaseCharityQuantity,
  removeFromCharityCart,
  resetCharityItems,
  resetVendorDetails,
  resetPromoLabels,
  resetbottomDetails,
  resetSection,
  setLandingPrefetchVendorId,
  updateIsVendorDetailsPageActive,
  updateDetailsPannelStatus,
  updateBottomPanelStatus,
} = cartSlice.actions;

// No screen uses these.
export const {setProductSuggestions, setUpSaleProducts} = cartSlice.actions;
export const cartReducer = cartSlice.reducer;
