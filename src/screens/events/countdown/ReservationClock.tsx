import {useEffect, useEffectEvent} from 'react';

import {useSnackbar} from '@/components/feedback';
import {returnTo} from '@/hooks/moves';
import {useCountdown} from '@/hooks/useCountdown';
import {useText} from '@/hooks/useText';
import {rootNavigationRef} from '@/navigation/rootReference';
import {useInDoubt} from '@/payment/useInDoubt';
import {paidSubjects, selectEventBookingState} from '@/store/events/eventBookingDetailsSlice';
import {cancelReservationAction} from '@/store/events/eventRequests';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {setMyAddressModalAction} from '@/store/modal/modalSlice';

import {useExpiry} from './CountdownTimer';

/** The pages that are of no use without tickets. */
const PURCHASE = ['EventCart', 'EventPersonDetails', 'EventCheckout'];

/**
 * The one clock that ends a reservation. While a payment runs it waits: the tickets may be paid. Who
 * has left the purchase stays where they are.
 */
export function ReservationClock() {
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {openSnackbar} = useSnackbar();
  const {eventSession, event, slot_id, isHeldByPayment} = useAppSelector(selectEventBookingState);
  // Also after the checkout has closed.
  const isInDoubt = useInDoubt(paidSubjects(slot_id));
  const end = useExpiry();
  const seconds = useCountdown(end);
  const isOver = end !== null && seconds === 0 && !isHeldByPayment && !isInDoubt;

  const expire = useEffectEvent(() => {
    // The first drawing of a new reservation still has the seconds of the one before.
    if (!eventSession || end === null || end > Date.now()) {
      return;
    }
    // The events may be open twice, each with its clock: the first one ends it.
    if (selectEventBookingState(readState()).eventSession !== eventSession) {
      return;
    }
    const event_slug = event?.event_slug;
    void dispatch(cancelReservationAction({session_id: eventSession.session_id}));
    const isBuying = PURCHASE.includes(rootNavigationRef.getCurrentRoute()?.name ?? '');
    if (isBuying && event_slug) {
      // The addresses may lie over the checkout.
      dispatch(setMyAddressModalAction({isMyAddressModalOpen: false}));
      returnTo('Events', 'EventDetails', {event_slug});
      openSnackbar({
        message: text('event_time_over', 'The time is up, and your tickets have been released'),
        position: 'top',
      });
    }
  });
  useEffect(() => {
    if (isOver) {
      expire();
    }
  }, [isOver]);
  return null;
}
