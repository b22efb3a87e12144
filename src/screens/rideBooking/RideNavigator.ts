/*
 * Builds the ride booking's stack from the shared screen table, with passesParams on.
 */
import {createScreenStack} from '@/components/screenStack';

import {rideScreens} from './rideScreens';

export default createScreenStack(rideScreens, {passesParams: true});
