import type {LatLng, Point} from '@/records/common';
import type {RideAddress, RideCurrentLocation} from '@/records/ride';

const SPAN = {latitudeDelta: 0.01, longitudeDelta: 0.01};
const IN_COUNTRY = {country: 'QA', type: 'City'} as const;

/** The pick-up of somebody who starts where they stand. */
export const addressHere = (here: RideCurrentLocation): RideAddress => ({
  ...IN_COUNTRY,
  ...SPAN,
  title: here.title,
  description: here.description,
  lat: here.latitude,
  long: here.longitude,
  currentLocation: true,
});

/** A place that was found by its name. */
export const foundAddress = (name: string, point: Point): RideAddress => ({
  ...IN_COUNTRY,
  title: name,
  description: name,
  lat: point.latitude,
  long: point.longitude,
});

/** As the rides API takes points. */
export const latLngOf = ({lat, long}: RideAddress): LatLng => ({
  lat: Number(lat),
  lng: Number(long),
});
