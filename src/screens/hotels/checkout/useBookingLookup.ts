import {useLoad} from '@/hooks/useLoad';
import {readDay} from '@/i18n/days';
import {newRowOf} from '@/payment/newRow';
import type {PaymentHost} from '@/payment/types';
import {list, text} from '@/records/shape';
import {useAppDispatch} from '@/store/hooks';
import {UpcomingHotelBookingList} from '@/store/hotelBooking/hotelBookingRequests';
import type {HotelBookingState} from '@/store/hotelBooking/hotelBookingSlice';

type Stay = {checkInDate?: string; checkOutDate?: string};

const daysOf = ({checkInDate, checkOutDate}: Stay) =>
  `${readDay(checkInDate)} to ${readDay(checkOutDate)}`;
const idOf = ({bookingId}: {bookingId: string}) => bookingId;

/**
 * Finds a booking in doubt as a new, confirmed one for the same days. The list names no hotel id, and
 * a hotel's name changes with the language: another name is a reason for doubt, but no proof.
 */
export function useBookingLookup(
  stay: HotelBookingState,
): Pick<PaymentHost, 'subjects' | 'clue' | 'reload'> {
  const dispatch = useAppDispatch();
  const loadBookings = async (signal?: AbortSignal) => {
    const entries = await dispatch(UpcomingHotelBookingList(stay.sessionId, {signal})).unwrap();
    return entries.map(({data}) => data);
  };
  const atOpening = useLoad(loadBookings).reply;
  const hotel = stay.selected_item;

  return {
    subjects: [`hotel ${hotel?.id ?? hotel?.hotel_id}, ${daysOf(stay)}`],
    clue: () => ({earlier: atOpening?.map(idOf)}),
    async reload({clue}) {
      const fitting = (await loadBookings()).filter(
        booking => booking.bookingStatus === 'CONFIRMED' && daysOf(booking) === daysOf(stay),
      );
      const found = newRowOf(fitting, idOf, list(text).read(clue.earlier));
      const isOfThisVisit = atOpening?.every(booking => idOf(booking) !== found?.bookingId);
      if (found && !isOfThisVisit && found.hotelName !== hotel?.name) {
        throw new Error('The days may have been booked at another hotel since.');
      }
      return found && {status: 'paid', id: found.bookingId};
    },
  };
}
