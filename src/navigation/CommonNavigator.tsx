import {
  getFocusedRouteNameFromRoute,
  type RouteProp,
  useNavigationState,
} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {createScreenStack} from '@/components/screenStack';
import {onAppEvent} from '@/device/appEvents';
import {FloatingChatButton} from '@/screens/hotels/shared/FloatingChatButton';
import {useAppSelector} from '@/store/hooks';
import {selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';

import {commonScreens} from './commonScreens';
import type {RootParams} from './params';

const CommonStack = createScreenStack(commonScreens);

const HOTEL_SCREENS = new Set<string | undefined>([
  'HotelSearch',
  'HotelDetails',
  'HotelMapView',
  'HotelList',
  'Checkout',
  'VerifyGuests',
  'HotelRooms',
  'HotelBookingConfirmed',
]);

/** Customer care stays at hand while somebody looks for a hotel. */
function useHotelChat(routeKey: string): boolean {
  const [isAllowed, setAllowed] = useState(true);
  useEffect(() => onAppEvent('hotelFloatingChatVisible', setAllowed), []);

  const isHotelScreen = useNavigationState(({routes}) => {
    const route = routes.find(({key}) => key === routeKey);
    return HOTEL_SCREENS.has(route && getFocusedRouteNameFromRoute(route));
  });
  const isOffered = useAppSelector(({auth, splash: {splashData}}) =>
    Boolean(
      splashData.support_chat_enabled_in_hotels &&
      (auth.isLogin || splashData.support_chat_enabled_in_hotels_guest),
    ),
  );
  const isLoading = useAppSelector(state => selectHotelBooking(state).hotelListLoading);
  return isAllowed && isHotelScreen && isOffered && !isLoading;
}

/** The stack of the screens that many features open. */
export default function CommonNavigator({route}: {route: RouteProp<RootParams, 'Common'>}) {
  const hasChat = useHotelChat(route.key);
  return (
    <View style={styles.fill}>
      <CommonStack />
      {hasChat && <FloatingChatButton />}
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
