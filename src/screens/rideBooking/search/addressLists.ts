import type {Point} from '@/records/common';
import type {PlaceSuggestion} from '@/records/places';
import type {RideAddress, RideCurrentLocation, SavedRideLocation} from '@/records/ride';
import {rideAddressOf} from '@/screens/rideBooking/places/savedPlace';
import {addressHere} from '@/screens/rideBooking/rideAddress';
import type {RideBookingState} from '@/store/rideBooking/rideBookingSlice';
import {metres} from '@/utils/geo';

/** A row of the lists under the search fields. */
export type ListedPlace = {
  key: string;
  title: string;
  description: string;
  kind: 'here' | 'home' | 'work' | 'other' | 'found';
  /** The place that a tap chooses; one that was only found by its name has to be looked up. */
  address: RideAddress | {place_id: string};
};

/** A saved place nearer than this to the customer is where they are. */
const NEAR_METRES = 1000;

const here = (place: RideCurrentLocation): ListedPlace => ({
  key: 'here',
  title: place.title,
  description: place.description,
  kind: 'here',
  address: addressHere(place),
});

const saved = (place: SavedRideLocation): ListedPlace => ({
  key: `saved ${place.id}`,
  title: place.custom_name,
  description: place.address_text,
  kind: place.label_type,
  address: rideAddressOf(place),
});

const earlier = (address: RideAddress): ListedPlace => ({
  key: 'earlier',
  title: address.title,
  description: address.description === address.title ? '' : address.description,
  kind: 'found',
  address,
});

type Known = Pick<
  RideBookingState,
  'focusedField' | 'savedAddresses' | 'currentLocation' | 'autoSuggestions'
>;

/** What is offered before the customer types. `delivered` are the points of their delivery addresses. */
export function offeredPlaces(known: Known, delivered: readonly Partial<Point>[]): ListedPlace[] {
  const {focusedField, savedAddresses, currentLocation} = known;
  if (focusedField === 'PICK') {
    return currentLocation ? [here(currentLocation)] : [];
  }
  const last = known.autoSuggestions.at(-1);
  const isDelivered = delivered.some(
    ({latitude, longitude}) => latitude === last?.lat && longitude === last?.long,
  );
  return [
    ...(savedAddresses.length === 0 && last && !isDelivered ? [earlier(last)] : []),
    ...(currentLocation
      ? savedAddresses
          .filter(({coords}) => metres(coords, currentLocation) >= NEAR_METRES)
          .map(saved)
      : []),
  ];
}

export const foundPlace = ({place_id, description}: PlaceSuggestion): ListedPlace => ({
  key: place_id,
  title: '',
  description,
  kind: 'found',
  address: {place_id},
});
