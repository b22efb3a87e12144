import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Text} from 'react-native';

import {renderOnScreen} from '@test/renderOnScreen';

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
