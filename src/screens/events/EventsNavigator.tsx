import {type ComponentProps} from 'react';

import {createScreenStack} from '@/components/screenStack';

import {ReservationClock} from './countdown/ReservationClock';
import {eventsScreens} from './eventsScreens';

const EventsStack = createScreenStack(eventsScreens);

export default function EventsNavigator(props: ComponentProps<typeof EventsStack>) {
  return (
    <>
      <EventsStack {...props} />
      <ReservationClock />
    </>
  );
}
