import {NothingHere} from '@/components/EmptyScreen';
import {Page} from '@/components/Page';
import {returnTo} from '@/hooks/moves';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {BookedEvent} from '@/records/event';
import {selectEventBookingState} from '@/store/events/eventBookingDetailsSlice';
import {useAppSelector} from '@/store/hooks';

type Props = {
  title: string;
  /** The event whose tickets were held when the page was opened. */
  opened?: BookedEvent | null;
};

/**
 * The page was opened by its address, another session has been opened since, or the tickets were paid
 * for or their time has ended while the customer was on a page over this one.
 */
export function SessionLeft({title, opened}: Props) {
  const text = useText();
  const go = useGo();
  const {event, isPaid} = useAppSelector(selectEventBookingState);
  return (
    <Page title={title}>
      {opened && event === null && !isPaid ? (
        <NothingHere
          icon="time-line"
          title={text('event_time_over', 'The time is up, and your tickets have been released')}
          action={{
            label: text('event_back_to_event', 'Back to the event'),
            onPress: () => returnTo('Events', 'EventDetails', {event_slug: opened.event_slug}),
          }}
        />
      ) : (
        <NothingHere
          icon="ticket-line"
          title={text('event_no_session', 'Choose an event and a session first')}
          action={{
            label: text('back_to_explore', 'Back to Explore'),
            onPress: () => go('Events', 'EventExplore'),
          }}
        />
      )}
    </Page>
  );
}
