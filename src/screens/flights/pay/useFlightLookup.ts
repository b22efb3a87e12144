import {useState} from 'react';

import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {readDay} from '@/i18n/days';
import {findPaid} from '@/payment/findPaid';
import type {Lookup} from '@/payment/types';
import {useRowsBefore} from '@/payment/useRowsBefore';
import type {FlightBooking, FlightOffer, Leg} from '@/records/flight';
import {id, isSameId, list, type Read, record, text} from '@/records/shape';
import {legsOf} from '@/screens/flights/bookings/itineraryRows';
import {getFlightBookingsAction} from '@/store/flights/flightRequests';
import {bookingIdOf, selectFlightsState} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

type Trip = {itinerary?: Pick<FlightOffer['itinerary'], 'segments'>};

const way = record({day: text, from: text, to: text, time: text});
type Way = Read<typeof way>;
const flightClue = record({ways: list(way), earlier: list(id)});

const wayOf = ({departure, arrival, departure_date}: Leg, searchedDay?: string | null): Way => ({
  day: readDay(departure.date) ?? readDay(departure_date) ?? readDay(searchedDay) ?? undefined,
  from: departure.airport,
  to: arrival.airport,
  time: departure.time,
});

const DAY = /^\d{4}-\d\d-\d\d$/;
const AIRPORT = /^[A-Z]{3}$/;
const TIME = /^\d\d:\d\d$/;

/** Nothing where one of them leaves it out, or writes it otherwise. */
function isSame(form: RegExp, one = '', other = ''): boolean | undefined {
  if (one && one === other) {
    return true;
  }
  return form.test(one) && form.test(other) ? false : undefined;
}

/** Whether a booking is for these ways, as far as it says. */
function fitsWays(booking: FlightBooking, sought: Way[] = []): boolean | undefined {
  const booked = legsOf(booking).map(leg => wayOf(leg));
  const [first] = sought;
  if (!first || booked.length !== sought.length) {
    return undefined;
  }
  // Not every system tells the flights' days. That of the booking may be the day on which it was made.
  const isOfThatDay = readDay(booking.date) === first.day || undefined;
  const facts = sought.flatMap(({day, from, to, time}, at) => [
    booked[at]?.day ? isSame(DAY, booked[at].day, day) : isOfThatDay,
    isSame(AIRPORT, booked[at]?.from, from),
    isSame(AIRPORT, booked[at]?.to, to),
    isSame(TIME, booked[at]?.time, time),
  ]);
  return facts.includes(false) ? false : facts.every(Boolean) || undefined;
}

/** A booking with any other status is not settled. */
const PAID: Record<string, boolean> = {confirmed: true, completed: true, cancelled: false};
const isPaid = ({status = ''}: FlightBooking) => PAID[status.toLowerCase()];

/** Finds a booking in doubt as a new one for the same flights. */
export function useFlightLookup(flight: Trip): Lookup {
  const words = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  // A leg may leave its day out; by the time somebody pays, another search may have begun.
  const [{startDate, endDate}] = useState(useAppSelector(selectFlightsState));
  const ways = (flight.itinerary?.segments ?? []).map((leg, at) =>
    wayOf(leg, at === 0 ? startDate : endDate),
  );
  const loadBookings = async (signal?: AbortSignal) =>
    (await dispatch(getFlightBookingsAction({page: 1}, {signal})).unwrap()).data.bookings;
  // One that still waits may be what this payment is for. Without a status it does not say so.
  const {ask: before} = useRowsBefore(loadBookings, bookings =>
    bookings.filter(one => !one.status || isPaid(one)).map(bookingIdOf),
  );
  return {
    // Nobody is on two planes at once.
    subjects: [
      `flight ${ways.map(({day, from, to, time}) => `${day} ${from}-${to} ${time}`).join(', ')}`,
    ],
    before,
    clue: (_, earlier) => ({ways, earlier}),
    async find(doubt) {
      const sought = flightClue.read(doubt.clue);
      return findPaid(doubt, {
        rows: await loadBookings(),
        idOf: bookingIdOf,
        earlier: sought?.earlier,
        fits(booking) {
          const isNamed = isSameId(bookingIdOf(booking), doubt.id);
          // An airline may have changed its time since.
          const ways = sought?.ways?.map(one => (isNamed ? {...one, time: undefined} : one));
          return fitsWays(booking, ways);
        },
        isPaid,
        ticketUrlOf: booking => booking.ticket_url,
      });
    },
    list: {
      label: words('payment_see_bookings', 'See my bookings'),
      open: () => go('HospitalityNavigator', 'FlightBookingList'),
    },
  };
}
