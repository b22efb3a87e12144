import {Fragment, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {dayText} from '@/i18n/days';
import type {Airline, FlightStop, Leg} from '@/records/flight';
import {AirlineLogo} from '@/screens/flights/pieces/AirlineLogo';
import {useStopsText} from '@/screens/flights/pieces/useStopsText';
import {wp} from '@/utils/sizing';

type Block = {
  dep: Partial<FlightStop>;
  arr: Partial<FlightStop>;
  airlineData: Airline;
  duration?: string;
  stopsText?: string;
};

type Props = {
  leg: Leg;
  isReturn: boolean;
  /** The day that was searched, for a leg that names none. */
  searchedDay?: string | null;
};

/** A journey reads from the left in both languages, as on a ticket. */
const LEFT_TO_RIGHT = {dir: 'ltr', style: {direction: 'ltr'}} as const;
const [LEFT, RIGHT] = isRTL() ? (['right', 'left'] as const) : (['left', 'right'] as const);

/** The flights of a way: one, or several with the changes of plane between them. */
function blocksOf(leg: Leg, stopsText: string): Block[] {
  const {sub_segments = [], layover, departure: dep, arrival: arr, airline: airlineData} = leg;
  if (sub_segments.length > 1) {
    return sub_segments.map((flight, at) => ({
      dep: flight.departure,
      arr: flight.arrival,
      airlineData: flight.airline.name || flight.airline.code ? flight.airline : airlineData,
      duration: flight.flight_duration,
      stopsText: at === 0 ? stopsText : undefined,
    }));
  }
  if (layover?.is_stop) {
    const stop = {airport: layover.airport, airport_name: layover.airport_name ?? layover.city};
    return [
      {dep, arr: stop, airlineData, stopsText},
      {dep: stop, arr, airlineData},
    ];
  }
  return [{dep, arr, airlineData, duration: leg.flight_duration, stopsText}];
}

const Ends = ({
  first,
  last,
  children,
}: {
  first: ReactNode;
  last: ReactNode;
  children?: ReactNode;
}) => (
  <View {...LEFT_TO_RIGHT}>
    <View style={styles.ends}>
      {first}
      {children}
      {last}
    </View>
  </View>
);

const FlightBlock = ({dep, arr, airlineData, duration, stopsText}: Block) => {
  const about = [airlineData.name, airlineData.flight_number, stopsText].filter(Boolean);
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
        <View style={styles.line} />
        <AirlineLogo logoUrl={airlineData.logo_url} code={airlineData.code} size={36} />
        <View style={styles.line} />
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
  const blocks = blocksOf(leg, stopsText(leg));
  const changes =
    leg.layover?.is_stop && !leg.sub_segments?.length ? [leg.layover] : leg.connections;
  const date = leg.departure.date || leg.departure_date || searchedDay || '';
  const title = isReturn
    ? text('flights_return_leg', 'Return')
    : text('flights_departure', 'Departure');
  return (
    <Card title={title} subtitle={dayText(date, 'ddd, D MMMM YYYY')}>
      {blocks.map((block, at) => {
        const change = changes?.[at];
        return (
          // oxlint-disable-next-line react/no-array-index-key -- flights keep their order
          <Fragment key={at}>
            <FlightBlock {...block} />
            {at < blocks.length - 1 && change && (
              <Between
                icon="connecting-airports"
                label={`${text('flights_connection_time_in', 'Connection time in')} ${change.city}`}
                end={change.duration?.text}
              />
            )}
          </Fragment>
        );
      })}
      {blocks.length > 1 && (
        <Between
          icon="time"
          label={`${text('flights_total_duration', 'Total duration')}: ${leg.flight_duration}`}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  block: {gap: wp(6)},
  ends: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: wp(8)},
  line: {flex: 1, height: 1, backgroundColor: colors.border},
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
