import {act, screen, waitFor} from '@testing-library/react-native';

import {changeWorld, getWorld} from '@dev-backend/world';
import {add, allowBaskets, ware} from '@test/carts';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {updateUserData} from '@/store/auth/authSlice';
import {clearAllBaskets} from '@/store/multiCart/multiCartSlice';
import {setIsTakeAway} from '@/store/vendor/vendorProductlistSlice';

import {MovaroAIProgressToasts} from './MovaroAIProgressToasts';

const ring = (name: RegExp) => screen.findByRole('button', {name});

it("tells a member what free delivery lacks, and leaves the open vendor's page alone", async () => {
  const {store} = renderOnScreen(<MovaroAIProgressToasts />);
  await allowBaskets(store);
  act(() => {
    add(store, ware(1090001));
  });
  expect(sentTo('vendors/detail')).toEqual([]);
  act(() => void store.dispatch(updateUserData({pro_data: {pro_type: 'single'}})));
  expect(await ring(/^Add QAR 20 more/)).toBeTruthy();
  act(() => {
    add(store, ware(1090001), {quantity: 2});
  });
  expect(await ring(/Free delivery unlocked/)).toBeTruthy();
  act(() => {
    add(store, ware(1090002));
  });
  await waitFor(() => expect(sentTo('vendors/detail')).toMatchObject([{vendor_id: 1090}]));
  expect(store.getState().cart.vendorDetails).toEqual({});
});

it('asks for nothing more where the delivery is free anyway, or the order is collected', async () => {
  changeWorld(getWorld('default'), {
    vendors: {1008: {delivery_charge: 0}, 1009: {delivery_charge: 8}},
  });
  const {store} = renderOnScreen(<MovaroAIProgressToasts />);
  await allowBaskets(store);
  act(() => void store.dispatch(updateUserData({pro_data: {pro_type: 'single'}})));
  const isGone = () =>
    waitFor(() => expect(screen.queryByRole('button', {name: /free/})).toBeNull());
  const pro_data = {min_order_value: 30};
  act(() => {
    add(store, ware(1009001, {pro_data}));
  });
  await ring(/^Add QAR 20 more/);
  act(() => void store.dispatch(setIsTakeAway({vendor_id: 1009, value: true})));
  await isGone();

  act(() => {
    store.dispatch(clearAllBaskets());
    add(store, ware(1008001, {pro_data}));
  });
  await ring(/^Add QAR 20 more/);
  await isGone();
});
