import {useEffect, useState} from 'react';

import {useLoad} from '@/hooks/useLoad';
import {useAppDispatch} from '@/store/hooks';
import {HotelBookingAutoSuggestion} from '@/store/hotelBooking/hotelBookingRequests';

const TYPING_PAUSE_MS = 250;

/** Destinations for what is typed. Only the answer for the latest text counts. */
export function useSuggestions() {
  const dispatch = useAppDispatch();
  const [typed, setTyped] = useState('');
  const [settled, setSettled] = useState('');
  const wanted = typed.trim();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(wanted), wanted ? TYPING_PAUSE_MS : 0);
    return () => clearTimeout(timer);
  }, [wanted]);

  const {status, ...load} = useLoad(
    async signal =>
      settled ? dispatch(HotelBookingAutoSuggestion({text: settled}, {signal})).unwrap() : [],
    settled,
  );
  return {
    ...load,
    status: wanted === settled ? status : ('loading' as const),
    typed,
    wanted,
    setTyped,
  };
}
