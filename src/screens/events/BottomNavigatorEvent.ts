import {createScreenTabs} from '@/components/screenTabs';

import {eventTabs} from './eventsScreens';

export default createScreenTabs(eventTabs);
