import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {findPaid} from '@/payment/findPaid';
import type {Lookup} from '@/payment/types';
import {useRowsBefore} from '@/payment/useRowsBefore';
import type {BookedEvent, EventOrder} from '@/records/event';
import {type Id, id, list, record, text} from '@/records/shape';
import {paidSubjects} from '@/store/events/eventBookingDetailsSlice';
import {ticketBookingsAction} from '@/store/events/eventRequests';
import {useAppDispatch} from '@/store/hooks';

const idOf = ({order_id}: EventOrder) => order_id;
const bookingClue = record({event: text, moment: text, earlier: list(id)});

/** Finds a booking in doubt as a new one for the same event at the same time. */
export function useBookingLookup(event: BookedEvent, slot_id: Id | null): Lookup {
  const words = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  async function loadBookings(signal?: AbortSignal) {
    const groups = await dispatch(ticketBookingsAction(undefined, {signal})).unwrap();
    if (!Object.values(groups).some(Boolean)) {
      throw new Error('The answer says nothing of any booking');
    }
    return groups.active_events?.items ?? [];
  }
  const {ask: before} = useRowsBefore(loadBookings, rows => rows.map(row => idOf(row) ?? ''));
  return {
    subjects: paidSubjects(slot_id),
    before,
    clue: (_, earlier) => ({event: event.title, moment: event.event_date_time, earlier}),
    async find(doubt) {
      const sought = bookingClue.read(doubt.clue);
      return findPaid(doubt, {
        rows: await loadBookings(),
        idOf,
        earlier: sought?.earlier,
        // Both are ready words: another language or another form is no other event.
        fits: ({title, event_date_time}) =>
          (title === sought?.event && event_date_time === sought?.moment) || undefined,
      });
    },
    list: {
      label: words('payment_see_bookings', 'See my bookings'),
      open: () => go('Events', 'EventTickets'),
    },
  };
}
