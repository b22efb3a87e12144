import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {ReactElement} from 'react';
import {Alert, TextInput, View} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {bookOf} from '@dev-backend/town/addresses';
import {getWorld} from '@dev-backend/world';
import {add, ware} from '@test/carts';
import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {storage} from '@/device/storage';
import {shippingAdd} from '@/records/routes/addresses';
import {ApiClient} from '@/services/api/ApiClient';
import {selectAll} from '@/store/addresses/addressesSlice';
import {getAddressesAction} from '@/store/addresses/addressRequests';
import {changeDeliveryAddress} from '@/store/app/deliveryPoint';
import {updateAuthToken} from '@/store/auth/authSlice';
import {signOut} from '@/store/auth/signOut';
import {saveCountryData} from '@/store/country/countrySlice';
import type {AppStore} from '@/store/store';

import Addresses from './Addresses';
import AddressFields from './AddressFields';
import AddressLocationChoose from './AddressLocationChoose';
import NewAddress from './NewAddress';

const world = getWorld('default');
const alert = jest.spyOn(Alert, 'alert');
const HARBOUR = {latitude: 25.2856, longitude: 51.531};
const REGION = {...HARBOUR, latitudeDelta: 0.01, longitudeDelta: 0.01};
const SHIPPING = {code: 2, english_name: 'Saudi Arabia', currency_en: 'SAR', GCC: true};

beforeEach(async () => {
  jest.clearAllMocks();
  await Promise.all(['app', 'auth', 'country'].map(name => storage.removeItem(`persist:${name}`)));
});

async function signIn(customer: number) {
  const shown = renderOnScreen(<View />);
  const {store} = shown;
  await waitFor(() => {
    const {app, auth, country} = store.getState();
    expect([app, auth, country].every(({_persist}) => _persist.rehydrated)).toBe(true);
  });
  await act(async () => {
    store.dispatch(updateAuthToken(`t-${customer}`));
    await store.dispatch(changeDeliveryAddress(HARBOUR));
    if (customer === 141) {
      store.dispatch(saveCountryData(SHIPPING));
    }
  });
  return {...shown, place: () => store.getState().app.deliveryDetails};
}

async function open(customer: number, page: ReactElement) {
  const shown = await signIn(customer);
  shown.redraw(page);
  return shown;
}

const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', {name}));
const type = async (label: string, value: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), value);

/** Waits for a slow answer, and then for one more round trip, so that all its steps have run. */
async function answered(store: AppStore, path: string) {
  await waitFor(() => expect(sentTo(path)).toHaveLength(1));
  await act(() => store.dispatch(getAddressesAction({start: 0, end: 1})));
}

describe('the list', () => {
  const list = <Addresses route={{params: {isEditEnabled: true}}} />;

  it('offers another try after an unreadable answer, and a new address when it is empty', async () => {
    faultsIn(world).push({path: 'customer/v2/address/get', answer: 'garbage'});
    await open(101, list);
    await press('Try again');
    await screen.findByText('Nothing Found');
    expect(screen.getByRole('button', {name: /Add new address/})).toBeTruthy();
  });

  it.each([
    [102, 'customer/address/delete', {address_id: 1022, isFromGcc: false}],
    [141, 'customer/address/shipping/delete', {address_id: 1412, isFromGcc: true}],
  ])('deletes an address of customer %i at %s', async (customer, path, fields) => {
    await open(customer, list);
    await press('More for Office');
    await press('Delete');
    await screen.findByText('Delete this address?');
    await press('Delete');

    await waitFor(() => expect(screen.queryByRole('radio', {name: /^Office/})).toBeNull());
    expect(sentTo(path)).toMatchObject([fields]);
  });

  it('keeps an address whose deletion is refused inside a success', async () => {
    const {store} = await open(102, list);
    await press('More for Office');
    await press('Delete');
    await screen.findByText('Delete this address?');
    const data = {success: false, message_en: 'An order is on its way there'};
    jest.spyOn(ApiClient, 'request').mockResolvedValueOnce({status: 200, data});
    await press('Delete');

    await screen.findByText(data.message_en);
    expect(selectAll(store.getState()).map(({id}) => id)).toContain(1022);
  });
});

describe('the form', () => {
  async function saveSlowly() {
    const shown = await open(102, <AddressFields route={{params: {currentLocation: REGION}}} />);
    await type('Building, floor, door', '12');
    await type('Phone', '55000777');
    faultsIn(world).push({path: 'customer/v2/address/add', delay_ms: 300});
    await press('Save address');
    await waitFor(() => expect(faultsIn(world)).toHaveLength(0));
    return shown;
  }

  it.each([
    ['take the cursor to the first field', false, 1],
    ['leave the cursor to a customer who has begun', true, 0],
  ])('lets late settings %s', async (_, hasBegun, moves) => {
    const settings = holdAnswer('customer/address/items');
    await open(102, <AddressFields route={{params: {currentLocation: REGION}}} />);
    await settings.isAnswered();
    if (hasBegun) {
      fireEvent(screen.getByLabelText('Phone'), 'focus');
    }
    await settings.release();
    expect(jest.spyOn(TextInput.prototype, 'focus')).toHaveBeenCalledTimes(moves);
  });

  it('makes the new address the delivery place', async () => {
    const {place} = await saveSlowly();
    await waitFor(() => expect(alert).toHaveBeenCalled());
    expect(place()).toMatchObject({address_id: 1024, mobile_number: '55000777', location_id: 1});
  });

  it('leaves nothing of it to the guest when the customer signs out meanwhile', async () => {
    const {store, place} = await saveSlowly();
    await act(signOut);
    await answered(store, 'customer/v2/address/add');

    expect(place()?.address_id).toBeFalsy();
    expect(await storage.getItem('DeliveryDetails')).not.toContain('55000777');
    expect(alert).not.toHaveBeenCalled();
  });

  it('edits an address whose phone number came as a number', async () => {
    const {store, redraw} = await signIn(102);
    await act(() => store.dispatch(getAddressesAction({start: 0, end: 200})));
    const addressObject = selectAll(store.getState()).find(({id}) => id === 1022);
    redraw(<AddressFields route={{params: {addressObject, currentLocation: REGION}}} />);
    await press('Save address');

    await waitFor(() => expect(sentTo('customer/v2/address/update')).toHaveLength(1));
    expect(bookOf(world, 102).local[1]).toMatchObject({mobile_number: '55000102', floor: '7'});
  });
});

