// No screen uses these requests: baskets are verified and placed through `store/orderPlacing`.
import type {BasketPriceChange, CartBasket, UnavailableItem} from '@/records/cart';
import {goOrdersVerify} from '@/records/routes/baskets';
import type {VerifiedOrder} from '@/records/verify';
import {ask} from '@/services/api/ask';
import {createRequestAction} from '@/store/createRequestAction';
import {
  setLastError,
  setPriceChanges,
  setUnavailableItems,
  setValidating,
  updateBasketEta,
  updateBasketValidation,
} from '@/store/multiCart/multiCartSlice';
import {selectBasketById, selectSelectedBaskets} from '@/store/multiCart/selectors';
import {determineVendorReason} from '@/store/orderPlacing/unavailableItems';
import {etaLabelOf, priceUpdatesOf} from '@/store/orderPlacing/verify';
import type {AppDispatch, RootState} from '@/store/store';

import {
  basketsOfOrder,
  bodyFields,
  formatBasketForVerify,
  getCommonApiData,
  mergeStarsBaskets,
} from './bodies';
import {keepFailure, NO_BASKET} from './failure';

async function verify(dispatch: AppDispatch, state: RootState, baskets: CartBasket[]) {
  const common = await getCommonApiData(state);
  return ask(goOrdersVerify, {
    ...bodyFields(state, baskets, common),
    orders: mergeStarsBaskets(baskets).map(basket => formatBasketForVerify(basket, common)),
    latitude: common.latitude,
    longitude: common.longitude,
    utmParams: {},
  }).catch(keepFailure(dispatch, 'Validation failed'));
}

const hasSucceeded = ({success, status}: VerifiedOrder) =>
  success === true || status === 200 || status === 'success';

const errorsOf = ({errors, error}: VerifiedOrder) =>
  errors ?? (error?.message_en ? [error.message_en] : []);

/** In each basket, the first line of the product. */
const linesOf = (baskets: CartBasket[], productId: number) =>
  baskets.flatMap(({basket_id, items}) => {
    const line = items.find(({product_id}) => product_id === productId);
    return line ? [{basket_id, line}] : [];
  });

const priceChangesOf = (result: VerifiedOrder, baskets: CartBasket[]): BasketPriceChange[] =>
  priceUpdatesOf(result).flatMap(({product_id, new_price}) =>
    linesOf(baskets, product_id)
      .filter(({line}) => line.product_price !== new_price)
      .slice(0, 1)
      .map(({basket_id, line}) => ({
        basket_id,
        product_id,
        product_name: line.name,
        product_image: line.product_img,
        old_price: line.product_price,
        new_price,
        difference: new_price - line.product_price,
        acknowledged: false,
      })),
  );

function unavailableOf(result: VerifiedOrder, baskets: CartBasket[]): UnavailableItem[] {
  const {unavailable_products, product_details, message_en, message_ar} = result.error ?? result;
  const lost = unavailable_products.length > 0 ? unavailable_products : product_details;
  const told = {
    message: message_en,
    message_ar,
    has_alternatives: false,
    alternatives_loaded: false,
  };
  if (lost.length === 0) {
    const reason = determineVendorReason(message_en);
    return baskets.flatMap(({basket_id, items}) =>
      items.map(product => ({...told, basket_id, product, reason})),
    );
  }
  return lost.flatMap(one =>
    linesOf(baskets, one.product_id)
      .slice(0, 1)
      .map(({basket_id, line}) => ({
        ...told,
        basket_id,
        product: line,
        reason: one.reason || 'out_of_stock',
        message: one.message_en ?? message_en,
        message_ar: one.message_ar ?? message_ar,
      })),
  );
}

/** Writes each result to the baskets that its order stands for, and collects what it has found. */
function applyResults(dispatch: AppDispatch, results: VerifiedOrder[], sent: CartBasket[]) {
  const merged = mergeStarsBaskets(sent);
  const accepted = new Set<CartBasket>();
  const unavailableItems: UnavailableItem[] = [];
  const priceChanges: BasketPriceChange[] = [];
  results.forEach((result, index) => {
    const order = merged.find(({vendor_id}) => vendor_id === result.vendor_id) ?? merged[index];
    if (!order) {
      return;
    }
    const baskets = basketsOfOrder(order, sent);
    const isValid = hasSucceeded(result);
    const eta_label = isValid && etaLabelOf(result);
    for (const {basket_id} of baskets) {
      const status = isValid ? 'valid' : 'invalid';
      dispatch(updateBasketValidation({basket_id, status, errors: errorsOf(result)}));
      if (eta_label) {
        dispatch(updateBasketEta({basket_id, eta_label}));
      }
    }
    if (isValid) {
      accepted.add(order);
      priceChanges.push(...priceChangesOf(result, baskets));
    } else {
      unavailableItems.push(...unavailableOf(result, baskets));
    }
  });
  const isValid = accepted.size === merged.length && priceChanges.length === 0;
  return {isValid, unavailableItems, priceChanges};
}

/** Valid when every selected basket is accepted at its price; with none selected nothing is sent. */
export const validateAllBaskets = createRequestAction(
  'multiCart/validateAllBaskets',
  async (_: void, {dispatch, getState}) => {
    dispatch(setValidating(true));
    dispatch(setLastError(undefined));
    try {
      const sent = selectSelectedBaskets(getState());
      if (sent.length === 0) {
        return {isValid: true, baskets: [], unavailableItems: [], priceChanges: []};
      }
      const reply = await verify(dispatch, getState(), sent);
      const found = applyResults(dispatch, reply.orders ?? reply.results ?? [], sent);
      dispatch(setUnavailableItems(found.unavailableItems));
      dispatch(setPriceChanges(found.priceChanges));
      const baskets = sent.map(({basket_id}) => {
        const basket = selectBasketById(basket_id)(getState());
        const status = basket?.validation_status ?? 'pending';
        return {basketId: basket_id, status, errors: basket?.validation_errors ?? []};
      });
      return {...found, baskets};
    } finally {
      dispatch(setValidating(false));
    }
  },
);

export const validateSingleBasket = createRequestAction(
  'multiCart/validateSingleBasket',
  async (basketId: string, {dispatch, getState}) => {
    dispatch(setValidating(true));
    try {
      const basket = selectBasketById(basketId)(getState());
      if (!basket) {
        throw new Error(NO_BASKET);
      }
      const {results, orders} = await verify(dispatch, getState(), [basket]);
      const result = (results ?? orders)?.find(({vendor_id}) => vendor_id === basket.vendor_id);
      const isValid = result?.status === 200 || result?.status === 'success';
      const errors = result?.errors ?? [];
      const status = isValid ? 'valid' : 'invalid';
      dispatch(updateBasketValidation({basket_id: basketId, status, errors}));
      return {basketId, isValid, errors};
    } finally {
      dispatch(setValidating(false));
    }
  },
);
