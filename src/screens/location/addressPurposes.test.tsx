import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {View} from 'react-native';

import {parcelsIn} from '@dev-backend/challenge/progress';
import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {storage} from '@/device/storage';
import type {AddressListParams} from '@/navigation/params';
import {getStore} from '@/services/storeAccess';
import {resolveLocationAction} from '@/store/app/appRequests';
import {setIsPickAndDropAddress} from '@/store/app/appSlice';
import {updateAuthToken} from '@/store/auth/authSlice';
import {saveCountryData} from '@/store/country/countrySlice';
import {getRewardStatusAction} from '@/store/home/rewardRequests';
import {setMyAddressModalAction} from '@/store/modal/modalSlice';

import Addresses from './Addresses';
import AddressLocationChoose from './AddressLocationChoose';
import NewAddress from './NewAddress';
import {
  requestPearlRedeemAddressSelection,
  setPearlRedeemAddressCancellationSuppressed,
} from './shared/redemptionPick';

const world = getWorld('default');
const OFFICE = 1022;

beforeEach(() => storage.removeItem('persist:app'));

async function signIn(id: number) {
  const shown = renderOnScreen(<View />);
  // What an earlier run has stored would come over what the test sets.
  await waitFor(() => {
    const {app, auth, country} = shown.store.getState();
    expect([app, auth, country].every(({_persist}) => _persist.rehydrated)).toBe(true);
  });
  act(() => {
    shown.store.dispatch(updateAuthToken(`t-${id}`));
  });
  const open = (params?: AddressListParams) => shown.redraw(<Addresses route={{params}} />);
  return {...shown, open};
}

async function openList(params?: AddressListParams) {
  const {store, asked, open} = await signIn(102);
  open(params);
  const office = await screen.findByRole('radio', {name: /^Office/});
  const pick = () => fireEvent.press(office);
  return {store, asked, pick, place: () => store.getState().app.deliveryDetails};
}

it('makes the picked address the delivery place', async () => {
  const {pick, place, store} = await openList();
  pick();
  await waitFor(() => expect(place()?.address_id).toBe(OFFICE));
  expect(place()).toMatchObject({delivery_address_shortname: 'Office', location_id: 1});
  expect(store.getState().app.pickAndDrop).toMatchObject({pickUp: null, dropOff: null});
});

it.each([
  ['pickUp', {isPickUpAddress: true}],
  ['dropOff', {isPickUpAddress: false, isDropOffAddress: true}],
] as const)('gives it to the errand that asked for a %s address', async (end, choosing) => {
  const {pick, store} = await openList();
  act(() => {
    store.dispatch(setIsPickAndDropAddress(choosing));
  });
  pick();
  await waitFor(() =>
    expect(store.getState().app.pickAndDrop[end]).toMatchObject({address_id: OFFICE}),
  );
});

it('moves the delivery place when an order asks for an address, though a parcel did before', async () => {
  const {pick, place, store} = await openList();
  act(() => {
    store.dispatch(setIsPickAndDropAddress({isDropOffAddress: true}));
    store.dispatch(setMyAddressModalAction({isMyAddressModalOpen: true}));
  });
  pick();
  await waitFor(() => expect(place()?.address_id).toBe(OFFICE));
  expect(store.getState().app.pickAndDrop.dropOff).toBeNull();
});

it.each([
  ['laundry', {isFromLaundry: true}],
  ['reward', {isMyAddressModalChallengeOpen: true, reward_id: 5}],
  ['redemption', {isMyAddressModalPearlRedeemOpen: true}],
])('hands it to the %s, and orders stay where they go', async (purpose, params) => {
  const redeemed = purpose === 'redemption' && requestPearlRedeemAddressSelection();
  const {pick, asked, place, store} = await openList(params);
  parcelsIn(world)[5] = {customer_id: 102};
  await act(() => store.dispatch(getRewardStatusAction()));
  expect(store.getState().home.reward.address_info).not.toBeNull();
  pick();
  if (purpose === 'laundry') {
    expect(asked.at(-1)).toMatchObject({
      payload: {
        name: 'BottomLaundry',
        params: {screen: 'HomeLaundry', params: {address: {id: OFFICE}}},
      },
    });
  } else if (purpose === 'reward') {
    await screen.findByText('Your reward is on its way.');
    expect(sentTo('reward/claimed')).toMatchObject([{reward_id: 5, address_id: OFFICE}]);
    expect(store.getState().home.reward.address_info).toBeNull();
  } else {
    await expect(redeemed).resolves.toBe(OFFICE);
  }

  // A write of the place would have begun with a lookup, and that would have ended before this one.
  const elsewhere = {latitude: 25.31, longitude: 51.44};
  await act(() => getStore().dispatch(resolveLocationAction(elsewhere)));
  expect(sentTo('/resolve')).toMatchObject([elsewhere]);
  expect(place()).toBeNull();
});

it('says why a reward cannot go to the address', async () => {
  faultsIn(world).push({path: 'customer/reward/claimed', status: 400, message: 'Too far away'});
  const {pick} = await openList({isMyAddressModalChallengeOpen: true, reward_id: 5});
  pick();
  expect(await screen.findByText('Too far away')).toBeTruthy();
});

it.each([
  ['list', Addresses],
  ['map', AddressLocationChoose],
  ['form of a shipping market', NewAddress],
])('ends the redemption when the customer leaves the %s without an address', async (_, Page) => {
  const asked = requestPearlRedeemAddressSelection();
  // The sheet it began in has made way.
  setPearlRedeemAddressCancellationSuppressed(true);
  const {redraw} = await signIn(102);
  redraw(<Page route={{params: {isMyAddressModalPearlRedeemOpen: true}}} />);
  screen.unmount();
  await expect(asked).rejects.toThrow('cancelled');
});

it('knows that a shipping address is nowhere on the map', async () => {
  const {store, open} = await signIn(141);
  act(() => {
    store.dispatch(
      saveCountryData({code: 2, english_name: 'Oman', currency_en: 'OMR', GCC: true, flagImg: ''}),
    );
  });
  open();
  fireEvent.press(await screen.findByRole('radio', {name: /^Home/}));
  await waitFor(() =>
    expect(store.getState().app.deliveryDetails).toMatchObject({
      address_id: 1411,
      latitude: 0,
      longitude: 0,
      location_id: null,
    }),
  );
});
