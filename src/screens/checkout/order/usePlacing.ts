import {useNavigation} from '@react-navigation/native';
import {useRef} from 'react';

import {deviceInfo} from '@/device/deviceInfo';
import {useNotice} from '@/hooks/useNotice';
import {usePresence} from '@/hooks/usePresence';
import {completeOrder} from '@/screens/checkout/shared/completeOrder';
import {
  logFailedPage,
  logPlacingOrder,
  logRefusedOrder,
} from '@/screens/checkout/shared/events/attemptEvents';
import {type OrderFacts, orderFacts} from '@/screens/checkout/shared/events/orderFacts';
import type {Placed} from '@/screens/checkout/shared/events/placedEvents';
import type {Payment, PaymentHost} from '@/screens/checkout/shared/payment/types';
import {orderTotalOf, replyOfOrder} from '@/screens/checkout/shared/payment/wire';
import {showRefusedOrder} from '@/screens/checkout/shared/refusedOrderAlert';
import {checkInternetError} from '@/services/api/errors';
import {useAppDispatch, useReadState} from '@/store/hooks';
import type {CheckoutOrder} from '@/store/orderPlacing/checkoutOrder';
import {type OrderChoices, placeOrderRequest} from '@/store/orderPlacing/placeOrderRequest';
import {PlaceOrderAction} from '@/store/orderPlacing/placeRequests';
import {updateRecentUsedAddresses} from '@/store/splash/splashSlice';

import {useOrderLookup} from './useOrderLookup';

type Attempt = {
  facts: OrderFacts;
  /** From the reply, which an attempt may never get. */
  placed?: Placed;
  /** Of a rejected request. */
  status?: string;
  /** It may have been paid, and the orders could not be reloaded to find out. */
  isInDoubt?: boolean;
};

export type Chosen = Omit<OrderChoices, 'total_amount' | 'Device_id'>;

/** The place request of both order checkouts, and what follows each of its outcomes. */
export function usePlacing(order: CheckoutOrder, chosenFor: (payment: Payment) => Chosen) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const navigation = useNavigation();
  const notice = useNotice();
  const isPresent = usePresence();
  const findPaidOrder = useOrderLookup();
  const attempt = useRef<Attempt>(undefined);

  async function PlaceOrderApiCall(payment: Payment) {
    const Device_id = await deviceInfo.getUniqueId();
    const state = readState();
    const choices = {...chosenFor(payment), total_amount: orderTotalOf(payment), Device_id};
    const current: Attempt = {facts: orderFacts(state, order, choices.promoCode)};
    attempt.current = current;
    logPlacingOrder(current.facts);
    const request = placeOrderRequest(state, order, choices, payment);
    const sent = dispatch(PlaceOrderAction({...request, timeout: payment.timeout}));
    const result = await sent;
    if (PlaceOrderAction.rejected.match(result)) {
      current.status = result.error.code;
      logRefusedOrder(current.facts, result.error.message);
    }
    const reply = await sent.unwrap();
    current.placed = reply;
    if (state.app.deliveryDetails && !order.isTakeaway) {
      dispatch(updateRecentUsedAddresses([state.app.deliveryDetails]));
    }
    // TODO(treasure): after an order with a `treasure_id`, reload the offers with `getTreasureAction`.
    return replyOfOrder(reply, payment);
  }

  function complete(id: string | undefined, isWatched: boolean) {
    const {facts, placed} = attempt.current ?? {};
    attempt.current = undefined;
    if (facts) {
      dispatch(
        completeOrder(facts, placed ?? {order_id: Number(id), isFirstOrder: false}, isWatched),
      );
    }
  }

  async function reload() {
    const current = attempt.current;
    if (!current) {
      return undefined;
    }
    const sought = {order_id: current.placed?.order_id, vendorId: current.facts.vendorId};
    const found = await findPaidOrder(sought).catch(() => null);
    current.isInDoubt = found === null;
    return found ? {status: 'paid' as const, id: String(found)} : undefined;
  }

  /** False while the last attempt may have become an order: paying again could make a second one. */
  async function ensureNotPlaced() {
    const paid = attempt.current?.isInDoubt ? await reload() : undefined;
    if (paid) {
      complete(paid.id, isPresent());
      return false;
    }
    if (attempt.current?.isInDoubt) {
      notice(checkInternetError());
      return false;
    }
    return true;
  }

  const host: Pick<PaymentHost, 'send' | 'onPaid' | 'reload' | 'onFailed' | 'tellRefusal'> = {
    send: PlaceOrderApiCall,
    onPaid: (id, {isWatched}) => complete(id, isWatched),
    reload,
    onFailed: ({step}) => {
      if (step === 'closedPage' && attempt.current) {
        logFailedPage(attempt.current.facts);
      }
    },
    tellRefusal: message => {
      const status = attempt.current?.status;
      // The hub shows which basket is at fault.
      const leaves = order.source === 'baskets' && Number(status) >= 300 && Number(status) < 500;
      showRefusedOrder({status, message}, () => leaves && isPresent() && navigation.goBack());
    },
  };
  return {host, ensureNotPlaced};
}
