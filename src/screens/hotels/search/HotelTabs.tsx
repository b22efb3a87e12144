import {StyleSheet, View} from 'react-native';

import {FilterChip} from '@/components/chips/FilterChip';
import {BAR_END, BAR_SIDE} from '@/components/headers/barPlace';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

/** Leads to the other tabs of hotels, which have no bar. */
export function HotelTabs() {
  const text = useText();
  const go = useGo();
  const tabs = [
    {name: 'BookingDetail', label: text('navbar_hotel_booking', 'Bookings'), icon: 'calendar-line'},
    {name: 'Favourites', label: text('navbar_hotel_fav', 'Favourites'), icon: 'heart-line'},
    {name: 'Account', label: text('account_label_in_settings', 'Account'), icon: 'user-line'},
  ] as const;
  return (
    <View style={styles.row}>
      {tabs.map(({name, label, icon}) => (
        <FilterChip
          key={name}
          label={label}
          prefixIcon={icon}
          onPress={() => {
            haptic('impactLight');
            go('BottomHotel', name);
          }}
          style={styles.tab}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: wp(8), paddingBottom: BAR_END, paddingHorizontal: BAR_SIDE},
  tab: {flexGrow: 1, flexShrink: 1},
});
