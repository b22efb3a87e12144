import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {DayPicker} from '@/components/calendar/DayPicker';
import type {DayRange} from '@/components/calendar/dayRange';
import {Page} from '@/components/Page';
import {PageFooter} from '@/components/PageFooter';
import {Segment, Segments} from '@/components/Segments';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {type Day, readDay, today} from '@/i18n/days';
import type {HospitalityParams} from '@/navigation/verticalParams';
import AnalyticService from '@/services/analytics/AnalyticService';
import {
  selectFlightsState,
  setDates,
  setTripType,
  type TripType,
} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

import {usePickerResult} from './usePickerResult';

type Props = {route: {params?: HospitalityParams['DateSelection']}};

/** A day that has passed can no longer be flown on. */
const stillAhead = (day: string | null | undefined): Day | null => {
  const read = readDay(day);
  return read && read >= today() ? read : null;
};

/** One way or return, and the days. A search that is being edited keeps its own until it is confirmed. */
export default function DateSelectionModal({route: {params = {}}}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const stored = useAppSelector(selectFlightsState);
  const {isEditing, finish} = usePickerResult(params);
  const [edited, setEdited] = useState({
    tripType: params.tripType ?? stored.tripType,
    ...(params.dates ?? {startDate: stored.startDate, endDate: stored.endDate}),
  });
  const {tripType, startDate, endDate} = isEditing ? edited : stored;

  const isReturn = tripType === 'return';
  const start = stillAhead(startDate);
  const range: DayRange = {start, end: start && isReturn ? stillAhead(endDate) : null};
  const isComplete = range.start !== null && (!isReturn || range.end !== null);

  const handleTripTypeChange = (next: TripType) => {
    const dates = {startDate, endDate: next === 'oneway' ? null : endDate};
    if (isEditing) {
      setEdited({tripType: next, ...dates});
      return;
    }
    dispatch(setTripType(next));
    if (next === 'oneway') {
      dispatch(setDates(dates));
    }
  };
  const chooseDay = (next: DayRange, tapped: Day) => {
    AnalyticService.recordEvent('flights_date_day_selected', null, {
      'Screen Name': 'Date Selection',
      component: 'calendar_day',
      date: tapped,
    });
    // Tapped twice, it is a trip there and back on one day.
    const isDayTrip = isReturn && range.end === null && tapped === range.start;
    const dates = {startDate: next.start, endDate: isDayTrip ? tapped : next.end};
    if (isEditing) {
      setEdited({tripType, ...dates});
    } else {
      dispatch(setDates(dates));
    }
  };
  const handleConfirm = () => {
    haptic('impactMedium');
    finish({
      edited: {
        editModeDates: {startDate: range.start, endDate: range.end},
        editModeTripType: tripType,
      },
      store: () => {},
      next: 'PassengersClass',
    });
  };

  return (
    <Page
      title={text('flights_when', 'When do you fly?')}
      isWhite
      underBar={
        <View style={styles.types}>
          <Segments>
            <Segment
              label={text('flights_return_trip', 'Return')}
              isSelected={isReturn}
              onPress={() => handleTripTypeChange('return')}
            />
            <Segment
              label={text('flights_one_way', 'One way')}
              isSelected={!isReturn}
              onPress={() => handleTripTypeChange('oneway')}
            />
          </Segments>
        </View>
      }
      footer={
        <PageFooter>
          <ButtonV2 disabled={!isComplete} onPress={handleConfirm}>
            {text('done', 'Done')}
          </ButtonV2>
        </PageFooter>
      }>
      <DayPicker range={range} isSingle={!isReturn} onChange={chooseDay} />
    </Page>
  );
}

const styles = StyleSheet.create({
  types: {paddingHorizontal: wp(16), paddingBottom: hp(12)},
});
