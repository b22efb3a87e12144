import type {RideAddress} from '@/records/ride';
import type {RidesHistory} from '@/records/rideHistory';
import {id, number, type Read, record, text} from '@/records/shape';

const end = record({lat: number, lng: number, long: number, address: text, title: text});
/** What opens the rides comes from links, banners and the assistant as well. */
const opening = record({pickup: end, pickUp: end, dropoff: end, dropOff: end, again: id});

const SPAN = {latitudeDelta: 0.01, longitudeDelta: 0.01};

function addressOf(given: Read<typeof end> | undefined, unnamed: string): RideAddress | null {
  const {lat, lng, address, title} = given ?? {};
  const long = lng ?? given?.long;
  return lat && long !== undefined
    ? {
        country: 'QA',
        type: 'City',
        ...SPAN,
        lat,
        long,
        title: address || title || unnamed,
        description: address || title || '',
      }
    : null;
}

export type Ends = {pickUp: RideAddress; dropOff: RideAddress};

/** The two places that came along with an opening of the rides. */
export function endsIn(params: unknown): Ends | null {
  const given = opening.read(params);
  const pickUp = addressOf(given?.pickup ?? given?.pickUp, 'Pickup');
  const dropOff = addressOf(given?.dropoff ?? given?.dropOff, 'Dropoff');
  return pickUp && dropOff ? {pickUp: {...pickUp, icon: '🇶🇦'}, dropOff} : null;
}

/** The trip that did not take place, and is to be booked once more. */
export const tripAgainIn = (params: unknown) => opening.read(params)?.again;

/** Places count only from those who say so: a tile sets the mark too, but hands over none. */
export const handOffIn = (params: {isMovaroAI?: unknown} | undefined): Ends | null =>
  params?.isMovaroAI === true ? endsIn(params) : null;

/** A trip under way comes before everything else. */
export function firstScreen(history: RidesHistory | null, params: object | undefined) {
  const trip_id = history?.activeTrips?.[0]?.id;
  if (trip_id) {
    return {name: 'RideTrackingMap', params: {trip_id}} as const;
  }
  return {name: endsIn(params) ? 'RIDE_Home' : 'Ride', params} as const;
}
