import type {PayloadAction} from '@reduxjs/toolkit';

import type {CartItem, CartProduct, VendorInfo} from '@/records/cart';
import {makeLine, putLine, setLineQuantity} from '@/store/cart/lines';

import {createBasketId, createEmptyBasket} from './baskets';
import {changeBasket, type MultiCartState} from './multiCartState';

export type BasketAddPayload = {
  product: CartItem;
  vendor_info: VendorInfo;
  quantity: number;
  fromItem?: boolean;
  RowIndex?: number;
  /** Only a new basket takes it. */
  is_takeaway?: boolean;
  is_redeemed_by_stamps?: boolean;
};

/** Without `item_index` it is the product's first line. */
type LineOf = {basket_id: string; product_id: number; item_index?: number};

export const lineReducers = {
  addToBasket: {
    prepare: (payload: BasketAddPayload) => ({payload, meta: {now: Date.now()}}),
    reducer(
      state: MultiCartState,
      {payload, meta}: PayloadAction<BasketAddPayload, string, {now: number}>,
    ) {
      const {product, vendor_info, quantity, is_redeemed_by_stamps = false} = payload;
      if (!(quantity > 0)) {
        console.warn('[multiCart] addToBasket: quantity must be > 0');
        return;
      }
      const line = makeLine({...product, quantity, is_redeemed_by_stamps, added_at: meta.now});
      if (!line) {
        return;
      }
      const id = createBasketId(vendor_info.id, vendor_info.platform_id);
      state.baskets[id] ??= {
        ...createEmptyBasket(id, vendor_info),
        is_takeaway: payload.is_takeaway ?? false,
      };
      if (!state.selected_basket_ids.includes(id)) {
        state.selected_basket_ids.push(id);
      }
      changeBasket(state, id, basket => {
        basket.vendor_info.vendor_name ||= vendor_info.vendor_name;
        basket.vendor_info.logo ||= vendor_info.logo;
        basket.validation_status = 'pending';
        putLine(basket.items, line, payload);
      });
    },
  },

  removeFromBasket(
    state: MultiCartState,
    {payload}: PayloadAction<LineOf & {is_redeemed_by_stamps?: boolean}>,
  ) {
    const isMeant = (line: CartProduct) =>
      line.product_id === payload.product_id &&
      (!payload.is_redeemed_by_stamps || line.is_redeemed_by_stamps);
    changeBasket(state, payload.basket_id, basket => {
      const index = payload.item_index ?? basket.items.findIndex(isMeant);
      basket.items = basket.items.filter((_, position) => position !== index);
    });
  },

  updateQuantity(state: MultiCartState, {payload}: PayloadAction<LineOf & {quantity: number}>) {
    changeBasket(state, payload.basket_id, ({items}) => {
      const index =
        payload.item_index ?? items.findIndex(line => line.product_id === payload.product_id);
      const line = items[index];
      if (line && payload.quantity > 0) {
        setLineQuantity(line, payload.quantity);
      } else if (line) {
        items.splice(index, 1);
      }
    });
  },

  syncFromProxy(
    state: MultiCartState,
    {
      payload,
    }: PayloadAction<{
      basket_id: string;
      items: CartProduct[];
      comments?: string;
      is_takeaway?: boolean;
    }>,
  ) {
    changeBasket(state, payload.basket_id, basket => {
      basket.items = payload.items;
      basket.comments = payload.comments ?? basket.comments;
      basket.is_takeaway = payload.is_takeaway ?? basket.is_takeaway;
    });
  },
};
