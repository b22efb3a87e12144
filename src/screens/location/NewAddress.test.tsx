import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {View} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {bookOf} from '@dev-backend/town/addresses';
import {alert, answered, HARBOUR, openPage, type, world} from '@test/addressPages';
import {add, ware} from '@test/carts';
import {press} from '@test/press';
import {sentTo} from '@test/requests';

import {shippingAdd, type ShippingCountry} from '@/records/routes/addresses';

import NewAddress from './NewAddress';
import {emptyShippingForm, shippingBody} from './shipping/shippingForm';

describe('the shipping form', () => {
  const ADD = 'customer/address/shipping/add';
  const EDIT = 'customer/address/shipping/edit';
  const VERIFY = 'customer/v2/orders/verify';

  async function fillIn(params = {}) {
    const shown = await openPage(141, <NewAddress route={{params}} />);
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
    await openPage(141, <NewAddress route={{params: {addressObject}}} />);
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

  it('keeps no calling code in a number that was filled in before the country', async () => {
    await openPage(141, <NewAddress route={{}} />);
    await type('Phone', '+971 50 123 4567');
    await press('Country');
    fireEvent.press(await screen.findByText('United Arab Emirates'));
    expect(await screen.findByDisplayValue('501234567')).toBeTruthy();
  });

  it('sends a number that can be dialled behind its calling code', async () => {
    await fillIn();
    await type('Phone', '+966 (0)55 000 7123');
    await press('Save address');
    await waitFor(() =>
      expect(sentTo(ADD)).toMatchObject([{mobile_code: '966', mobile_number: '550007123'}]),
    );
  });

  it.each([
    ['966', '0550007123', '550007123'],
    // A fixed line, whose numbers are shorter.
    ['+971', '041234567', '41234567'],
    ['965', '55000132', '55000132'],
    // Its 0 belongs to the number.
    ['39', '0612345678', '0612345678'],
    ['966', '00971501234567', '00971501234567'],
  ])('writes on a label behind %s, for %s, %s', (mobile_code, mobile_number, written) => {
    const country = {code: 2, english_name: 'Somewhere'} as ShippingCountry;
    const form = {...emptyShippingForm, mobile_code, mobile_number};
    expect(shippingBody(form, country).mobile_number).toBe(written);
  });

  it('sends the postal code of an Arabic keyboard with the digits of a label', async () => {
    await fillIn();
    await type('Postal code', ' ٢٣٤٥٦ ');
    await press('Save address');
    await waitFor(() => expect(sentTo(ADD)).toMatchObject([{postal_code: '23456'}]));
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
