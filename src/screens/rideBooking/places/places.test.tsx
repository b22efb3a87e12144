import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';
import MapView from 'react-native-maps';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';
import {push, startWithPages} from '@test/vendorPages';

import type {RideParams} from '@/navigation/verticalParams';
import {myAddressesAPI} from '@/store/rideBooking/rideBookingRequests';
import {selectRideBooking} from '@/store/rideBooking/rideBookingSlice';

import GoAddressesSelection from './GoAddressesSelection';
import {GoHomeAddress} from './GoHomeAddress';
import GoSavedAddress from './GoSavedAddress';

const SAVED = 'ride/api/v1/saved-locations';

const gym = {
  id: 3,
  label_type: 'other',
  custom_name: 'Gym',
  address_text: 'Street 152, Old Harbour',
  coords: {latitude: 25.3248, longitude: 51.5301},
} as const;

describe('the list', () => {
  it('rides to a place, also while it is being edited', async () => {
    const {store, asked} = renderOnScreen(<GoSavedAddress />, {customer: 102});
    await press('Edit');
    await press(/^Gym/);
    const {dropAddress} = selectRideBooking(store.getState());
    expect(dropAddress).toMatchObject({title: 'Gym', lat: 25.3248, long: 51.5301, country: 'QA'});
    expect(asked).toMatchObject([
      {
        payload: {
          name: 'RIDE_NAVIGATOR',
          params: {screen: 'RIDE_Home', params: {nav_from: 'home'}},
        },
      },
    ]);
  });

  it('begins at a place that was looked for as the pick-up', async () => {
    const {store} = await startWithPages({GoSavedAddress}, 102);
    await push('GoSavedAddress', {fills: 'PICK'});
    await press(/^Gym/);
    expect(selectRideBooking(store.getState())).toMatchObject({
      pickUpAddress: {title: 'Gym'},
      dropAddress: null,
    });
  });

  it('removes a place, and keeps one that could not be removed', async () => {
    const alert = jest.spyOn(Alert, 'alert');
    renderOnScreen(<GoSavedAddress />, {customer: 102});
    await press('Edit');
    const remove = async (name: string) => {
      await press(`Remove ${name}`);
      const confirm = alert.mock.lastCall?.[2]?.find(({style}) => style === 'destructive');
      act(() => confirm?.onPress?.());
    };
    await remove('Gym');
    await waitFor(() => expect(screen.queryByRole('button', {name: /^Gym/})).toBeNull());

    faultsIn(getWorld('default')).push({path: `${SAVED}/2`, status: 500});
    await remove('Work');
    await screen.findByText('Planted fault');
    expect(screen.getByRole('button', {name: /^Work/})).toBeTruthy();
  });
});

it.each([
  ['home', true, {screen: 'GoAddressSelection', params: {go_button: 'home'}}],
  ['other', true, {screen: 'GoSavedAddress'}],
  ['other', false, {screen: 'GoAddressSelection', params: {go_button: 'other'}}],
] as const)(
  'saves a missing %s place, other places saved: %s',
  async (label_type, hasPlaces, to) => {
    const item = {label_type, custom_name: 'Add a place'};
    const {store, asked} = renderOnScreen(<GoHomeAddress item={item} />, {customer: 102});
    if (hasPlaces) {
      await store.dispatch(myAddressesAPI());
    }
    await press('Add a place');
    expect(asked).toMatchObject([{payload: {params: to}}]);
  },
);

describe('the editor', () => {
  const open = (params: RideParams['GoAddressSelection']) =>
    renderOnScreen(<GoAddressesSelection route={{params}} />, {customer: 102});
  const edit = () =>
    open({address: {...gym, ...gym.coords}, address_label: 'other', update_address: true});

  it('keeps position, address and name of a place that is only looked at', async () => {
    const {asked} = edit();
    fireEvent(screen.UNSAFE_getByType(MapView), 'regionChangeComplete', gym.coords);
    await press('Continue');
    await press('Update');
    await waitFor(() => expect(asked).toHaveLength(1));
    const {label_type, custom_name, address_text} = gym;
    expect(sentTo(`${SAVED}/3`)).toMatchObject([
      {label_type, custom_name, address_text, coords: {lat: 25.3248, lng: 51.5301}},
    ]);
  });

  it('saves the spot under the pin once it has a name, and keeps the form when that fails', async () => {
    const {asked} = edit();
    const spot = {latitude: 25.2856, longitude: 51.531};
    fireEvent(screen.UNSAFE_getByType(MapView), 'regionChangeComplete', spot);
    expect(screen.getByRole('button', {name: 'Continue'})).toBeDisabled();
    await waitFor(() => expect(screen.getByRole('button', {name: 'Continue'})).toBeEnabled());
    await press('Continue');
    faultsIn(getWorld('default')).push({path: `${SAVED}/3`, status: 500});
    fireEvent.changeText(screen.getByLabelText('Name'), 'Harbour');
    await press('Update');
    await screen.findByText('Planted fault');
    expect(asked).toEqual([]);

    await press('Update');
    await waitFor(() => expect(asked).toHaveLength(1));
    const [, sent] = sentTo(`${SAVED}/3`);
    expect(sent).toMatchObject({custom_name: 'Harbour', coords: {lat: 25.2856, lng: 51.531}});
    expect(sent?.address_text).not.toBe(gym.address_text);
  });

  it('looks at the list again when the place has been saved by another phone', async () => {
    const {store} = open({go_button: 'home'});
    fireEvent.changeText(screen.getByLabelText('Choose Location'), 'Caravan Street');
    await press(/^Caravan Street/);
    await press('Continue');
    await press('Save');
    await screen.findByText('You have saved this one already.');
    await waitFor(() => expect(selectRideBooking(store.getState()).savedAddresses).toHaveLength(3));
  });

  it('finds a new place by its name', async () => {
    const {asked, store} = open({go_button: 'other'});
    fireEvent.changeText(screen.getByLabelText('Choose Location'), 'Caravan Street');
    await press(/^Caravan Street/);
    await press('Continue');
    expect(await screen.findByRole('button', {name: 'Save'})).toBeDisabled();
    fireEvent.changeText(screen.getByLabelText('Name'), 'Club');
    faultsIn(getWorld('default')).push({path: SAVED, answer: 'lost'});
    await press('Save');
    await waitFor(() => expect(asked).toHaveLength(1));
    const {savedAddresses} = selectRideBooking(store.getState());
    expect(savedAddresses.filter(({custom_name}) => custom_name === 'Club')).toMatchObject([
      {label_type: 'other'},
    ]);
  });
});
