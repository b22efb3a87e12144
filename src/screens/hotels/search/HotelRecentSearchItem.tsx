import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {useStayWords} from '@/screens/hotels/rooms/useStayWords';
import type {HotelSearchEntry} from '@/store/hotelBooking/hotelBookingSlice';
import {hp, wp} from '@/utils/sizing';

import {guestsIn, stayText} from './stayDays';

type Props = {item: HotelSearchEntry; handleOnPress: (item: HotelSearchEntry) => void};

export function HotelRecentSearchItem({item, handleOnPress}: Props) {
  const text = useText();
  const {counted} = useStayWords();
  const {title, description, img, icon} = item.suggestion;
  const guests = guestsIn(item.occupancies);
  const dates = stayText(item);
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => handleOnPress(item)}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}>
      <View style={styles.frame}>
        {img ? (
          <Picture source={img} style={styles.picture} />
        ) : icon ? (
          <CustomText type="H3">{icon}</CustomText>
        ) : (
          <Icon name="map-pin-line" size={wp(28)} color={colors.primary} />
        )}
      </View>
      <View style={styles.words}>
        <CustomText type="P1_SB" line={1} color={colors.TextSelected}>
          {title}
        </CustomText>
        <CustomText type="P3" line={1} color={colors.TextUnselected}>
          {description}
        </CustomText>
        <CustomText type="P3" line={1} color={colors.TextUnselected}>
          {[dates, ...(guests > 0 ? [counted('guest', guests)] : [])].join(
            text('hotel_comma', ', '),
          )}
        </CustomText>
      </View>
      <Icon name={isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line'} size={18} color="#757E90" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  pressed: {opacity: 0.6},
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(72),
    height: hp(72),
    borderRadius: 16,
    backgroundColor: colors.ListItemBG,
    overflow: 'hidden',
  },
  picture: {width: '100%', height: '100%'},
  words: {flex: 1, gap: 2},
});
