import {Hono} from 'hono';

import {readNumber, readText, type TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {charge, payReplyOf} from '@dev-backend/payments/charge';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {say, type Words} from '@dev-backend/words';
import {now, recordsOf, type World} from '@dev-backend/world';

import type {flightBooking, leg} from '@/records/flight';
import {flightBook, flightBookingDetail, flightBookings} from '@/records/routes/flights';
import type {Sent} from '@/records/shape';

import type {ChosenExtra} from './extras';
import {fareRulesOf} from './fareRules';
import {legOf, summaryOf, waysOf} from './offers';
import {searchOf} from './search';
import {ENDED, linesOf, pricedFlights} from './verify';

export type FlightTicket = {
  id: number;
  customer_id: number;
  reference: string;
  search: string;
  index: number;
  fare: string;
  fareAmount: number;
  extras: ChosenExtra[];
  passengers: string[];
  isCancelled?: boolean;
};

const FIRST_ID = 990_001;
const DAY_MS = 86_400_000;
const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ';

/** Six letters that nobody guesses from the number of another booking. */
const referenceOf = (id: number, world: World) =>
  Array.from({length: 6}, (_, place) => {
    const mixed = Math.imul(id + place * 7919 + world.name.length, 2_654_435_761) >>> 7;
    return LETTERS[mixed % LETTERS.length];
  }).join('');

const dayFrom = (world: World, days: number) =>
  new Date(now(world).getTime() + days * DAY_MS).toISOString().slice(0, 10);

/** The ordinary customer flies to Istanbul next month, came back from Muscat, and stayed at home once. */
export const flightTicketsIn = recordsOf('flightTickets', (world): FlightTicket[] => {
  const ticket = (id: number, search: string, index: number, fare: string) => ({
    id,
    customer_id: 102,
    reference: referenceOf(id, world),
    search,
    index,
    fare,
    fareAmount: 1240,
    extras: [],
    passengers: ['Ms Sara Haddad'],
  });
  const one = '1-0-0_Economy';
  return [
    ticket(FIRST_ID, `VDV_IST_${dayFrom(world, 31)}_${dayFrom(world, 38)}_${one}`, 9, 'flex'),
    ticket(FIRST_ID + 1, `VDV_MCT_${dayFrom(world, -40)}__${one}`, 12, 'value'),
    {
      ...ticket(
        FIRST_ID + 2,
        `VDV_CAI_${dayFrom(world, -9)}_${dayFrom(world, -2)}_${one}`,
        20,
        'light',
      ),
      isCancelled: true,
    },
  ];
});

export const flightBookingRoutes = new Hono<TownEnv>();

const ticketAddress = ({origin, world}: Pick<SignedIn, 'origin' | 'world'>, reference: string) =>
  `${origin}/w/${world.name}/tickets/flight-${reference}.pdf`;

serveCustomer(flightBookingRoutes, flightBook, (asked, context) => {
  const {world, account, fields} = asked;
  const token = readText(fields.token);
  const priced = pricedFlights.find(world, token);
  const {payment} = priced ?? {};
  if (!priced || !payment || payment.order_id !== readNumber(fields.order_id)) {
    return refuse(context, 400, ENDED);
  }
  const tickets = flightTicketsIn(world);
  const id = payment.order_id;
  const reference = referenceOf(id, world);
  const ticket_url = ticketAddress(asked, reference);
  const charged = charge(asked, {
    due: payment.total,
    title: ['Flight tickets', 'تذاكر طيران'],
    result: {name: 'transaction_id', id, details: {ticket_url}},
    isDue: () => pricedFlights.find(world, token) !== null,
    onPaid() {
      pricedFlights.book(world, token);
      const {search, index, fare, fareAmount} = priced;
      const {extras, passengers} = payment;
      tickets.unshift({
        id,
        customer_id: account.id,
        reference,
        search,
        index,
        fare,
        fareAmount,
        extras,
        passengers,
      });
    },
  });
  if (charged.status === 'refused') {
    return refuse(context, 400, charged.words);
  }
  return {
    ...payReplyOf(asked, charged),
    success: true,
    ...(charged.status === 'paid' && {
      booking_id: String(id),
      pnr: reference,
      booking_reference: reference,
      transaction_id: String(id),
      ticket_url,
    }),
  };
});

function statusOf(
  {isCancelled}: FlightTicket,
  lastDay: string,
  today: string,
): {status: string; label: Words} {
  if (isCancelled) {
    return {status: 'cancelled', label: ['Cancelled', 'ملغاة']};
  }
  return lastDay < today
    ? {status: 'completed', label: ['Completed', 'مكتملة']}
    : {status: 'confirmed', label: ['Confirmed', 'مؤكدة']};
}

function bookingOf(asked: SignedIn, ticket: FlightTicket): Sent<typeof flightBooking> | null {
  const search = searchOf(ticket.search);
  if (!search) {
    return null;
  }
  const {world} = asked;
  const ways = waysOf(search, ticket.index);
  const {status, label} = statusOf(ticket, search.back ?? search.out, dayFrom(world, 0));
  const total = ticket.extras.reduce((sum, {amount}) => sum + amount, ticket.fareAmount);
  return {
    id: String(ticket.id),
    booking_reference: ticket.reference,
    status,
    status_label: say(label, asked),
    date: search.out,
    ticket_url: ticketAddress(asked, ticket.reference),
    support_phone: '+97440000000',
    trip_type: search.back ? 'return' : 'oneway',
    itinerary: {segments: ways.map(way => legOf(asked, way))},
    summary: summaryOf(asked, ways, total),
    fare_rules: fareRulesOf(asked, ticket.fare, ways),
    ...linesOf(asked, ticket.fareAmount, ticket.extras),
  };
}

const bookingsOf = (asked: SignedIn) =>
  flightTicketsIn(asked.world)
    .filter(({customer_id}) => customer_id === asked.account.id)
    .flatMap(ticket => bookingOf(asked, ticket) ?? []);

type Booking = Sent<typeof flightBooking>;
type Leg = Sent<typeof leg>;

const endOf = (end: Leg['departure']) => ({time: end?.time, airport: end?.airport});

/** The list tells less of a flight than its details do, and not its day. */
const rowOf = ({itinerary, ...booking}: Booking): Booking => ({
  ...booking,
  segments: itinerary?.segments?.map(
    ({direction, airline, departure, arrival, flight_duration, stop_count}) => ({
      direction,
      airline,
      departure: endOf(departure),
      arrival: endOf(arrival),
      flight_duration,
      stop_count,
    }),
  ),
});

serveCustomer(flightBookingRoutes, flightBookings, asked => ({
  success: true,
  data: {bookings: (readNumber(asked.fields.page) ?? 1) > 1 ? [] : bookingsOf(asked).map(rowOf)},
}));

serveCustomer(flightBookingRoutes, flightBookingDetail, (asked, context) => {
  const booking = bookingsOf(asked).find(({id}) => id === readText(asked.fields.booking_id));
  return booking
    ? {success: true, data: booking}
    : refuse(context, 404, ['This booking is not known.', 'هذا الحجز غير معروف.']);
});
