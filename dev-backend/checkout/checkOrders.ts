import {readText} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {bookOf} from '@dev-backend/town/addresses';
import {FAR_AREA, nearestArea} from '@dev-backend/town/areas';
import type {Words} from '@dev-backend/words';

import {type CheckedOrder, checkOrder} from './checkOrder';
import {applyCode, PROMO_CODES, type PromoCode} from './promoCodes';
import {sentOrders} from './sentOrders';

export type CheckRefusal = {words: Words; show_change_address?: boolean; use_in_wallet?: boolean};

export type Check = {
  /** In the order of the request; one may have a `fault` while the others go on. */
  orders: CheckedOrder[];
  /** The body is that of the legacy cart, with `order_info`. */
  isSingle: boolean;
  code?: PromoCode;
  /** Nothing can go on. */
  refusal?: CheckRefusal;
};

export const EMPTY: Words = ['There is nothing to order.', 'لا يوجد ما يمكن طلبه.'];
export const NO_ADDRESS: Words = [
  'Please choose a delivery address.',
  'يرجى اختيار عنوان التوصيل.',
];
const TOO_FAR: Words = [
  'We do not deliver to this address yet. Please choose another one.',
  'لا نوصّل إلى هذا العنوان بعد. يرجى اختيار عنوان آخر.',
];

function faultOfAddress({world, account, market}: SignedIn, order: CheckedOrder) {
  if (order.isTakeaway || order.isCharity) {
    return undefined;
  }
  const {local, shipping} = bookOf(world, account.id);
  const isChosen = ({id}: {id: number}) => id === order.sent.address_id;
  if (market !== 1) {
    return shipping.some(isChosen) ? undefined : NO_ADDRESS;
  }
  const address = local.find(isChosen);
  if (!address) {
    return NO_ADDRESS;
  }
  return nearestArea(address).id === FAR_AREA ? TOO_FAR : undefined;
}

/** Checks and prices the orders of a body. Verifying and placing both go by it. */
export function checkOrders(asked: SignedIn): Check {
  const isSingle = !Array.isArray(asked.fields.orders);
  const sent = sentOrders(asked.fields);
  // The checkout of one cart offers a later time when the vendor is closed; a shipment has no times.
  const maySchedule = isSingle && asked.market === 1;
  const orders = sent.flatMap(order => checkOrder(asked, order, maySchedule) ?? []);
  const refused = (refusal: CheckRefusal) => ({orders, isSingle, refusal});

  const [first] = orders;
  if (!first || orders.length < sent.length || sent.some(one => one.ProductList.length === 0)) {
    return refused({words: EMPTY});
  }
  const aboutAddress = orders.map(order => faultOfAddress(asked, order)).find(Boolean);
  if (aboutAddress) {
    return refused({words: aboutAddress, show_change_address: true});
  }
  if (isSingle && first.fault) {
    return refused({words: first.fault.words, show_change_address: first.fault.kind === 'zone'});
  }
  const name = readText(asked.fields.voucher_code).toUpperCase();
  const refusal = name ? applyCode(asked, name, orders) : undefined;
  return refusal ? refused(refusal) : {orders, isSingle, code: PROMO_CODES[name]};
}
