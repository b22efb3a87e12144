import type {Point} from '@/records/common';
import type {SavedRideLocation} from '@/records/ride';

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
