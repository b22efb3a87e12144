import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {readDay} from '@/i18n/days';
import {findPaid} from '@/payment/findPaid';
import type {Lookup} from '@/payment/types';
import {useRowsBefore} from '@/payment/useRowsBefore';
import type {HotelBooking} from '@/records/hotel';
import {id, list, record, text} from '@/records/shape';
import {useAppDispatch} from '@/store/hooks';
import {UpcomingHotelBookingList} from '@/store/hotelBooking/hotelBookingRequests';
import type {HotelBookingState} from '@/store/hotelBooking/hotelBookingSlice';

type Stay = {checkInDate?: string; checkOutDate?: string};

function daysOf({checkInDate, checkOutDate}: Stay) {
  const [first, last] = [readDay(checkInDate), readDay(checkOutDate)];
  return first && last ? `${first} to ${last}` : undefined;
}
const idOf = ({bookingId = ''}: HotelBooking) => bookingId;

/** A stay with any other status is not settled. */
const PAID: Record<string, boolean> = {
  CONFIRMED: true,
  FAILED: false,
  CANCELLED: false,
  CANCELED: false,
};
const isPaid = ({bookingStatus}: HotelBooking) => PAID[bookingStatus.toUpperCase()];

const stayClue = record({days: text, hotel: text, earlier: list(id)});

/**
 * Finds a booking in doubt as a new, confirmed one for the same days. The list names no hotel id, and
 * a hotel's name changes with the language: another name is a reason for doubt, but no proof.
 */
export function useBookingLookup(stay: HotelBookingState): Lookup {
  const words = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const loadBookings = async (signal?: AbortSignal) => {
    const entries = await dispatch(UpcomingHotelBookingList(stay.sessionId, {signal})).unwrap();
    return entries.map(({data}) => data);
  };
  // One that still waits may be what this payment is for.
  const {rows: atOpening, ask: before} = useRowsBefore(loadBookings, bookings =>
    bookings.filter(isPaid).map(idOf),
  );
  const hotel = stay.selected_item;
  const days = daysOf(stay);

  return {
    subjects: [`hotel ${hotel?.id ?? hotel?.hotel_id}, ${days}`],
    before,
    clue: (_, earlier) => ({days, hotel: hotel?.name, earlier}),
    async find(doubt) {
      const sought = stayClue.read(doubt.clue);
      const isOfThisVisit = (booking: HotelBooking) =>
        atOpening?.every(known => idOf(known) !== idOf(booking));
      return findPaid(doubt, {
        rows: await loadBookings(),
        idOf,
        earlier: sought?.earlier,
        fits(booking) {
          const booked = daysOf(booking);
          const isSure = isOfThisVisit(booking) || booking.hotelName === sought?.hotel;
          if (booked === undefined || booked === sought?.days) {
            return (booked !== undefined && isSure) || undefined;
          }
          return false;
        },
        isPaid,
      });
    },
    list: {
      label: words('payment_see_bookings', 'See my bookings'),
      open: () => go('Private', 'BookingList'),
    },
  };
}
