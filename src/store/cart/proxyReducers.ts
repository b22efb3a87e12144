import type {PayloadAction} from '@reduxjs/toolkit';

import type {CartProduct, VendorInfo} from '@/records/cart';
import {createBasketId} from '@/store/multiCart/baskets';

import type {CartState} from './cartState';

type Copy = {items: CartProduct[]; vendorInfo: VendorInfo; comments?: string; takeaway?: boolean};

/** Screens use the thunks of `basketProxy.ts`, which know of Ridir and of take-away. */
export const proxyReducers = {
  populateFromMultiCart(state: CartState, {payload}: PayloadAction<Copy>) {
    const {items, vendorInfo, comments = '', takeaway} = payload;
    const {id, platform_id, vendor_name = ''} = vendorInfo;
    if (!state.isMultiCartProxy) {
      state._ownCartBeforeProxy = {items: state.items, cartComments: state.cartComments};
      state._vendorDetailsBeforeProxy = state.vendorDetails;
      state._isProxyUnseen = true;
    }
    if (takeaway !== undefined) {
      if (!state._takeawayProxyActive) {
        state._takeawayIdBeforeProxy = state.takeaway_id;
        state._takeawayProxyActive = true;
      }
      state.takeaway_id = takeaway ? id : null;
    }
    if (state.vendorDetails.id !== id || state.vendorDetails.platform_id !== platform_id) {
      state.vendorDetails = {
        id,
        platform_id,
        name_english: vendor_name,
        logo: vendorInfo.logo,
        multi_basket: vendorInfo.multi_basket,
        is_pro_vendor: vendorInfo.is_pro_vendor,
        DesignType: vendorInfo.DesignType ?? items[0]?.DesignType,
      };
    }
    state.items = items.map(line => (line.vendor_name ? line : {...line, vendor_name}));
    state.cartComments = comments;
    state.isMultiCartProxy = true;
    state.multiCartProxySource = {
      basket_id: createBasketId(id, platform_id),
      vendor_id: id,
      platform_id,
    };
  },

  /** The baskets behind the copy have changed, or some lines have been paid for. */
  setCartLines(state: CartState, {payload}: PayloadAction<CartProduct[]>) {
    state.items = payload;
  },

  clearMultiCartProxy(state: CartState) {
    if (!state.isMultiCartProxy) {
      return;
    }
    state.items = state._ownCartBeforeProxy?.items ?? [];
    state.cartComments = state._ownCartBeforeProxy?.cartComments ?? '';
    state.vendorDetails = state._vendorDetailsBeforeProxy ?? state.vendorDetails;
    if (state._takeawayProxyActive) {
      state.takeaway_id = state._takeawayIdBeforeProxy;
    }
    state.isMultiCartProxy = false;
    state.multiCartProxySource = null;
    state.proxyCheckoutInProgress = false;
    state._isProxyUnseen = false;
    state._ownCartBeforeProxy = null;
    state._vendorDetailsBeforeProxy = null;
    state._takeawayIdBeforeProxy = null;
    state._takeawayProxyActive = false;
  },

  /** Gives the page beneath its vendor back while the cart screen is still sliding away. */
  resetVendorDetailsBeforeProxy(state: CartState) {
    state.vendorDetails = state._vendorDetailsBeforeProxy ?? state.vendorDetails;
  },

  /** The cart screen sends false whenever it comes into view. */
  setProxyCheckoutInProgress(state: CartState, {payload}: PayloadAction<boolean>) {
    state.proxyCheckoutInProgress = payload;
    state._isProxyUnseen = false;
  },
};
