import {getFocusedRouteNameFromRoute, useRoute} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import {createScreenTabs} from '@/components/screenTabs';

import {hotelsScreens} from './hotelsScreens';
import {FloatingChatButton} from './shared/FloatingChatButton';
import {useHotelCare} from './shared/useHotelCare';

const HotelTabs = createScreenTabs(hotelsScreens);

/** Hotels have tabs of their own, and customer care over all but the account. */
export default function BottomNavigatorHotel() {
  const tab = getFocusedRouteNameFromRoute(useRoute());
  const hasCare = useHotelCare();
  return (
    <View style={styles.fill}>
      <HotelTabs />
      {hasCare && tab !== 'Account' && <FloatingChatButton />}
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
