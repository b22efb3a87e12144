import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {newRowOf} from '@/payment/newRow';
import type {Lookup} from '@/payment/types';
import type {BoatBooking} from '@/records/boat';
import {list, record, text} from '@/records/shape';
import {getBoatsBookings} from '@/store/boats/boatRequests';
import type {SelectedBoat, SelectedPackage} from '@/store/boats/boatsSlice';
import {useAppDispatch} from '@/store/hooks';
import {within} from '@/utils/within';

const idOf = ({id}: BoatBooking) => id;

const tripClue = record({start: text, earlier: list(text)});

const CLUE_MS = 5000;

/** Finds a trip in doubt as a new one for the same day and time: nobody sails on two boats at once. */
export function useTripLookup({boat, trip}: {boat: SelectedBoat; trip: SelectedPackage}): Lookup {
  const words = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const start = `${trip.date} ${trip.time}`;
  const loadTrips = async () =>
    (await dispatch(getBoatsBookings({type: 'incoming'})).unwrap()).list.filter(
      ({status}) => status !== 'Cancelled',
    );
  return {
    subjects: [`boat ${boat.slug}, ${start}`],
    async clue() {
      const known = await within(
        loadTrips().catch(() => undefined),
        CLUE_MS,
      );
      return {start, earlier: known?.map(idOf)};
    },
    async find({clue}) {
      const sought = tripClue.read(clue);
      const fitting = (await loadTrips()).filter(
        booking => `${booking.check_in_date} ${booking.check_in_time}` === sought?.start,
      );
      const found = newRowOf(fitting, idOf, sought?.earlier);
      return found ? {status: 'paid', id: String(found.id)} : {status: 'unseen'};
    },
    list: {
      label: words('payment_see_bookings', 'See my bookings'),
      open: () => go('Boats', 'BoatsBookingsScreen'),
    },
  };
}
