import {Hono} from 'hono';

import {readText, type TownEnv} from '@dev-backend/asked';
import {charge, payReplyOf} from '@dev-backend/payments/charge';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import type {Words} from '@dev-backend/words';
import {now, recordsOf} from '@dev-backend/world';

import {hotelBook, hotelBookings} from '@/records/routes/hotels';
import {isRecord} from '@/records/shape';

import {bookingRecord} from './bookingRecord';
import {earlierStaysIn} from './earlierStays';
import type {Stay} from './stay';

type Quote = {
  hotel_id: number;
  name: Words;
  total: number;
  stay?: Stay;
  room?: Words;
  board?: Words;
  refundable?: boolean;
};

/** The price of a verified stay, by the token of its rooms. */
export const hotelQuotesIn = recordsOf('hotelQuotes', (): Record<string, Quote> => ({}));

export type Booking = Quote & {
  id: number;
  customer_id: number;
  token: string;
  start: string;
  end: string;
  guests?: {firstName: string; lastName: string}[];
  contact?: {email: string; phone: string};
};

export const hotelBookingsIn = recordsOf('hotelBookings', (): Booking[] => []);

const FIRST_ID = 880_001;

const guestsOf = ({guests}: Record<string, unknown>) =>
  (Array.isArray(guests) ? guests : [])
    .filter(isRecord)
    .map(guest => ({firstName: readText(guest.firstName), lastName: readText(guest.lastName)}));

export const hotelBookingRoutes = new Hono<TownEnv>();

serveCustomer(hotelBookingRoutes, hotelBook, (asked, context) => {
  const {world, account, fields} = asked;
  const token = readText(fields.token);
  const quote = hotelQuotesIn(world)[token];
  if (!quote || String(quote.hotel_id) !== readText(fields.hotel_id)) {
    return refuse(context, 400, ['This offer has ended.', 'انتهى هذا العرض.']);
  }
  const isBooked = () => hotelBookingsIn(world).some(booking => booking.token === token);
  if (isBooked()) {
    return refuse(context, 400, [
      'You have booked this stay already.',
      'لقد حجزت هذه الإقامة من قبل.',
    ]);
  }
  const isFirst = hotelBookingsIn(world).every(({customer_id}) => customer_id !== account.id);
  const period = isRecord(fields.stayPeriod) ? fields.stayPeriod : {};
  const days = {start: readText(period.start), end: readText(period.end)};
  const charged = charge(asked, {
    due: quote.total,
    title: [`Stay at ${quote.name[0]}`, `إقامة في ${quote.name[1]}`],
    isDue: () => !isBooked(),
    onPaid() {
      const bookings = hotelBookingsIn(world);
      const id = FIRST_ID + bookings.length;
      const guests = (Array.isArray(fields.rooms) ? fields.rooms : [])
        .filter(isRecord)
        .flatMap(guestsOf);
      const {contact} = isRecord(fields.billingContact) ? fields.billingContact : {};
      bookings.push({
        ...quote,
        ...days,
        id,
        customer_id: account.id,
        token,
        guests,
        ...(isRecord(contact) && {
          contact: {email: readText(contact.email), phone: readText(contact.phone)},
        }),
      });
    },
  });
  return charged.status === 'refused'
    ? refuse(context, 400, charged.words)
    : {...payReplyOf(asked, charged), first_purchase_hotels: isFirst};
});

serveCustomer(hotelBookingRoutes, hotelBookings, asked => {
  const {world, account, fields} = asked;
  const today = now(world).toISOString().slice(0, 10);
  const isPast = fields.type === 'past';
  const isAskedFor = ({end}: Booking) => (isPast ? end < today : end >= today);
  return (
    [...hotelBookingsIn(world), ...earlierStaysIn(world)]
      .filter(booking => booking.customer_id === account.id && isAskedFor(booking))
      // The nearest to today first.
      .sort((one, other) => (one.start < other.start === isPast ? 1 : -1))
      .map(booking => ({data: bookingRecord(asked, booking)}))
  );
});
