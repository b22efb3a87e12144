import {hasEnded, hasStream} from '@/constants/trip';
import {ageOf, type Doubt, doubtsAbout, dropDoubt, settleDoubt} from '@/payment/doubts';
import {findPaid} from '@/payment/findPaid';
import type {Finding} from '@/payment/types';
import type {RidesHistory, RideTripSummary} from '@/records/rideHistory';
import {list, number, record, text} from '@/records/shape';
import {cents} from '@/utils/price/cents';

/** One for all: with a ride in doubt, whoever books "another" may be booking the same one again. */
export const RIDES = ['ride'];

export const idOf = ({id = ''}: RideTripSummary) => id;

const rideClue = record({trip: text, fare: number, earlier: list(text)});

/** What is under way so long after a payment was booked since, maybe on another phone. */
const LONGEST_RIDE_MS = 6 * 60 * 60_000;

/** The number that the reply has named, or that the ride was priced under. */
export const tripOf = (doubt: Doubt) => doubt.id ?? rideClue.read(doubt.clue)?.trip;

const isOf = (doubt: Doubt, id: string | undefined) =>
  id !== undefined && [doubt.id, rideClue.read(doubt.clue)?.trip].includes(id);

/**
 * A ride in doubt, by the id that it was priced under or that the reply has named. A back end may give
 * the booked trip another one: then it is a new ride at that price.
 */
export function findRide({activeTrips, completedTrips = []}: RidesHistory, doubt: Doubt): Finding {
  const own = [...(activeTrips ?? []), ...completedTrips].find(({id}) => isOf(doubt, id));
  if (!own && !activeTrips) {
    throw new Error('The list says nothing of rides under way.');
  }
  const {fare = 0, earlier} = rideClue.read(doubt.clue) ?? {};
  const others = ageOf(doubt) < LONGEST_RIDE_MS ? (activeTrips ?? []) : [];
  return findPaid(
    {...doubt, id: own?.id ?? doubt.id},
    {
      rows: own ? [own] : others,
      idOf,
      earlier,
      // The fare of a ride that is under way may have changed since it was priced.
      fits: ride =>
        ride === own ||
        (ride.totalFare === undefined ? undefined : cents(ride.totalFare) === cents(fare)),
      isPaid(ride) {
        const progress = ride.status?.progress;
        if (hasEnded(progress) || completedTrips.includes(ride)) {
          // Whoever pays now wants the next one.
          return false;
        }
        return hasStream('routeUpdate', progress) || undefined;
      },
    },
  );
}

const ridesInDoubt = (payer: string) => doubtsAbout({payer, subjects: RIDES});

/**
 * The customer looks at this ride: they know that it is booked. Gives the id that it was priced under if nobody
 * has told them before.
 */
export async function noteSeenRide(payer: string, id: string) {
  const own = (await ridesInDoubt(payer)).find(doubt => isOf(doubt, id));
  if (!own || (own.paidAt !== undefined && !own.isUntold)) {
    return undefined;
  }
  await settleDoubt({...own, id}, true);
  return rideClue.read(own.clue)?.trip;
}

/** A ride that is over stands in nobody's way, also when the customer was never told that it was booked. */
export async function dropEndedRides(payer: string, {completedTrips = []}: RidesHistory) {
  const ended = (await ridesInDoubt(payer)).filter(doubt =>
    completedTrips.some(({id}) => isOf(doubt, id)),
  );
  await Promise.all(ended.map(dropDoubt));
}
