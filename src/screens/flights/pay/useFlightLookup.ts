import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {findPaid} from '@/payment/findPaid';
import type {Lookup} from '@/payment/types';
import type {FlightOffer} from '@/records/flight';
import {id, list, record, text} from '@/records/shape';
import {getFlightBookingsAction} from '@/store/flights/flightRequests';
import {bookingIdOf} from '@/store/flights/flightsSlice';
import {useAppDispatch} from '@/store/hooks';
import {within} from '@/utils/within';

type Trip = {itinerary?: Pick<FlightOffer['itinerary'], 'segments'>};

/** "2031-03-04 VDV-LHR 07:35, …": nobody is on two planes at once. */
const waysOf = ({itinerary}: Trip) =>
  (itinerary?.segments ?? [])
    .map(({departure, arrival, departure_date}) =>
      [
        departure.date ?? departure_date,
        `${departure.airport}-${arrival.airport}`,
        departure.time,
      ].join(' '),
    )
    .join(', ');

const flightClue = record({ways: text, earlier: list(id)});

/** A booking with any other status is not settled. */
const PAID: Record<string, boolean> = {confirmed: true, completed: true, cancelled: false};

const CLUE_MS = 5000;

/** Finds a booking in doubt as a new one for the same flights. */
export function useFlightLookup(flight: Trip): Lookup {
  const words = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const ways = waysOf(flight);
  const askBookings = () => dispatch(getFlightBookingsAction({page: 1}));
  const bookingsIn = async (asked: ReturnType<typeof askBookings>) =>
    (await asked.unwrap()).data.bookings;
  return {
    subjects: [`flight ${ways}`],
    async clue() {
      const asked = askBookings();
      const known = await within(
        bookingsIn(asked).catch(() => undefined),
        CLUE_MS,
      );
      // A later answer would take the new booking out of the list again.
      asked.abort();
      return {ways, earlier: known?.map(bookingIdOf)};
    },
    async find(doubt) {
      const sought = flightClue.read(doubt.clue);
      return findPaid(doubt, {
        rows: await bookingsIn(askBookings()),
        idOf: bookingIdOf,
        earlier: sought?.earlier,
        fits: booking => waysOf(booking) === sought?.ways || (waysOf(booking) ? false : undefined),
        isPaid: ({status = ''}) => PAID[status.toLowerCase()],
        ticketUrlOf: booking => booking.ticket_url,
      });
    },
    list: {
      label: words('payment_see_bookings', 'See my bookings'),
      open: () => go('HospitalityNavigator', 'FlightBookingList'),
    },
  };
}
