import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';

import {cityOf} from '@/device/places';
import {askPermission, readPosition} from '@/device/position';
import {useIsAppOpen} from '@/hooks/useIsAppOpen';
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

/** A position older than this may be where the customer was. */
const OLD_MS = 60_000;

/**
 * Finds out where the customer stands. Each booking begins there, wherever the last one began; without
 * it they choose a pick-up. Once the booking is open, it decides by itself what becomes of a position.
 */
export function useCurrentPlace() {
  const text = useText();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const {currentLocation, step} = useAppSelector(selectRideBooking);
  const foundAt = useRef(-Infinity);
  const isOld = () => Date.now() - foundAt.current > OLD_MS;
  // Not while the question is open: the phone sets the app aside for it. Nor after a refusal.
  const mayAsk = useRef(true);

  const setCurrentLocationForSearch = useEffectEvent(async () => {
    const isSameCustomer = watchSession();
    try {
      mayAsk.current = false;
      mayAsk.current = await askPermission();
      if (!mayAsk.current) {
        return;
      }
      const point = await readPosition('exact');
      // A place whose name cannot be learned is still a place.
      const city = await cityOf(point).catch((): Partial<City> => ({}));
      if (!isSameCustomer()) {
        return;
      }
      foundAt.current = Date.now();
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
  const locate = useEffectEvent(() => {
    if (mayAsk.current) {
      if (isOld()) {
        dispatch(addCurrentLocation(null));
      }
      void setCurrentLocationForSearch();
    }
  });
  // Whoever comes back has perhaps ridden somewhere.
  const isSeen = useIsSeen();
  useEffect(() => {
    if (isSeen) {
      locate();
    }
  }, [isSeen]);
  // So has whoever had put the phone away while the booking was open.
  const isAppOpen = useIsAppOpen();
  const locateAnew = useEffectEvent(() => !isFocused && isOld() && locate());
  useEffect(() => {
    if (isAppOpen) {
      locateAnew();
    }
  }, [isAppOpen]);

  const beginHere = useEffectEvent(() => {
    if (isFocused && currentLocation && step === RideStep.places) {
      const {latitude: lat, longitude: long, ...place} = currentLocation;
      const title = text('default_current_location', 'current location');
      dispatch(setPickUpAddress({...place, title, lat, long}));
    }
  });
  useEffect(() => beginHere(), [isFocused, currentLocation]);
}
