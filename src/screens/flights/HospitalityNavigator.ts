import {createScreenStack} from '@/components/screenStack';

import {flightsScreens} from './flightsScreens';

export default createScreenStack(flightsScreens);
