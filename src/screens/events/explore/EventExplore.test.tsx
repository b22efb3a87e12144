import {act, screen} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {eventCard} from '@/records/event';
import {EventCard} from '@/screens/events/pieces/EventCard';
import {updateAuthToken} from '@/store/auth/authSlice';
import {favouriteUpdateAction, searchEventsAction} from '@/store/events/eventRequests';

import EventExplore from './EventExplore';

it('shows the hearts of a customer who signs in over the page', async () => {
  const {store} = renderOnScreen(<EventExplore />, {customer: 102});
  const signInAs = (token: string | null) => act(() => void store.dispatch(updateAuthToken(token)));
  const event_id = 4002;
  const {events} = await act(async () => {
    await store.dispatch(favouriteUpdateAction({event_id})).unwrap();
    return store.dispatch(searchEventsAction('')).unwrap();
  });
  const marked = events.find(({id}) => id === event_id);
  signInAs(null);
  await screen.findAllByLabelText(`Add to favourites: ${marked?.name}`);
  signInAs('t-102');
  await screen.findAllByLabelText(`Remove from favourites: ${marked?.name}`);
});

it('takes a promotion price of 0 for none', async () => {
  const event = eventCard.read({event_slug: 'concert', price: 120, promotion_price: 0})!;
  renderOnScreen(<EventCard event={event} variant="vertical" onPress={() => {}} />);
  await screen.findByText('QAR 120');
  expect(screen.queryByText('Free')).toBeNull();
});
