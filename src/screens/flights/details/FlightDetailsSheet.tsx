import {type ReactNode, type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import type {ModalizeHandle} from '@/components/feedback/CustomModalize';
import {Icon} from '@/components/Icon';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {dayText} from '@/i18n/days';
import type {Fare, FlightOffer, FlightPayment, Leg} from '@/records/flight';
import {inferTripTypeFromSegments, isReturnTripType} from '@/screens/flights/shared/tripType';
import AnalyticService from '@/services/analytics/AnalyticService';
import {selectFlightsState} from '@/store/flights/flightsSlice';
import {useAppSelector} from '@/store/hooks';
import {hp, normalize, wp} from '@/utils/sizing';

import {FlightBlock} from './FlightBlock';
import {blocksOf, chooseFlight} from './shownFlight';

type Props = {
  ref?: Ref<ModalizeHandle>;
  flight?: FlightOffer | null;
  /** The chosen fare. */
  cabin?: Fare | null;
  /** What the checks have confirmed; otherwise the store's. */
  verifyFlightData?: FlightOffer | null;
  verifyPaymentData?: FlightPayment | null;
  tripTypeHint?: string;
  /** The hint counts for more than what the flight says. */
  preferTripTypeHint?: boolean;
};

const Row = ({icon, label, value}: {icon: string; label: string; value?: string}) => (
  <View style={styles.row}>
    <Icon name={icon} size={wp(18)} color={colors.TextUnselected} />
    <CustomText type="P2" color={colors.TextSelected} style={styles.label}>
      {label}
    </CustomText>
    {value ? (
      <CustomText type="P2_BOLD" color={colors.TextSelected}>
        {value}
      </CustomText>
    ) : null}
  </View>
);

const Group = ({title, children}: {title: string; children: ReactNode}) => (
  <View style={styles.group}>
    <CustomText type="H4" color={colors.TextSelected}>
      {title}
    </CustomText>
    {children}
  </View>
);

/** Every single flight of a trip, with its changes of plane. */
export function FlightDetailsSheet({
  ref,
  flight: offered,
  cabin,
  tripTypeHint,
  preferTripTypeHint = false,
  ...confirmed
}: Props) {
  const text = useText();
  const stored = useAppSelector(selectFlightsState);
  const [isOpen, setOpen] = useState(false);
  useImperativeHandle(ref, () => ({open: () => setOpen(true), close: () => setOpen(false)}));

  const verifyPaymentData = confirmed.verifyPaymentData ?? stored.verifyPaymentData;
  const flight = chooseFlight({
    flight: offered,
    verifyFlightData: confirmed.verifyFlightData ?? stored.verifyFlightData,
    verifyPaymentData,
  });
  const legs = flight?.itinerary.segments ?? [];
  const tripType =
    (preferTripTypeHint && tripTypeHint) ||
    flight?.trip_type ||
    verifyPaymentData?.trip_type ||
    (tripTypeHint ?? inferTripTypeFromSegments(legs) ?? stored.tripType);

  const renderSegment = (leg: Leg, index: number) => {
    const searchedDay = index === 0 ? stored.startDate : stored.endDate;
    const date = leg.departure.date || leg.departure_date || searchedDay || '';
    const {blocks, total} = flight ? blocksOf(leg, flight, cabin) : {blocks: []};
    return (
      <View key={index} style={styles.leg}>
        <CustomText type="P2_BOLD" color={colors.TextUnselected}>
          {dayText(date, 'ddd, MMMM D, YYYY')}
        </CustomText>
        {blocks.map(({connection, ...block}, at) => (
          <View key={at} style={styles.part}>
            <FlightBlock {...block} />
            {connection && (
              <Row
                icon="connecting-airports"
                label={`${text('flights_connection_time_in', 'Connection time in')} ${connection.city}`}
                value={connection.time}
              />
            )}
          </View>
        ))}
        {total !== undefined && (
          <Row
            icon="time-line"
            label={`${text('flights_total_duration', 'Total duration')}: ${total}`}
          />
        )}
      </View>
    );
  };

  const [first, ...others] = legs;
  return (
    <Sheet
      isOpen={isOpen}
      title={text('flights_flight_details', 'Flight details')}
      height={hp(600)}
      scrolls
      backgroundColor={colors.background}
      onClose={cause => {
        if (cause === 'cross') {
          AnalyticService.recordEvent('flights_flight_details_close_clicked', null, {
            'Screen Name': 'Flight Details',
            component: 'close_button',
          });
        }
        setOpen(false);
      }}>
      <SheetBody>
        {!first && (
          <CustomText type="P1" textAlign="center" color={colors.TextUnselected}>
            {text('flights_no_flight_segments_available', 'No flight segments available')}
          </CustomText>
        )}
        {first && others.length > 0 && isReturnTripType(tripType) ? (
          <>
            <Group title={text('flights_departure_flight', 'Departure Flight')}>
              {renderSegment(first, 0)}
            </Group>
            <Group title={text('flights_return_flight', 'Return Flight')}>
              {others.map((leg, index) => renderSegment(leg, index + 1))}
            </Group>
          </>
        ) : (
          legs.map(renderSegment)
        )}
      </SheetBody>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  group: {gap: hp(8), marginBottom: hp(8)},
  leg: {
    gap: hp(16),
    padding: wp(16),
    borderRadius: normalize(24),
    backgroundColor: colors.white,
  },
  part: {gap: hp(16)},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    padding: wp(12),
    borderRadius: normalize(16),
    backgroundColor: colors.background,
  },
  label: {flex: 1},
});
