import {lazyPage} from '@/components/lazyPage';

export const RideHelpScreen = lazyPage(() => import('@/screens/rideTracking/help/RideHelp'));
export const ChatSupportScreen = lazyPage(
  () => import('@/screens/rideTracking/help/RideChatSupport'),
);
export const ChatWithDriverScreen = lazyPage(
  () => import('@/screens/rideTracking/help/ChatWithDriver'),
);
export const RideTrackingScreen = lazyPage(
  () => import('@/screens/rideTracking/RideTrackingScreen'),
);
