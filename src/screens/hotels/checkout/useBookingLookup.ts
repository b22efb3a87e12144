import {useGo} from '@/hooks/useGo';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {readDay} from '@/i18n/days';
import {newRowOf} from '@/payment/newRow';
import type {Lookup} from '@/payment/types';
import {list, record, text} from '@/records/shape';
import {useAppDispatch} from '@/store/hooks';
import {UpcomingHotelBookingList} from '@/store/hotelBooking/hotelBookingRequests';
import type {HotelBookingState} from '@/store/hotelBooking/hotelBookingSlice';
import {within} from '@/utils/within';

type Stay = {checkInDate?: string; checkOutDate?: string};

const daysOf = ({checkInDate, checkOutDate}: Stay) =>
  `${readDay(checkInDate)} to ${readDay(checkOutDate)}`;
const idOf = ({bookingId}: {bookingId: string}) => bookingId;

const stayClue = record({days: text, hotel: text, earlier: list(text)});

const CLUE_MS = 5000;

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
  const atOpening = useLoad(loadBookings).reply;
  const hotel = stay.selected_item;
  const days = daysOf(stay);

  return {
    subjects: [`hotel ${hotel?.id ?? hotel?.hotel_id}, ${days}`],
    async clue() {
      const known =
        atOpening ??
        (await within(
          loadBookings().catch(() => undefined),
          CLUE_MS,
        ));
      return {days, hotel: hotel?.name, earlier: known?.map(idOf)};
    },
    async find({clue}) {
      const sought = stayClue.read(clue);
      const fitting = (await loadBookings()).filter(booking => daysOf(booking) === sought?.days);
      const found = newRowOf(fitting, idOf, sought?.earlier);
      if (!found) {
        return {status: 'unseen'};
      }
      const isOfThisVisit = atOpening?.every(booking => idOf(booking) !== found.bookingId);
      if (found.bookingStatus !== 'CONFIRMED') {
        throw new Error('The booking is not settled yet.');
      }
      if (!isOfThisVisit && found.hotelName !== sought?.hotel) {
        throw new Error('The days may have been booked at another hotel since.');
      }
      return {status: 'paid', id: found.bookingId};
    },
    list: {
      label: words('payment_see_bookings', 'See my bookings'),
      open: () => go('Private', 'BookingList'),
    },
  };
}
