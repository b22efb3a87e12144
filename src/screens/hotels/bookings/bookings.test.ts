import {hotelBooking, type HotelBooking} from '@/records/hotel';
import {stayRange} from '@/screens/hotels/shared/BookingItem';

const stay = (checkInDate?: string, checkOutDate?: string) =>
  hotelBooking.read({bookingId: '1', checkInDate, checkOutDate}) as HotelBooking;

it.each([
  ['2026-12-12', '2026-12-15', '12-15 Dec'],
  ['2026-12-30', '2027-01-02', '30 Dec-2 Jan'],
  ['2026-12-12T23:30:00.000Z', '2026-12-13', '12-13 Dec'],
  ['2026-12-12', undefined, ''],
])('names the days from %s to %s once for a month', (arrival, departure, range) => {
  expect(stayRange(stay(arrival, departure))).toBe(range);
});