describe('the map', () => {
  async function confirm(name: string) {
    await waitFor(() => expect(screen.getByRole('button', {name})).toBeEnabled());
    await press(name);
  }

  it('opens no form over the page that the customer has gone to', async () => {
    const map = <AddressLocationChoose route={{params: {from_setting: true}}} />;
    const {store, asked, redraw} = await open(102, map);
    faultsIn(world).push({path: 'customer/location/nearst', delay_ms: 300});
    await confirm('Add address details');
    redraw(<View />);

    await waitFor(() => expect(store.getState().app.deliveryDetails?.address).toBeTruthy());
    await answered(store, 'customer/location/nearst');
    expect(asked).toEqual([]);
  });

  it('opens home on the first run only with the start-up data', async () => {
    const params = {OnlyForLocationChoose: true, splash: true};
    const {asked} = await open(102, <AddressLocationChoose route={{params}} />);
    faultsIn(world).push({path: 'customer/splash/bootstrap', status: 500, times: 'always'});
    await confirm('Deliver here');
    await screen.findByRole('button', {name: 'Try again'});
    expect(asked).toEqual([]);

    faultsIn(world).length = 0;
    await press('Try again');
    await waitFor(() => expect(JSON.stringify(asked)).toContain('Home'));
  });
});

describe('the shipping form', () => {
  const ADD = 'customer/address/shipping/add';
  const EDIT = 'customer/address/shipping/edit';
  const VERIFY = 'customer/v2/orders/verify';

  async function fillIn(params = {}) {
    const shown = await open(141, <NewAddress route={{params}} />);
    await press('Country');
    fireEvent.press(await screen.findByText('Saudi Arabia'));
    await type('City', 'Jeddah');
    await type('Street and building', '5 Reef Road');
    await type('Who receives the parcel?', 'Lina');
    await type('Phone', '550007');
    return shown;
  }

  it('waits for its countries, and finds the name of an edited address among them', async () => {
    faultsIn(world).push({path: 'customer/address/shipping/countries', answer: 'garbage'});
    const addressObject = bookOf(world, 141).shipping[1];
    await open(141, <NewAddress route={{params: {addressObject}}} />);
    await press('Try again');
    await press('Save address');

    await waitFor(() => expect(sentTo(EDIT)).toHaveLength(1));
    expect(sentTo(EDIT)[0]).toMatchObject({
      address_id: 1411,
      contact_name: 'Reem Fahad',
      mobile_code: '966',
      mobile_number: '550001412',
      country_name: 'Saudi Arabia',
      country_code_for_address: 2,
      country_code: 2,
      state: 'Dammam',
      city: 'Dammam',
      address: '41 Coral Street, Bay District',
      address_option: 'Villa 3',
      postal_code: '32241',
      identity: '00000000',
    });
  });

  it('keeps the entries and the place after an unreadable answer', async () => {
    const {place} = await fillIn();
    faultsIn(world).push({path: ADD, answer: 'garbage'});
    await press('Save address');

    await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/Something went wrong/));
    expect(place()).toMatchObject(HARBOUR);
    expect(screen.getByDisplayValue('5 Reef Road')).toBeTruthy();
  });

  it('takes the newest address of the list when the answer names none', async () => {
    jest.spyOn(shippingAdd.reply, 'read').mockReturnValueOnce({message_en: 'Saved'});
    const {place} = await fillIn();
    await press('Save address');
    await waitFor(() => expect(place()).toMatchObject({address_id: 1413, latitude: null}));
  });

  it('stays for a cart that is refused, and then corrects the address instead of adding another', async () => {
    const {store, asked} = await fillIn({from_cart_set: true});
    act(() => add(store, ware(11101001)));
    faultsIn(world).push({path: VERIFY, status: 302, message: 'We do not ship to Jeddah'});
    await press('Save address');
    await waitFor(() => expect(alert.mock.lastCall?.[1]).toBe('We do not ship to Jeddah'));
    expect(asked).toEqual([]);
    await type('City', 'Taif');
    await press('Save address');

    await waitFor(() => expect(asked).toMatchObject([{payload: {params: {screen: 'PlaceOrder'}}}]));
    const verified = {order_info: {address_id: 1413}};
    expect(sentTo(VERIFY)).toMatchObject([verified, verified]);
    expect(bookOf(world, 141).shipping.map(({state}) => state)).toEqual([
      'Taif',
      'Riyadh',
      'Dammam',
    ]);
  });

  it('says nothing over another page when the answer comes late', async () => {
    const {store, redraw, place} = await fillIn();
    faultsIn(world).push({path: ADD, delay_ms: 300});
    await press('Save address');
    redraw(<View />);

    await waitFor(() => expect(place()?.address_id).toBe(1413));
    await answered(store, ADD);
    expect(alert).not.toHaveBeenCalled();
  });
});
