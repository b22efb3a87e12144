import {useState} from 'react';

import {cityOf} from '@/device/places';
import {askPermission, hasPermission, readPosition} from '@/device/position';
import type {Destination} from '@/records/hotel';
import {replyText} from '@/services/api/replyText';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {selectHotelBooking, setSelectedSuggestion} from '@/store/hotelBooking/hotelBookingSlice';

async function findCity(): Promise<Destination> {
  const {locality, country = '', countryCode, lat, lng} = await cityOf(await readPosition('exact'));
  if (!locality) {
    throw new Error('No location data found');
  }
  return {
    title: locality,
    description: country,
    type: 'City',
    country: countryCode,
    lat,
    long: lng,
    currentLocation: true,
  };
}

/** The town around the phone as a destination. */
export function useCurrentCity() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const [isLocating, setLocating] = useState(false);

  const locate = () =>
    findCity().catch((error: unknown) => {
      console.warn('Location fetch error:', replyText(error, ''));
      return null;
    });

  return {
    isLocating,
    /** Proposes the town, without a question, while no destination is chosen. */
    propose: async () => {
      const isUnset = () => !selectHotelBooking(readState()).selectedSuggestion.title;
      if (isUnset() && (await hasPermission())) {
        const city = await locate();
        if (city && isUnset()) {
          dispatch(setSelectedSuggestion(city));
        }
      }
    },
    /** The customer asks for it. Null if it cannot be found, nothing if the phone may not look. */
    find: async () => {
      setLocating(true);
      const city = (await askPermission({leadsToSettings: true})) ? await locate() : undefined;
      setLocating(false);
      return city;
    },
  };
}
