import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {PageFooter} from '@/components/PageFooter';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {today} from '@/i18n/days';
import type {HospitalityParams} from '@/navigation/verticalParams';
import type {FlightSearch} from '@/screens/flights/pieces/searchBody';
import AnalyticService from '@/services/analytics/AnalyticService';
import {
  addRecentSearch,
  resetAllFilters,
  setSearchAgainAfterUnavailable,
} from '@/store/flights/flightsSlice';
import {useAppDispatch} from '@/store/hooks';

import {isReady, searchFacts} from './searchFacts';

/** Starts the search that the form describes, once it is complete. */
export function CustomBottomFlightsNav({flightData}: {flightData: FlightSearch}) {
  const text = useText();
  const dispatch = useAppDispatch();
  const navigation = useNavigation<StackNavigationProp<HospitalityParams>>();

  const search = () => {
    if (!isReady(flightData, today())) {
      // The page was left open overnight, and the day has passed.
      navigation.navigate('DateSelection');
      return;
    }
    const {from, to, startDate, passengers, flightClass} = flightData;
    const endDate = flightData.tripType === 'return' ? flightData.endDate : null;
    const {clicked, performed} = searchFacts(flightData, new Date());
    AnalyticService.recordEvent('flights_search_button_clicked', null, clicked);
    AnalyticService.recordEvent('flights_search_performed', null, performed);
    haptic('impactMedium');
    dispatch(
      addRecentSearch({
        from,
        to,
        date: [startDate, endDate].filter(Boolean).join(' - '),
        startDate,
        endDate,
        passengers,
        class: flightClass,
      }),
    );
    dispatch(setSearchAgainAfterUnavailable(false));
    dispatch(resetAllFilters());
    navigation.navigate('FlightsSearchResults');
  };
  return (
    <PageFooter>
      <ButtonV2 disabled={!isReady(flightData, today())} onPress={search}>
        {text('flights_navbar_search', 'Search')}
      </ButtonV2>
    </PageFooter>
  );
}
