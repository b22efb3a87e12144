import {DeliveryType} from '@/constants/enumerations';
import type {CartProduct} from '@/records/cart';
import type {VerifyBody} from '@/records/routes/verify';
import type {Id} from '@/records/shape';
import {getCheckoutItems} from '@/store/cart/getCheckoutItems';
import {selectVendorDetailsOf} from '@/store/cart/openVendor';
import {
  convertLegacyCartToUnifiedBasket,
  selectUnifiedBaskets,
  type UnifiedBasket,
} from '@/store/cart/unifiedCart';
import {marketFields} from '@/store/country/market';
import type {RootState} from '@/store/store';
import {
  selectAllTamweenCart,
  selectTamweenComment,
  selectTamweenVendor,
} from '@/store/tamween/tamweenSlice';

import {createVerifyPayload, verifySetting} from './createVerifyPayload';
import {withAvailableLines} from './unavailableItems';

/** What a checkout is for. It stays as it was verified, whatever happens to the carts meanwhile. */
export type CheckoutOrder = {
  /** "cart": the legacy cart, or the basket that it shows. "baskets": those chosen in the hub. */
  source: 'cart' | 'baskets';
  baskets: UnifiedBasket[];
  /** Of all baskets. The first stands for the checkout where one vendor or vertical is needed. */
  cartLines: CartProduct[];
  isTakeaway: boolean;
  from?: 'tamween';
};

/** The ration card's cart takes the way of the legacy cart, and leaves that one alone. */
function orderOfCard(state: RootState): CheckoutOrder {
  const cartLines = selectAllTamweenCart(state);
  const {id, name_english} = selectTamweenVendor(state) ?? {};
  const vendor = {id, vendor_name: name_english};
  const basket = convertLegacyCartToUnifiedBasket(cartLines, vendor, '', '');
  const baskets = basket ? [basket] : [];
  return {source: 'cart', baskets, cartLines, isTakeaway: false, from: 'tamween'};
}

export function orderOfCart(state: RootState, from?: 'tamween'): CheckoutOrder {
  if (from === 'tamween') {
    return orderOfCard(state);
  }
  const {items, vehicleNumber, takeaway_id} = state.cart;
  const vendor = selectVendorDetailsOf(state, items[0]?.vendor_id) ?? {};
  // The comment is written at checkout, so it is read when the order is sent.
  const basket = convertLegacyCartToUnifiedBasket(items, vendor, '', vehicleNumber);
  return {
    source: 'cart',
    baskets: basket ? [basket] : [],
    cartLines: items,
    isTakeaway: basket !== null && takeaway_id === basket.vendorId,
  };
}

export function orderOfBaskets(state: RootState, baskets: UnifiedBasket[]): CheckoutOrder {
  const cartLines = baskets.flatMap(({system, basketId, items}) => {
    const held = system === 'multi' ? state.multiCart.baskets[basketId]?.items : state.cart.items;
    return items.flatMap(({index}) => held?.[index] ?? []);
  });
  return {source: 'baskets', baskets, cartLines, isTakeaway: false};
}

/** The same carts with the lines that they hold now. */
export function currentOrder(state: RootState, order: CheckoutOrder): CheckoutOrder {
  if (order.source === 'cart') {
    return orderOfCart(state, order.from);
  }
  const held = selectUnifiedBaskets(state);
  const baskets = order.baskets.flatMap(
    ({basketId}) => held.find(basket => basket.basketId === basketId) ?? [],
  );
  return orderOfBaskets(state, withAvailableLines(baskets, state.multiCart.unavailable_items));
}

export const deliveryTypeOf = ({isTakeaway}: CheckoutOrder) =>
  isTakeaway ? DeliveryType.TAKE_AWAY : DeliveryType.DELIVERY;

/** What the customer has written for whoever brings the order. */
export const commentOf = (state: RootState, {from}: Pick<CheckoutOrder, 'from'>) =>
  from === 'tamween' ? selectTamweenComment(state) : state.cart.cartComments;

/** Written at the basket's own checkout, for this vendor alone. The legacy cart's is `commentOf`. */
export const basketNoteOf = ({system, comments}: UnifiedBasket) =>
  system === 'multi' ? comments : '';

/** The cart's gate verifies with the treasure of the first line; any of the baskets may have one. */
export const treasureOf = ({source, cartLines}: CheckoutOrder) =>
  (source === 'cart' ? cartLines[0] : cartLines.find(line => line.treasureId))?.treasureId || null;

export const isReorder = ({cart}: RootState, {baskets}: CheckoutOrder) =>
  cart.reorder_vendor_id === baskets[0]?.vendorId;

export type VerifyTerms = {
  voucher_code: string;
  treasure_id: Id | null;
  /** Of each order that has a rider of ours. */
  tip_amount: number;
  Device_id: string;
};

/** The body with which a checkout verifies its order again. */
export function checkoutVerifyBody(
  state: RootState,
  order: CheckoutOrder,
  {tip_amount, ...terms}: VerifyTerms,
): VerifyBody & {from?: 'tamween'} {
  const {baskets, from} = order;
  const common = {
    ...terms,
    is_reorder: isReorder(state, order),
    utmParams: state.services.utmParams,
    from,
  };
  if (order.source === 'baskets') {
    return {
      ...createVerifyPayload({baskets, tip_amount, ...verifySetting(state)}),
      ...marketFields(state, 'record'),
      vendor_id: baskets[0]?.vendorId ?? '',
      charityProducts: null,
      ...common,
    };
  }
  const body = getCheckoutItems({...state, cart: {...state.cart, items: order.cartLines}});
  const order_info = {...body?.order_info, tip_amount, delivery_type: deliveryTypeOf(order)};
  return {...body, order_info, ...common};
}
