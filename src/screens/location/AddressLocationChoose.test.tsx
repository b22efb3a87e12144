import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {View} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {answered, HARBOUR, openPage, signIn, world} from '@test/addressPages';
import {press} from '@test/press';
import {requestsTo} from '@test/requests';

import {askPermission, readPosition} from '@/device/position';
import {getAddressesAction} from '@/store/addresses/addressRequests';
import {setCurrentLocationOnlyForFirstLoad, setIsPickAndDropAddress} from '@/store/app/appSlice';
import {changeDeliveryAddress} from '@/store/app/deliveryPoint';
import {wait} from '@/utils/wait';

import AddressLocationChoose from './AddressLocationChoose';
import {initialLocData} from './shared/initialLocData';

jest.mock('@/device/position', () => ({
  askPermission: jest.fn(async () => false),
  readPosition: jest.fn(),
}));

describe('the map', () => {
  async function confirm(name: string) {
    await waitFor(() => expect(screen.getByRole('button', {name})).toBeEnabled());
    await press(name);
  }

  it('opens no form over the page that the customer has gone to', async () => {
    const map = <AddressLocationChoose route={{params: {from_setting: true}}} />;
    const {store, asked, redraw} = await openPage(102, map);
    faultsIn(world).push({path: 'customer/location/nearst', delay_ms: 300});
    await confirm('Add address details');
    redraw(<View />);

    await waitFor(() => expect(store.getState().app.deliveryDetails?.address).toBeTruthy());
    await answered(store, 'customer/location/nearst');
    expect(asked).toEqual([]);
  });

  const LAGOON = {latitude: 25.372, longitude: 51.55};
  const {latitude, longitude} = initialLocData.currentLocation;
  const TOWNS_MIDDLE = {latitude, longitude};
  it.each([
    ['at the place that was chosen for the basket', HARBOUR, LAGOON, LAGOON],
    ['at the phone, where no place was chosen', LAGOON, LAGOON, HARBOUR],
    ['at the phone, where the first map was left as it was', null, TOWNS_MIDDLE, HARBOUR],
  ])('looks for the address of a first order %s', async (_, start, shown, expected) => {
    jest.mocked(askPermission).mockResolvedValueOnce(true);
    // Where no place is known, the pin waits for a phone that takes a moment to find itself.
    jest
      .mocked(readPosition)
      .mockImplementationOnce(() => wait(start ? 0 : 500).then(() => HARBOUR));
    const {store, place, redraw} = await signIn(101);
    await act(async () => {
      if (start) {
        store.dispatch(setCurrentLocationOnlyForFirstLoad(start));
      }
      await store.dispatch(changeDeliveryAddress(shown));
    });
    const params = {from_setting: true, from_cart_set: true};
    redraw(<AddressLocationChoose route={{params}} />);
    await waitFor(() => expect(readPosition).toHaveBeenCalled());
    await confirm('Add address details');
    await waitFor(() => expect(place()?.address).toBeTruthy());
    expect(place()).toMatchObject(expected);
  });

  it('leaves the address that was tapped while the pin was on its way', async () => {
    const map = <AddressLocationChoose route={{params: {OnlyForLocationChoose: true}}} />;
    const {store, place, redraw} = await openPage(102, map);
    faultsIn(world).push({path: 'customer/location/resolve', delay_ms: 300});
    await confirm('Deliver here');
    await answered(store, 'customer/location/nearst');
    redraw(<View />);
    const tapped = {latitude: 25.31, longitude: 51.44, address_id: 7};
    await act(() => store.dispatch(changeDeliveryAddress(tapped)));
    await waitFor(() => expect(requestsTo('customer/location/resolve')).toHaveLength(3));
    // Another write of the pin would ask for its ids once more.
    await act(() => store.dispatch(getAddressesAction({start: 0, end: 1})));
    await act(() => store.dispatch(getAddressesAction({start: 0, end: 1})));

    expect(place()?.address_id).toBe(7);
  });

  it('says what was found also with a space behind the words', async () => {
    await openPage(102, <AddressLocationChoose route={{params: {OnlyForLocationChoose: true}}} />);
    await press('Search for a street or place');
    const field = await screen.findByPlaceholderText('Search for a street or place');
    fireEvent.changeText(field, 'zzqq');
    await screen.findByText(/We found no place called/);
    fireEvent.changeText(field, 'zzqq ');
    expect(screen.getByText(/We found no place called/)).toBeOnTheScreen();
  });

  it.each([
    ['a parcel', {}],
    ['the laundry', {isFromLaundry: true}],
    ['a gift', {isMyAddressModalChallengeOpen: true, reward_id: 5}],
    ['a redeemed reward', {isMyAddressModalPearlRedeemOpen: true}],
  ])('leaves the place of the next meal alone when it is for %s', async (purpose, params) => {
    const map = <AddressLocationChoose route={{params: {from_setting: true, ...params}}} />;
    const {store, asked, place} = await openPage(102, map);
    const before = place();
    if (purpose === 'a parcel') {
      act(() => void store.dispatch(setIsPickAndDropAddress({isDropOffAddress: true})));
    }
    await confirm('Add address details');
    await waitFor(() => expect(asked).toMatchObject([{payload: {name: 'AddressModals'}}]));
    expect(place()).toBe(before);
  });

  it('opens home on the first run only with the start-up data', async () => {
    const params = {OnlyForLocationChoose: true, splash: true};
    const {asked} = await openPage(102, <AddressLocationChoose route={{params}} />);
    faultsIn(world).push({path: 'customer/splash/bootstrap', status: 500, times: 'always'});
    await confirm('Deliver here');
    await screen.findByRole('button', {name: 'Try again'});
    expect(asked).toEqual([]);

    faultsIn(world).length = 0;
    await press('Try again');
    await waitFor(() => expect(JSON.stringify(asked)).toContain('Home'));
  });
});
