import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {dayText} from '@/i18n/days';
import type {PaymentEngine} from '@/payment/usePayment';
import {Cancellation} from '@/screens/hotels/rooms/Cancellation';
import type {HotelBookingState} from '@/store/hotelBooking/hotelBookingSlice';
import {wp} from '@/utils/sizing';

type Props = {booking: HotelBookingState; payment: PaymentEngine};

/** What is being paid for, and what it costs to give it up. */
export function BookingDetails({booking, payment}: Props) {
  const text = useText();
  const {currency} = useCurrencyFormatter(payment.currency);
  const days = [
    {title: text('hotel_checkout_check_in', 'Check-in'), value: dayText(booking.checkInDate)},
    {title: text('hotel_checkout_check_out', 'Check-out'), value: dayText(booking.checkOutDate)},
  ];
  return (
    <Card title={booking.selected_item?.name || text('hotel_checkout_stay', 'Your stay')}>
      <View style={styles.days}>
        {days.map(({title, value}, index) => (
          <View key={title} style={[styles.day, index > 0 && styles.divided]}>
            <CustomText type="P3" color={colors.TextUnselected}>
              {title}
            </CustomText>
            <CustomText type="P1_MEDIUM" color={colors.TextSelected}>
              {value}
            </CustomText>
          </View>
        ))}
      </View>
      <View style={styles.row}>
        <CustomText type="P2" color={colors.TextUnselected}>
          {text('hotel_checkout_rooms', 'Rooms')}
        </CustomText>
        <CustomText type="P2_MEDIUM">{booking.occupancies.length}</CustomText>
      </View>
      <View style={styles.row}>
        <CustomText type="P1_BOLD">{text('hotel_checkout_total', 'Total')}</CustomText>
        <CustomText type="P1_BOLD">{currency(payment.shares.due / 100, {cents: true})}</CustomText>
      </View>
      <Cancellation
        policies={booking.selectedOptions?.cancellationPolicies ?? []}
        currency={booking.selectedRoom?.currency}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  days: {flexDirection: 'row', gap: wp(12)},
  day: {flex: 1, gap: 2},
  divided: {paddingStart: wp(12), borderStartWidth: 1, borderStartColor: colors.border},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: wp(12)},
});
