import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';

import {cityOf} from '@/device/places';
import {askPermission, readPosition} from '@/device/position';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useText} from '@/hooks/useText';
import {listed} from '@/i18n/bidi';
import {replyText} from '@/services/api/replyText';
import {watchSession} from '@/services/api/session';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  addCurrentLocation,
  RideStep,
  selectRideBooking,
  setPickUpAddress,
} from '@/store/rideBooking/rideBookingSlice';

type City = Awaited<ReturnType<typeof cityOf>>;

/**
 * Finds out where the customer stands. Each booking begins there, wherever the last one began; without
 * it they choose a pick-up. Once the booking is open, it decides by itself what becomes of a position.
 */
export function useCurrentPlace() {
  const text = useText();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const {currentLocation, step} = useAppSelector(selectRideBooking);

  const setCurrentLocationForSearch = useEffectEvent(async () => {
    const isSameCustomer = watchSession();
    try {
      if (!(await askPermission())) {
        return;
      }
      const point = await readPosition('exact');
      // A place whose name cannot be learned is still a place.
      const city = await cityOf(point).catch((): Partial<City> => ({}));
      if (!isSameCustomer()) {
        return;
      }
      const names = new Set([city.subAdminArea, city.locality].filter(Boolean));
      dispatch(
        addCurrentLocation({
          title: text('my_current_location', 'My current location'),
          description: listed([...names]),
          type: 'City',
          country: city.countryCode ?? '',
          latitude: point.latitude || (city.lat ?? 0),
          longitude: point.longitude || (city.lng ?? 0),
          currentLocation: true,
        }),
      );
    } catch (error) {
      console.warn('Location fetch error:', replyText(error, ''));
    }
  });
  const isSeen = useIsSeen();
  const hasAsked = useRef(false);
  const locate = useEffectEvent(() => {
    // Whoever comes back has perhaps ridden somewhere. Whoever has refused is not asked again.
    if (!hasAsked.current || currentLocation) {
      hasAsked.current = true;
      void setCurrentLocationForSearch();
    }
  });
  useEffect(() => {
    if (isSeen) {
      locate();
    }
  }, [isSeen]);

  const beginHere = useEffectEvent(() => {
    if (isFocused && currentLocation && step === RideStep.places) {
      const {description, type, country, latitude: lat, longitude: long} = currentLocation;
      const title = text('default_current_location', 'current location');
      dispatch(setPickUpAddress({title, description, type, country, lat, long}));
    }
  });
  useEffect(() => beginHere(), [isFocused, currentLocation]);
}
