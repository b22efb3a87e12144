import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';

import {useAppSelector} from '@/store/hooks';
import {selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';

import {criteriaOf} from './searchBody';

/** What the store says to search for. A change made on a page above counts once this one is in front again. */
export function useCriteria() {
  const current = criteriaOf(useAppSelector(selectHotelBooking));
  const isFocused = useIsFocused();
  const [criteria, setCriteria] = useState(current);
  if (isFocused && JSON.stringify(current) !== JSON.stringify(criteria)) {
    setCriteria(current);
  }
  return criteria;
}
