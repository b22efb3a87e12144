import {StackActions, useNavigation} from '@react-navigation/native';
import {useEffect, useRef} from 'react';

import {useSnackbar} from '@/components/feedback';
import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import {useGo} from '@/hooks/useGo';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import {RouteNames} from '@/navigation/RouteNames';
import {RIDE_RULES} from '@/payment/hostRules';
import {offerOfRide} from '@/payment/offers';
import {replyOfRide, SESSION_EXPIRED} from '@/payment/rides/rideWire';
import type {PaymentFailure} from '@/payment/types';
import {usePayment} from '@/payment/usePayment';
import type {RideBookingOptions} from '@/records/ride';
import AnalyticService from '@/services/analytics/AnalyticService';
import {isCertainRefusal, wordsOr} from '@/services/api/errors';
import {currencyOf} from '@/store/country/market';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {bookingAPI} from '@/store/rideBooking/rideBookingRequests';
import {
  dropRidePrices,
  resetRideBooking,
  RideStep,
  selectRideBooking,
  selectStep,
} from '@/store/rideBooking/rideBookingSlice';
import {recentRides, ridesHistoryAPI} from '@/store/rideBooking/rideHistoryRequests';
import {selectTripOf} from '@/store/rideTracking/rideTrackingSlice';

import {bookRideBody} from './bookRideBody';
import {useRideLookup} from './useRideLookup';

const screen_name = 'select_payment';
/** What the customer calls off is no failed booking. */
const FAILED_STEPS: PaymentFailure['step'][] = ['vault', 'request'];

type Terms = {
  /** The accepted code; empty without one. */
  code: string;
  /** The ride is being priced anew. */
  isPricing: boolean;
  /** Prices it anew, with the same code. */
  reprice: () => unknown;
};

/** Books the priced ride, and leads to its trip. */
export function useRidePayment(booking: RideBookingOptions, {code, isPricing, reprice}: Terms) {
  const text = useText();
  const notice = useNotice();
  const go = useGo();
  const {openSnackbar} = useSnackbar();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const navigation = useNavigation();
  const currency = useAppSelector(state =>
    currencyOf(state, booking.currency, selectRideBooking(state).rideOption?.currency),
  );
  const {pickUpAddress, dropAddress} = useAppSelector(selectRideBooking);
  const lookup = useRideLookup(booking);
  const isFirstRide = useRef(false);
  const whenGone = useRef<() => void>(undefined);
  useEffect(() => () => whenGone.current?.(), []);

  function endBooking() {
    // Whoever has left may be booking the next ride already.
    if (selectRideBooking(readState()).booking?.fare.id === booking.fare.id) {
      dispatch(resetRideBooking());
      dispatch(selectStep(RideStep.places));
    }
  }

  const eventFields = () => ({
    screen_name,
    fare_id: booking.fare.id,
    ref_trip_id: booking.trip.id,
    vehicle_id: selectRideBooking(readState()).rideOption?.id,
    amount: booking.total_amount,
  });

  return usePayment({
    offer: offerOfRide(booking, booking.total_amount),
    bill: () => ({total: booking.total_amount}),
    currency,
    rules: RIDE_RULES,
    cashLabel: text('CASH_ON_DELIVERY', 'Cash'),
    lookup,
    // All rides share one subject. Whoever goes back for another destination still takes this ride.
    about: [pickUpAddress, dropAddress].map(place => `ride, ${place?.lat}, ${place?.long}`),
    maySend: () => !isPricing,
    async send(paying) {
      AnalyticService.recordEvent('go_trip_booking_submit', null, eventFields());
      const body = bookRideBody(selectRideBooking(readState()), booking, paying, code);
      const {message_en: message, ...reply} = await dispatch(bookingAPI(body)).unwrap();
      isFirstRide.current = reply.first_purchase_rides && reply.payment_status === 'success';
      return replyOfRide({...reply, message}, reply.trip?.id);
    },
    onPaid(id, {isWatched, noteTold, earlier, message, road}) {
      if (isFirstRide.current) {
        AnalyticService.recordEvent('first-purchase-rides', ATTRIBUTION_TOKENS.firstPurchaseRides);
      }
      if (!earlier) {
        AnalyticService.recordEvent('go_trip_booking_success', null, {
          ...eventFields(),
          ...(road !== 'reply' && {tripId: id}),
        });
      }
      if (isWatched) {
        // It still shows while the trip slides in.
        whenGone.current = endBooking;
        navigation.dispatch(StackActions.replace(RouteNames.RIDE_TRACKING, {trip_id: id}));
      } else {
        endBooking();
        if (selectTripOf(readState(), id ?? '')) {
          // They have found it among their trips meanwhile: the next ride need not tell them.
          noteTold();
        }
        openSnackbar({
          position: 'top',
          variant: 'success',
          message: text('ride_booked_meanwhile', 'Your ride is booked'),
          button: {
            label: text('ride_booked_show', 'Show'),
            onPress: () => id && go('RIDE_NAVIGATOR', 'RideTrackingMap', {trip_id: id}),
          },
        });
      }
      void dispatch(ridesHistoryAPI(recentRides()));
      if (isWatched && earlier && message) {
        notice(message);
      }
    },
    onFailed({step, reason}) {
      if (FAILED_STEPS.includes(step) || reason.endsWith('_pay_error')) {
        AnalyticService.recordEvent('go_trip_booking_failed', null, {screen_name});
      }
    },
    tellFailure(message, {code: refusal, httpStatus}) {
      if (refusal === SESSION_EXPIRED) {
        notice(wordsOr(message, text('ride_session_over', 'Session time out')), {
          onOk: () => dispatch(dropRidePrices()),
        });
        return true;
      }
      const isRefused = isCertainRefusal({code: httpStatus});
      if (isRefused) {
        notice(message, {onOk: reprice});
      }
      return isRefused;
    },
  });
}
