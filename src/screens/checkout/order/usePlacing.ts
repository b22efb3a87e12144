import {useNavigation} from '@react-navigation/native';
import {useEffect, useRef, useState} from 'react';

import {deviceInfo} from '@/device/deviceInfo';
import {usePresence} from '@/hooks/usePresence';
import {completeOrder, handleOnSuccess} from '@/screens/checkout/shared/completeOrder';
import {
  logFailedPage,
  logPlacingOrder,
  logRefusedOrder,
} from '@/screens/checkout/shared/events/attemptEvents';
import {orderFacts} from '@/screens/checkout/shared/events/orderFacts';
import type {Payment, PaymentHost} from '@/screens/checkout/shared/payment/types';
import {orderTotalOf, replyOfOrder} from '@/screens/checkout/shared/payment/wire';
import {showRefusedOrder} from '@/screens/checkout/shared/refusedOrderAlert';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {type OrderChoices, placeOrderRequest} from '@/store/orderPlacing/placeOrderRequest';
import {PlaceOrderAction} from '@/store/orderPlacing/placeRequests';
import {updateRecentUsedAddresses} from '@/store/splash/splashSlice';
import {getTreasureAction} from '@/store/treasure/treasureRequests';

import {type Attempt, markSettled, markUnsettled, unsettledAttemptFor} from './unsettledAttempt';
import type {VerifiedCheckout} from './useCheckoutOrder';
import {useOrderLookup} from './useOrderLookup';

type Placing = Pick<
  PaymentHost,
  'send' | 'onPaid' | 'reload' | 'startsInDoubt' | 'onFailed' | 'tellRefusal'
>;

export type Chosen = Omit<OrderChoices, 'total_amount' | 'Device_id'>;

/** The place request of both order checkouts, and what follows each of its outcomes. */
export function usePlacing(
  {order, reprice}: VerifiedCheckout,
  chosenFor: (payment: Payment) => Chosen,
) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const navigation = useNavigation();
  const isPresent = usePresence();
  const findPaidOrder = useOrderLookup();
  const [inherited] = useState(() => unsettledAttemptFor(order));
  const attempt = useRef(inherited);
  // An order may be paid while another page lies over its checkout. Coming back then leads to the order.
  const showOrder = useRef<() => void>(undefined);
  useEffect(() => navigation.addListener('focus', () => showOrder.current?.()), [navigation]);

  async function PlaceOrderApiCall(payment: Payment) {
    const Device_id = await deviceInfo.getUniqueId();
    const state = readState();
    const choices = {...chosenFor(payment), total_amount: orderTotalOf(payment), Device_id};
    const current: Attempt = {
      facts: orderFacts(state, order, choices.promoCode),
      findPaid: () =>
        findPaidOrder({order_id: current.placed?.order_id, vendorId: current.facts.vendorId}),
      isUnderWay: true,
    };
    attempt.current = current;
    markUnsettled(current);
    logPlacingOrder(current.facts);
    const request = placeOrderRequest(state, order, choices, payment);
    const sent = dispatch(PlaceOrderAction({...request, timeout: payment.timeout}));
    const result = await sent;
    current.isUnderWay = false;
    markSettled(current);
    if (PlaceOrderAction.rejected.match(result)) {
      current.status = result.error.code;
      logRefusedOrder(current.facts, result.error.message);
    }
    const reply = await sent.unwrap();
    current.placed = reply;
    if (state.app.deliveryDetails && !order.isTakeaway) {
      dispatch(updateRecentUsedAddresses([state.app.deliveryDetails]));
    }
    if (choices.treasure_id) {
      void dispatch(getTreasureAction());
    }
    return replyOfOrder(reply, payment);
  }

  function complete(id: string | undefined, isWatched: boolean) {
    const current = attempt.current;
    if (!current) {
      return;
    }
    const {facts, placed = {order_id: Number(id), isFirstOrder: false}} = current;
    markSettled(current);
    // The checkout that has sent an inherited attempt may have completed it.
    if (!current.isCompleted) {
      current.isCompleted = true;
      dispatch(completeOrder(facts, placed, isWatched));
    }
    const show = () => dispatch(handleOnSuccess(placed.order_id, facts.from));
    if (isWatched) {
      show();
    } else {
      showOrder.current = show;
    }
  }

  async function reload() {
    const current = attempt.current;
    if (!current) {
      return undefined;
    }
    if (current.isUnderWay) {
      throw new Error('The order is still being placed.');
    }
    if (current !== inherited) {
      markUnsettled(current);
    }
    const found = await current.findPaid();
    return found ? {status: 'paid' as const, id: String(found)} : undefined;
  }

  const host: Placing = {
    send: PlaceOrderApiCall,
    onPaid: (id, {isWatched}) => complete(id, isWatched),
    reload,
    startsInDoubt: inherited !== undefined,
    onFailed: ({step}) => {
      if (step === 'closedPage' && attempt.current) {
        logFailedPage(attempt.current.facts);
      }
    },
    tellRefusal: message => {
      const status = attempt.current?.status;
      const isRefused = Number(status) >= 300 && Number(status) < 500;
      // The hub shows which basket is at fault. A cart's prices or the wallet's balance may have changed.
      const goOn = order.source === 'baskets' ? () => navigation.goBack() : reprice;
      showRefusedOrder({status, message}, () => isRefused && isPresent() && goOn());
    },
  };
  return host;
}
