import {useNavigation} from '@react-navigation/native';
import {useRef} from 'react';

import {deviceInfo} from '@/device/deviceInfo';
import {useNotice} from '@/hooks/useNotice';
import {usePresence} from '@/hooks/usePresence';
import {linesIn} from '@/payment/orders/findOrder';
import {useOrderLookup} from '@/payment/orders/useOrderLookup';
import type {PaidBy, Payment, PaymentHost} from '@/payment/types';
import {useShowPaid} from '@/payment/useShowPaid';
import {orderIdOf, orderTotalOf, replyOfOrder} from '@/payment/wire';
import type {Id} from '@/records/shape';
import {showRefusedOrder} from '@/screens/checkout/shared/refusedOrderAlert';
import {paidLinesOf, removePaidLines} from '@/store/cart/paidLines';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {mergeStarsVendors} from '@/store/orderPlacing/createVerifyPayload';
import {type OrderChoices, placeOrderRequest} from '@/store/orderPlacing/placeOrderRequest';
import {PlaceOrderAction} from '@/store/orderPlacing/placeRequests';
import {updateRecentUsedAddresses} from '@/store/splash/splashSlice';
import {getTreasureAction} from '@/store/treasure/treasureRequests';

import {completeOrder, handleOnSuccess} from './completeOrder';
import {logFailedPage, logPlacingOrder, logRefusedOrder} from './events/attemptEvents';
import {type OrderFacts, orderFacts} from './events/orderFacts';
import type {Placed} from './events/placedEvents';
import type {VerifiedCheckout} from './useCheckoutOrder';

type Placing = Pick<PaymentHost, 'lookup' | 'send' | 'onPaid' | 'onFailed' | 'tellFailure'>;

/** This screen's last place request. */
type Attempt = {
  facts: OrderFacts;
  /** From the reply, which an attempt may never get. */
  placed?: Placed;
};

export type Chosen = Omit<OrderChoices, 'total_amount' | 'Device_id'>;

/** The place request of both order checkouts, and what follows each of its outcomes. */
export function usePlacing(
  {order, promo, reprice}: VerifiedCheckout,
  chosenFor: (payment: Payment) => Chosen,
) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const navigation = useNavigation();
  const isPresent = usePresence();
  const notice = useNotice();
  const vendorIds = mergeStarsVendors(order.baskets).map(({vendorId}) => vendorId);
  const lookup = useOrderLookup(order.cartLines, vendorIds);
  const attempt = useRef<Attempt>(undefined);
  const showPaid = useShowPaid();

  async function PlaceOrderApiCall(payment: Payment) {
    const Device_id = await deviceInfo.getUniqueId();
    const state = readState();
    const choices = {...chosenFor(payment), total_amount: orderTotalOf(payment), Device_id};
    const current: Attempt = {facts: orderFacts(state, order, choices.promoCode)};
    attempt.current = current;
    logPlacingOrder(current.facts);
    const request = placeOrderRequest(state, order, choices, payment);
    const sent = dispatch(PlaceOrderAction(request));
    const result = await sent;
    if (PlaceOrderAction.rejected.match(result)) {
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

  function takeOutOfCarts(order_id: Id, {isWatched, earlier}: PaidBy) {
    const paid = earlier && linesIn(earlier);
    const isOther = JSON.stringify(paid) !== JSON.stringify(paidLinesOf(order.cartLines));
    if (paid && (isOther || earlier.paidAt !== undefined)) {
      // Either this checkout has no facts for the order's events, or they have been told.
      dispatch(removePaidLines(paid));
      return;
    }
    const {facts = orderFacts(readState(), order, promo.appliedPromoCode), placed} =
      attempt.current ?? {};
    const marks = placed?.order_id === order_id ? placed : {order_id, isFirstOrder: false};
    dispatch(completeOrder(facts, marks, isWatched));
  }

  function complete(id: string | undefined, by: PaidBy) {
    const {message} = by;
    const order_id = orderIdOf(id, attempt.current?.placed);
    takeOutOfCarts(order_id, by);
    showPaid(() => {
      dispatch(handleOnSuccess(order_id, order.from));
      // Of an earlier payment, or the operator's own when the customer has closed a paid page.
      if (message) {
        notice(message);
      }
    }, by);
  }

  const host: Placing = {
    lookup,
    send: PlaceOrderApiCall,
    onPaid: complete,
    onFailed: ({step}) => {
      if (step === 'closedPage' && attempt.current) {
        logFailedPage(attempt.current.facts);
      }
    },
    tellFailure(message, {step, code, httpStatus = 0}) {
      if (step === 'vault' && order.source === 'cart') {
        notice(message);
        return true;
      }
      // When a ration card's login has ended, the words are enough: the next press asks for a new code.
      if (step !== 'request' || (order.from === 'tamween' && code === 'session_expired')) {
        return false;
      }
      const isRefused = httpStatus >= 300 && httpStatus < 500;
      async function goOn() {
        // Prices, the wallet's balance or the code may have changed.
        const mayHelp = order.source === 'cart' || Boolean(promo.appliedPromoCode);
        const refusal = mayHelp ? await reprice(message) : undefined;
        const isInCart = refusal !== undefined && !refusal.isAboutAddress;
        // The hub shows which basket is at fault, and the cart which line.
        if ((order.source === 'baskets' || isInCart) && isPresent()) {
          navigation.goBack();
        }
      }
      showRefusedOrder(
        {status: httpStatus, message},
        () => isRefused && isPresent() && void goOn(),
      );
      return true;
    },
  };
  return host;
}
