import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {SearchField} from '@/components/form/SearchField';
import {PageScroll} from '@/components/PageBody';
import {RetryRow} from '@/components/RetryRow';
import {Segment, Segments} from '@/components/Segments';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useText} from '@/hooks/useText';
import {today} from '@/i18n/days';
import type {HospitalityParams} from '@/navigation/verticalParams';
import type {AirportGroup} from '@/records/flight';
import {useSearchWords} from '@/screens/flights/pickers/useSearchWords';
import AnalyticService from '@/services/analytics/AnalyticService';
import {
  selectFlightsState,
  setDates,
  setTo,
  setTripType,
  swapFromTo,
} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {hp, normalize, wp} from '@/utils/sizing';

import {PopularDestination} from './PopularDestination';
import {locationOf, useFlightPlaces} from './useFlightPlaces';

/** Where a search for a flight starts. */
export function FlightsContent() {
  const text = useText();
  const dispatch = useAppDispatch();
  const navigation = useNavigation<StackNavigationProp<HospitalityParams>>();
  const words = useSearchWords();
  const search = useAppSelector(selectFlightsState);
  const {from, to, startDate, tripType} = search;
  const {destinations, status, ...load} = useFlightPlaces();

  // The page may have been left open overnight.
  const isSeen = useIsSeen();
  const forgetPast = useEffectEvent(() => {
    if (startDate && startDate < today()) {
      dispatch(setDates({startDate: null, endDate: null}));
    }
  });
  useEffect(() => {
    if (isSeen) {
      forgetPast();
    }
  }, [isSeen]);

  const selectDestination = (city: AirportGroup) => {
    AnalyticService.recordEvent('flights_popular_destination_clicked', null, {
      'Screen Name': 'Flights Search',
      component: 'popular_destination',
      destination: city.title,
      destination_code: city.options[0]?.code,
    });
    const location = locationOf(city);
    if (location) {
      dispatch(setTo(location));
      if (!startDate) {
        navigation.navigate('DateSelection');
      }
    }
  };

  return (
    <PageScroll>
      <View style={styles.form}>
        <Segments>
          <Segment
            label={text('flights_return_trip', 'Return')}
            isSelected={tripType === 'return'}
            onPress={() => dispatch(setTripType('return'))}
          />
          <Segment
            label={text('flights_one_way', 'One way')}
            isSelected={tripType === 'oneway'}
            onPress={() => dispatch(setTripType('oneway'))}
          />
        </Segments>
        <View style={styles.places}>
          <SearchField
            icon="flight"
            label={text('flights_from', 'From')}
            value={words.placeOf(from)}
            onPress={() => navigation.navigate('DepartureSelection')}
          />
          <SearchField
            icon="map-pin-line"
            label={text('flights_to', 'To')}
            value={words.placeOf(to)}
            onPress={() => navigation.navigate('DestinationSelection')}
          />
          <View style={styles.swapPlace}>
            <CircleButtonV2
              iconName="arrow-up-down-line"
              accessibilityLabel={text('flights_swap', 'Swap origin and destination')}
              onPress={() => {
                haptic('impactLight');
                dispatch(swapFromTo());
              }}
              style={styles.swap}
            />
          </View>
        </View>
        <SearchField
          icon="calendar-line"
          label={text('flights_dates', 'Dates')}
          value={words.datesOf({
            startDate,
            endDate: tripType === 'return' ? search.endDate : null,
          })}
          onPress={() => navigation.navigate('DateSelection')}
        />
        <SearchField
          icon="user-line"
          label={text('flights_travellers_and_class', 'Travellers and class')}
          value={words.travellersOf(search)}
          onPress={() => navigation.navigate('PassengersClass')}
        />
      </View>
      {(status !== 'ready' || destinations.length > 0) && (
        <CustomText
          type="H4"
          accessibilityRole="header"
          color={colors.TextSelected}
          style={styles.title}>
          {text('flights_popular_destinations', 'Popular destinations')}
        </CustomText>
      )}
      {status === 'failed' && <RetryRow {...load} />}
      <View style={styles.destinations}>
        {status === 'loading'
          ? [1, 2, 3, 4, 5, 6].map(city => (
              <View key={city} style={styles.bone}>
                <Bone width={wp(80)} height={wp(80)} radius={wp(40)} />
                <Bone width="60%" height={hp(14)} />
              </View>
            ))
          : destinations.map(city => (
              <PopularDestination key={city.title} item={city} onPress={selectDestination} />
            ))}
      </View>
    </PageScroll>
  );
}

const SWAP = wp(40);

const styles = StyleSheet.create({
  form: {
    gap: hp(12),
    padding: wp(16),
    borderRadius: normalize(24),
    backgroundColor: colors.white,
  },
  places: {gap: hp(12)},
  swapPlace: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: wp(20),
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  swap: {width: SWAP, height: SWAP, borderWidth: 3, borderColor: colors.white},
  title: {paddingTop: hp(8), paddingHorizontal: wp(4)},
  destinations: {flexDirection: 'row', flexWrap: 'wrap', rowGap: hp(16), columnGap: '3%'},
  bone: {alignItems: 'center', gap: hp(8), width: '31%'},
});
