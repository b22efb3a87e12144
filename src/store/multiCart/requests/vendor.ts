// No screen uses these requests: baskets are verified and placed through `store/orderPlacing`.
import type {AlternativeProduct, CartBasket} from '@/records/cart';
import {type Candidate, goOrderSuggestions, goVendorsDetail} from '@/records/routes/baskets';
import {ask} from '@/services/api/ask';
import {isCancelled} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {createRequestAction} from '@/store/createRequestAction';
import {setAlternatives, setFetchingAlternatives} from '@/store/multiCart/multiCartSlice';
import {selectBasketById} from '@/store/multiCart/selectors';

import {NO_BASKET} from './failure';

const logFailure = (request: string) => (error: unknown) => {
  if (__DEV__ && !isCancelled(error)) {
    console.warn(`[multiCart] ${request} failed:`, replyText(error, ''));
  }
  throw error;
};

function alternativeOf(one: Candidate, basket: CartBasket): AlternativeProduct[] {
  const id = one.id || one.product_id;
  if (!id || one.is_available === false) {
    return [];
  }
  return [
    {
      id,
      name: one.name || one.name_english || '',
      name_ar: one.name_ar || one.name_arabic,
      product_img: one.image || one.product_img || one.product_image,
      price: one.price || one.product_price || 0,
      vendor_id: one.vendor_id ?? basket.vendor_id,
      vendor_name: one.vendor_name ?? basket.vendor_info.vendor_name,
      similarity_score: one.similarity_score,
      is_available: true,
      stock_quantity: one.stock_quantity ?? one.quantity,
      has_promotion: one.has_promotion ?? false,
      promotion_price: one.promotion_price,
      category_id: one.category_id,
      use_stock_system: one.use_stock_system ?? true,
    },
  ];
}

/** What the vendor offers in place of one product of his basket. */
export const fetchAlternatives = createRequestAction(
  'multiCart/fetchAlternatives',
  async (wanted: {basketId: string; productId: number}, {dispatch, getState, signal}) => {
    dispatch(setFetchingAlternatives(true));
    try {
      const basket = selectBasketById(wanted.basketId)(getState());
      const line = basket?.items.find(({product_id}) => product_id === wanted.productId);
      if (!basket || !line) {
        throw new Error(basket ? 'Product not found in basket' : NO_BASKET);
      }
      const {vendor_id, platform_id} = basket;
      const {product_id, category_id} = line;
      const body = {vendor_id, product_id, platform_id, category_id};
      const reply = await ask(goOrderSuggestions, body, {signal}).catch(
        logFailure('fetchAlternatives'),
      );
      const candidates = reply.suggestions ?? reply.products ?? reply.data ?? [];
      const alternatives = candidates.flatMap(one => alternativeOf(one, basket));
      dispatch(setAlternatives({product_id, alternatives}));
      return alternatives;
    } finally {
      dispatch(setFetchingAlternatives(false));
    }
  },
);

/** Asks for the basket's vendor. The reply changes nothing. */
export const refreshBasketVendorData = createRequestAction(
  'multiCart/refreshBasketVendorData',
  async (basketId: string, {getState, signal}) => {
    const basket = selectBasketById(basketId)(getState());
    if (!basket) {
      throw new Error(NO_BASKET);
    }
    await ask(goVendorsDetail, {vendor_id: basket.vendor_id}, {signal}).catch(
      logFailure('refreshBasketVendorData'),
    );
  },
);
