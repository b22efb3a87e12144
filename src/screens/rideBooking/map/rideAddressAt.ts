import type {Region} from '@/device/map';
import type {Point} from '@/records/common';
import type {RideAddress} from '@/records/ride';
import type {PinAddress} from '@/screens/location/shared/usePinAddress';

const SPAN = {latitudeDelta: 0.01, longitudeDelta: 0.01};

/** The place under the pin as one end of a ride. */
export const rideAddressAt = ({
  currentLocation: {latitude, longitude, ...deltas},
  addressString,
  subAddress,
}: Pick<PinAddress, 'addressString' | 'subAddress'> & {
  currentLocation: Point & Partial<Region>;
}): RideAddress => ({
  country: 'QA',
  title: addressString,
  description: subAddress,
  type: 'City',
  lat: latitude,
  long: longitude,
  ...SPAN,
  ...deltas,
});
