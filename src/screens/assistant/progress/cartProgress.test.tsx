import {act, screen, waitFor} from '@testing-library/react-native';

import {add, allowBaskets, ware} from '@test/carts';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {updateUserData} from '@/store/auth/authSlice';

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
