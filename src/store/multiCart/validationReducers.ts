import type {PayloadAction} from '@reduxjs/toolkit';

import type {
  AlternativeProduct,
  BasketPriceChange,
  CartBasket,
  PriceChange,
  UnavailableItem,
} from '@/records/cart';
import {acceptPrice, makeLine} from '@/store/cart/lines';

import {changeBasket, type MultiCartState as State} from './multiCartState';

type Validation = {
  basket_id: string;
  status: CartBasket['validation_status'];
  errors: CartBasket['validation_errors'];
};

type Replacement = {
  basket_id: string;
  original_product_id: number;
  new_product: AlternativeProduct;
  quantity: number;
};

type Timed<Payload> = PayloadAction<Payload, string, {now: number}>;

function dropUnavailable(
  state: State,
  basketId: string,
  productId: number,
  then?: (basket: CartBasket) => void,
) {
  state.unavailable_items = state.unavailable_items.filter(
    ({basket_id, product}) => basket_id !== basketId || product.product_id !== productId,
  );
  changeBasket(state, basketId, basket => {
    basket.items = basket.items.filter(line => line.product_id !== productId);
    then?.(basket);
  });
}

/** What the verify requests find, and what the customer does about it. */
export const validationReducers = {
  updateBasketValidation: {
    prepare: (payload: Validation) => ({payload, meta: {now: Date.now()}}),
    reducer(state: State, {payload: {basket_id, status, errors}, meta}: Timed<Validation>) {
      const basket = state.baskets[basket_id];
      if (basket) {
        basket.validation_status = status;
        basket.validation_errors = errors;
        basket.last_validated_at = meta.now;
      }
      state.validation_errors[basket_id] = errors;
    },
  },
  setUnavailableItems(state: State, {payload}: PayloadAction<UnavailableItem[]>) {
    state.unavailable_items = payload;
  },
  removeUnavailableItem(
    state: State,
    {payload}: PayloadAction<{basket_id: string; product_id: number}>,
  ) {
    dropUnavailable(state, payload.basket_id, payload.product_id);
  },
  clearAllUnavailableItems(state: State) {
    for (const {basket_id, product} of state.unavailable_items) {
      dropUnavailable(state, basket_id, product.product_id);
    }
  },

  setPriceChanges(state: State, {payload}: PayloadAction<BasketPriceChange[]>) {
    state.price_changes = payload;
  },
  applyVendorPriceChanges(state: State, {payload = []}: PayloadAction<PriceChange[] | undefined>) {
    for (const basket of Object.values(state.baskets)) {
      const own = payload.filter(
        ({vendorId, newPrice}) => vendorId === basket.vendor_id && Number.isFinite(newPrice),
      );
      changeBasket(state, basket.basket_id, ({items}) => {
        for (const {productId, lineIndex, newPrice} of own) {
          items
            .filter(
              (line, index) => line.product_id === productId && index === (lineIndex ?? index),
            )
            .forEach(line => acceptPrice(line, newPrice));
        }
      });
    }
  },
  acknowledgePriceChanges(state: State) {
    for (const change of state.price_changes) {
      change.acknowledged = true;
      changeBasket(state, change.basket_id, ({items}) => {
        const line = items.find(({product_id}) => product_id === change.product_id);
        if (line) {
          acceptPrice(line, change.new_price);
        }
      });
    }
  },

  setAlternatives(
    state: State,
    {payload}: PayloadAction<{product_id: number; alternatives: AlternativeProduct[]}>,
  ) {
    state.alternatives[payload.product_id] = payload.alternatives;
    for (const entry of state.unavailable_items) {
      if (entry.product.product_id === payload.product_id) {
        entry.alternatives_loaded = true;
        entry.has_alternatives = payload.alternatives.length > 0;
      }
    }
  },
  replaceWithAlternative: {
    prepare: (payload: Replacement) => ({payload, meta: {now: Date.now()}}),
    reducer(state: State, {payload, meta}: Timed<Replacement>) {
      const {basket_id, original_product_id, new_product: other, quantity} = payload;
      const basket = state.baskets[basket_id];
      const line = makeLine({
        id: other.id,
        vendor_id: other.vendor_id,
        vendor_name: other.vendor_name,
        platform_id: basket?.platform_id,
        name: other.name,
        name_ar: other.name_ar,
        product_img: other.product_img,
        product_price: other.price,
        has_promotion: other.has_promotion ? 1 : 0,
        promotion_price: other.promotion_price,
        use_stock_system: other.use_stock_system === false ? 0 : 1,
        current_stock: other.stock_quantity,
        quantity,
        is_odz: false,
        multi_basket: 1,
        has_options: 0,
        address_validation: 1,
        added_at: meta.now,
      });
      if (basket && line) {
        dropUnavailable(state, basket_id, original_product_id, ({items}) => items.push(line));
      }
    },
  },

  setValidating(state: State, {payload}: PayloadAction<boolean>) {
    state.is_validating = payload;
  },
  setPlacingOrders(state: State, {payload}: PayloadAction<boolean>) {
    state.is_placing_orders = payload;
  },
  setFetchingAlternatives(state: State, {payload}: PayloadAction<boolean>) {
    state.is_fetching_alternatives = payload;
  },
  setLastError(state: State, {payload}: PayloadAction<string | undefined>) {
    state.last_error = payload;
  },
};
