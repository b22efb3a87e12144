import {NavigationRouteContext} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {ReactElement} from 'react';

import {devBackendAdapter} from '@test/devBackendAdapter';
import {renderOnScreen} from '@test/renderOnScreen';

import {ApiClient} from '@/services/api/ApiClient';
import {updateUserData} from '@/store/auth/authSlice';

import VerifyGuestScreen from './booking/VerifyGuestScreen';
import Checkout from './checkout/Checkout';
import HotelList from './list/HotelList';
import HotelRoomsScreen from './rooms/HotelRoomsScreen';

/** The least that each answer may hold. */
const ANSWERS: Record<string, object> = {
  'bookings/search': {
    hotels: [{id: 7, name: 'Inn', provider: 'sun'}],
    facilities: [{title: 'Pool', value: 0}],
  },
  'hotels/7': {},
  '/rooms': {
    roomLists: [
      {name: 'Twin', options: [{price: '990'}]},
      {name: 'Suite', options: [{price: '1,450.00', match_hash: 5, rateId: [11]}]},
    ],
  },
  'book/verify': {total_amount: 'QAR 1,450.00', walletAmount: '2,000.00', order_id: 'HB-9'},
  '7/book': {payment_successful: true},
  'bookings/hotels': [],
};

it('books a stay by answers that hold no more than they must', async () => {
  const sent: Record<string, unknown>[] = [];
  ApiClient.defaults.adapter = async config => {
    const [, answer] = Object.entries(ANSWERS).find(([end]) => config.url?.endsWith(end)) ?? [];
    if (!answer) {
      return devBackendAdapter(config);
    }
    sent.push(JSON.parse(config.data as string) as Record<string, unknown>);
    return {config, data: JSON.stringify(answer), status: 200, statusText: '', headers: {}};
  };
  const {store, asked, redraw} = renderOnScreen(<HotelList />, {customer: 102});
  const open = (name: string, page: ReactElement, params: object) =>
    redraw(
      <NavigationRouteContext value={{key: name, name, params}}>{page}</NavigationRouteContext>,
    );
  const names = {first_name: 'Noor', last_name: 'Haddad', email_id: 'noor@mail.example'};
  act(() => void store.dispatch(updateUserData({...names, mobile_number: '55000102'})));
  await screen.findByText('Hotels found: 1');
  fireEvent.press(screen.getByText('Amenities'));
  fireEvent.press(await screen.findByText('Pool'));
  fireEvent.press(screen.getByText('Apply'));
  await waitFor(() => expect(sent.at(-1)).toMatchObject({facilities: [0]}));
  await screen.findByText('Hotels found: 1');
  fireEvent.press(screen.getByRole('button', {name: 'Inn'}));

  redraw(<HotelRoomsScreen />);
  fireEvent.press(await screen.findByRole('button', {name: 'Select: Suite'}));
  open('VerifyGuests', <VerifyGuestScreen />, {currency: ''});
  fireEvent.changeText(await screen.findByLabelText(/^Name/), 'Noor');
  fireEvent.changeText(screen.getByLabelText(/^Surname/), 'Haddad');
  fireEvent.press(screen.getByText('Continue'));
  await waitFor(() => expect(JSON.stringify(asked.at(-1))).toContain('"Checkout"'));

  const {params} = asked.at(-1)!.payload as {params: {params: object}};
  open('Checkout', <Checkout />, params.params);
  fireEvent.press(await screen.findByRole('switch', {name: /from Wallet/}));
  expect(screen.getByTestId('pay_button')).toHaveTextContent('Pay QAR 1,450.00');
  fireEvent.press(screen.getByTestId('pay_button'));
  await waitFor(() => expect(JSON.stringify(asked.at(-1))).toContain('HotelBookingConfirmed'));
  expect(sent.find(({match_hash}) => match_hash)).toMatchObject({hotel_id: 7, match_hash: 5});
  expect(sent.filter(body => 'payment_type' in body)).toMatchObject([
    {order_id: 'HB-9', rooms: [{roomRefId: null, rateRefId: 11}]},
  ]);
  ApiClient.defaults.adapter = devBackendAdapter;
});
