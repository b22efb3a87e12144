import {useRef} from 'react';

import {ServiceType} from '@/constants/enumerations';
import {deviceInfo} from '@/device/deviceInfo';
import {resetTo} from '@/hooks/moves';
import {useNotice} from '@/hooks/useNotice';
import {usePresence} from '@/hooks/usePresence';
import type {RootRoute} from '@/navigation/params';
import {useOrderLookup} from '@/payment/orders/useOrderLookup';
import type {PaidBy, Payment, PaymentHost} from '@/payment/types';
import {useShowPaid} from '@/payment/useShowPaid';
import {orderIdOf, orderTotalOf, replyOfOrder} from '@/payment/wire';
import type {Point} from '@/records/common';
import type {PlaceReply} from '@/records/routes/placeOrder';
import type {Id} from '@/records/shape';
import {showRefusedOrder} from '@/screens/checkout/shared/refusedOrderAlert';
import {attempt as run} from '@/services/analytics/attempt';
import {resetFlow} from '@/store/app/appSlice';
import {placeOderForPickAndDropAction} from '@/store/errands/errandRequests';
import {errandSubject} from '@/store/errands/errandSubject';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {coffeeStationMapScreenOr} from '@/store/listing/coffeeStationMap';
import {platformDetailsScreenForPlatformId} from '@/store/listing/platformDetailsScreen';
import {setIsThankYouPageShow} from '@/store/modal/modalSlice';
import {selectErrandPlacing} from '@/store/orderPlacingServices/orderPlacingServicesSlice';
import {
  type ErrandChoices,
  placeErrandRequest,
} from '@/store/orderPlacingServices/placeErrandRequest';
import {type ErrandToPay, PlaceOrderAction} from '@/store/orderPlacingServices/placingRequests';
import {FIRST_ORDERS, getOrdersAction} from '@/store/orders/ordersRequests';
import {selectPlatformId} from '@/store/platform/platformSlice';

import {type ErrandFacts, errandFacts, logFailedPage, logPlaceOrderEvent} from './errandEvents';

type Placing = Pick<PaymentHost, 'lookup' | 'send' | 'onPaid' | 'onFailed' | 'tellFailure'>;
export type Chosen = Omit<ErrandChoices, 'total_amount' | 'Device_id'>;

const placeName = ({latitude, longitude}: Point) => `${latitude}, ${longitude}`;

/** How a payment in doubt knows what it was for. A parcel has no number before it is placed. */
function matterOf(errand: ErrandToPay) {
  if (errand.kind === 'purchase') {
    const {order_id} = errand;
    return {subject: errandSubject(order_id), service_type: ServiceType.BUY_AND_DELIVER, order_id};
  }
  const {pickup_location, dropoff_location} = errand.request;
  const way = `${placeName(pickup_location)} to ${placeName(dropoff_location)}`;
  return {subject: `parcel from ${way}`, service_type: ServiceType.PICK_AND_DROP};
}

/** The place request of an errand, and what follows each of its outcomes. The cart is left alone. */
export function useErrandPlacing(
  errand: ErrandToPay,
  reprice: (told: string) => unknown,
  chosenFor: (payment: Payment) => Chosen,
): Placing {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const isPresent = usePresence();
  const notice = useNotice();
  const showPaid = useShowPaid();
  const lookup = useOrderLookup([], [], matterOf(errand));
  const attempt = useRef<{facts: ErrandFacts; placed?: PlaceReply}>(undefined);

  async function PlaceOrderApiCall(payment: Payment) {
    const Device_id = await deviceInfo.getUniqueId();
    const state = readState();
    const {initaldata} = selectErrandPlacing(state);
    const facts = errandFacts(state, errand, initaldata, payment.provider);
    attempt.current = {facts};
    const total_amount = orderTotalOf(payment);
    const choices = {...chosenFor(payment), total_amount, Device_id};
    const body = placeErrandRequest(state, errand, choices, payment);
    const place = errand.kind === 'parcel' ? placeOderForPickAndDropAction : PlaceOrderAction;
    const placed = await dispatch(place(body)).unwrap();
    attempt.current = {facts, placed};
    return replyOfOrder(placed, payment);
  }

  /** The errand's tracking, over the listing of the vertical that the customer comes from. */
  function showErrand(order_id: Id, firstOrderPlatform?: number) {
    const platform_id = firstOrderPlatform ?? selectPlatformId(readState());
    const screen = platformDetailsScreenForPlatformId(platform_id);
    const listing = coffeeStationMapScreenOr(platform_id, {screen, params: {platform_id}} as const);
    dispatch(setIsThankYouPageShow({isThankYouPageShow: true}));
    resetTo({name: 'Common', params: listing} as RootRoute, {
      name: 'Private',
      params: {screen: 'ServiceTrack', params: {order_id, isFromPlaceOrder: true}},
    });
  }

  function complete(id: string | undefined, by: PaidBy) {
    const {earlier, message} = by;
    const {facts, placed} = attempt.current ?? {};
    const order_id = orderIdOf(id, placed);
    const marks = placed?.order_id === order_id ? placed : {order_id, isFirstOrder: false};
    // Whoever has paid earlier has been counted then.
    if (facts && !earlier) {
      run('Errand events failed:', () => logPlaceOrderEvent(facts, marks));
    }
    if (errand.kind === 'parcel') {
      dispatch(resetFlow());
    }
    void dispatch(getOrdersAction(FIRST_ORDERS));
    showPaid(() => {
      showErrand(order_id, placed?.firstOrderPlatform);
      // Of an earlier payment, or the operator's own when the customer has closed a paid page.
      if (message) {
        notice(message);
      }
    }, by);
  }

  return {
    lookup,
    send: PlaceOrderApiCall,
    onPaid: complete,
    onFailed({step}) {
      if (step === 'closedPage' && attempt.current) {
        logFailedPage(attempt.current.facts);
      }
    },
    tellFailure(message, {step, httpStatus = 0}) {
      if (step !== 'request') {
        return false;
      }
      // The prices or the wallet's balance may have changed.
      const isRefused = httpStatus >= 300 && httpStatus < 500;
      const goOn = () => isRefused && isPresent() && reprice(message);
      showRefusedOrder({status: httpStatus, message}, goOn);
      return true;
    },
  };
}
