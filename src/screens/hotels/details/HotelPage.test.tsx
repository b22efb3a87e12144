import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {View} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {answerWith} from '@test/answerWith';
import {leaveFor, leaveForAMinute} from '@test/leaveFor';
import {returnNetwork} from '@test/network';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {requestsTo, sentTo} from '@test/requests';
import {goBack, push, startWithPages} from '@test/vendorPages';

import {addDays, today} from '@/i18n/days';
import {hotel, type Hotel} from '@/records/hotel';
import {languageKeys} from '@/records/startup';
import {
  callRoomApi,
  hotelSelected,
  selectHotelBooking,
  setCheckInDate,
  setCheckOutDate,
  setCorrelationId,
  setTempCheckInDate,
  setTempCheckOutDate,
} from '@/store/hotelBooking/hotelBookingSlice';
import {splashScreenAction} from '@/store/splash/splashRequests';

import {HotelPage} from './HotelPage';

const HOUR = 60 * 60_000;
const inn = hotel.read({id: 3001, name: 'Harbour Inn'}) as Hotel;

function openInn() {
  const page = renderOnScreen(<View />);
  act(() => {
    page.store.dispatch(hotelSelected(inn));
    page.store.dispatch(callRoomApi(true));
  });
  page.redraw(<HotelPage hotel={inn} />);
  return page;
}

it.each([
  {setting: true, opens: ['HotelRooms']},
  {setting: '0', opens: []},
])('has the rooms on a page of their own by the switch $setting', async ({setting, opens}) => {
  const {store, asked, redraw} = renderOnScreen(<View />);
  const language_keys = languageKeys.read({en: {seperateRoomsScreen: setting}});
  act(() => {
    store.dispatch(splashScreenAction.fulfilled({language_keys} as never, '', undefined as never));
    store.dispatch(hotelSelected(inn));
    store.dispatch(callRoomApi(true));
  });
  redraw(<HotelPage hotel={inn} />);
  if (opens.length === 0) {
    await screen.findByText('4 Room Options');
  }
  fireEvent.press(await screen.findByText('See rooms'));
  expect(asked.map(({payload}) => (payload as {params: {screen: string}}).params.screen)).toEqual(
    opens,
  );
});

it('keeps the price of a stay whose days were chosen anew, but are the same', async () => {
  const {store} = openInn();
  await screen.findByText('4 Room Options');
  const booking = () => selectHotelBooking(store.getState());
  const price = booking().firstRoomPrice;
  expect(price).toBeGreaterThan(0);
  fireEvent.press(screen.getByText('Change'));
  act(() => {
    store.dispatch(setTempCheckInDate(booking().checkInDate));
    store.dispatch(setTempCheckOutDate(booking().checkOutDate));
  });
  fireEvent.press(await screen.findByText('Search'));
  await screen.findByText('4 Room Options');
  expect(booking().firstRoomPrice).toBe(price);
});

it('forgets what the card told of the stay before, once other nights are chosen', async () => {
  const {store, redraw} = renderOnScreen(<View />);
  const booking = () => selectHotelBooking(store.getState());
  const full = {...inn, rate: {total_price: 5, currency: 'QAR'}, soldOut: true};
  act(() => void store.dispatch(hotelSelected(full)));
  redraw(<HotelPage hotel={full} />);
  fireEvent.press(await screen.findByText('Choose other nights'));
  act(() => {
    store.dispatch(setTempCheckInDate(addDays(today(), 8)));
    store.dispatch(setTempCheckOutDate(addDays(today(), 9)));
  });
  fireEvent.press(await screen.findByText('Search'));
  await screen.findByText('4 Room Options');
  // The map shows both.
  expect(booking().selected_item).toMatchObject({rate: undefined, soldOut: false});
});

it('sells tonight when the search is of yesterday', async () => {
  const {store, redraw} = renderOnScreen(<View />);
  act(() => {
    store.dispatch(setCheckInDate(addDays(today(), -1)));
    store.dispatch(setCheckOutDate(today()));
    store.dispatch(setCorrelationId('yesterday'));
    store.dispatch(hotelSelected(inn));
    store.dispatch(callRoomApi(true));
  });
  redraw(<HotelPage hotel={inn} />);
  await screen.findByText('4 Room Options');
  const tonight = {checkInDate: today(), checkOutDate: addDays(today(), 1), correlationId: null};
  expect(sentTo('3001/rooms')).toMatchObject([tonight]);
});

it('prices its rooms anew after an hour away, and not after a minute', async () => {
  const {store} = openInn();
  await screen.findByText('4 Room Options');
  const token = () => selectHotelBooking(store.getState()).roomApiToken;
  const first = token();
  await press('Room details: Twin Room');
  await screen.findByRole('header', {name: 'Room details'});
  await leaveForAMinute();
  expect(requestsTo('3001/rooms')).toHaveLength(1);

  // A phone that wakes up may have no network yet.
  const faults = faultsIn(getWorld('default'));
  faults.push({path: '3001/rooms', answer: 'none'});
  await leaveFor(HOUR);
  await waitFor(() => expect(faults).toEqual([]));
  await act(async () => {});
  expect(screen.getByRole('header', {name: 'Room details'})).toBeOnTheScreen();
  expect(token()).toBe(first);
  act(returnNetwork);
  await waitFor(() => expect(token()).not.toBe(first));
  expect(screen.getByRole('header', {name: 'Room details'})).toBeOnTheScreen();
});

it('shows the details of the room that was tapped, also where another is named alike', async () => {
  const roomLists = [300, 900].map(price => ({id: 0, name: 'Twin', options: [{price}]}));
  const {sentTo: answered, stop} = answerWith({'3001/rooms': {roomLists}});
  openInn();
  fireEvent.press((await screen.findAllByRole('button', {name: 'Room details: Twin'}))[1]!);
  await screen.findByRole('header', {name: 'Room details'});
  await leaveFor(HOUR);
  await waitFor(() => expect(answered('3001/rooms')).toHaveLength(2));
  stop();
  expect(screen.getAllByText(/900/)).not.toHaveLength(0);
  expect(screen.queryByText(/300/)).toBeNull();
});

it('asks once for its rooms when it is uncovered after an hour away', async () => {
  const pages = {Hotel: () => <HotelPage hotel={inn} />, Guests: () => null};
  const {store} = await startWithPages(pages);
  act(() => {
    store.dispatch(hotelSelected(inn));
    store.dispatch(callRoomApi(true));
  });
  await push('Hotel', {});
  await screen.findByText('4 Room Options');
  await push('Guests', {});
  await leaveFor(HOUR);
  expect(requestsTo('3001/rooms')).toHaveLength(1);
  await goBack();
  await screen.findByText('4 Room Options');
  expect(requestsTo('3001/rooms')).toHaveLength(2);
});
