import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {AirlineLogo} from '@/screens/flights/shared/AirlineLogo';
import {hp, wp} from '@/utils/sizing';

import type {Block} from './shownFlight';

const Line = () => <View style={styles.line} />;

type CellProps = {isEnd?: true; line?: number; children?: string};

const Cell = ({isEnd, line = 2, children}: CellProps) => (
  <CustomText
    type="P3"
    line={line}
    textAlign={isEnd ? 'right' : 'left'}
    color={colors.TextUnselected}
    style={styles.cell}>
    {children}
  </CustomText>
);

/** One flight without a change, in full. */
export function FlightBlock({dep, arr, airlineData, cabinData, duration, aircraftType}: Block) {
  const text = useText();
  const craft = [airlineData.flight_number, aircraftType].filter(Boolean).join(' • ');
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <CustomText type="H4" line={1} color={colors.TextSelected}>
          {dep.time || '--:--'}
        </CustomText>
        <Line />
        <AirlineLogo size={36} logoUrl={airlineData.logo_url} code={airlineData.code} />
        <Line />
        <CustomText type="H4" line={1} color={colors.TextSelected}>
          {arr.time || '--:--'}
        </CustomText>
      </View>
      <View style={styles.row}>
        <CustomText type="P1_SB" line={1} color={colors.TextSelected}>
          {dep.airport}
        </CustomText>
        <CustomText type="P3" line={1} color={colors.TextUnselected}>
          {duration || '--'}
        </CustomText>
        <CustomText type="P1_SB" line={1} color={colors.TextSelected}>
          {arr.airport}
        </CustomText>
      </View>
      <View style={styles.row}>
        <Cell line={1}>{dep.city}</Cell>
        <Cell isEnd line={1}>
          {arr.city}
        </Cell>
      </View>
      <View style={styles.row}>
        <Cell>{dep.airport_name}</Cell>
        <Cell isEnd>{arr.airport_name}</Cell>
      </View>
      <View style={[styles.row, styles.craft]}>
        <Cell>{[craft, cabinData?.title].filter(Boolean).join('\n')}</Cell>
        <Cell isEnd>
          {airlineData.name && `${text('flights_operated_by', 'Operated by')}\n${airlineData.name}`}
        </Cell>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {gap: hp(6)},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: wp(8)},
  line: {flex: 1, height: 1, backgroundColor: colors.border},
  cell: {flex: 1},
  craft: {marginTop: hp(4)},
});
