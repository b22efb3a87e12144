import {useIsFocused, useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {SearchField} from '@/components/form/SearchField';
import {PageFooter} from '@/components/PageFooter';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {today} from '@/i18n/days';
import type {HospitalityParams} from '@/navigation/verticalParams';
import {searchBody} from '@/screens/flights/pieces/searchBody';
import AnalyticService from '@/services/analytics/AnalyticService';
import {getFlightsSearchAction} from '@/store/flights/flightRequests';
import {
  resetAllFilters,
  selectFlightsState,
  setDates,
  setFlightClass,
  setFrom,
  setPassengers,
  setTo,
  setTripType,
} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

import {useSameAirportAlert} from './useSameAirportAlert';
import {useSearchWords} from './useSearchWords';

type Props = {route: {params?: HospitalityParams['EditSearch']}};

const EDIT = {isEditMode: true, returnRoute: 'EditSearch'} as const;

/** Changes a search that has results. The results change only when it is run again. */
export default function EditSearchModal({route: {params = {}}}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const refuse = useSameAirportAlert();
  const navigation = useNavigation<StackNavigationProp<HospitalityParams>>();
  // A sheet lies over every page, also over the pickers that it opens.
  const isInFront = useIsFocused();
  const words = useSearchWords();
  const stored = useAppSelector(selectFlightsState);
  const [start] = useState(stored);

  const from = params.editModeFrom ?? start.from;
  const to = params.editModeTo ?? start.to;
  const tripType = params.editModeTripType ?? start.tripType;
  const {startDate, endDate} = params.editModeDates ?? start;
  const {passengers, flightClass} = params.editModePassengers ?? start;
  const dates = {startDate, endDate: tripType === 'return' ? endDate : null};
  const isDated =
    startDate !== null && startDate >= today() && (tripType === 'oneway' || endDate !== null);

  const openDates = () => navigation.navigate('DateSelection', {...EDIT, tripType, dates});
  const openPassengers = () => {
    AnalyticService.recordEvent('flights_edit_search_passengers_clicked', null, {
      'Screen Name': 'Edit Search',
      component: 'passengers_field',
      ...passengers,
      flight_class: flightClass,
    });
    navigation.navigate('PassengersClass', {...EDIT, passengers, flightClass});
  };
  const handleRefreshSearch = () => {
    if (from && from.code === to?.code) {
      refuse();
      return;
    }
    if (!isDated) {
      openDates();
      return;
    }
    dispatch(setTripType(tripType));
    dispatch(setFrom(from));
    dispatch(setTo(to));
    dispatch(setDates(dates));
    dispatch(setPassengers(passengers));
    dispatch(setFlightClass(flightClass));
    dispatch(resetAllFilters());
    void dispatch(
      getFlightsSearchAction(searchBody({from, to, tripType, ...dates, passengers, flightClass})),
    );
    goBack();
  };

  return (
    <Sheet
      isOpen={isInFront}
      title={text('flights_edit_search', 'Change your search')}
      onClose={goBack}
      footer={
        <PageFooter isFlat>
          <ButtonV2 disabled={!from || !to} onPress={handleRefreshSearch}>
            {text('flights_search_again', 'Search again')}
          </ButtonV2>
        </PageFooter>
      }>
      <SheetBody>
        <SearchField
          icon="flight"
          label={text('flights_from', 'From')}
          value={words.placeOf(from)}
          onPress={() =>
            navigation.navigate('DepartureSelection', {...EDIT, field: 'from', otherCode: to?.code})
          }
        />
        <SearchField
          icon="map-pin-line"
          label={text('flights_to', 'To')}
          value={words.placeOf(to)}
          onPress={() =>
            navigation.navigate('DestinationSelection', {...EDIT, otherCode: from?.code})
          }
        />
        <SearchField
          icon="calendar-line"
          label={text('flights_dates', 'Dates')}
          value={words.datesOf(dates)}
          onPress={openDates}
        />
        <SearchField
          icon="user-line"
          label={text('flights_travellers_and_class', 'Travellers and class')}
          value={words.travellersOf({passengers, flightClass})}
          onPress={openPassengers}
        />
      </SheetBody>
    </Sheet>
  );
}
