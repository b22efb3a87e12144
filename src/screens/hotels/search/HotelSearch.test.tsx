import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {deferred} from '@test/deferred';
import {renderOnScreen} from '@test/renderOnScreen';

import type {cityOf} from '@/device/places';
import {storage} from '@/device/storage';
import {addDays, today} from '@/i18n/days';
import {signOut} from '@/store/auth/signOut';
import {
  selectHotelBooking,
  setTempCheckInDate,
  setTempCheckOutDate,
} from '@/store/hotelBooking/hotelBookingSlice';
import {rememberHotelSearch} from '@/store/hotelBooking/storedSearches';

import HotelSearch from './HotelSearch';
import {HotelSearchForm} from './HotelSearchForm';

const mockCity = deferred<Awaited<ReturnType<typeof cityOf>>>();
jest.mock('@/device/places', () => ({cityOf: () => mockCity.promise}));
jest.mock('@/device/position', () => ({
  hasPermission: async () => false,
  askPermission: async () => true,
  readPosition: async () => null,
}));

const search = (title: string, from: number) =>
  rememberHotelSearch({
    suggestion: {title, description: 'Vudiv City'},
    checkInDate: addDays(today(), from),
    checkOutDate: addDays(today(), from + 2),
    occupancies: [{numOfRoom: 1, numOfAdults: 2, numOfChildren: 1, childAges: [4]}],
    destinationISOCode: 'QA',
    page: 1,
  });

it('runs a search again that was made before the app was closed', async () => {
  const before = renderOnScreen(<HotelSearch />);
  before.store.dispatch(search('Long ago', -9));
  before.store.dispatch(search('Palm Gardens', 3));
  await waitFor(async () => expect(await storage.getItem('hotelSearches')).toMatch(/Palm/));

  const {store, asked} = renderOnScreen(<HotelSearch />);
  fireEvent.press(await screen.findByText(/, 3 guests$/));
  expect(screen.queryByText('Long ago')).toBeNull();
  expect(asked).toMatchObject([{payload: {params: {screen: 'HotelList'}}}]);
  expect(selectHotelBooking(store.getState())).toMatchObject({
    selectedSuggestion: {title: 'Palm Gardens'},
    checkInDate: addDays(today(), 3),
    occupancies: [{numOfAdults: 2, numOfChildren: 1, childAges: [4]}],
  });

  await signOut();
  expect(await storage.getItem('hotelSearches')).toBeNull();
});

it('keeps the place that was chosen while the town around the phone was being sought', async () => {
  const {store} = renderOnScreen(<HotelSearch />);
  fireEvent.press(await screen.findByLabelText('Where to?'));
  fireEvent.press(await screen.findByText(/^Current location$/i));
  const [place] = await screen.findAllByLabelText('Palm Gardens, Vudiv City');
  fireEvent.press(place as NonNullable<typeof place>);
  const chosen = () => selectHotelBooking(store.getState()).selectedSuggestion.title;
  expect(chosen()).toBe('Palm Gardens');
  await act(async () => {
    mockCity.resolve({locality: 'Old Harbour', lat: 25.2897, lng: 51.5262});
    await new Promise(setImmediate);
  });
  expect(chosen()).toBe('Palm Gardens');
});

it.each([
  {page: 'that applies the dates itself', deferMainDates: true, nights: /, 5 nights$/},
  {page: 'that searches by the form', deferMainDates: false, nights: /, 1 night$/},
])('shows the dates that count, in a page $page', ({deferMainDates, nights}) => {
  const {store} = renderOnScreen(<HotelSearchForm subView deferMainDates={deferMainDates} />);
  act(() => {
    store.dispatch(setTempCheckInDate(addDays(today(), -3)));
    store.dispatch(setTempCheckOutDate(addDays(today(), 2)));
  });
  expect(screen.getByText(nights)).toBeTruthy();
});
