import type {Region} from '@/device/map';

/** Where a map begins as long as nothing is known of the customer. */
export const initialLocData: {currentLocation: Region; isSatelite: boolean} = {
  currentLocation: {
    latitude: 25.3876511,
    longitude: 51.521478888888886,
    latitudeDelta: 0.01,
    longitudeDelta: 0.01,
  },
  isSatelite: false,
};
