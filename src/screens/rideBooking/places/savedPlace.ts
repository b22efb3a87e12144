import {AddressListImages} from '@/components/icons/AddressListImages';
import {useGo} from '@/hooks/useGo';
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

/** Opens the booking of a ride that ends at a saved place, or begins there. */
export function useRideTo(fills: RideBookingState['focusedField'] = 'DROP') {
  const dispatch = useAppDispatch();
  const go = useGo();
  return (place: Parameters<typeof rideAddressOf>[0]) => {
    const choose = fills === 'PICK' ? setPickUpAddress : setDropAddress;
    dispatch(choose(rideAddressOf(place)));
    go('RIDE_NAVIGATOR', 'RIDE_Home', {nav_from: 'home'});
  };
}
