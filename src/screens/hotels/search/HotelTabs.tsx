import {StyleSheet, View} from 'react-native';

import {BarButton} from '@/components/headers/BarButton';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

/** Leads to the other tabs of hotels, which have no bar. */
export function HotelTabs() {
  const text = useText();
  const go = useGo();
  const tabs = [
    {name: 'Favourites', label: text('navbar_hotel_fav', 'Favourites'), icon: 'heart-line'},
    {name: 'BookingDetail', label: text('navbar_hotel_booking', 'Bookings'), icon: 'ticket-line'},
    {name: 'Account', label: text('account_label_in_settings', 'Account'), icon: 'user-line'},
  ] as const;
  return (
    <View style={styles.row}>
      {tabs.map(({name, label, icon}) => (
        <BarButton
          key={name}
          iconName={icon}
          label={label}
          onPress={() => go('BottomHotel', name)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', gap: wp(8)}});
