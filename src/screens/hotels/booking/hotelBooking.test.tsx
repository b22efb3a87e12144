import {NavigationRouteContext} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert, View} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import Loader from '@/components/Loader';
import {hotel} from '@/records/hotel';
import HotelRoomsScreen from '@/screens/hotels/rooms/HotelRoomsScreen';
import {
  callRoomApi,
  hotelSelected,
  selectHotelBooking,
  setCheckInDate,
  setCheckOutDate,
  setGuestCount,
} from '@/store/hotelBooking/hotelBookingSlice';

import VerifyGuestScreen from './VerifyGuestScreen';

const VERIFY = 'hotels/book/verify';
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const room = {numOfRoom: 1 as const, numOfAdults: 2, numOfChildren: 0, childAges: []};

beforeEach(() => {
  getWorld('default').records.clear();
  alert.mockClear();
});

/** The rooms of a hotel for two nights, as a customer who has searched for them sees them. */
function openRooms(id: number, {rooms = 1, customer = 102, provider = 0} = {}) {
  const drawn = renderOnScreen(<View />, {customer});
  act(() => {
    [
      hotelSelected(hotel.read({id, name: 'Inn', ...(provider && {provider})}) ?? null),
      setCheckInDate('2031-03-04'),
      setCheckOutDate('2031-03-06'),
      setGuestCount({occupancies: Array.from({length: rooms}, () => room)}),
      callRoomApi(true),
    ].forEach(drawn.store.dispatch);
  });
  drawn.redraw(<HotelRoomsScreen />);
  return drawn;
}

const press = async (name: RegExp, at = 0) =>
  fireEvent.press((await screen.findAllByRole('button', {name})).at(at) as never);

/** Chooses the first room and goes on to its guests. */
async function openGuests(...given: Parameters<typeof openRooms>) {
  const drawn = openRooms(...given);
  await press(/^Select/);
  const params = {room: {}, currency: 'QAR'};
  drawn.redraw(
    <NavigationRouteContext value={{key: 'guests', name: 'VerifyGuests', params}}>
      <VerifyGuestScreen />
    </NavigationRouteContext>,
  );
  drawn.asked.length = 0;
  return drawn;
}

function nameGuests() {
  screen.getAllByLabelText(/^Name/).forEach(field => fireEvent.changeText(field, ' Nمoor 7'));
  screen.getAllByLabelText(/^Surname/).forEach(field => fireEvent.changeText(field, 'Haddad'));
}

const answerPrompt = async (button: number) => {
  await waitFor(() => expect(alert.mock.lastCall?.[0]).toBe('Price changed'));
  const buttons = alert.mock.lastCall?.[2];
  alert.mockClear();
  act(() => buttons?.[button]?.onPress?.());
};

const opened = (name: string) =>
  expect.objectContaining({
    payload: expect.objectContaining({params: expect.objectContaining({screen: name})}),
  });

it('keeps the rooms of the present stay, whichever answer comes last', async () => {
  const late = holdAnswer('bookings/hotels/3001/rooms');
  const {store} = openRooms(3001);
  await late.isAnswered();
  act(() => void store.dispatch(setCheckOutDate('2031-03-09')));
  await screen.findByText('4 Room Options');
  const {roomApiToken, firstRoomPrice} = selectHotelBooking(store.getState());
  await late.release();
  expect(selectHotelBooking(store.getState())).toMatchObject({roomApiToken, firstRoomPrice});
  expect(screen.getAllByText(/^5 nights, 1 room$/).length).toBeGreaterThan(0);
});

it('leaves when no room is free', async () => {
  openRooms(3003);
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/No rooms are left/));
});

it.each([
  {id: 3001, provider: 0, has: ['recommendation_id', 'rates'], lacks: ['book_hash', 'match_hash']},
  {id: 3002, provider: 1, has: ['book_hash', 'match_hash'], lacks: ['recommendation_id', 'rates']},
])('tells the room of hotel $id as its supplier does', async ({id, provider, has, lacks}) => {
  const {asked, store} = await openGuests(id, {rooms: 2, provider});
  await press(/^Continue/);
  expect(alert.mock.lastCall?.[1]).toMatch(/fill in all/);
  nameGuests();
  await press(/^Continue/);
  await waitFor(() => expect(asked).toEqual([opened('Checkout')]));
  const [sent] = sentTo(VERIFY);
  expect(Object.keys(sent ?? {})).toEqual(expect.arrayContaining(has));
  expect(lacks.filter(name => name in (sent ?? {}))).toEqual([]);
  expect(selectHotelBooking(store.getState()).adultList).toMatchObject([
    {id: 0, firstName: 'Noor ', lastName: 'Haddad'},
    {id: 1, firstName: 'Noor ', lastName: 'Haddad'},
  ]);
});

it('asks about each new price, and pays only one that was accepted', async () => {
  const {asked} = await openGuests(3004, {provider: 1});
  nameGuests();
  await press(/^Continue/);
  await waitFor(() => expect(alert).toHaveBeenCalled());
  // Dismissed: the next tap asks again before anything is sent.
  alert.mockClear();
  await press(/^Continue/);
  expect(sentTo(VERIFY)).toHaveLength(1);
  await answerPrompt(0);
  await waitFor(() => expect(asked).toEqual([opened('Checkout')]));
  expect(sentTo(VERIFY)[1]).toMatchObject({accepted_price_change: true, prebook_hash: 'held-1'});
});

it('leads back to fresh rooms when a new price is refused', async () => {
  const {asked} = await openGuests(3004, {provider: 1});
  nameGuests();
  await press(/^Continue/);
  await answerPrompt(1);
  expect(asked).toEqual([opened('HotelDetails')]);
});

it('books under a name that was corrected during a long check', async () => {
  const {asked, store} = await openGuests(3001);
  nameGuests();
  const late = holdAnswer(`bookings/${VERIFY}`);
  await press(/^Continue/);
  await late.isAnswered();
  const surname = screen.getByLabelText(/^Surname/, {includeHiddenElements: true});
  fireEvent.changeText(surname, 'Hådad');
  await late.release();
  await waitFor(() => expect(asked).toEqual([opened('Checkout')]));
  expect(selectHotelBooking(store.getState()).adultList).toMatchObject([{lastName: 'Hadad'}]);
});

it('keeps the names when the check fails', async () => {
  faultsIn(getWorld('default')).push({path: VERIFY, status: 500});
  const {asked} = await openGuests(3001);
  nameGuests();
  await press(/^Continue/);
  await waitFor(() => expect(alert).toHaveBeenCalled());
  await waitFor(() => expect(screen.UNSAFE_queryByType(Loader)).toBeNull());
  expect(screen.getByLabelText(/^Surname/).props.value).toBe('Haddad');
  await press(/^Continue/);
  await waitFor(() => expect(asked).toEqual([opened('Checkout')]));
});
