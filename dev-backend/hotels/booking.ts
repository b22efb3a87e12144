import {Hono} from 'hono';

import {readText, type TownEnv} from '@dev-backend/asked';
import {charge, payReplyOf} from '@dev-backend/payments/charge';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {now, recordsOf} from '@dev-backend/world';

import {hotelBook, hotelBookings} from '@/records/routes/hotels';
import {isRecord} from '@/records/shape';

type Quote = {hotel_id: number; name: string; total: number};

// TODO(hotels): the guest verification adds to these, and answers with `paymentOptionsOf`.
/** The price of a verified stay, by its token. */
export const hotelQuotesIn = recordsOf('hotelQuotes', (): Record<string, Quote> => ({}));

type Booking = Quote & {id: number; customer_id: number; token: string; start: string; end: string};

export const hotelBookingsIn = recordsOf('hotelBookings', (): Booking[] => []);

const FIRST_ID = 880_001;

export const hotelBookingRoutes = new Hono<TownEnv>();

serveCustomer(hotelBookingRoutes, hotelBook, (asked, context) => {
  const {world, account, fields} = asked;
  const token = readText(fields.token);
  const quote = hotelQuotesIn(world)[token];
  if (!quote || String(quote.hotel_id) !== readText(fields.hotel_id)) {
    return refuse(context, 400, ['This offer has ended.', 'انتهى هذا العرض.']);
  }
  const own = hotelBookingsIn(world).filter(({customer_id}) => customer_id === account.id);
  if (own.some(booking => booking.token === token)) {
    return refuse(context, 400, [
      'You have booked this stay already.',
      'لقد حجزت هذه الإقامة من قبل.',
    ]);
  }
  const period = isRecord(fields.stayPeriod) ? fields.stayPeriod : {};
  const days = {start: readText(period.start), end: readText(period.end)};
  const charged = charge(asked, {
    due: quote.total,
    title: [`Stay at ${quote.name}`, `إقامة في ${quote.name}`],
    onPaid() {
      const bookings = hotelBookingsIn(world);
      const id = FIRST_ID + bookings.length;
      bookings.push({...quote, ...days, id, customer_id: account.id, token});
    },
  });
  return charged.status === 'refused'
    ? refuse(context, 400, charged.words)
    : {...payReplyOf(asked, charged), first_purchase_hotels: own.length === 0};
});

serveCustomer(hotelBookingRoutes, hotelBookings, ({world, account, fields}) => {
  const today = now(world).toISOString().slice(0, 10);
  const isAskedFor = ({end}: Booking) => (fields.type === 'past' ? end < today : end >= today);
  return hotelBookingsIn(world)
    .filter(booking => booking.customer_id === account.id && isAskedFor(booking))
    .map(({id, name, start, end}) => ({
      data: {
        bookingId: id,
        bookingStatus: 'CONFIRMED',
        hotelName: name,
        checkInDate: start,
        checkOutDate: `${end}T00:00:00Z`,
      },
    }));
});
