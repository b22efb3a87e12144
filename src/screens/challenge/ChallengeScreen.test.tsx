import {act, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import type {Fault} from '@dev-backend/faults';
import {cancelOrder, placeOrder} from '@dev-backend/orders/orders';
import {changeWorld, getWorld} from '@dev-backend/world';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {storage} from '@/device/storage';

import ChallengeScreen from './ChallengeScreen';
import {KEY_ON_BODING} from './OnBoding';

jest.mock('@/device/sound', () => ({playSound: jest.fn(() => () => {})}));

const world = () => getWorld('default');
const button = (name: string) => screen.findByRole('button', {name}, {timeout: 15_000});
const open = () => renderOnScreen(<ChallengeScreen />, {customer: 102});

beforeEach(() => {
  changeWorld(world(), {challenges: {102: {id: 102_004, head_start: 4}}});
  return storage.setItem(KEY_ON_BODING, 'true');
});

it('claims once, outlives the next challenge, and asks for the address of the claimed one', async () => {
  const {store, redraw} = open();
  await press('Box 4');
  await press('Box 1');
  expect(await button('History')).toBeDisabled();
  // The pages that the gift leads to already show the next one.
  await waitFor(() =>
    expect(store.getState().home.gift_info).toMatchObject({id: 102_005, can_claim: false}),
  );

  await press('Choose an address');
  expect(screen.getByText('Headphones')).toBeTruthy();
  expect(store.getState().modal).toMatchObject({isMyAddressModalOpen: true, reward_id: 102_004});
  expect(sentTo('/reward')).toMatchObject([{reward_id: 102_004, selected_index: 3}]);

  redraw(<ChallengeScreen key="again" />);
  expect(await screen.findByText('Where shall we bring your gift?')).toBeTruthy();
  expect(screen.queryByText('Select one of the boxes')).toBeNull();
}, 40_000);

const claimFails = (fault: Omit<Fault, 'path'>) => ({
  faults: [{path: 'customer/reward', ...fault}],
});

it.each([
  [claimFails({status: 400, message: 'All gone'}), 'All gone'],
  [claimFails({answer: 'lost'}), expect.stringMatching(/^Your gift may have been opened/)],
  // An order of its steps has been cancelled.
  [{challenges: {102: {head_start: 3}}}, 'There is no gift to open yet.'],
  // The gift has been opened, and the next challenge runs.
  [
    {challenges: {102: {id: 102_005, head_start: 0}}},
    expect.stringMatching(/^There is no gift to open yet\.\nYour gift may have been opened/),
  ],
  // The same, but nobody can tell.
  [
    {
      challenges: {102: {id: 102_005, head_start: 0}},
      faults: [{path: 'customer/reward/status', status: 500}],
    },
    'There is no gift to open yet.',
  ],
])('after %j tells how the claim stands, and unlocks the header', async (change, words) => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  open();
  await button('Box 2');
  changeWorld(world(), change);
  await press('Box 2');
  await waitFor(() => expect(alert.mock.lastCall?.slice(0, 2)).toEqual(['', words]));
  expect(await button('History')).toBeDisabled();
  act(() => alert.mock.lastCall?.[2]?.[0]?.onPress?.());
  expect(await button('History')).toBeEnabled();
});

it('counts only delivery orders that reach the minimum and are not cancelled', async () => {
  const point = {latitude: 25.28, longitude: 51.53};
  const order = (price: number, is_takeaway = false) =>
    placeOrder(world(), {
      customer_id: 102,
      vendor_id: 1001,
      from: point,
      to: point,
      is_takeaway,
      lines: [{product_id: 1, name: ['Meal', 'وجبة'], quantity: 1, price}],
    });
  changeWorld(world(), {challenges: {102: {head_start: 0}}});
  order(50);
  order(49);
  order(80, true);
  cancelOrder(world(), order(80));
  open();
  expect(await screen.findByText(/Steps done: 1\/4/, {}, {timeout: 15_000})).toBeTruthy();
});
