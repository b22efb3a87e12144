import {NothingHere} from '@/components/EmptyScreen';
import {Page} from '@/components/Page';
import {RetryRow} from '@/components/RetryRow';
import {resetTo} from '@/hooks/moves';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {EventRows} from '@/screens/events/search/EventRows';
import {selectEventCartState} from '@/store/events/eventCartSlice';
import {ticketFavouriteAction} from '@/store/events/eventRequests';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

const MOST = {category_id: [], start: 0, end: 50};

/** The events that the customer has marked. */
export default function EventFavourites() {
  const text = useText();
  const dispatch = useAppDispatch();
  const favourites = useAppSelector(state => selectEventCartState(state).favouritesList);
  // Hearts are set on other pages, so the list is asked for whenever it comes back into view.
  const isSeen = useIsSeen();
  const load = useLoad(
    async signal => isSeen && dispatch(ticketFavouriteAction(MOST, {signal})).unwrap(),
    isSeen,
  );

  return (
    <Page title={text('favourites', 'Favourites')} load={favourites ? undefined : load}>
      <EventRows
        header={load.status === 'failed' ? <RetryRow {...load} /> : undefined}
        events={(favourites ?? []).filter(({is_favourite}) => is_favourite)}
        empty={
          <NothingHere
            icon="heart-line"
            title={text('nothing_found', 'Nothing found')}
            message={text(
              'empty_favourite_list_description',
              'Add your favorite events to Favourites so you don’t lose them here',
            )}
            action={{
              label: text('back_to_explore', 'Back to Explore'),
              onPress: () => resetTo({name: 'BottomEvent', params: {screen: 'EventExplore'}}),
            }}
          />
        }
      />
    </Page>
  );
}
