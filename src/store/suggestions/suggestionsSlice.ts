import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {
  AlternativeItem,
  MissingProduct,
  OrderSuggestions,
  VerifiedSuggestions,
} from '@/records/alternatives';
import type {ChosenAlternative} from '@/records/routes/alternatives';
import type {Id} from '@/records/shape';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';
import type {AppDispatch, RootState} from '@/store/store';

import {getSuggestionsAPI, verifySuggestionsAPI} from './suggestionsRequests';

/** One visit of the alternatives screen. */
export type SuggestionsState = {
  /** The order that all of this is about. */
  order_id: Id | null;
  orderSuggestions: OrderSuggestions | null;
  /** The missing items, one page each. */
  suggestions: MissingProduct[] | null;
  /** At most one replacement for each missing item. */
  addedItems: ChosenAlternative[];
  /** Dropped without a replacement. */
  removedItems: MissingProduct[];
  verifySuggestion: VerifiedSuggestions | null;
  currentIndex: number;
  /** The last item has been answered: the choices are being verified or confirmed. */
  callVerify: boolean;
};

const initialState: SuggestionsState = {
  order_id: null,
  orderSuggestions: null,
  suggestions: null,
  addedItems: [],
  removedItems: [],
  verifySuggestion: null,
  currentIndex: 0,
  callVerify: false,
};

type Item = Pick<AlternativeItem, 'product_id' | 'reference_id'>;

/** A back end may write one line's id as a number here and as a text there. */
const isSameLine = (one: Item, other: Item) =>
  String(one.reference_id) === String(other.reference_id);

export const itemsEqual = (one: Item | undefined, other: Item | undefined) =>
  one !== undefined &&
  other !== undefined &&
  one.product_id === other.product_id &&
  isSameLine(one, other);

/** By the order's line where both name it: two missing items may be offered the same product. */
export const replaces = (alternative: Item, missing: MissingProduct) =>
  alternative.reference_id !== undefined && missing.reference_id !== undefined
    ? isSameLine(alternative, missing)
    : itemsEqual(alternative, missing) ||
      missing.suggested_products.some(({product_id}) => product_id === alternative.product_id);

/** Tells, without an order's line, the earlier choice of a customer who answers an item again. */
function isOnlyForShownItem({suggestions, currentIndex}: SuggestionsState, alternative: Item) {
  const offeredFor = suggestions?.filter(missing => replaces(alternative, missing)) ?? [];
  return offeredFor.length === 1 && offeredFor[0] === suggestions?.[currentIndex];
}

const idsOf = (missing: MissingProduct[] | null) =>
  missing?.map(({product_id, reference_id}) => `${product_id}/${reference_id}`).join();

const suggestionsSlice = createSlice({
  name: 'suggestions',
  initialState,
  reducers: {
    resetAlternativeProductsStateAction: () => initialState,
    addAlternativeItem(state, {payload}: PayloadAction<AlternativeItem>) {
      state.addedItems = state.addedItems.filter(item =>
        payload.reference_id === undefined
          ? !isOnlyForShownItem(state, item)
          : !isSameLine(item, payload),
      );
      if (!state.addedItems.some(item => itemsEqual(item, payload))) {
        state.addedItems.push({...payload, quantity: 1, Quantity: 1});
      }
      state.removedItems = state.removedItems.filter(missing => !replaces(payload, missing));
    },
    addRemovedItem(state, {payload}: PayloadAction<MissingProduct>) {
      if (!state.removedItems.some(item => itemsEqual(item, payload))) {
        state.removedItems.push(payload);
        state.addedItems = state.addedItems.filter(item => !replaces(item, payload));
      }
    },
    updateIndex(state, {payload}: PayloadAction<number>) {
      state.currentIndex = payload;
    },
    callVerifyApi(state, {payload}: PayloadAction<boolean>) {
      state.callVerify = payload;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getSuggestionsAPI.pending, (state, {meta: {arg}}) =>
        state.order_id === arg.order_id ? state : {...initialState, order_id: arg.order_id},
      )
      .addCase(getSuggestionsAPI.fulfilled, (state, {payload: {data}}) => {
        // The shop may have found an item again: then the choices begin anew.
        if (idsOf(state.suggestions) !== idsOf(data.suggestions)) {
          Object.assign(state, {...initialState, order_id: state.order_id});
        }
        // It may also have run out of a replacement: then the customer answers from the first item on.
        const offers = data.suggestions.flatMap(missing => missing.suggested_products);
        const offered = state.addedItems.filter(item => offers.some(one => itemsEqual(one, item)));
        if (offered.length < state.addedItems.length) {
          Object.assign(state, {addedItems: offered, currentIndex: 0, callVerify: false});
        }
        state.orderSuggestions = data;
        state.suggestions = data.suggestions;
      })
      .addCase(verifySuggestionsAPI.fulfilled, (state, {payload}) => {
        state.verifySuggestion = payload.data;
      });
  },
});

export const {
  addAlternativeItem,
  addRemovedItem,
  callVerifyApi,
  resetAlternativeProductsStateAction,
  updateIndex,
} = suggestionsSlice.actions;

export const selectSuggestions = joinStore(suggestionsSlice);

/** Never more than there are items to show. */
export function selectMissingCount(state: object) {
  const {orderSuggestions, suggestions} = selectSuggestions(state);
  return Math.min(orderSuggestions?.numSuggestions ?? Infinity, suggestions?.length ?? 0);
}

/** After an answer: to the next missing item, or after the last to the verification. */
export const moveOn = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const next = selectSuggestions(getState()).currentIndex + 1;
  dispatch(next < selectMissingCount(getState()) ? updateIndex(next) : callVerifyApi(true));
};
