import {act} from '@testing-library/react-native';

import {deferred} from '@test/deferred';
import {renderOnScreen} from '@test/renderOnScreen';

import {readPosition} from '@/device/position';
import type {Point} from '@/records/common';
import {changeDeliveryAddress} from '@/store/app/deliveryPoint';

import {useAutoPickNearbyAddress} from './useAutoPickNearbyAddress';

jest.mock('@/device/position', () => ({readPosition: jest.fn()}));

it.each([
  ['while their phone is looking for itself', false],
  ['just before, also while it waits for its ids', true],
])('leaves the address that the customer picks %s', async (_, isBefore) => {
  const phone = deferred<Point>();
  jest.mocked(readPosition).mockReturnValue(phone.promise);
  let pickNearby!: ReturnType<typeof useAutoPickNearbyAddress>;
  function Page() {
    pickNearby = useAutoPickNearbyAddress();
    return null;
  }
  const {store} = renderOnScreen(<Page />, {customer: 102});
  const home = {latitude: 25.3869, longitude: 51.5203, address_id: 1021};
  const tapHome = () => store.dispatch(changeDeliveryAddress(home));
  const tapped = isBefore && tapHome();
  const picked = pickNearby();
  await act(() => tapped || tapHome());
  const atTheOffice = {latitude: 25.2897, longitude: 51.5262};
  await act(async () => phone.resolve(atTheOffice));
  expect(await picked).toBe(true);
  expect(store.getState().app.deliveryDetails?.address_id).toBe(1021);
});
