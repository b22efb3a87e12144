import {type NavigationProp, useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';

import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import {useLoad} from '@/hooks/useLoad';
import {useNotice} from '@/hooks/useNotice';
import type {BoatsParams} from '@/navigation/verticalParams';
import {BOOKING_RULES} from '@/payment/hostRules';
import {offerOfBooking} from '@/payment/offers';
import type {PaidBy, Payment} from '@/payment/types';
import {useKept} from '@/payment/useKept';
import {usePayment} from '@/payment/usePayment';
import {paymentFields, replyOfBooking} from '@/payment/wire';
import type {BoatCheck} from '@/records/boat';
import type {Id} from '@/records/shape';
import {resetFlow} from '@/store/app/appSlice';
import {recordFlowStep} from '@/store/app/recordFlowStep';
import {getBoatsBook, getBoatsBookings} from '@/store/boats/boatRequests';
import {type SelectedBoat, type SelectedPackage, selectBoatsState} from '@/store/boats/boatsSlice';
import {currencyOf} from '@/store/country/market';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';

import {useTripLookup} from './useTripLookup';

export type PricedTrip = {boat: SelectedBoat; trip: SelectedPackage; check: BoatCheck};

export function useBoatCheckout({boat, trip, check}: PricedTrip) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const navigation = useNavigation<NavigationProp<BoatsParams>>();
  const notice = useNotice();
  const currency = useAppSelector(state => currencyOf(state, check.currency));
  // Whoever goes back for another day still books this boat.
  const about = [`boat ${boat.slug}`];
  const [comments, setComments] = useKept(about, 'comments', '');
  const [openedAt] = useState(Date.now);
  const orderId = useRef<Id>(undefined);
  const isFirst = useRef(false);
  const attempt = useRef<Payment | null>(null);
  // Another boat may be opened over this page, with add-ons of its own.
  const [addons] = useState(() => selectBoatsState(readState()).selectedAddons);

  const factsOf = ({order_payment_mode, means}: Payment) => ({
    'Screen Name': 'Boats checkout',
    stage: 'checkout',
    order_total: check.total_price,
    currency: check.currency,
    payment_type: order_payment_mode,
    payment_method: means,
    boat_id: boat.id,
  });

  // Whether this trip is the first: the page of all boats asks for the coming ones alone.
  useLoad(signal => dispatch(getBoatsBookings({type: 'past'}, {signal})).unwrap());

  const payment = usePayment({
    offer: offerOfBooking({...check, total_amount: check.total_price}),
    bill: () => ({total: check.total_price}),
    currency,
    rules: BOOKING_RULES,
    lookup: useTripLookup({boat, trip}),
    about,
    async send(paying) {
      attempt.current = paying;
      const {upcomingBookings, pastBookings} = selectBoatsState(readState());
      isFirst.current = !upcomingBookings?.length && pastBookings.length === 0;
      const pending = paying.pendingId === undefined ? check.order_id : orderId.current;
      const reply = await dispatch(
        getBoatsBook({
          slug: boat.slug,
          date: trip.date,
          time: trip.time,
          price_category_id: trip.selectedCategory.id,
          addons,
          ...paymentFields(paying, pending),
          comments,
        }),
      ).unwrap();
      orderId.current = reply.order_id ?? orderId.current;
      const id = reply.order_id === undefined ? undefined : String(reply.order_id);
      const answer = {...replyOfBooking(reply), id};
      const facts = {...factsOf(paying), order_id: reply.order_id};
      if (answer.status === 'page') {
        dispatch(recordFlowStep('boats_order_pending_3ds', facts));
      } else if (answer.status === 'paid') {
        dispatch(recordFlowStep('boats_order_placed', {...facts, ...placedFacts()}));
      }
      return answer;
    },
    onFailed({step, reason}) {
      if (step === 'request' && attempt.current) {
        dispatch(
          recordFlowStep('boats_order_failed', {
            ...factsOf(attempt.current),
            boat_name: boat.title,
            error_message: reason,
          }),
        );
      }
    },
    onPaid: showTrip,
  });

  function placedFacts() {
    const now = Date.now();
    const moment = new Date(now).toISOString();
    const {startedAt} = readState().app.flowData;
    return {
      boat_name: boat.title,
      order_date_iso: moment,
      order_date: moment.slice(0, 10),
      booking_date: trip.date,
      booking_time: trip.time,
      payment_successful: true,
      package_id: trip.selectedCategory.id,
      package_duration: trip.selectedCategory.duration,
      addons_count: addons.length,
      time_on_checkout_seconds: Math.round((now - openedAt) / 1000),
      duration_seconds_from_icon_click:
        startedAt === undefined ? null : Math.round((now - startedAt) / 1000),
      is_first_boats_order: isFirst.current,
    };
  }

  function showTrip(id: string | undefined, {isWatched, road, earlier, message}: PaidBy) {
    const isPaidAtOnce = road === 'reply';
    if (isPaidAtOnce) {
      void storage.setItem(STORAGE_KEYS.hasBookedBoat, '1').catch(() => undefined);
    }
    if (!isWatched) {
      return;
    }
    if (isPaidAtOnce) {
      dispatch(resetFlow());
    }
    const booking_id = id ?? orderId.current;
    const isNew = isPaidAtOnce && booking_id !== undefined;
    // The way back leads to the boats, not to a checkout that is over.
    navigation.reset({
      index: 1,
      routes: [
        {name: 'BoatsPlatformScreen'},
        {name: 'BoatsBookingsScreen', params: isNew ? {booking_id, from: 'checkout'} : undefined},
      ],
    });
    if (earlier && message) {
      notice(message);
    }
  }

  return {payment, comments, setComments};
}
