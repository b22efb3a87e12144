import {TripStatus} from '@/constants/trip';
import type {Doubt} from '@/payment/doubts';
import {newRowOf} from '@/payment/newRow';
import type {Finding} from '@/payment/types';
import type {RidesHistory, RideTripSummary} from '@/records/rideHistory';
import {list, number, record, text} from '@/records/shape';
import {cents} from '@/utils/price/cents';

export const idOf = ({id = ''}: RideTripSummary) => id;

const rideClue = record({trip: text, fare: number, earlier: list(text)});

const KNOWN: (string | undefined)[] = Object.values(TripStatus);
/** The back end itself gave the ride up. Nobody is driving, so another one may be booked. */
const GIVEN_UP: (string | undefined)[] = [TripStatus.SYSTEM_CANCELLED, TripStatus.EXPIRED];

function findingOf(ride: RideTripSummary): Finding {
  const progress = ride.status?.progress;
  if (GIVEN_UP.includes(progress)) {
    return {status: 'unpaid'};
  }
  return KNOWN.includes(progress) ? {status: 'paid', id: idOf(ride)} : {status: 'unseen'};
}

/**
 * A ride in doubt, by the id that it was priced under or that the reply has named. A back end may give
 * the booked trip another one: then it is a new ride at that price.
 */
export function findRide({activeTrips, completedTrips}: RidesHistory, doubt: Doubt): Finding {
  if (!activeTrips && !completedTrips) {
    throw new Error('The list says nothing of rides.');
  }
  const rides = [...(activeTrips ?? []), ...(completedTrips ?? [])];
  const {trip, fare = 0, earlier} = rideClue.read(doubt.clue) ?? {};
  const own = rides.find(ride => ride.id !== undefined && [doubt.id, trip].includes(ride.id));
  if (own) {
    return findingOf(own);
  }
  const isAtPrice = ({totalFare}: RideTripSummary) =>
    totalFare !== undefined && cents(totalFare) === cents(fare);
  const found = newRowOf((activeTrips ?? []).filter(isAtPrice), idOf, earlier);
  return found ? findingOf(found) : {status: 'unseen'};
}
