import {now, recordsOf} from '@dev-backend/world';

import type {Booking} from './booking';
import {HOTELS} from './hotels';

const DAY = 86_400_000;
const FIRST_ID = 870_001;
const COUNT = 40;
const dayAt = (time: number) => new Date(time).toISOString().slice(0, 10);

/** What the ordinary customer booked before this world began; two of the stays are still to come. */
export const earlierStaysIn = recordsOf('earlierStays', (world): Booking[] => {
  const time = now(world).getTime();
  const visited = Array.from(
    {length: COUNT},
    (_, index) => HOTELS.slice((index * 7) % HOTELS.length)[0],
  );
  return visited.flatMap((hotel, index): Booking[] => {
    if (!hotel) {
      return [];
    }
    const nights = 1 + (index % 4);
    const start = time + (index < 2 ? 9 + index * 24 : -index * 23) * DAY;
    const [checkIn, checkOut] = [dayAt(start), dayAt(start + nights * DAY)];
    const rooms = [
      index % 3 === 0 ? {adults: 2, children: 1, ages: [6]} : {adults: 2, children: 0},
    ];
    return [
      {
        id: FIRST_ID + index,
        customer_id: 102,
        token: `earlier-${index}`,
        hotel_id: hotel.id,
        name: hotel.name,
        total: hotel.price * nights,
        start: checkIn,
        end: checkOut,
        stay: {checkIn, checkOut, nights, rooms},
        room: ['Standard Room', 'غرفة عادية'],
        board: ['Breakfast included', 'يشمل الفطور'],
        refundable: index % 2 === 0,
        guests: [{firstName: 'Noor', lastName: 'Haddad'}],
        contact: {email: 'noor@mail.example', phone: '55000102'},
      },
    ];
  });
});
