import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {CartBasket} from '@/records/cart';
import {signedOut} from '@/store/auth/signedOut';
import {fulfilled} from '@/store/outcomes';
import type {splashScreenAction} from '@/store/splash/splashRequests';

import type {Baskets} from './baskets';
import {lineReducers} from './lineReducers';
import {
  changeBasket,
  deleteBaskets,
  initialState,
  type MultiCartState,
  recalculateGrandTotals,
} from './multiCartState';
import {validationReducers} from './validationReducers';

type OfBasket<Fields = object> = PayloadAction<{basket_id: string} & Fields>;

function deleteAll(state: MultiCartState) {
  deleteBaskets(state, Object.keys(state.baskets));
  state.selected_basket_ids = [];
  state.unavailable_items = [];
  state.price_changes = [];
  state.alternatives = {};
}

const contentOf = (basket?: CartBasket) =>
  JSON.stringify([basket?.items, basket?.comments, basket?.is_takeaway, basket?.vehicle_number]);

const multiCartSlice = createSlice({
  name: 'multiCart',
  initialState,
  reducers: {
    ...lineReducers,
    ...validationReducers,
    clearBasket(state, {payload}: OfBasket) {
      deleteBaskets(state, [payload.basket_id]);
    },
    removeSuccessfulBaskets(state, {payload}: PayloadAction<string[]>) {
      deleteBaskets(state, payload);
    },
    clearAllBaskets: deleteAll,
    /** The baskets as another tab has left them. One that it did not touch keeps its validation. */
    takeOverBaskets(state, {payload}: PayloadAction<Baskets>) {
      deleteBaskets(
        state,
        Object.keys(state.baskets).filter(id => !payload[id]),
      );
      for (const [id, basket] of Object.entries(payload)) {
        if (contentOf(state.baskets[id]) !== contentOf(basket)) {
          state.baskets[id] = basket;
        }
      }
      recalculateGrandTotals(state);
    },
    setBasketTakeaway(state, {payload}: OfBasket<{is_takeaway: boolean; vehicle_number?: string}>) {
      changeBasket(state, payload.basket_id, basket => {
        basket.is_takeaway = payload.is_takeaway;
        basket.vehicle_number = payload.vehicle_number;
      });
    },
    toggleBasketSelection(state, {payload: {basket_id}}: OfBasket) {
      const others = state.selected_basket_ids.filter(id => id !== basket_id);
      const isSelected = others.length === state.selected_basket_ids.length;
      state.selected_basket_ids = isSelected ? [...others, basket_id] : others;
      const basket = state.baskets[basket_id];
      if (basket) {
        basket.is_selected = isSelected;
      }
      recalculateGrandTotals(state);
    },
    leaveForLater(state, {payload}: PayloadAction<string[]>) {
      state.left_for_later = payload;
    },
    updateBasketEta(state, {payload}: OfBasket<{eta_label?: string}>) {
      const basket = state.baskets[payload.basket_id];
      if (basket) {
        basket.eta_label = payload.eta_label;
      }
    },
    /** The customer has another delivery place: what the baskets were told of their times held for the last one. */
    forgetBasketEtas({baskets}) {
      for (const basket of Object.values(baskets)) {
        delete basket.eta_label;
      }
    },
    setBasketSort(state, {payload}: PayloadAction<{basket_id: string; sort: number}[]>) {
      for (const {basket_id, sort} of payload) {
        const basket = state.baskets[basket_id];
        if (basket) {
          basket.sort = sort;
        }
      }
    },
    setPendingSegmentSelect(state, {payload}: PayloadAction<number | undefined>) {
      state.pending_segment = payload;
    },
  },
  extraReducers: builder => {
    // The baskets wait for whoever signs in next, but the note to the rider was the customer's own.
    builder.addCase(signedOut, state => {
      state.left_for_later = [];
      for (const basket of Object.values(state.baskets)) {
        basket.comments = '';
      }
    });
    builder.addMatcher(fulfilled<typeof splashScreenAction>('splashscreen'), (state, {payload}) => {
      const {multiorder_enabled, multiorder_verticals, cross_vertical_baskets_support} = payload;
      if (multiorder_enabled === false) {
        deleteAll(state);
      } else if (multiorder_enabled && multiorder_verticals && cross_vertical_baskets_support) {
        // A list that did not come says nothing, and must cost no basket.
        const allowed = [...multiorder_verticals, ...cross_vertical_baskets_support];
        const ended = Object.values(state.baskets).filter(
          ({platform_id}) => !allowed.includes(platform_id),
        );
        deleteBaskets(
          state,
          ended.map(({basket_id}) => basket_id),
        );
      }
    });
  },
});

export const {
  addToBasket,
  removeFromBasket,
  updateQuantity,
  syncFromProxy,
  clearBasket,
  removeSuccessfulBaskets,
  clearAllBaskets,
  takeOverBaskets,
  setBasketTakeaway,
  toggleBasketSelection,
  leaveForLater,
  updateBasketEta,
  forgetBasketEtas,
  setBasketSort,
  setPendingSegmentSelect,
  updateBasketValidation,
  setUnavailableItems,
  removeUnavailableItem,
  clearAllUnavailableItems,
  setPriceChanges,
  applyVendorPriceChanges,
  acknowledgePriceChanges,
  setAlternatives,
  replaceWithAlternative,
  setValidating,
  setPlacingOrders,
  setFetchingAlternatives,
  setLastError,
} = multiCartSlice.actions;
export const multiCartReducer = multiCartSlice.reducer;
