import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Alert} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {bookOf} from '@dev-backend/town/addresses';
import {getWorld} from '@dev-backend/world';
import {signIn} from '@test/addressPages';
import {add, ware} from '@test/carts';
import {holdAnswer} from '@test/holdAnswer';
import {press, pressFirst} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import MyAddressesModal from '@/screens/location/chooser/MyAddressesModal';
import {getAddressesAction} from '@/store/addresses/addressRequests';

import PickAndDrop from './PickAndDrop';

const alert = jest.spyOn(Alert, 'alert');
const HOME = {latitude: 25.3869, longitude: 51.5203};
const OFFICE = {latitude: 25.2897, longitude: 51.5262};

function fill() {
  const type = (label: string | RegExp, values: string[]) =>
    screen
      .getAllByLabelText(label)
      .forEach((field, index) => fireEvent.changeText(field, values[index]!));
  type(/^Who/, ['Noor', 'Basil']);
  type('Mobile number', ['55000102', '٥٥٠٠٠١٥١']);
  type(/^A cake/, ['Keys']);
}

async function choose(end: RegExp, address: string) {
  await pressFirst(end);
  await press(new RegExp(`^${address}`), 'radio');
}

/** From home to the office of customer 102. */
async function begin() {
  const app = await signIn(102);
  const show = (above?: ReactNode) =>
    app.redraw(
      <>
        <PickAndDrop />
        <MyAddressesModal />
        {above}
      </>,
    );
  show();
  fill();
  await choose(/^Choose an address/, 'Home');
  await choose(/^Choose an address/, 'Office');
  return {...app, show};
}

it('has a price for exactly these two places, and leaves the place of the next meal alone', async () => {
  const {place, show, store} = await begin();
  const before = place();
  await press('Continue');
  await screen.findByText('QAR 25');
  expect(sentTo('pd/validate')).toEqual([
    expect.objectContaining({pickup_location: HOME, dropoff_location: OFFICE}),
  ]);

  // A link opens the form of another parcel above this one.
  show(<PickAndDrop />);
  expect(screen.queryByRole('button', {name: /^Office/})).toBeNull();
  show();
  expect(screen.getByText('QAR 25')).toBeOnTheScreen();
  expect(screen.getByRole('button', {name: /^Office/})).toBeOnTheScreen();

  // A treasure's basket belongs to the place of the next meal, which stays.
  act(() => add(store, ware(1006001, {treasureId: 1})));
  await choose(/^Office/, 'Beach');
  expect(screen.queryByText('QAR 25')).toBeNull();
  expect(screen.getByRole('button', {name: 'Continue'})).toBeEnabled();
  expect(place()).toBe(before);
});

it('drops the price of a place that has been changed meanwhile', async () => {
  await begin();
  const answer = holdAnswer('customer/services/request/pd/validate');
  fireEvent.press(screen.getByRole('button', {name: 'Continue'}));
  await answer.isAnswered();
  await choose(/^Office/, 'Beach');
  await answer.release();
  expect(await screen.findByRole('button', {name: 'Continue'})).toBeEnabled();
  expect(screen.queryByText(/^QAR/)).toBeNull();
});

it('fetches from where an edited address is now, at a price for that', async () => {
  const {store} = await begin();
  await press('Continue');
  await screen.findByText('QAR 25');
  const moved = {latitude: 25.3822, longitude: 51.5382};
  Object.assign(
    bookOf(getWorld('default'), 102).local.find(({id}) => id === 1021)!,
    moved,
  );
  await act(() => store.dispatch(getAddressesAction({start: 0, end: 9})));
  await press('Continue');
  await screen.findByRole('button', {name: /Checkout/});
  expect(sentTo('pd/validate').at(-1)).toMatchObject({
    pickup_location: moved,
    dropoff_location: OFFICE,
  });
});

it('does not lead to the checkout with a number that has been corrected meanwhile', async () => {
  const {asked} = await begin();
  await press('Continue');
  await screen.findByText('QAR 25');
  const answer = holdAnswer('customer/services/request/pd/verify');
  fireEvent.press(screen.getByRole('button', {name: /Checkout/}));
  await answer.isAnswered();
  fireEvent.changeText(screen.getAllByLabelText('Mobile number')[1]!, '55000103');
  await answer.release();
  expect(await screen.findByRole('button', {name: /Checkout/})).toBeEnabled();
  expect(asked).toEqual([]);

  await press(/Checkout/);
  await waitFor(() => expect(asked).toHaveLength(1));
  expect(asked[0]?.payload).toMatchObject({
    params: {params: {drop_off_mobile_number: '55000103'}},
  });
});

it('asks the back end’s question before the checkout of two ends that are one', async () => {
  const {asked} = await begin();
  await choose(/^Office/, 'Home');
  await press('Continue');
  await press(/Checkout/);
  await screen.findByText('Is this right?');
  expect(asked).toEqual([]);

  const answer = holdAnswer('customer/services/request/pd/verify');
  fireEvent.press(screen.getByRole('button', {name: 'Yes, go on'}));
  await answer.isAnswered();
  await press('Change it');
  await answer.release();
  expect(await screen.findByRole('button', {name: /Checkout/})).toBeEnabled();
  expect(asked).toEqual([]);

  await press(/Checkout/);
  await press('Yes, go on');
  await waitFor(() => expect(asked).toHaveLength(1));
  expect(asked[0]?.payload).toMatchObject({
    params: {
      screen: 'PlaceOrderServices',
      params: {
        isPickUpAddress: true,
        passRespanceData: {applePayEnabled: true},
        drop_off_mobile_number: '55000151',
        verify_params: {
          dropoff_location: {...HOME, address_id: 1021, contact_name: 'Basil'},
          items: [{description: 'Keys'}],
        },
      },
    },
  });
});

it('says what is missing, and why there is no price', async () => {
  const {redraw} = await signIn(102);
  redraw(
    <>
      <PickAndDrop />
      <MyAddressesModal />
    </>,
  );
  expect(screen.getByRole('button', {name: 'Continue'})).toBeDisabled();
  fill();
  await press('Continue');
  expect(alert.mock.lastCall?.[1]).toMatch(/both addresses/);
  expect(sentTo('pd/validate')).toEqual([]);

  await choose(/^Choose an address/, 'Home');
  await choose(/^Choose an address/, 'Office');
  const path = 'customer/services/request/pd/validate';
  faultsIn(getWorld('default')).push({path, status: 302, message: 'Too far for our riders'});
  await press('Continue');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toBe('Too far for our riders'));
  expect(screen.getByRole('button', {name: 'Continue'})).toBeEnabled();
});

it('asks a guest to sign in', async () => {
  const {asked} = renderOnScreen(<PickAndDrop />);
  await act(async () => {});
  await pressFirst(/^Choose an address/);
  expect(asked.at(-1)?.payload).toMatchObject({name: 'Auth'});
});
