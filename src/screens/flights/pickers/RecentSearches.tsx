import {Pressable, StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {listed} from '@/i18n/bidi';
import {dayText, today} from '@/i18n/days';
import {counted} from '@/i18n/timeUnits';
import AnalyticService from '@/services/analytics/AnalyticService';
import {
  isRouteSearch,
  type RouteSearch,
  selectFlightsState,
  setDates,
  setFlightClass,
  setFrom,
  setPassengers,
  setTo,
  setTripType,
} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {SectionHeading} from './SectionHeading';
import type {usePickerResult} from './usePickerResult';

const FORWARD = isRTL() ? 'arrow-left' : 'arrow-right';
const SHOWN = 3;

/** One day, or both days of a return trip: "05 MAR - 12 MAR". */
const formatDateForDisplay = (date: string) =>
  date
    .split(' - ')
    .map(day => dayText(day.trim(), 'DD MMM').toUpperCase())
    .join(' - ');

type Props = {finish: ReturnType<typeof usePickerResult>['finish']};

/** The last searches; a tap takes one over whole. Days that have passed have to be chosen anew. */
export function RecentSearches({finish}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {recentSearches} = useAppSelector(selectFlightsState);
  const searches = recentSearches.filter(isRouteSearch).slice(0, SHOWN);
  if (searches.length === 0) {
    return null;
  }

  const handleSelectRecentSearch = (search: RouteSearch) => {
    const {from, to} = search;
    AnalyticService.recordEvent('flights_departure_recent_search_selected', null, {
      'Screen Name': 'Departure Selection',
      component: 'recent_search_item',
      from_code: from.code,
      to_code: to.code,
    });
    const isPast = search.startDate < today();
    const dates = isPast
      ? {startDate: null, endDate: null}
      : {startDate: search.startDate, endDate: search.endDate || null};
    const passengers = {...search.passengers, adults: Math.max(1, search.passengers.adults)};
    const flightClass = search.class;
    const tripType = search.endDate ? 'return' : 'oneway';
    finish({
      edited: {
        editModeFrom: from,
        editModeTo: to,
        editModeDates: dates,
        editModePassengers: {passengers, flightClass},
        editModeTripType: tripType,
      },
      store: () => {
        dispatch(setFrom(from));
        dispatch(setTo(to));
        dispatch(setDates(dates));
        dispatch(setPassengers(passengers));
        dispatch(setFlightClass(flightClass));
        dispatch(setTripType(tripType));
      },
      next: isPast ? 'DateSelection' : undefined,
    });
  };

  const detailsOf = ({date, passengers, class: flightClass}: RouteSearch) => {
    const count = passengers.adults + passengers.children + passengers.infants;
    const cabin =
      flightClass === 'Economy'
        ? text('flights_economy', 'Economy')
        : text('flights_business_first_class', 'Business');
    const people = counted(count, {
      one: text('flights_passenger', 'Passenger').toLowerCase(),
      two: text('flights_two_travellers', ''),
      many: text('flights_passengers', 'passengers'),
    });
    const party = listed([people, cabin]);
    return `${formatDateForDisplay(date)} - ${party}`;
  };

  return (
    <>
      <SectionHeading>{text('flights_recent_searches', 'Recent Searches')}</SectionHeading>
      <Card style={styles.card}>
        {searches.map((search, index) => (
          <Pressable
            key={`${search.from.code} ${search.to.code} ${search.date}`}
            accessibilityRole="button"
            accessibilityLabel={`${search.from.code} - ${search.to.code}, ${detailsOf(search)}`}
            onPress={() => {
              haptic('impactLight');
              handleSelectRecentSearch(search);
            }}
            style={({pressed}) => [
              styles.row,
              index > 0 && styles.separated,
              pressed && styles.pressed,
            ]}>
            <View style={styles.words}>
              <View style={styles.route}>
                <CustomText type="P1_SB" color={colors.TextSelected}>
                  {search.from.code}
                </CustomText>
                <Icon name={FORWARD} size={wp(16)} color={colors.TextUnselected} />
                <CustomText type="P1_SB" color={colors.TextSelected}>
                  {search.to.code}
                </CustomText>
              </View>
              <CustomText type="P3" line={1} color={colors.TextUnselected}>
                {detailsOf(search)}
              </CustomText>
            </View>
            <Icon name="time-line" size={wp(18)} color={colors.graphic} />
          </Pressable>
        ))}
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  card: {gap: 0, paddingVertical: wp(4)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12), minHeight: wp(64)},
  separated: {borderTopWidth: 1, borderTopColor: colors.background},
  pressed: {opacity: 0.6},
  words: {flex: 1, gap: 2},
  route: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
});
