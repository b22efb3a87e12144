import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {signIn} from '@test/addressPages';
import {devBackendAdapter} from '@test/devBackendAdapter';
import {press} from '@test/press';
import {sentTo} from '@test/requests';

import AnalyticService from '@/services/analytics/AnalyticService';
import {ApiClient} from '@/services/api/ApiClient';
import {getAddressesAction} from '@/store/addresses/addressRequests';
import {changeDeliveryAddress} from '@/store/app/deliveryPoint';

import BuyAndDeliver from './BuyAndDeliver';

const PATH = 'v2/bd/place';
const HOME = {latitude: 25.3869, longitude: 51.5203, address_id: 1021};
const alert = jest.spyOn(Alert, 'alert');
const recorded = jest.spyOn(AnalyticService, 'recordEvent');
const events = () =>
  recorded.mock.calls.flatMap(([name]) => name.split('buy_and_deliver_request_')[1] ?? []);

afterEach(() => {
  ApiClient.defaults.adapter = devBackendAdapter;
});

async function begin(place: typeof HOME | null = HOME) {
  const app = await signIn(102);
  await act(() => app.store.dispatch(changeDeliveryAddress(place ?? undefined)));
  app.redraw(<BuyAndDeliver />);
  const write = (text: string) => fireEvent.changeText(screen.getByLabelText(/^Fresh milk/), text);
  write('Milk');
  await press('Add to the list');
  write('A kite');
  return app;
}

it('sends the list, with what still stands in the field, once the question is answered', async () => {
  const {asked} = await begin();
  for (let piece = 1; piece < 10; piece += 1) {
    await press('One more: Milk');
  }
  await press('Ask for offers');
  await press('Send it anyway');
  await waitFor(() => expect(asked).toHaveLength(1));
  expect(asked[0]?.payload).toMatchObject({params: {screen: 'RequestSuccessPage'}});

  const items = [
    {item_desc: 'Milk', quantity: 10},
    {item_desc: 'A kite', quantity: 1},
  ];
  const sent = {delivery_address: 1021, items, latitude: HOME.longitude, longitude: HOME.latitude};
  expect(sentTo(PATH)).toMatchObject([
    {...sent, is_confirmed: false},
    {...sent, is_confirmed: true},
  ]);
  expect(sentTo(PATH)[0]).not.toHaveProperty('location_id');
});

it('names the place where an edited address is now', async () => {
  const {store} = await begin({...HOME, latitude: 25.3});
  await act(() => store.dispatch(getAddressesAction({start: 0, end: 9})));
  await press('Ask for offers');
  await waitFor(() => expect(sentTo(PATH)).toMatchObject([{longitude: HOME.latitude}]));
});

it('takes a question without more than its words for one, not for "sent"', async () => {
  const {asked} = await begin();
  ApiClient.defaults.adapter = async config =>
    config.url?.endsWith(PATH)
      ? {
          data: {confirmation_popup: 'Is it heavy?'},
          status: 200,
          statusText: '',
          headers: {},
          config,
        }
      : devBackendAdapter(config);
  await press('Ask for offers');
  await screen.findByText('Is it heavy?');
  expect(asked).toEqual([]);
});

it('asks for a saved address first: the rider needs a door', async () => {
  const {asked} = await begin(null);
  await press('Ask for offers');
  expect(asked.at(-1)?.payload).toMatchObject({params: {screen: 'Location'}});
  expect(sentTo(PATH)).toEqual([]);
});

it.each([
  ['a refusal', {status: 302}, ['submitted', 'failed']],
  ['no answer', {answer: 'none'}, ['failed']],
] as const)('keeps the list after %s', async (_, fault, told) => {
  await begin();
  const path = `customer/services/request/${PATH}`;
  faultsIn(getWorld('default')).push({path, message: 'No riders now', ...fault});
  await press('Ask for offers');
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
  expect(screen.getByText('Milk')).toBeOnTheScreen();
  expect(events()).toEqual(told);
});

it('knows a list that has reached the shops though their answer was lost', async () => {
  const {asked} = await begin();
  faultsIn(getWorld('default')).push({path: PATH, answer: 'lost'});
  await press('Ask for offers');
  await waitFor(() => expect(asked).toHaveLength(1));
  expect(asked[0]?.payload).toMatchObject({params: {screen: 'RequestSuccessPage'}});
  expect(alert).not.toHaveBeenCalled();

  // The same list once more, which does not get there.
  faultsIn(getWorld('default')).push({path: PATH, answer: 'none'});
  await press('Ask for offers');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect(asked).toHaveLength(1);
});
