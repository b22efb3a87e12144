import {NavigationRouteContext} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert, View} from 'react-native';

import type {SignedIn} from '@dev-backend/guards';
import {hotelQuotesIn} from '@dev-backend/hotels/booking';
import {paymentOptionsOf} from '@dev-backend/payments/options';
import {textTable} from '@dev-backend/texts/textTable';
import {accountsIn} from '@dev-backend/town/accounts';
import {getWorld} from '@dev-backend/world';

import {hotel, roomOption} from '@/records/hotel';
import Checkout from '@/screens/hotels/checkout/Checkout';
import {updateUserData} from '@/store/auth/authSlice';
import {
  hotelSelected,
  roomApiToken,
  saveAdultList,
  selectedRoomOption,
  setCorrelationId,
  setRoomId,
  setSessionId,
  updateHotelSearch,
} from '@/store/hotelBooking/hotelBookingSlice';

import {allowBaskets} from './carts';
import {renderOnScreen} from './renderOnScreen';

export const world = getWorld('default');
export const BOOK = 'bookings/hotels/3001/book';
export const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
export const guest = (id: number) => ({
  id,
  title: 'Mr',
  firstName: `Guest${id}`,
  lastName: 'Saleh',
});

beforeEach(() => void alert.mockClear());

/** The checkout of a stay. The customer's wallet holds 250.50. */
export async function openStay(total = 400.1, email_id = 'noor@mail.example') {
  hotelQuotesIn(world).stay = {hotel_id: 3001, name: ['Harbour Inn', 'نزل المرفأ'], total};
  const asked = {world, account: accountsIn(world)[102], language: 0} as SignedIn;
  const params = {responseData: {...paymentOptionsOf(asked, total), order_id: 77}};
  const drawn = renderOnScreen(<View />, {customer: 102});
  await allowBaskets(drawn.store, {
    language_keys: textTable.keys,
    // A stay has its own currency, in any market.
    currency: 'SAR',
    payment_url_part: 'http://localhost:4010/w/default/pay',
  });
  act(() => {
    const names = {first_name: 'Noor', last_name: 'Haddad', email_id};
    drawn.store.dispatch(updateUserData({...names, mobile_number: '55000102'}));
    const chosen = [
      updateHotelSearch({
        selectedSuggestion: {},
        checkInDate: '2031-03-04',
        checkOutDate: '2031-03-06',
        occupancies: [
          {numOfRoom: 1, numOfAdults: 2, numOfChildren: 1, childAges: [4]},
          {numOfRoom: 1, numOfAdults: 3, numOfChildren: 0, childAges: []},
        ],
        autoPopupDateSelection: false,
      }),
      hotelSelected(hotel.read({hotel_id: 3001, name: 'Harbour Inn', provider: 2}) ?? null),
      setCorrelationId('correlation'),
      setSessionId('session'),
      roomApiToken('stay'),
      setRoomId('room'),
      selectedRoomOption(
        roomOption.read({recommendationId: 'recommended', rateId: ['rate-a', 'rate-b']}) ?? null,
      ),
      saveAdultList([guest(0), guest(1)]),
    ];
    chosen.forEach(drawn.store.dispatch);
  });
  const draw = (key: string) =>
    drawn.redraw(
      <NavigationRouteContext value={{key, name: 'Checkout', params}}>
        <Checkout key={key} />
      </NavigationRouteContext>,
    );
  draw('first');
  await screen.findByTestId('pay_button');
  return {...drawn, openAgain: () => draw('second')};
}

export const pay = () => fireEvent.press(screen.getByTestId('pay_button'));
export const told = (words: RegExp) =>
  waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(words));
export const payIsBack = () =>
  waitFor(() => expect(screen.getByTestId('pay_button')).toBeEnabled());
export const CONFIRMED = [
  expect.objectContaining({payload: {name: 'Common', params: {screen: 'HotelBookingConfirmed'}}}),
];
