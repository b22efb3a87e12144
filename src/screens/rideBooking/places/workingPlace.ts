import type {NamedPoint} from '@/device/places';
import type {Point} from '@/records/common';
import type {SavedRideLocation} from '@/records/ride';
import {getMeaningfulAddress} from '@/screens/rideBooking/map/getMeaningfulAddress';

/** The place that the steps of the editor hand to each other. */
export type WorkingPlace = {
  currentLocation: Point;
  /** The short name of a place that was picked on the map. */
  addressString: string;
  description: string;
};

export const workingPlaceOf = ({
  coords,
  address_text,
}: Pick<SavedRideLocation, 'coords' | 'address_text'>): WorkingPlace => ({
  currentLocation: coords,
  addressString: '',
  description: address_text,
});

/** The address under which a place is saved. */
export const addressOf = ({addressString, description}: WorkingPlace) =>
  addressString || description;

/** The texts of a point on the map; of one that has only a plus code, that. */
export function readPlaceTexts(names: readonly NamedPoint[]) {
  const [first] = names;
  const {title, description} = getMeaningfulAddress(names, {mayLackAddress: true}) ?? {
    title: first?.formatted_address.split(/[,،]/)[0]?.trim() || first?.formatted_address,
    description: first?.formatted_address,
  };
  return {addressString: title ?? '', subAddress: description ?? ''};
}
