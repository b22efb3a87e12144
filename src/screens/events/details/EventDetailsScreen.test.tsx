import {NavigationRouteContext} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {eventSession} from '@/records/event';
import {updateAuthToken} from '@/store/auth/authSlice';

import EventDetailsScreen from './EventDetailsScreen';
import {TimeSlotCard} from './TimeSlotCard';

const event_slug = 'night-of-the-oud-4001';

const visit = (key: string) => (
  <NavigationRouteContext key={key} value={{key, name: 'EventDetails', params: {event_slug}}}>
    <EventDetailsScreen />
  </NavigationRouteContext>
);
const openEvent = (customer?: number) => renderOnScreen(visit('first'), {customer});
const days = () => screen.findAllByRole('radio');
const pressDay = async (place: number) => fireEvent.press((await days())[place]!);
const isChosen = (place: number) =>
  waitFor(async () => expect((await days())[place]).toBeChecked());
const buy = () => screen.getByLabelText('Buy: Early evening');

it('keeps the day that a guest has chosen when the event is loaded again after a sign-in', async () => {
  const {store} = openEvent();
  await pressDay(2);
  await isChosen(2);
  const answer = holdAnswer('bookings/events/details');
  act(() => void store.dispatch(updateAuthToken('t-102')));
  await answer.isAnswered();
  await answer.release();
  await isChosen(2);

  // Another one may be chosen before the answer.
  const late = holdAnswer('bookings/events/details');
  act(() => void store.dispatch(updateAuthToken(null)));
  await late.isAnswered();
  await pressDay(1);
  await isChosen(1);
  await late.release();
  await isChosen(1);
});

it('begins with its own day when it is opened again, also while its former page slides away', async () => {
  const {redraw} = openEvent();
  await pressDay(2);
  await isChosen(2);
  redraw(
    <>
      {visit('first')}
      {visit('second')}
    </>,
  );
  redraw(visit('second'));
  await isChosen(0);
});

it('sells tickets for the day that was pressed last, and for no other', async () => {
  const {asked} = openEvent(102);
  await days();
  const day = holdAnswer('bookings/events/slots');
  await pressDay(1);
  await day.isAnswered();
  expect(buy()).toBeDisabled();
  await day.release();
  expect(buy()).toBeEnabled();

  const tickets = holdAnswer('bookings/events/tickets');
  fireEvent.press(buy());
  await tickets.isAnswered();
  await pressDay(2);
  await isChosen(2);
  await tickets.release();
  expect(asked).toEqual([]);
  fireEvent.press(buy());
  await waitFor(() => expect(asked).toHaveLength(1));
  const [first, second] = sentTo('events/tickets').map(({slot_id}) => Number(slot_id));
  expect(second).toBeGreaterThan(first!);
});

it.each([
  ['100 for 0', 100, 1],
  ['with prices on its tickets alone', 0, 0],
])('says "Free" of a session only where it is: %s', async (_, original_price, count) => {
  const session = eventSession.read({id: 1, title: 'Gala', original_price, offer_price: 0})!;
  const others = {hideDuration: false, hidePrice: false, isBusy: false, isOff: false};
  renderOnScreen(
    <TimeSlotCard {...others} session={session} startTimeLabel="Starts" onBuyPress={() => {}} />,
  );
  await screen.findByText('Gala');
  expect(screen.queryAllByText('Free')).toHaveLength(count);
});
