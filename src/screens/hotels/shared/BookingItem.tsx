import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {HotelBooking} from '@/records/hotel';
import {useStayWords} from '@/screens/hotels/rooms/useStayWords';
import {stayText} from '@/screens/hotels/search/stayDays';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch} from '@/store/hooks';
import {setBookingDetail} from '@/store/hotelBooking/hotelBookingSlice';
import {normalize, wp} from '@/utils/sizing';

/** One booked stay, which opens with a tap. */
export function BookingItem({item}: {item: HotelBooking}) {
  const text = useText();
  const {counted} = useStayWords();
  const go = useGo();
  const dispatch = useAppDispatch();
  const guests = item.totalGuest ? counted('guest', item.totalGuest) : '';

  function open() {
    haptic('impactLight');
    dispatch(setBookingDetail(item));
    AnalyticService.recordEvent('Clicked on booking detail', null, {
      'Screen Name': 'Booking detail',
      'Booking ID': item.bookingId,
      'Booking Status': item.bookingStatus,
      'Check in date': item.checkInDate,
      'Check in Time': item.checkInTime,
      'Check out date': item.checkOutDate,
      'Check out time': item.checkoutTime,
      'Hotel city name': item.hotelCityName,
      'Hotel Address': item.hotelAddress,
      'Hotel Name': item.hotelName,
    });
    go('Private', 'BookingDetail');
  }

  return (
    <Pressable
      accessibilityRole="button"
      onPress={open}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}>
      <Picture source={item.hotelImage} style={styles.picture} />
      <View style={styles.words}>
        <CustomText type="H4" line={1} color={colors.TextSelected}>
          {item.hotelCityName}
        </CustomText>
        <CustomText type="P2_MEDIUM" line={1} color={colors.TextSelected}>
          {item.hotelName}
        </CustomText>
        <CustomText type="P2" line={1} color={colors.TextUnselected}>
          {[stayText(item), guests].filter(Boolean).join(text('hotel_comma', ', '))}
        </CustomText>
      </View>
      <Icon
        name={isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line'}
        size={18}
        color={colors.TextUnselected}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  pressed: {opacity: 0.6},
  picture: {width: wp(72), height: wp(72), borderRadius: normalize(16)},
  words: {flex: 1, gap: 2},
});
