import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {FlightLine} from '@/screens/flights/pieces/FlightLine';
import {AirlineLogo} from '@/screens/flights/shared/AirlineLogo';
import {Ends, LEFT, RIGHT} from '@/screens/flights/shared/Ends';
import {hp, wp} from '@/utils/sizing';

import type {Block} from './shownFlight';

type CellProps = {align: 'left' | 'right'; line?: number; children?: string};

const Cell = ({align, line = 2, children}: CellProps) => (
  <CustomText
    type="P3"
    line={line}
    textAlign={align}
    color={colors.TextUnselected}
    style={styles.cell}>
    {children}
  </CustomText>
);

/** One flight without a change, in full. */
export function FlightBlock({dep, arr, airlineData, cabinData, duration, aircraftType}: Block) {
  const text = useText();
  const time = (end: Block['dep']) => (
    <CustomText type="H4" line={1} color={colors.TextSelected}>
      {end.time || '--:--'}
    </CustomText>
  );
  const code = (end: Block['dep']) => (
    <CustomText type="P1_SB" line={1} color={colors.TextSelected}>
      {end.airport}
    </CustomText>
  );
  const craft = [airlineData.flight_number, aircraftType].filter(Boolean).join(' • ');
  return (
    <View style={styles.block}>
      <Ends first={time(dep)} last={time(arr)}>
        <FlightLine />
        <AirlineLogo size={36} logoUrl={airlineData.logo_url} code={airlineData.code} />
        <FlightLine isLast />
      </Ends>
      <Ends first={code(dep)} last={code(arr)}>
        <CustomText type="P3" line={1} color={colors.TextUnselected}>
          {duration || '--'}
        </CustomText>
      </Ends>
      <Ends
        first={
          <Cell align={LEFT} line={1}>
            {dep.city}
          </Cell>
        }
        last={
          <Cell align={RIGHT} line={1}>
            {arr.city}
          </Cell>
        }
      />
      <Ends
        first={<Cell align={LEFT}>{dep.airport_name}</Cell>}
        last={<Cell align={RIGHT}>{arr.airport_name}</Cell>}
      />
      <View style={styles.craft}>
        <Cell align="left">{[craft, cabinData?.title].filter(Boolean).join('\n')}</Cell>
        <Cell align="right">
          {airlineData.name && `${text('flights_operated_by', 'Operated by')}\n${airlineData.name}`}
        </Cell>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {gap: hp(6)},
  cell: {flex: 1},
  craft: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: wp(8),
    marginTop: hp(4),
  },
});
