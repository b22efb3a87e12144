import {createScreenTabs} from '@/components/screenTabs';

import {CustomBottomEventNav} from './CustomBottomEventNav';
import {eventTabs} from './eventsScreens';

const EventTabs = createScreenTabs(eventTabs);

/** The events as a home of their own. */
export default function BottomNavigatorEvent() {
  return <EventTabs tabBar={bar => <CustomBottomEventNav {...bar} />} />;
}
