import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {Ends} from '@/screens/flights/shared/Ends';
import {useStopsText} from '@/screens/flights/shared/useStopsText';

import type {ShownLeg} from './offerFacts';

const End = ({time, code, isLast}: {time: string; code: string; isLast?: true}) => (
  <View style={isLast ? styles.last : styles.first}>
    <CustomText type="P2_BOLD" line={1} color={colors.TextSelected}>
      {time}
    </CustomText>
    <CustomText type="P4" line={1} color={colors.TextUnselected}>
      {code}
    </CustomText>
  </View>
);

const MOST_DOTS = 2;

/** From airport to airport, with a dot for each stop between them. */
const Route = ({stops}: {stops: number}) => (
  <View aria-hidden style={styles.route}>
    <View style={styles.dot} />
    <View style={styles.line} />
    {Array.from({length: Math.min(stops, MOST_DOTS)}, (_, index) => (
      <View key={index} style={[styles.dot, styles.stop]} />
    ))}
    <View style={styles.line} />
    <View style={styles.dot} />
  </View>
);

/** One way of a flight on its narrow card. */
export function FlightLeg({depTime, depCode, arrTime, arrCode, duration, stops}: ShownLeg) {
  const stopsText = useStopsText();
  return (
    <View style={styles.row}>
      <Ends
        first={<End time={depTime} code={depCode} />}
        last={<End isLast time={arrTime} code={arrCode} />}>
        <View style={styles.centre}>
          <CustomText type="P4" line={1} color={colors.TextUnselected}>
            {duration}
          </CustomText>
          <Route stops={stops} />
          <CustomText type="P4" line={1} color={colors.TextUnselected}>
            {stopsText({stops})}
          </CustomText>
        </View>
      </Ends>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  first: {alignItems: 'flex-start'},
  last: {alignItems: 'flex-end'},
  centre: {flex: 1, alignItems: 'center', gap: 2},
  route: {flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 3},
  line: {flex: 1, height: 1, backgroundColor: colors.border},
  dot: {width: 5, height: 5, borderRadius: 3, backgroundColor: colors.TextUnselected},
  stop: {backgroundColor: colors.primary},
});
