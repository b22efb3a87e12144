import {waitFor} from '@testing-library/react-native';

import {basketStore, ware} from '@test/carts';

import type {Frame} from '@/device/webSocket';
import {openSocket} from '@/services/live/socket';
import {addRequest} from '@/shop/cart/addRequest';
import {handToCart} from '@/store/cart/adding';
import {setCartAiAssistantUsed} from '@/store/cart/cartSlice';
import {clearBasket} from '@/store/multiCart/multiCartSlice';
import store from '@/store/store';

import {selectIsAiAssistantUsed} from './attribution';
import {closeChatAction, initChatAction} from './chatRequests';
import {lockAiCheckoutAttribution, setAiFlowActive} from './movaroAISlice';

it('streams one answer over the conversation that was opened', async () => {
  const session = await store.dispatch(initChatAction()).unwrap();
  expect(session).toMatchObject({is_first_launch: true, quick_messages: {length: 4}});

  const frames: Frame[] = [];
  const socket = openSocket({
    url: session.websocket_url,
    onMessage: frame => frames.push(frame),
    onOpen: () => socket.send({type: 'message', session_id: session.session_id, text: 'help'}),
  });
  await waitFor(() => expect(frames.at(-1)).toMatchObject({reason: 'response.done'}));
  socket.close();

  // The question, and the answer in its parts, in one row.
  expect(frames.length).toBeGreaterThan(3);
  expect(frames.at(-1)).toMatchObject({
    inputs: [
      {role: 'user', content: 'help'},
      {role: 'assistant', status: 'completed', content: [{text: expect.stringContaining('hello')}]},
    ],
  });
  const {session_id} = session;
  await store.dispatch(closeChatAction({session_id})).unwrap();
  await expect(store.dispatch(closeChatAction({session_id})).unwrap()).rejects.toMatchObject({
    message: expect.stringContaining('ended'),
  });
});

it('keeps what the assistant has done for an order until the order is placed', () => {
  const isUsed = () => selectIsAiAssistantUsed(store.getState());
  const settle = (outcome: string) =>
    store.dispatch({type: `orderPlacing/PlaceOrderAction/${outcome}`, payload: {}});
  expect(isUsed()).toBe(false);
  store.dispatch(setAiFlowActive(true));
  store.dispatch(lockAiCheckoutAttribution());
  store.dispatch(setAiFlowActive(false));
  expect(isUsed()).toBe(true);
  settle('rejected');
  expect(isUsed()).toBe(false);
});

it('begins another purchase with empty carts', async () => {
  const own = await basketStore();
  const isUsed = () => selectIsAiAssistantUsed(own.getState());
  [ware(1001001), ware(1002001)].forEach(product =>
    own.dispatch(handToCart(addRequest(product, null))),
  );
  own.dispatch(setCartAiAssistantUsed(true));
  own.dispatch(clearBasket({basket_id: '1001_1'}));
  expect(isUsed()).toBe(true);
  own.dispatch(clearBasket({basket_id: '1002_1'}));
  expect(isUsed()).toBe(false);
});
