import {type ComponentProps} from 'react';

import {createScreenStack} from '@/components/screenStack';
// One page asks for what another shows: the partition must be there before the answer.
import '@/store/events/eventCartSlice';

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
