import {createScreenStack} from '@/components/screenStack';

import {eventsScreens} from './eventsScreens';

export default createScreenStack(eventsScreens);
