import {NothingHere} from '@/components/EmptyScreen';
import {Page} from '@/components/Page';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';

/** The page was opened by its address, or another session has been opened since. */
export function SessionLeft({title}: {title: string}) {
  const text = useText();
  const go = useGo();
  return (
    <Page title={title}>
      <NothingHere
        icon="ticket-line"
        title={text('event_no_session', 'Choose an event and a session first')}
        action={{
          label: text('back_to_explore', 'Back to Explore'),
          onPress: () => go('Events', 'EventExplore'),
        }}
      />
    </Page>
  );
}
