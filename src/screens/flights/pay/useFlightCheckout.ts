import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {useRef, useState} from 'react';

import {randomUuid} from '@/device/crypto/uuid';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import type {HospitalityParams} from '@/navigation/verticalParams';
import {FLIGHT_RULES} from '@/payment/hostRules';
import {offerOfBooking} from '@/payment/offers';
import {Means, type PaymentFailure} from '@/payment/types';
import {usePayment} from '@/payment/usePayment';
import {useShowPaid} from '@/payment/useShowPaid';
import type {FlightContact, FlightOffer, FlightPayment} from '@/records/flight';
import {eventsOf} from '@/screens/flights/pieces/flightEvent';
import {currencyOf} from '@/store/country/market';
import {bookFlightAction} from '@/store/flights/flightRequests';
import {
  clearFlightBookings,
  clearUnavailableFlightSelection,
  resetBookingFlow,
  selectFlightsState,
} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import type {RootState} from '@/store/store';

import {refusalOfFlight, replyOfFlight} from './bookingReply';
import {flightBookingBody} from './flightBookingBody';
import {paymentEvents} from './paymentEvents';
import {useExtrasEdit} from './useExtrasEdit';
import {useFlightLookup} from './useFlightLookup';

export type PricedFlight = {
  contactDetails: FlightContact;
  selectedFlight: FlightOffer | null;
  paymentData: FlightPayment;
};

/** What the booking request or its payment page has said of the ticket. */
export type BookedTicket = {booking_id?: string; pnr?: string; ticketUrl?: string};
export type PaymentResult =
  | {kind: 'success'; ticket: BookedTicket}
  | {kind: 'unavailable'; message: string};

const event = eventsOf('Review and Pay');

/** Steps after which the booking has failed; before them the customer is still choosing how to pay. */
const BOOKING_STEPS: PaymentFailure['step'][] = ['request', 'page', 'cancelled', 'closedPage'];

function bookedIn(state: RootState) {
  const flights = selectFlightsState(state);
  return {
    token: flights.selectedCabinToken ?? '',
    passengers: flights.passengersInformation,
    isByAssistant: flights.aiAssistantUsed,
  };
}

export function useFlightCheckout({contactDetails, selectedFlight, paymentData}: PricedFlight) {
  const text = useText();
  const notice = useNotice();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const navigation = useNavigation<StackNavigationProp<HospitalityParams>>();
  // Each change of the extras brings a new price.
  const [priced, setPriced] = useState(paymentData);
  const [result, setResult] = useState<PaymentResult | null>(null);
  const attempt = useRef({number: 0, provider: ''});
  const pnr = useRef<string>(undefined);
  const showPaid = useShowPaid();
  const flight = priced.flight ?? paymentData.flight ?? selectedFlight;
  const currency = useAppSelector(state =>
    currencyOf(state, priced.currency, flight?.summary?.price?.currency),
  );
  const [pricedFor] = useState(() => bookedIn(readState()));
  // Whoever goes back for another flight still makes this journey.
  const [{from, to}] = useState(() => selectFlightsState(readState()));
  /** Pages that lie over this one may have begun another booking. */
  function isCurrent() {
    const now = bookedIn(readState());
    const isSame = now.token === pricedFor.token && now.passengers === pricedFor.passengers;
    if (!isSame) {
      notice(
        text(
          'flights_booking_replaced',
          'You have begun another booking since. To book this flight, please search for it again.',
        ),
      );
    }
    return isSame;
  }
  const edit = useExtrasEdit({
    contact: contactDetails,
    order_id: priced.order_id,
    isCurrent,
    // The request has named the order, so its answer may leave it out.
    onUpdated: next => setPriced({...next, order_id: next.order_id ?? priced.order_id}),
  });

  const payment = usePayment({
    offer: offerOfBooking(priced, {isFlight: true}),
    bill: () => ({total: priced.total_amount}),
    currency,
    rules: FLIGHT_RULES,
    lookup: useFlightLookup(flight ?? {}),
    about: [`flight from ${from?.code} to ${to?.code}`],
    onChoose(means, cardId) {
      if (means === Means.WALLET) {
        paymentEvents.walletToggled(!payment.choice.wallet);
      } else {
        paymentEvents.chosen(means, cardId);
      }
    },
    check() {
      if (edit.isUnsaved) {
        notice(text('flights_update_first', 'Update your extras first, or cancel the change.'));
      }
      return !edit.isUnsaved && isCurrent();
    },
    maySend: isCurrent,
    async confirm({means}) {
      if (means === Means.NEW_CARD) {
        paymentEvents.cardPayClicked();
      }
      return true;
    },
    async send(paying) {
      if (paying.means === Means.NEW_CARD) {
        paymentEvents.cardSubmitted();
      }
      const {token, passengers, isByAssistant} = bookedIn(readState());
      const body = flightBookingBody(
        paying,
        {
          contact: contactDetails,
          passengers,
          typeLabels: {
            adult: text('flights_adult', 'Adult'),
            child: text('flights_child', 'Child'),
            infant: text('flights_infant', 'Infant'),
          },
          token,
          order_id: priced.order_id,
          isByAssistant,
        },
        randomUuid,
      );
      attempt.current = {number: attempt.current.number + 1, provider: body.provider ?? ''};
      try {
        const reply = await dispatch(bookFlightAction(body)).unwrap();
        pnr.current = reply.pnr ?? reply.data?.pnr;
        return replyOfFlight(reply);
      } catch (failure) {
        const refusal = refusalOfFlight(failure);
        if (refusal) {
          return refusal;
        }
        throw failure;
      }
    },
    onPaid(booking_id, by) {
      const {ticketUrl, earlier, message} = by;
      dispatch(clearFlightBookings());
      showPaid(() => {
        setResult({kind: 'success', ticket: {booking_id, pnr: pnr.current, ticketUrl}});
        if (earlier && message) {
          notice(message);
        }
      }, by);
    },
    onFailed({step, reason}) {
      if (BOOKING_STEPS.includes(step)) {
        const {number, provider} = attempt.current;
        const isByCustomer = step === 'cancelled' || step === 'closedPage';
        event('Flights - Payment Failed', {
          failure_reason: isByCustomer ? 'user_cancelled' : reason,
          payment_provider: step === 'request' ? provider || 'unknown' : 'webview',
          attempt_number: number,
        });
      }
    },
    tellFailure(message, {step}) {
      const isBooking = BOOKING_STEPS.includes(step);
      if (isBooking) {
        setResult({kind: 'unavailable', message});
      }
      return isBooking;
    },
  });

  const pay = () => {
    paymentEvents.payClicked(payment.choice);
    void payment.pay();
  };
  /** The only page left: nothing leads back to a checkout that is over. */
  const showBookings = () => {
    navigation.reset({
      index: 0,
      routes: [{name: 'FlightBookingList', params: {bookingHistorySource: 'post_booking'}}],
    });
    dispatch(resetBookingFlow());
    dispatch(clearFlightBookings());
  };
  const searchAgain = () => {
    setResult(null);
    dispatch(clearUnavailableFlightSelection());
    navigation.navigate('FlightsSearchResults', {refreshSearch: true});
  };
  const closeResult = () => setResult(null);

  return {priced, flight, edit, payment, pay, result, showBookings, searchAgain, closeResult};
}
