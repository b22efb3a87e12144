import {StateBlock} from '@/components/StateBlock';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {selectRideBooking} from '@/store/rideBooking/rideBookingSlice';

import {foundPlace} from './addressLists';
import {RenderAddressList} from './RenderAddressList';

/** What was found for the typed text. */
export function SearchResults({hasFailed}: {hasFailed: boolean}) {
  const text = useText();
  const {searchSuggestionList} = useAppSelector(selectRideBooking);
  return searchSuggestionList.length > 0 ? (
    <RenderAddressList
      title={text('search_results', 'Search Results')}
      data={searchSuggestionList.map(foundPlace)}
      showDefault={false}
    />
  ) : (
    <>
      {hasFailed ? (
        <StateBlock
          icon="search-line"
          title={text('ride_search_failed', 'The search did not work')}
          message={text('ride_search_again', 'Check your connection, then type again.')}
        />
      ) : (
        <StateBlock
          icon="search-line"
          title={text('ride_nothing_found', 'No place found')}
          message={text('ride_search_otherwise', 'Try another name, or set the place on the map.')}
        />
      )}
      <RenderAddressList />
    </>
  );
}
