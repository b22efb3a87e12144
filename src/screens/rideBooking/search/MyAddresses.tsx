import {selectAll} from '@/store/addresses/addressesSlice';
import {useAppSelector} from '@/store/hooks';
import {selectRideBooking} from '@/store/rideBooking/rideBookingSlice';

import {offeredPlaces} from './addressLists';
import {RenderAddressList} from './RenderAddressList';

/** What is offered before the customer types. */
export function MyAddresses() {
  const booking = useAppSelector(selectRideBooking);
  const listed = useAppSelector(selectAll);
  const told = useAppSelector(state => state.splash.splashData.addressSchema?.local) ?? [];
  const delivered = listed.length > 0 ? listed : told;
  return (
    <RenderAddressList
      data={offeredPlaces(
        booking,
        delivered.flatMap(address => ('latitude' in address ? address : [])),
      )}
    />
  );
}
