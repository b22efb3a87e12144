import {Hono} from 'hono';

import {hotelBook} from '@/records/routes/hotels';
import {readText, type TownEnv} from '@dev-backend/asked';
import {charge, payReplyOf} from '@dev-backend/payments/charge';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {recordsOf} from '@dev-backend/world';

type Quote = {hotel_id: number; name: string; total: number};

// TODO(hotels): the guest verification adds to these, and answers with `paymentOptionsOf`.
/** The price of a verified stay, by its token. */
export const hotelQuotesIn = recordsOf('hotelQuotes', (): Record<string, Quote> => ({}));

export const hotelBookingsIn = recordsOf(
  'hotelBookings',
  (): (Quote & {customer_id: number; token: string})[] => [],
);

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
  const charged = charge(asked, {
    due: quote.total,
    title: [`Stay at ${quote.name}`, `إقامة في ${quote.name}`],
    onPaid: () => hotelBookingsIn(world).push({...quote, customer_id: account.id, token}),
  });
  return charged.status === 'refused'
    ? refuse(context, 400, charged.words)
    : {...payReplyOf(asked, charged), first_purchase_hotels: own.length === 0};
});
