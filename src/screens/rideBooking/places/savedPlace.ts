import {AddressListImages} from '@/components/icons/AddressListImages';
import {useGo} from '@/hooks/useGo';
import {useGoBack} from '@/hooks/useGoBack';
import type {RideAddress, SavedRideLocation} from '@/records/ride';
import {useAppDispatch} from '@/store/hooks';
import {
  type RideBookingState,
  setDropAddress,
  setPickUpAddress,
} from '@/store/rideBooking/rideBookingSlice';

export type PlaceLabel = SavedRideLocation['label_type'];

export const PLACE_ICONS = {
  home: AddressListImages.HomeIconComponent,
  work: AddressListImages.OfficeIconComponent,
  other: AddressListImages.OtherIconComponent,
};

/** A saved place as one end of a ride. */
export const rideAddressOf = ({
  address_text,
  custom_name,
  coords,
}: Pick<SavedRideLocation, 'address_text' | 'custom_name' | 'coords'>): RideAddress => ({
  country: 'QA',
  title: custom_name,
  description: address_text,
  type: 'City',
  lat: coords.latitude,
  long: coords.longitude,
  latitudeDelta: 0.01,
  longitudeDelta: 0.01,
});

/**
 * Rides to a saved place. `fills` names the field of an open booking that asked for it: that booking lies
 * below, and keeps its own way back.
 */
export function useRideTo(fills?: RideBookingState['focusedField']) {
  const dispatch = useAppDispatch();
  const go = useGo();
  const goBack = useGoBack();
  return (place: Parameters<typeof rideAddressOf>[0]) => {
    const choose = fills === 'PICK' ? setPickUpAddress : setDropAddress;
    dispatch(choose(rideAddressOf(place)));
    if (fills) {
      goBack();
    } else {
      go('RIDE_NAVIGATOR', 'RIDE_Home', {nav_from: 'home'});
    }
  };
}
