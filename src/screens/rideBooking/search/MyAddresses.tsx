import {useLoad} from '@/hooks/useLoad';
import {selectAll} from '@/store/addresses/addressesSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {myAddressesAPI} from '@/store/rideBooking/rideBookingRequests';
import {selectRideBooking} from '@/store/rideBooking/rideBookingSlice';

import {offeredPlaces} from './addressLists';
import {RenderAddressList} from './RenderAddressList';

/** What is offered before the customer types. */
export function MyAddresses() {
  const dispatch = useAppDispatch();
  const booking = useAppSelector(selectRideBooking);
  // A booking that opened with its places has not passed the first page, which loads them.
  useLoad(async signal => {
    if (booking.savedAddresses.length === 0) {
      await dispatch(myAddressesAPI(undefined, {signal})).unwrap();
    }
  });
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
