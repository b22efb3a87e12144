import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {inOrder} from '@/i18n/bidi';
import {dayText} from '@/i18n/days';
import type {FlightStop, Leg} from '@/records/flight';
import {type Block, blocksOf} from '@/screens/flights/details/shownFlight';
import {FlightLine} from '@/screens/flights/pieces/FlightLine';
import {AirlineLogo} from '@/screens/flights/shared/AirlineLogo';
import {Ends, LEFT, RIGHT} from '@/screens/flights/shared/Ends';
import {useStopsText} from '@/screens/flights/shared/useStopsText';
import {wp} from '@/utils/sizing';

type Props = {
  leg: Leg;
  isReturn: boolean;
  /** The day that was searched, for a leg that names none. */
  searchedDay?: string | null;
};

const FlightBlock = ({
  dep,
  arr,
  airlineData,
  duration,
  stopsText,
}: Block & {stopsText?: string}) => {
  const {name: airline, flight_number = ''} = airlineData;
  const about = [airline, flight_number && inOrder(flight_number), stopsText].filter(Boolean);
  const time = (end: Partial<FlightStop>) => (
    <CustomText type="H3" color={colors.TextSelected}>
      {end.time || '--:--'}
    </CustomText>
  );
  const code = (end: Partial<FlightStop>) => (
    <CustomText type="P1_MEDIUM" color={colors.TextSelected}>
      {end.airport}
    </CustomText>
  );
  const name = (end: Partial<FlightStop>, isLast = false) => (
    <CustomText
      type="P3"
      line={2}
      textAlign={isLast ? RIGHT : LEFT}
      color={colors.TextUnselected}
      style={styles.name}>
      {end.airport_name}
    </CustomText>
  );
  return (
    <View style={styles.block}>
      {about.length > 0 && (
        <CustomText type="P3" line={1} color={colors.TextUnselected}>
          {about.join(' • ')}
        </CustomText>
      )}
      <Ends first={time(dep)} last={time(arr)}>
        <FlightLine />
        <AirlineLogo logoUrl={airlineData.logo_url} code={airlineData.code} size={36} />
        <FlightLine isLast />
      </Ends>
      <Ends first={code(dep)} last={code(arr)}>
        <CustomText type="P3" color={colors.TextUnselected}>
          {duration || '--'}
        </CustomText>
      </Ends>
      <Ends first={name(dep)} last={name(arr, true)} />
    </View>
  );
};

const Between = ({icon, label, end}: {icon: string; label: string; end?: string}) => (
  <View style={styles.between}>
    <Icon name={icon} size={wp(16)} color={colors.TextUnselected} />
    <CustomText type="P3_MEDIUM" color={colors.TextSelected} style={styles.words}>
      {label}
    </CustomText>
    {end ? (
      <CustomText type="P3_BOLD" color={colors.TextSelected}>
        {end}
      </CustomText>
    ) : null}
  </View>
);

/** One way of the trip, flight by flight. */
export function FlightSegmentCard({leg, isReturn, searchedDay}: Props) {
  const text = useText();
  const stopsText = useStopsText();
  const {blocks, total} = blocksOf(leg);
  const date = leg.departure.date || leg.departure_date || searchedDay || '';
  const title = isReturn
    ? text('flights_return', 'Return')
    : text('flights_departure', 'Departure');
  return (
    <Card title={title} subtitle={dayText(date, 'ddd, D MMMM YYYY')}>
      {blocks.map(({connection, ...block}, at) => (
        // oxlint-disable-next-line react/no-array-index-key -- flights keep their order
        <Fragment key={at}>
          <FlightBlock {...block} stopsText={at === 0 ? stopsText(leg) : undefined} />
          {connection && (
            <Between
              icon="connecting-airports"
              label={`${text('flights_connection_time_in', 'Connection time in')} ${connection.city}`}
              end={connection.time}
            />
          )}
        </Fragment>
      ))}
      {total !== undefined && (
        <Between
          icon="time"
          label={`${text('flights_total_duration', 'Total duration')}: ${total}`}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  block: {gap: wp(6)},
  name: {flex: 1},
  between: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    paddingVertical: wp(8),
    paddingHorizontal: wp(12),
    borderRadius: wp(12),
    backgroundColor: colors.background,
  },
  words: {flex: 1},
});
