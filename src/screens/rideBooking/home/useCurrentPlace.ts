import {useEffect, useEffectEvent} from 'react';

import {cityOf} from '@/device/places';
import {askPermission, readPosition} from '@/device/position';
import {useText} from '@/hooks/useText';
import {mayTakePosition} from '@/screens/rideBooking/pickUpHere';
import {replyText} from '@/services/api/replyText';
import {watchSession} from '@/services/api/session';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {addCurrentLocation, setPickUpAddress} from '@/store/rideBooking/rideBookingSlice';

/** Finds out where the customer stands, and offers it as the pick-up. Without it they choose one. */
export function useCurrentPlace() {
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();

  const setCurrentLocationForSearch = useEffectEvent(async () => {
    const isSameCustomer = watchSession();
    try {
      if (!(await askPermission())) {
        return;
      }
      const point = await readPosition('exact');
      const city = await cityOf(point);
      if (!isSameCustomer()) {
        return;
      }
      const {countryCode: country = ''} = city;
      const names = new Set([city.subAdminArea, city.locality].filter(Boolean));
      const description = [...names].join(', ');
      const latitude = point.latitude || (city.lat ?? 0);
      const longitude = point.longitude || (city.lng ?? 0);
      const place = {description, type: 'City', country} as const;
      const isFree = mayTakePosition(readState());
      dispatch(
        addCurrentLocation({
          ...place,
          title: text('my_current_location', 'My current location'),
          latitude,
          longitude,
          currentLocation: true,
        }),
      );
      if (isFree) {
        const title = text('default_current_location', 'current location');
        dispatch(setPickUpAddress({...place, title, lat: latitude, long: longitude}));
      }
    } catch (error) {
      console.warn('Location fetch error:', replyText(error, ''));
    }
  });
  useEffect(() => void setCurrentLocationForSearch(), []);
}
