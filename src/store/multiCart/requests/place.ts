// No screen uses these requests: baskets are verified and placed through `store/orderPlacing`.
import {twoDecimals} from '@/i18n/money';
import type {CartBasket} from '@/records/cart';
import type {ReplyOf} from '@/records/route';
import {goOrdersAdd} from '@/records/routes/baskets';
import {ask} from '@/services/api/ask';
import {replyText} from '@/services/api/replyText';
import {sumOf} from '@/store/cart/lines';
import {createRequestAction} from '@/store/createRequestAction';
import {isRidir} from '@/store/multiCart/baskets';
import {
  removeSuccessfulBaskets,
  setLastError,
  setPlacingOrders,
} from '@/store/multiCart/multiCartSlice';
import {selectSelectedBaskets} from '@/store/multiCart/selectors';

import {bodyFields, formatBasketForPlaceOrder, getCommonApiData, mergeStarsBaskets} from './bodies';
import {keepFailure} from './failure';

const CASH = 1;

/** This request's own codes. The checkouts read 4 to 7 otherwise, which is why no screen sends it. */
const PAYMENT_MODES: Record<string, number> = {
  cod: CASH,
  card: 2,
  wallet: 3,
  apple_pay: 4,
  google_pay: 5,
  wallet_plus_cod: 6,
  wallet_plus_card: 7,
};

type Placing = {
  basketIds?: string[];
  method: string;
  applePayToken?: string;
  googlePayToken?: string;
};

type Placed =
  | {basketId: string; status: 'success'; orderId?: number}
  | {basketId: string; status: 'failed'; error: string; errorCode?: string | number | boolean};

const REFUSED = 'Order placement failed';

function outcomeOf(
  basket: CartBasket,
  sent: CartBasket[],
  reply: ReplyOf<typeof goOrdersAdd>,
): Placed {
  const basketId = basket.basket_id;
  // The one Ridir order is named after the first of its vendors.
  const {vendor_id} = (isRidir(basket) && sent.find(isRidir)) || basket;
  const own = reply.orders?.find(order => order.vendor_id === vendor_id);
  if (reply.status !== 200 && !reply.success) {
    return {basketId, status: 'failed', error: replyText(reply, REFUSED), errorCode: reply.status};
  }
  return own?.success === false
    ? {basketId, status: 'failed', error: replyText(own, REFUSED)}
    : {basketId, status: 'success', orderId: own?.order_id};
}

/** Places these baskets, else the selected ones. A refusal fulfils; only placed baskets leave the cart. */
export const placeMultipleOrders = createRequestAction(
  'multiCart/placeMultipleOrders',
  async ({basketIds, method, applePayToken, googlePayToken}: Placing, {dispatch, getState}) => {
    dispatch(setPlacingOrders(true));
    dispatch(setLastError(undefined));
    try {
      const state = getState();
      const sent = basketIds?.length
        ? basketIds.flatMap(id => state.multiCart.baskets[id] ?? [])
        : selectSelectedBaskets(state);
      if (sent.length === 0) {
        throw new Error('No baskets to checkout');
      }
      const common = await getCommonApiData(state);
      const mode = PAYMENT_MODES[method] ?? CASH;
      const reply = await ask(goOrdersAdd, {
        ...bodyFields(state, sent, common),
        orders: mergeStarsBaskets(sent).map(one => formatBasketForPlaceOrder(one, common, mode)),
        applePaymentToken: applePayToken ?? '',
        googlePaymentToken: googlePayToken ?? '',
        express_delivery: false,
        express_delivery_charge: 0,
        total_amount: twoDecimals(sumOf(sent, basket => basket.total)),
        cpc_id: null,
        utmParams: null,
        useOld: false,
      }).catch(keepFailure(dispatch, 'Failed to place orders'));

      const orders = sent.map(basket => outcomeOf(basket, sent, reply));
      const placed = orders.filter(order => order.status === 'success');
      const failed = orders.filter(order => order.status === 'failed');
      dispatch(removeSuccessfulBaskets(placed.map(order => order.basketId)));
      dispatch(setLastError(failed[0]?.error));
      return {
        success: failed.length === 0,
        orders,
        failedCount: failed.length,
        successCount: placed.length,
        partialSuccess: failed.length > 0 && placed.length > 0,
      };
    } finally {
      dispatch(setPlacingOrders(false));
    }
  },
);
