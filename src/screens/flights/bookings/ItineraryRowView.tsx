import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import type {BookedEnd} from '@/records/flight';
import {FlightLine} from '@/screens/flights/pieces/FlightLine';
import {AirlineLogo} from '@/screens/flights/shared/AirlineLogo';
import {Ends} from '@/screens/flights/shared/Ends';
import {useStopsText} from '@/screens/flights/shared/useStopsText';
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
  const stopsText = useStopsText();
  const {departure, arrival, duration, stops, airline, flightNumber} = row;
  const stopsWords =
    typeof stops === 'number' ? stopsText({stops}) : stops || stopsText({stops: 0});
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
            <FlightLine />
            <CustomText type="P3" line={2} textAlign="center" color={colors.TextUnselected}>
              {`${duration || 'X'} • ${stopsWords}`}
            </CustomText>
            <FlightLine isLast />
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
  first: {alignItems: 'flex-start'},
  last: {alignItems: 'flex-end'},
});
