import {type ComponentProps, useState} from 'react';

import {createScreenStack} from '@/components/screenStack';
import {useAppSelector} from '@/store/hooks';
import {selectRidesHistory} from '@/store/rideBooking/rideBookingSlice';

import {firstScreen} from './openings';
import {rideScreens} from './rideScreens';

const Stack = createScreenStack(rideScreens);

/** Unless a screen is named, it starts on the trip under way, on two places handed over, or at home. */
export default function RideNavigator({route}: Pick<ComponentProps<typeof Stack>, 'route'>) {
  const history = useAppSelector(selectRidesHistory);
  const [{name, params}] = useState(() => firstScreen(history, route?.params));
  return <Stack initialRouteName={name} openingParams={params} />;
}
