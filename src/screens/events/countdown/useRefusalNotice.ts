import {returnTo} from '@/hooks/moves';
import {offerSignIn} from '@/hooks/signInAgain';
import {useNotice} from '@/hooks/useNotice';
import {isRecord} from '@/records/shape';
import {hasSessionEnded} from '@/services/api/errors';
import {
  clearEventBookingDetails,
  selectEventBookingState,
} from '@/store/events/eventBookingDetailsSlice';
import {forgetReservation} from '@/store/events/keptReservation';
import {useAppDispatch, useReadState} from '@/store/hooks';

const EXPIRED = 'SESSION_EXPIRED';

/** Says why the back end refused. When it has released the tickets, OK leads back to their event. */
export function useRefusalNotice() {
  const notice = useNotice();
  const dispatch = useAppDispatch();
  const readState = useReadState();

  function leaveForEvent() {
    const {event} = selectEventBookingState(readState());
    dispatch(clearEventBookingDetails());
    void forgetReservation();
    if (event) {
      returnTo('Events', 'EventDetails', {event_slug: event.event_slug});
    }
  }

  return (message: string, refusal: unknown) => {
    if (hasSessionEnded(refusal)) {
      offerSignIn(message);
      return;
    }
    const isOver = isRecord(refusal) && [refusal.statusText, refusal.code].includes(EXPIRED);
    notice(message, isOver ? {onOk: leaveForEvent} : undefined);
  };
}
