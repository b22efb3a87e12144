import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {today} from '@/i18n/days';
import {findPaid} from '@/payment/findPaid';
import type {Lookup} from '@/payment/types';
import {useRowsBefore} from '@/payment/useRowsBefore';
import type {BoatBooking} from '@/records/boat';
import {id, list, record, text} from '@/records/shape';
import {startOf} from '@/screens/boats/bookings/formatBookingInfo';
import {getBoatsBookings} from '@/store/boats/boatRequests';
import type {SelectedBoat, SelectedPackage} from '@/store/boats/boatsSlice';
import {useAppDispatch} from '@/store/hooks';

const idOf = (booking: BoatBooking) => booking.id;

function momentOf(trip: {date?: string; time?: string}) {
  const start = startOf(trip);
  return start && `${start.day}, minute ${start.minute}`;
}

const tripClue = record({start: text, earlier: list(id)});

/** Finds a trip in doubt as a new one for the same day and time: nobody sails on two boats at once. */
export function useTripLookup({boat, trip}: {boat: SelectedBoat; trip: SelectedPackage}): Lookup {
  const words = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  async function loadTrips(signal?: AbortSignal) {
    const trips = await dispatch(getBoatsBookings({type: 'incoming'}, {signal})).unwrap();
    if (!trips.isListed) {
      throw new Error('A reply without a list does not say that there is no trip.');
    }
    return trips.list;
  }
  const {ask: before} = useRowsBefore(loadTrips, trips => trips.map(idOf));
  return {
    subjects: [`boat ${boat.slug}, ${trip.date} ${trip.time}`],
    // Once it is paid, its start is taken. Whoever has not seen that takes another start, day or boat.
    mayReplace({subjects: [subject = '']}) {
      const [, slug, date = ''] = /^boat (.+), (\S+) /.exec(subject) ?? [];
      // Nobody needs another trip in place of one that is over.
      return date >= today() && (slug === boat.slug || date === trip.date);
    },
    before,
    clue: (_, earlier) => ({start: momentOf(trip), earlier}),
    async find(doubt) {
      const sought = tripClue.read(doubt.clue);
      return findPaid(doubt, {
        rows: await loadTrips(),
        idOf,
        earlier: sought?.earlier,
        fits({check_in_date: date, check_in_time: time}) {
          const moment = momentOf({date, time});
          return moment && sought?.start ? moment === sought.start : undefined;
        },
        isPaid: ({status}) => status !== 'Cancelled',
      });
    },
    list: {
      label: words('payment_see_bookings', 'See my bookings'),
      open: () => go('Boats', 'BoatsBookingsScreen'),
    },
  };
}
