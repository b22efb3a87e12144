import {useEffect, useEffectEvent} from 'react';

import type {AirportGroup, FlightLocation} from '@/records/flight';
import {useAirports} from '@/screens/flights/pickers/useAirports';
import {selectFlightsState, setFrom} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

/** A city as the search takes it: by the first of its airports. */
export function locationOf({title, sub_title, icon, options}: AirportGroup): FlightLocation | null {
  const [airport] = options;
  return airport
    ? {cityName: title, country: sub_title, code: airport.code, name: airport.name, flag: icon}
    : null;
}

/** Where many fly to. A trip without an origin starts at the nearest airport. */
export function useFlightPlaces() {
  const dispatch = useAppDispatch();
  const {from, to} = useAppSelector(selectFlightsState);
  const {near, reply, status, failure, retry} = useAirports();

  const [nearest] = near;
  const propose = useEffectEvent((city: AirportGroup) => {
    const location = locationOf(city);
    if (location && location.code !== to?.code) {
      dispatch(setFrom(location));
    }
  });
  const isOpen = from === null;
  useEffect(() => {
    if (nearest && isOpen) {
      propose(nearest);
    }
  }, [nearest, isOpen]);

  const leadsAway = ({options}: AirportGroup) => options.every(({code}) => code !== from?.code);
  return {destinations: reply?.cities.filter(leadsAway) ?? [], status, failure, retry};
}
