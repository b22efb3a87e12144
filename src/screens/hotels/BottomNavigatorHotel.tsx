import {
  getFocusedRouteNameFromRoute,
  type RouteProp,
  useNavigationState,
  useRoute,
} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {createScreenTabs} from '@/components/screenTabs';
import type {RootParams} from '@/navigation/params';

import {hotelsScreens} from './hotelsScreens';
import {FloatingChatButton} from './shared/FloatingChatButton';
import {useHotelCare} from './shared/useHotelCare';

const HotelTabs = createScreenTabs(hotelsScreens);

/** Hotels have tabs of their own, and customer care over all but the account. */
export default function BottomNavigatorHotel() {
  const {key, params} = useRoute<RouteProp<RootParams, 'BottomHotel'>>();
  // The own route stays the same object when another tab opens.
  const tab = useNavigationState(({routes}) => {
    const route = routes.find(one => one.key === key);
    return route && getFocusedRouteNameFromRoute(route);
  });
  // Another page may have opened the bookings or favourites: Back then leads to that page.
  const [opened] = useState(params?.screen ?? 'HotelSearch');
  const hasCare = useHotelCare();
  return (
    <View style={styles.fill}>
      <HotelTabs returnsToFirst={opened === 'HotelSearch'} />
      {hasCare && tab !== 'Account' && <FloatingChatButton />}
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
