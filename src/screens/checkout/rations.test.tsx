import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {openSession} from '@dev-backend/tamween/cards';
import {changeWorld} from '@dev-backend/world';
import {alerts, answerAlert, OFFICE, tracked, world} from '@test/orderCheckout';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';

import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {startTamweenTimerThunk} from '@/store/tamween/startTamweenTimer';
import {tamweenAddToCart} from '@/store/tamween/tamweenSlice';

import PlaceOrder from './PlaceOrder';

jest.mock('@/hooks/moves');

const Stack = createStackNavigator();
const CARD = {card_number: '10000001', pin: '1234'};
const RICE = {id: 8001001, vendor_id: 8001, platform_id: 8, product_price: 24};

it('pays with a new code when the back end has ended the login of the ration card', async () => {
  const {store, redraw} = renderOnScreen(<></>, {customer: 102});
  const {token, session_ttl} = openSession(world, CARD.card_number);
  act(() => {
    store.dispatch(setDeliveryDeatilsAction(OFFICE));
    store.dispatch(startTamweenTimerThunk({...CARD, token, token_exp: session_ttl}));
    store.dispatch(tamweenAddToCart(RICE));
  });
  redraw(
    <Stack.Navigator screenOptions={{headerShown: false}}>
      <Stack.Screen name="Checkout" component={PlaceOrder} initialParams={{from: 'tamween'}} />
    </Stack.Navigator>,
  );
  await press('Cash on delivery', 'radio');
  changeWorld(world, {rationSessions: {[token]: {ends_at: 0}}});
  await press(/^Pay QAR/);
  await waitFor(() => expect(alerts()).toEqual([expect.stringMatching(/sign in .* ration card/)]));
  await answerAlert('OK');

  await press(/^Pay QAR/);
  await press('Request for OTP');
  fireEvent.changeText(await screen.findByLabelText('Enter the code'), '123456');
  await waitFor(() => expect(screen.queryByLabelText('Enter the code')).toBeNull());
  await press(/^Pay QAR/);
  await tracked();
  expect(alerts()).toHaveLength(1);
});
