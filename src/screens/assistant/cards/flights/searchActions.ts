import type {UnknownAction} from '@reduxjs/toolkit';

import type {FlightsFound} from '@/records/assistantTravel';
import {isReturnTripType} from '@/screens/flights/shared/tripType';
import {
  type FlightClass,
  setDates,
  setFlightClass,
  setFrom,
  setHospitalityType,
  setPassengers,
  setTo,
  setTripType,
} from '@/store/flights/flightsSlice';

const CLASSES: FlightClass[] = ['Economy', 'Business'];

/** Makes the assistant's search that of the flight pages. What it does not say stays as it is there. */
export function searchActions(search: FlightsFound['search_params']): UnknownAction[] {
  if (!search) {
    return [];
  }
  const {from, to, startDate = null, endDate = null, passengers} = search;
  // Unsaid, it follows from the days: that of an earlier search may not go with them.
  const tripType = search.tripType ?? (startDate && (endDate ? 'return' : 'oneway'));
  const flightClass = CLASSES.find(
    name => name.toLowerCase() === search.flightClass?.toLowerCase(),
  );
  return [
    from && setFrom(from),
    to && setTo(to),
    (startDate || endDate) && setDates({startDate, endDate}),
    passengers && setPassengers(passengers),
    tripType && setTripType(isReturnTripType(tripType) ? 'return' : 'oneway'),
    flightClass && setFlightClass(flightClass),
    setHospitalityType('flights'),
  ].filter(action => typeof action === 'object' && action !== null);
}
