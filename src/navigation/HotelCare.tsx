import {getFocusedRouteNameFromRoute, useNavigationState} from '@react-navigation/native';
import {useEffect, useState} from 'react';

import {onAppEvent} from '@/device/appEvents';
import {FloatingChatButton} from '@/screens/hotels/shared/FloatingChatButton';
import {useHotelCare} from '@/screens/hotels/shared/useHotelCare';
import {useAppSelector} from '@/store/hooks';
import {isHotelListLoading} from '@/store/hotelBooking/isHotelListLoading';
import {hp} from '@/utils/sizing';

/** How high above the edge their chat button floats: clear of the page's foot. */
const HOTEL_SCREENS = new Map<string | undefined, number>([
  ['HotelSearch', 80],
  ['HotelDetails', 112],
  ['HotelMapView', 80],
  ['HotelList', 80],
  ['Checkout', 80],
  ['VerifyGuests', 112],
  ['HotelRooms', 80],
  // Beside the tick: its words need the whole width.
  ['HotelBookingConfirmed', 370],
]);

/** Customer care stays at hand while somebody looks for a hotel in the stack of this route. */
export function HotelCare({routeKey}: {routeKey: string}) {
  const [isAllowed, setAllowed] = useState(true);
  useEffect(() => onAppEvent('hotelFloatingChatVisible', setAllowed), []);

  const height = useNavigationState(({routes}) => {
    const route = routes.find(({key}) => key === routeKey);
    return HOTEL_SCREENS.get(route && getFocusedRouteNameFromRoute(route));
  });
  const isOffered = useHotelCare();
  const isLoading = useAppSelector(isHotelListLoading);
  return (
    height !== undefined &&
    isAllowed &&
    isOffered &&
    !isLoading && <FloatingChatButton bottomOffset={hp(height)} />
  );
}
