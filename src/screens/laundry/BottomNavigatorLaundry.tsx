import {type RouteProp, useRoute} from '@react-navigation/native';

import {createScreenTabs} from '@/components/screenTabs';
import type {RootParams} from '@/navigation/params';

import {CustomBottomLaundryNav} from './CustomBottomLaundryNav';
import {laundryScreens} from './laundryScreens';

const LaundryTabs = createScreenTabs(laundryScreens);

/** Laundry and home cleaning: the partner's home page, and the customer's bookings. */
export default function BottomNavigatorLaundry() {
  const {params} = useRoute<RouteProp<RootParams, 'BottomLaundry'>>();
  return <LaundryTabs tabBar={bar => <CustomBottomLaundryNav {...bar} params={params} />} />;
}
