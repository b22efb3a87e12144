import {createSelector, createSlice, isRejected, type PayloadAction} from '@reduxjs/toolkit';

import {type CartProduct, cartProduct} from '@/records/cart';
import {type Choices, choices} from '@/records/productDetails';
import type {
  TamweenCardLogin,
  TamweenConfig,
  TamweenGoods,
  TamweenProduct,
} from '@/records/tamween';
import {signedOut} from '@/store/auth/signedOut';
import {keepUnpaidRations} from '@/store/cart/paidLines';
import {joinStore} from '@/store/partitions';
import {countsStock, currentStock, offerLimit} from '@/utils/productFacts';

import {tamweenConfigAction, tamweenGetProducts} from './tamweenRequests';

export type TamweenState = {
  user: TamweenCardLogin | null;
  /** Whole seconds of the card's login. */
  remaining: number;
  tamweenConfig: TamweenConfig | null;
  vendor: TamweenGoods['vendor'] | null;
  isFetching: boolean;
  products: TamweenProduct[];
  /** In the order in which the products came into the cart. */
  cart: CartProduct[];
  /** For whoever brings the order. The food cart has a note of its own. */
  comment: string;
};

const initialState: TamweenState = {
  user: null,
  remaining: 0,
  tamweenConfig: null,
  vendor: null,
  isFetching: false,
  products: [],
  cart: [],
  comment: '',
};

/** The most units that the card may buy. Back ends tell it as a limit or as a stock, which may have a fraction. */
export const quotaOf = (product: Partial<TamweenProduct>) =>
  Math.min(
    offerLimit(product) ?? Infinity,
    countsStock(product) ? Math.floor(currentStock(product)) : Infinity,
  );

/** The back end has ended the login before its time. Other requests say the same of a ride's price. */
const hasCardEnded = (action: unknown) =>
  isRejected(action) &&
  (action.error as {statusText?: string}).statusText === 'session_expired' &&
  (tamweenGetProducts.rejected.match(action) ||
    (action.meta.arg as {from?: string} | undefined)?.from === 'tamween');

const isFetching = (value: boolean) => (state: TamweenState) => {
  state.isFetching = value;
};

type Added = Pick<TamweenProduct, 'id'> &
  Partial<TamweenProduct> &
  Partial<Choices> & {
    increment?: number;
    fromCart?: boolean;
    /** Milliseconds. */
    added_at?: number;
  };

const tamweenSlice = createSlice({
  name: 'tamween',
  initialState,
  reducers: {
    setTamweenUser(state, {payload}: PayloadAction<TamweenCardLogin | null>) {
      // Quota and goods are the card's: another one starts with its own.
      if (payload?.card_number !== state.user?.card_number) {
        state.cart = [];
        state.comment = '';
        state.products = [];
      }
      state.user = payload;
    },
    setRemainingTime(state, {payload}: PayloadAction<number>) {
      state.remaining = payload;
    },

    /** From the cart the chosen number and options replace the line's, since they started from there. */
    tamweenAddToCart(state, {payload}: PayloadAction<Added>) {
      const {increment = 1, fromCart, ...product} = payload;
      const line = state.cart.find(({id}) => id === product.id);
      const wanted = fromCart && payload.increment ? increment : (line?.quantity ?? 0) + increment;
      const quantity = Math.min(wanted, quotaOf(product));
      if (line) {
        // The choices bring along the line's former number.
        Object.assign(line, fromCart && choices.read(product), {quantity});
      } else if (quantity > 0) {
        const added = cartProduct.read({...product, quantity, added_at: payload.added_at});
        state.cart.push(...(added ? [added] : []));
      }
    },
    tamweenUpdateCart(
      state,
      {payload}: PayloadAction<Pick<TamweenProduct, 'id'> & {decrement?: number}>,
    ) {
      const line = state.cart.find(({id}) => id === payload.id);
      if (line) {
        line.quantity -= payload.decrement ?? 1;
      }
      state.cart = state.cart.filter(({quantity}) => quantity > 0);
    },
    tamweenRemoveFromCart(state, {payload}: PayloadAction<number>) {
      state.cart = state.cart.filter(({id}) => id !== payload);
    },
    tamweenClearCart(state) {
      state.cart = [];
      state.comment = '';
    },
    setTamweenComment(state, {payload}: PayloadAction<string>) {
      state.comment = payload;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(keepUnpaidRations, (state, {payload}) => {
        state.cart = payload;
      })
      .addCase(tamweenConfigAction.pending, isFetching(true))
      .addCase(tamweenConfigAction.rejected, isFetching(false))
      .addCase(tamweenConfigAction.fulfilled, (state, {payload}) => {
        state.tamweenConfig = payload;
        state.isFetching = false;
      })
      .addCase(tamweenGetProducts.pending, isFetching(true))
      .addCase(tamweenGetProducts.rejected, isFetching(false))
      .addCase(tamweenGetProducts.fulfilled, (state, {payload}) => {
        state.isFetching = false;
        // An answer may come after another card has signed in.
        if (payload.token === (state.user?.token ?? '')) {
          state.vendor = payload.vendor ?? null;
          state.products = payload.products;
        }
      })
      .addMatcher(hasCardEnded, state => {
        state.remaining = 0;
      });
  },
});

export const {
  setTamweenUser,
  setRemainingTime,
  tamweenAddToCart,
  tamweenUpdateCart,
  tamweenRemoveFromCart,
  tamweenClearCart,
  setTamweenComment,
} = tamweenSlice.actions;

const selectTamween = joinStore(tamweenSlice);

export const selectTamweenUser = (state: object) => selectTamween(state).user;
export const selectTamweenConfig = (state: object) => selectTamween(state).tamweenConfig;
export const selectTamweenRemaining = (state: object) => selectTamween(state).remaining;
export const selectTamweenIsTimeout = (state: object) => {
  const {user, remaining} = selectTamween(state);
  return user !== null && remaining <= 0;
};
export const selectTamweenProducts = (state: object) => selectTamween(state).products;
export const selectTamweenVendor = (state: object) => selectTamween(state).vendor;
export const selectAllTamweenCart = (state: object) => selectTamween(state).cart;
export const selectTamweenComment = (state: object) => selectTamween(state).comment;
export const selectTamweenCartById = (state: object, id: number | undefined) =>
  selectAllTamweenCart(state).find(line => line.id === id);

/** What one unit costs: the promotion's price where there is one. */
export const tamweenPrice = ({
  product_price = 0,
  promotion_price,
}: Pick<TamweenProduct, 'product_price' | 'promotion_price'>) => promotion_price || product_price;

export const selectTamweenTotal = createSelector([selectAllTamweenCart], lines =>
  lines.reduce((sum, line) => sum + line.quantity * tamweenPrice(line), 0),
);
