import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {dayText} from '@/i18n/days';
import type {FlightBooking, Leg} from '@/records/flight';
import {isReturnTripType} from '@/screens/flights/shared/tripType';
import {wp} from '@/utils/sizing';

type Props = {
  legs: Leg[];
  tripType?: string;
  /** What was searched, where a leg names no day. */
  startDate?: string | null;
  endDate?: string | null;
  /** A flight that is booked already. */
  booking?: FlightBooking;
};

const FORM = 'DD-MM-YYYY';

/** When the trip is, and under which name it was booked. */
export function BookingBanner({legs, tripType, startDate, endDate, booking}: Props) {
  const text = useText();
  const out = legs.find(({direction}) => direction === 'outbound') ?? legs[0];
  const back = legs.find(({direction}) => direction === 'inbound');
  const departure = out?.departure.date || booking?.date || startDate;
  const backDay = isReturnTripType(tripType) && (back?.departure.date || (!booking && endDate));
  const rows = [
    booking && {
      label: text('flights_booking_reference', 'Booking Ref'),
      value: booking.booking_reference || '—',
    },
    departure && {
      label: text('flights_departure_date', 'Departure'),
      value: dayText(departure, FORM),
    },
    backDay && {label: text('flights_return_date', 'Return'), value: dayText(backDay, FORM)},
  ].filter(row => row !== null && typeof row === 'object');
  return rows.length === 0 ? null : (
    <Card>
      <View style={styles.rows}>
        {rows.map(({label, value}) => (
          <View key={label} style={styles.fact}>
            <CustomText type="P3" color={colors.TextUnselected}>
              {label}
            </CustomText>
            <CustomText type="P1_SB" line={1} color={colors.TextSelected}>
              {value}
            </CustomText>
          </View>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  rows: {flexDirection: 'row', flexWrap: 'wrap', gap: wp(16)},
  fact: {flexGrow: 1, gap: 2},
});
