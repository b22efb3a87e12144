import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useRef, useState} from 'react';

import {useSnackbar} from '@/components/feedback';
import {resetTo} from '@/hooks/moves';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useNotice} from '@/hooks/useNotice';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import {readable} from '@/i18n/addressLine';
import {listed} from '@/i18n/bidi';
import {dayText} from '@/i18n/days';
import {EVENT_RULES} from '@/payment/hostRules';
import {offerOfBooking} from '@/payment/offers';
import type {PaidBy} from '@/payment/types';
import {useKept} from '@/payment/useKept';
import {usePayment} from '@/payment/usePayment';
import {isPaidBy, replyOfBooking} from '@/payment/wire';
import type {BookedEvent, EventCheck} from '@/records/event';
import type {DeliveryDay} from '@/records/routes/deliveryTimes';
import {type Id, isSameId} from '@/records/shape';
import {usePromoCode} from '@/screens/checkout/shared/sections/promo/usePromoCode';
import {type Slot, useDeliveryTime} from '@/screens/checkout/shared/sections/time/useDeliveryTime';
import {useRefusalNotice} from '@/screens/events/countdown/useRefusalNotice';
import {areHeldPrinted} from '@/screens/events/pieces/eventType';
import {isCertainRefusal} from '@/services/api/errors';
import {mayHaveCharged} from '@/services/api/mayHaveCharged';
import {replyText} from '@/services/api/replyText';
import {followEditedAddress} from '@/shop/cart/followEditedAddress';
import {keepPlace, placeUnderWay} from '@/store/app/deliveryPoint';
import {currencyOf} from '@/store/country/market';
import {bookingVerifyAction} from '@/store/events/bookingVerifyAction';
import {
  endWithPayment,
  holdForPayment,
  selectEventBookingState,
} from '@/store/events/eventBookingDetailsSlice';
import {type PricedBooking, selectEventCartState} from '@/store/events/eventCartSlice';
import {eventBookingAction} from '@/store/events/eventRequests';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {setMyAddressModalAction} from '@/store/modal/modalSlice';
import {clearUTMParams} from '@/store/services/servicesRequests';

import {checkoutEvents} from './checkoutEvents';
import {eventBookingBody} from './eventBookingBody';
import {type Friend, invitedFriends} from './friends';
import {useBookingLookup} from './useBookingLookup';

/** The slots as days with their times. */
function daysOf(slots: EventCheck['slots']): DeliveryDay[] {
  const dates = [...new Set(slots.map(({timeToSend}) => timeToSend.slice(0, 10)))];
  return dates.map(date => ({
    date,
    times: slots.filter(({timeToSend}) => timeToSend.startsWith(date)),
  }));
}

export type EventCheckout = ReturnType<typeof useEventCheckout>;

