import {useText} from '@/hooks/useText';
import type {HospitalityParams} from '@/navigation/verticalParams';
import type {AirportGroup} from '@/records/flight';
import AnalyticService from '@/services/analytics/AnalyticService';
import {
  addRecentSearch,
  isRouteSearch,
  selectFlightsState,
  setTo,
} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

import {AirportList} from './AirportList';
import type {AirportOption, Marking} from './CityCard';
import {usePickerResult} from './usePickerResult';
import {useSameAirportAlert} from './useSameAirportAlert';

type Props = {route: {params?: HospitalityParams['DestinationSelection']}};

const SCREEN = {'Screen Name': 'Destination Selection'};

const markingOf = (typed: string): Marking => ({typed: typed.trim(), everywhere: false});

const recordToggle = ({title}: AirportGroup) =>
  AnalyticService.recordEvent('flights_destination_toggle_country', null, {
    ...SCREEN,
    component: 'country_item',
    country: title,
  });

/** Chooses where a trip leads; in a new search the dates are next. */
export default function DestinationSelectionModal({route: {params = {}}}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {from, recentSearches} = useAppSelector(selectFlightsState);
  const refuse = useSameAirportAlert();
  const {isEditing, finish} = usePickerResult(params);
  const originCode = isEditing ? params.otherCode : from?.code;

  const handleAirportSelect = (airport: AirportOption, city: AirportGroup) => {
    AnalyticService.recordEvent('flights_destination_airport_selected', null, {
      ...SCREEN,
      component: 'airport_option',
      airport_code: airport.code,
      airport_name: airport.name,
    });
    if (airport.code === originCode) {
      refuse();
      return;
    }
    const {title, sub_title, icon, options} = city;
    const location = {
      ...airport,
      countryName: sub_title,
      cityName: title,
      flag: icon,
      name: `${airport.name} (${airport.code})`,
    };
    finish({
      edited: {editModeTo: location},
      store: () => {
        const names = {title, sub_title, icon, city: title, country: sub_title, flag: icon};
        dispatch(addRecentSearch({...names, options: options.length > 0 ? options : [airport]}));
        dispatch(setTo(location));
      },
      next: 'DateSelection',
    });
  };

  return (
    <AirportList
      title={text('flights_where_to', 'Where to?')}
      markingOf={markingOf}
      recentCities={recentSearches.flatMap(entry => (isRouteSearch(entry) ? [] : entry))}
      onToggle={recordToggle}
      onPick={handleAirportSelect}
    />
  );
}
