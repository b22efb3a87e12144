import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import type {FlightOffer, Leg} from '@/records/flight';
import {AirlineLogo} from '@/screens/flights/shared/AirlineLogo';
import {Ends} from '@/screens/flights/shared/Ends';
import {useStopsText} from '@/screens/flights/shared/useStopsText';
import {wp} from '@/utils/sizing';

import {FlightLine} from './FlightLine';

type Props = {
  leg: Leg;
  /** Tells what the leg leaves out. */
  summary?: FlightOffer['summary'];
};

const End = ({time, airport, isLast}: {time: string; airport: string; isLast?: true}) => (
  <View style={isLast ? styles.last : styles.first}>
    <CustomText type="P1_SB" line={1} color={colors.TextSelected}>
      {time || 'XX:XX'}
    </CustomText>
    <CustomText type="P3" line={1} color={colors.TextUnselected}>
      {airport || 'XXX'}
    </CustomText>
  </View>
);

/** One way of a trip in a line: who flies it, when, from where to where, how long. */
export function LegRow({leg, summary}: Props) {
  const stopsText = useStopsText();
  const {airline, departure, arrival, flight_duration} = leg;
  const duration = flight_duration || summary?.total_duration?.text || 'X';
  return (
    <View style={styles.row}>
      <View style={styles.airline}>
        <AirlineLogo logoUrl={airline.logo_url} code={airline.code} />
        <CustomText type="P4" line={1} color={colors.TextUnselected}>
          {airline.flight_number}
        </CustomText>
      </View>
      <Ends
        first={<End time={departure.time} airport={departure.airport} />}
        last={<End isLast time={arrival.time} airport={arrival.airport} />}>
        <View style={styles.centre}>
          <FlightLine />
          <CustomText type="P4" line={2} textAlign="center" color={colors.TextUnselected}>
            {`${duration} • ${stopsText(leg, summary?.stop_count)}`}
          </CustomText>
          <FlightLine isLast />
        </View>
      </Ends>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  airline: {alignItems: 'center', gap: 4, width: wp(52)},
  centre: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: wp(6)},
  first: {alignItems: 'flex-start'},
  last: {alignItems: 'flex-end'},
});
