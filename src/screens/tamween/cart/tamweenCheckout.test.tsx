import {StackActions} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Text} from 'react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {rootNavigationRef} from '@/navigation/rootReference';
import {ApiClient} from '@/services/api/ApiClient';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {tamweenAddToCart} from '@/store/tamween/tamweenSlice';

import {useTamweenCheckout} from './useTamweenCheckout';

jest.mock('@/store/app/comparePlace', () => ({checkPlaceForCart: () => () => {}}));

const RICE = {id: 8001001, vendor_id: 8001, product_price: 24};

function Checkout() {
  return <Text onPress={useTamweenCheckout().handleCheckout}>Checkout</Text>;
}

/** Presses "Checkout" at address 1022. During the wait for this reply the phone finds another one. */
function checkOut(data: object, found = 1022) {
  const {store, asked} = renderOnScreen(<Checkout />, {customer: 102});
  const stay = (address_id: number) =>
    act(() => {
      store.dispatch(setDeliveryDeatilsAction({latitude: 25.28, longitude: 51.53, address_id}));
    });
  stay(1022);
  act(() => void store.dispatch(tamweenAddToCart(RICE)));
  ApiClient.defaults.adapter = async config => {
    stay(found);
    return {config, data, status: 200, statusText: '', headers: {}};
  };
  fireEvent.press(screen.getByText('Checkout'));
  return asked;
}

it.each([
  ['the', 1022, '{"total_amount":24,'],
  ['no', 1021, '{}'],
])('hands on %s bill when the phone finds address %i meanwhile', async (_, found, bill) => {
  const asked = checkOut({total_amount: 24}, found);
  await waitFor(() => expect(asked).toHaveLength(1));
  expect(JSON.stringify(asked)).toContain(`"passRespanceData":${bill}`);
});

it('shows the refusal of an address until another page opens', async () => {
  checkOut({status: 302, message_en: 'Not there', show_change_address: true});
  await screen.findByText('Not there');
  await act(async () => rootNavigationRef.dispatch(StackActions.push('Test')));
  await waitFor(() => expect(screen.queryByText('Not there')).toBeNull());
});
