import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {getWorld} from '@dev-backend/world';
import {answerWith} from '@test/answerWith';
import {holdAnswer} from '@test/holdAnswer';
import {leaveFor, NIGHT} from '@test/leaveFor';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {addDays, today} from '@/i18n/days';
import {
  selectHotelBooking,
  setCategoriesValue,
  setCheckInDate,
  setCheckOutDate,
  setDistanceValue,
  updateHotelSearch,
} from '@/store/hotelBooking/hotelBookingSlice';

import HotelList from './HotelList';

const SEARCH = 'bookings/search';

beforeEach(() => getWorld('default').records.clear());

async function open() {
  const {store, asked} = renderOnScreen(<HotelList />);
  act(() => {
    store.dispatch(
      updateHotelSearch({
        selectedSuggestion: {title: 'Old Souq', icon: '🕌', currentLocation: true},
        checkInDate: today(),
        checkOutDate: addDays(today(), 2),
        occupancies: [{numOfRoom: 1, numOfAdults: 2, numOfChildren: 1, childAges: [4]}],
        autoPopupDateSelection: false,
      }),
    );
  });
  await screen.findByText('Hotels found: 40');
  return {store, asked, booking: () => selectHotelBooking(store.getState())};
}

/** The answer is there, and nothing of it comes after the test. */
const settle = (booking: () => {hotelListLoading: boolean}) =>
  waitFor(() => expect(booking().hotelListLoading).toBe(false));
const reachEnd = () => fireEvent(screen.getByTestId('hotel_list'), 'endReached');
const last = () => sentTo(SEARCH).at(-1);

it('forgets a page that comes after the search has changed', async () => {
  const {store} = await open();
  const late = holdAnswer(SEARCH);
  reachEnd();
  await late.isAnswered();
  act(() => void store.dispatch(setCategoriesValue(['5'])));
  await late.release();

  await screen.findByText('Hotels found: 9');
  expect(screen.getAllByLabelText(/^Class: /).map(({props}) => props.accessibilityLabel)).toEqual(
    Array(9).fill('Class: 5 of 5 stars'),
  );
});

it('asks for each page once, and for another stay from the first, without the name of the search before', async () => {
  const {store, booking} = await open();
  for (const page of [2, 3]) {
    reachEnd();
    await waitFor(() => expect(last()).toMatchObject({page}));
    await settle(booking);
  }
  reachEnd();
  expect(last()).toMatchObject({page: 3, correlationId: booking().correlationId});

  act(() => void store.dispatch(setCheckOutDate(addDays(today(), 5))));
  await waitFor(() => expect(last()).toMatchObject({page: 1, checkOutDate: addDays(today(), 5)}));
  expect(last()).not.toHaveProperty('correlationId');
  expect(last()?.suggestion).toEqual({title: 'Old Souq'});
  await settle(booking);

  act(() => void store.dispatch(setCheckOutDate(addDays(today(), 2))));
  await waitFor(() => expect(last()).toMatchObject({page: 1, checkOutDate: addDays(today(), 2)}));
  await settle(booking);
});

it('offers tonight once it has been left open overnight', async () => {
  const {store, booking} = await open();
  act(() => void store.dispatch(setCheckInDate(addDays(today(), -1))));
  await waitFor(() => expect(last()).toMatchObject({checkInDate: addDays(today(), -1)}));
  await settle(booking);
  await leaveFor(NIGHT);
  await waitFor(() => expect(last()).toMatchObject({checkInDate: today()}));
  await settle(booking);
  const searches = sentTo(SEARCH).length;
  await leaveFor(NIGHT);
  expect(sentTo(SEARCH)).toHaveLength(searches);
});

it('offers another try when a later page comes without hotels', async () => {
  const {booking} = await open();
  const {stop} = answerWith({[SEARCH]: {hotels: [], count: 40}});
  reachEnd();
  const again = await screen.findByRole('button', {name: 'Try again'});
  stop();
  fireEvent.press(again);
  await waitFor(() => expect(last()).toMatchObject({page: 2}));
  await settle(booking);
  reachEnd();
  await waitFor(() => expect(last()).toMatchObject({page: 3}));
  await settle(booking);
});

it('sends a distance only once the customer has chosen one that leaves hotels out', async () => {
  const {store, booking} = await open();
  expect(booking().maximumDistance).toBe(25);
  expect(last()).not.toHaveProperty('distance');
  act(() => void store.dispatch(setDistanceValue(3)));
  await waitFor(() => expect(last()).toMatchObject({distance: 3}));
  await settle(booking);
  expect(last()).toMatchObject({distance: 3});
  expect(booking().maximumDistance).toBe(25);
  act(() => void store.dispatch(setDistanceValue(25)));
  await waitFor(() => expect(last()).not.toHaveProperty('distance'));
  await settle(booking);
});

it('tells that a hotel is full before it opens its page', async () => {
  const {asked, booking} = await open();
  const [full] = screen.getAllByText('Fully Booked');
  fireEvent.press(full as NonNullable<typeof full>);
  expect(asked).toEqual([]);
  fireEvent.press(await screen.findByText('View Hotel'));
  expect(asked).toMatchObject([{payload: {name: 'Common', params: {screen: 'HotelDetails'}}}]);
  expect(booking()).toMatchObject({roomApiLoading: false, selected_item: {soldOut: true}});
  await waitFor(() => expect(booking().hotelDetails).not.toBeNull());
});