/** The event checkout as a host of the payment engine, with the state of its sections. */
export function useEventCheckout(event: BookedEvent, check: PricedBooking) {
  const text = useText();
  const notice = useNotice();
  const tellRefusal = useRefusalNotice();
  const isPresent = usePresence();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const currencyCode = useAppSelector(state => currencyOf(state, check.currency));
  const {currency} = useCurrencyFormatter(currencyCode);
  const walletAmount = check.available_wallet_balance ?? check.walletAmount;
  const {openSnackbar} = useSnackbar();
  const hasSession = useAppSelector(
    state => selectEventBookingState(state).eventSession?.session_id === check.reservation,
  );
  // Read when they are sent: each check may name them anew, and a booking follows it at once.
  const attendees = () => selectEventCartState(readState()).attendee_details;
  // Another event may be opened over this page: what it shows is what it pays for.
  const [{slot_id, isDelivered}] = useState(() => ({
    slot_id: selectEventBookingState(readState()).slot_id,
    isDelivered: areHeldPrinted(readState()),
  }));
  const address = useAppSelector(state => state.app.deliveryDetails);
  useFocusEffect(useCallback(() => dispatch(followEditedAddress()), [dispatch]));
  const lookup = useBookingLookup(event, slot_id);
  // Whoever goes back for another day still goes to this event.
  const about = [`event ${event.event_slug}`];
  const [isScheduled, schedule] = useKept(about, 'isScheduled', false);
  const [chosenSlot, setSlot] = useKept<Slot | null>(about, 'slot', null);
  // One from an earlier visit may be gone by now, or be another day's.
  const [openedWith] = useState(check.slots);
  const offered = [...openedWith, ...check.slots];
  const slot = offered.some(({timeToSend}) => timeToSend === chosenSlot?.slot) ? chosenSlot : null;
  const [comment, setComment] = useKept(about, 'comment', '');
  const [friends, setFriends] = useKept<Friend[]>(about, 'friends', []);
  const orderId = useRef<Id>(undefined);
  const [showValidation, setShowValidation] = useState(false);

  const time = useDeliveryTime({
    offer: isDelivered ? 'free' : 'none',
    days: daysOf(check.slots),
    isScheduled,
    onSchedule: schedule,
    chosen: slot,
    onChoose: setSlot,
  });

  /** Prices the booking anew. Gives what the back end has against it. */
  async function reverify(voucher_code = promo.appliedPromoCode) {
    const {reservation: session_id} = check;
    const outcome = await dispatch(
      bookingVerifyAction({
        session_id,
        attendee_details: attendees(),
        ...(voucher_code && {voucher_code}),
      }),
    );
    if (bookingVerifyAction.fulfilled.match(outcome)) {
      return undefined;
    }
    const words = text('something_wrong_try_again', 'Something went wrong');
    return {...outcome.error, message: replyText(outcome.error, words)};
  }

  const promo = usePromoCode({
    about,
    hasCoupon: Boolean(check.voucher_code),
    async verify(code) {
      const failure = await reverify(code);
      if (failure && !isCertainRefusal(failure)) {
        if (isPresent()) {
          notice(failure.message);
        }
        return undefined;
      }
      return failure ? {refusal: {message: failure.message}} : {};
    },
  });

  const changeAddress = () =>
    void dispatch(setMyAddressModalAction({isMyAddressModalOpen: true, showCompleteAddress: true}));

  async function isReady() {
    if (!invitedFriends(friends)) {
      setShowValidation(true);
      // The entries may be out of sight.
      notice(text('please_fill_all_details_correctly', 'Please fill all details correctly'));
      return false;
    }
    if (!time.ensureSlot()) {
      return false;
    }
    if (isDelivered && placeUnderWay()) {
      // The next press is for the new address.
      await placeUnderWay();
      return false;
    }
    // A new address that was begun and left has made the delivery place a mere point on the map.
    if (isDelivered && !address?.address_id) {
      changeAddress();
      return false;
    }
    if (isDelivered) {
      keepPlace();
    }
    // Another tab shares the reservation, and may have changed its tickets.
    const refusal = await reverify();
    // Whoever has left meanwhile may hold other tickets by now.
    if (!isPresent()) {
      return false;
    }
    if (refusal) {
      tellRefusal(refusal.message, refusal);
      if (promo.appliedPromoCode && isCertainRefusal(refusal)) {
        // The voucher may have ended: then the tickets are to be had without it.
        await reverify('');
      }
      return false;
    }
    const total = selectEventCartState(readState()).bookingVerifyData?.total_amount;
    if (total === undefined || total === check.total_amount) {
      return true;
    }
    // Nobody pays a price that they have not seen.
    const message = text('checkout_new_total_about', 'Your order now comes to ###.');
    notice(message.replace('###', currency(total, {cents: true})), {
      title: text('checkout_new_total', 'New total'),
    });
    return false;
  }

  const events = checkoutEvents(event, check, readState);
  const payment = usePayment({
    offer: {...offerOfBooking({...check, walletAmount}), isFree: check.total_amount <= 0},
    bill: () => ({total: check.total_amount}),
    currency: currencyCode,
    rules: EVENT_RULES,
    check: isReady,
    // The tickets may have gone while a sheet was open.
    maySend: () =>
      selectEventBookingState(readState()).eventSession?.session_id === check.reservation,
    lookup,
    about,
    async send(paying) {
      const body = eventBookingBody(paying, {
        session_id: check.session_id ?? check.reservation,
        attendees: attendees(),
        voucher_code: promo.appliedPromoCode,
        address_id: address?.address_id,
        delivery: isDelivered ? {time: time.fields, comment} : undefined,
        friends,
        utmParams: readState().services.utmParams,
      });
      const reply = await dispatch(eventBookingAction(body)).unwrap();
      const {data, message_en: message} = reply;
      const code = data?.error_code ?? reply.error_code;
      const id = data?.order_id === undefined ? undefined : String(data.order_id);
      if (code || !data) {
        const isNo = code && !mayHaveCharged(data);
        return {status: 'refused', id, ...(isNo && {code, message})};
      }
      orderId.current = data.order_id;
      const answer = replyOfBooking({
        payment_successful: isPaidBy(data.payment_status),
        html: data.html,
        message_en: message,
      });
      if (answer.status === 'paid') {
        events.booked(paying.means, promo.appliedPromoCode, id);
      } else if (answer.status === 'page') {
        events.pageOpened(paying.means);
      }
      return answer.status === 'page' ? {...answer, id, linkId: id} : {...answer, id};
    },
    onChoose: means => events.meansChosen(means),
    onFailed({step, reason, code}) {
      if (step === 'page') {
        events.pageFailed();
      } else if (step === 'request') {
        events.refused(payment.choice.means, reason, code);
      }
    },
    tellFailure(message, failure) {
      if (failure.code === 'SESSION_EXPIRED') {
        tellRefusal(message, failure);
        return true;
      }
      if (failure.code === 'DELIVERY_SLOT_NOT_AVAILABLE') {
        notice(message, {
          onOk() {
            setSlot(null);
            void reverify().then(refusal => {
              if (refusal && isPresent()) {
                tellRefusal(refusal.message, refusal);
              }
            });
          },
        });
        return true;
      }
      return false;
    },
    onPaid: navigateToBooking,
  });

  function navigateToBooking(id: string | undefined, {isWatched, message}: PaidBy) {
    // Whoever has left may be buying other tickets by now.
    const now = selectEventBookingState(readState());
    const isOther = now.event !== null && now.eventSession?.session_id !== check.reservation;
    if (isWatched || !isOther) {
      dispatch(endWithPayment());
    }
    void dispatch(clearUTMParams());
    if (!isWatched) {
      return;
    }
    const {delivery_address_shortname: name, address: line} = address ?? {};
    const window =
      time.fields.is_pre_order && slot
        ? listed([dayText(slot.date), slot.time])
        : (check.delivery_eta_window ?? '');
    const delivery = {address: readable([name, line].filter(Boolean).join(', ')), window};
    openSnackbar({
      message: message || text('payment_successfull', 'Payment Successfull.'),
      variant: 'success',
      position: 'top',
    });
    const explore = {name: 'Events', params: {screen: 'EventExplore'}} as const;
    if (id === undefined) {
      resetTo(explore, {name: 'Events', params: {screen: 'EventTickets'}});
      return;
    }
    // The engine keeps ids as text.
    const order_id = (isSameId(orderId.current, id) && orderId.current) || id;
    const params = {order_id, isFromCheckout: true, ...(isDelivered && {delivery})};
    resetTo(explore, {name: 'Events', params: {screen: 'EventBooking', params}});
  }

  // What may be paid for is not given back when the time is up.
  const isHeld = payment.isBusy || payment.isInDoubt;
  useEffect(() => {
    dispatch(holdForPayment(isHeld));
    return () => {
      dispatch(holdForPayment(false));
    };
  }, [isHeld, dispatch]);

  return {
    payment,
    promo,
    time,
    comment,
    setComment,
    isDelivered,
    changeAddress,
    hasSession,
    invitations: {
      friends,
      showValidation,
      onChangeFriend: (index: number, friend: Friend) =>
        setFriends(before =>
          Array.from({length: Math.max(before.length, index + 1)}, (_, place) =>
            place === index ? friend : (before[place] ?? {}),
          ),
        ),
    },
  };
}
