import {useText} from '@/hooks/useText';
import type {HospitalityParams} from '@/navigation/verticalParams';
import type {AirportGroup, FlightLocation} from '@/records/flight';
import AnalyticService from '@/services/analytics/AnalyticService';
import {selectFlightsState, setFrom, setTo} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

import {AirportList} from './AirportList';
import type {AirportOption, Marking} from './CityCard';
import {RecentSearches} from './RecentSearches';
import {usePickerResult} from './usePickerResult';
import {useSameAirportAlert} from './useSameAirportAlert';

type Props = {route: {params?: HospitalityParams['DepartureSelection']}};

const SCREEN = {'Screen Name': 'Departure Selection'};
const SHORTEST_MARKED = 2;

const markingOf = (typed: string): Marking => {
  const wanted = typed.trim();
  return {typed: wanted.length < SHORTEST_MARKED ? '' : wanted, everywhere: true};
};

const recordToggle = ({title}: AirportGroup) =>
  AnalyticService.recordEvent('flights_departure_toggle_country', null, {
    ...SCREEN,
    component: 'country_item',
    country: title,
  });

/** Chooses where a trip begins, or takes over a whole earlier search. */
export default function DepartureSelectionModal({route: {params = {}}}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {from, to} = useAppSelector(selectFlightsState);
  const refuse = useSameAirportAlert();
  const {isEditing, finish} = usePickerResult(params);
  const fillsTo = params.field === 'to' && !isEditing;
  const otherCode = isEditing ? params.otherCode : (fillsTo ? from : to)?.code;

  const handleSelectAirport = (location: FlightLocation) => {
    if (location.code === otherCode) {
      refuse();
      return;
    }
    finish({
      edited: {editModeFrom: location},
      store: () => dispatch(fillsTo ? setTo(location) : setFrom(location)),
      next: fillsTo || to ? undefined : 'DestinationSelection',
    });
  };
  const handleAirportSelect = ({code, name}: AirportOption, city: AirportGroup) => {
    AnalyticService.recordEvent('flights_departure_airport_selected', null, {
      ...SCREEN,
      component: 'airport_option',
      airport_code: code,
      airport_name: name,
    });
    handleSelectAirport({
      name: `${city.title}, ${city.sub_title}`,
      cityName: city.title,
      country: city.sub_title,
      code,
      airportName: name,
      flag: city.icon,
    });
  };

  return (
    <AirportList
      title={
        fillsTo ? text('flights_where_to', 'Where to?') : text('flights_where_from', 'Where from?')
      }
      markingOf={markingOf}
      recent={<RecentSearches finish={finish} />}
      onToggle={recordToggle}
      onPick={handleAirportSelect}
    />
  );
}
