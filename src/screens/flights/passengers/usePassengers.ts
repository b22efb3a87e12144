import {useEffect, useEffectEvent} from 'react';

import {useText} from '@/hooks/useText';
import type {FormField, PassengerEntry} from '@/records/flight';
import {
  initializePassengersInformation,
  selectFlightsState,
  updatePassengerInformation,
} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

const KINDS = {adult: 'adults', child: 'children', infant: 'infants'} as const;

const isFilled = ({data}: PassengerEntry, {type, key, shown, required}: FormField) => {
  const value =
    type === 'phone'
      ? data?.mobile
      : type === 'passport_image'
        ? data?.passportImage
        : data?.data[key];
  return !shown || !required || Boolean(value?.trim());
};

/**
 * One entry for each traveller of the search. Who was filled in for an earlier fare stays, and is complete
 * unless this one asks for more.
 */
export function usePassengers() {
  const text = useText();
  const dispatch = useAppDispatch();
  const {passengers, passengersInformation, passengerFormFields} =
    useAppSelector(selectFlightsState);

  const isFitting = (['adult', 'child', 'infant'] as const).every(
    kind =>
      passengersInformation.filter(({type}) => type === kind).length === passengers[KINDS[kind]],
  );
  const list = useEffectEvent(() => {
    const completed = passengersInformation.filter(({isCompleted}) => isCompleted);
    const labels = {
      adult: text('flights_adult', 'Adult'),
      child: text('flights_child', 'Child'),
      infant: text('flights_infant', 'Infant'),
      adultSubtitle: text('flights_12_years_and_older', '12 years and older'),
      childSubtitle: text('flights_2_11_years_old', '2-11 years old'),
      infantSubtitle: text('flights_0_2_years_old_on_lap', '0-2 years old, on lap'),
    };
    dispatch(initializePassengersInformation({...passengers, labels}));
    completed.forEach(entry => dispatch(updatePassengerInformation(entry)));
  });
  useEffect(() => {
    if (!isFitting) {
      list();
    }
  }, [isFitting]);

  return passengersInformation.map(entry => ({
    ...entry,
    isCompleted: entry.isCompleted && passengerFormFields.every(field => isFilled(entry, field)),
  }));
}
