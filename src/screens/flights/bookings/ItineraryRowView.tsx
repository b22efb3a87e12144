import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {BookedEnd} from '@/records/flight';
import {AirlineLogo} from '@/screens/flights/shared/AirlineLogo';
import {Ends} from '@/screens/flights/shared/Ends';
import {wp} from '@/utils/sizing';

import type {ItineraryRow} from './itineraryRows';

const End = ({end, isLast}: {end: BookedEnd; isLast?: true}) => (
  <View style={isLast ? styles.last : styles.first}>
    <CustomText type="P1_SB" line={1} color={colors.TextSelected}>
      {end.time || 'XX:XX'}
    </CustomText>
    <CustomText type="P3" line={1} color={colors.TextUnselected}>
      {end.airport || end.code || 'XXX'}
    </CustomText>
  </View>
);

/** One way of a booked trip in a line, below its flight number. */
export function ItineraryRowView({row}: {row: ItineraryRow}) {
  const text = useText();
  const {departure, arrival, duration, stops, airline, flightNumber} = row;
  const stopsText =
    typeof stops === 'number' && stops > 0
      ? `${stops} ${stops > 1 ? text('flights_stops', 'stops') : text('flights_stop', 'stop')}`
      : stops || text('flights_direct', 'Direct');
  return (
    <View style={styles.way}>
      {flightNumber ? (
        <CustomText type="P3_MEDIUM" color={colors.TextUnselected}>
          {flightNumber}
        </CustomText>
      ) : null}
      <View style={styles.row}>
        <AirlineLogo logoUrl={airline.logo_url} code={airline.code?.slice(0, 2)} side={24} />
        <Ends first={<End end={departure} />} last={<End isLast end={arrival} />}>
          <View style={styles.centre}>
            <View style={styles.line} />
            <CustomText type="P3" line={2} textAlign="center" color={colors.TextUnselected}>
              {`${duration || 'X'} • ${stopsText}`}
            </CustomText>
            <View style={styles.line} />
          </View>
        </Ends>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  way: {gap: wp(4)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  centre: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: wp(6)},
  line: {flex: 1, minWidth: wp(8), height: 1, backgroundColor: colors.border},
  first: {alignItems: 'flex-start'},
  last: {alignItems: 'flex-end'},
});
