import type {SignedIn} from '@dev-backend/guards';
import {timeOfSlot} from '@dev-backend/orders/slots';
import {vaultIn} from '@dev-backend/payments/vault';
import type {Words} from '@dev-backend/words';
import {now} from '@dev-backend/world';

import {PaymentCode} from '@/constants/payment';

import type {Check} from './checkOrders';
import {CASH_MODES, confirmationFor} from './paymentCheck';
import {hasOurRider, type PricedOrder} from './priceCheckout';
import {verifyReplyOf} from './verifyReply';

const NOT_OFFERED: Words = [
  'This order cannot be paid this way.',
  'لا يمكن دفع هذا الطلب بهذه الطريقة.',
];
const NO_SLOT: Words = ['Please choose a delivery time.', 'يرجى اختيار موعد للتوصيل.'];
const NO_COURIER: Words = ['Please choose a courier.', 'يرجى اختيار شركة الشحن.'];
const NO_RIDER: Words = ['This order takes no such tip.', 'لا يقبل هذا الطلب هذه الإكرامية.'];
const NO_RECIPIENT: Words = ['Please name the recipient’s number.', 'يرجى إدخال رقم المستلم.'];
const LOSES_DISCOUNT: Words = [
  'Your discount does not go with this way of paying.',
  'لا يتوافق خصمك مع طريقة الدفع هذه.',
];

/** Why a checkout's choices are not what the verify reply offers for these orders. */
export function faultOfCheckout(asked: SignedIn, check: Check, orders: PricedOrder[]) {
  const offer = verifyReplyOf(asked, check);
  const {order_payment_mode, token_id, cardToken = ''} = orders[0]?.sent ?? {};
  const mode: PaymentCode = order_payment_mode ?? PaymentCode.NONE;
  const isCash = CASH_MODES.includes(mode);
  const isFree = orders.every(order => order.due === 0);
  const isOffered: Partial<Record<PaymentCode, unknown>> = {
    [PaymentCode.CASH]: isFree || offer.isOnCashOnDelivery,
    [PaymentCode.WALLET]: offer.isOnWalletPayment,
    [PaymentCode.WALLET_PLUS_CASH]: offer.isOnWalletPlusCashPayment,
    [PaymentCode.WALLET_PLUS_CARD]: offer.isOnWalletPlusOnlinePayment,
    [PaymentCode.PAY_LATER]: offer.pay_later,
    [PaymentCode.WALLET_PLUS_PAY_LATER]: offer.isOnWalletPlusPayLaterPayment,
  };
  if (mode in isOffered && !isOffered[mode]) {
    return NOT_OFFERED;
  }
  const cardPrefix = vaultIn(asked.world)[cardToken]?.card_number ?? '';
  if (offer.shouldVerifyPayment && confirmationFor(asked, {mode, cardId: token_id, cardPrefix})) {
    return LOSES_DISCOUNT;
  }
  const faults = orders.flatMap(order => {
    const {sent, tip} = order;
    const needsSlot = Boolean(sent.is_pre_order || offer.isScheduleOrderFourced);
    const hasSlot = timeOfSlot(sent.preorder_date_time) > now(asked.world).getTime();
    return [
      sent.order_payment_mode !== order_payment_mode && NOT_OFFERED,
      sent.itsGift === true && isCash && !isFree && NOT_OFFERED,
      sent.itsGift === true && !sent.Others_Mobile_Number && NO_RECIPIENT,
      needsSlot && !(sent.is_pre_order && hasSlot) && NO_SLOT,
      asked.market !== 1 && order.rate?.paymenMode !== (isCash ? 1 : 2) && NO_COURIER,
      (tip < 0 || (tip > 0 && !hasOurRider(order))) && NO_RIDER,
    ];
  });
  return faults.find(fault => fault !== false);
}
