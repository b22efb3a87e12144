import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {TextInput} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {bookOf} from '@dev-backend/town/addresses';
import {alert, answered, openPage, REGION, signIn, type, world} from '@test/addressPages';
import {holdAnswer} from '@test/holdAnswer';
import {press} from '@test/press';
import {sentTo} from '@test/requests';

import {storage} from '@/device/storage';
import {selectAll} from '@/store/addresses/addressesSlice';
import {getAddressesAction} from '@/store/addresses/addressRequests';
import {signOut} from '@/store/auth/signOut';

import AddressFields from './AddressFields';

describe('the form', () => {
  async function saveSlowly() {
    const shown = await openPage(
      102,
      <AddressFields route={{params: {currentLocation: REGION}}} />,
    );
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
    await openPage(102, <AddressFields route={{params: {currentLocation: REGION}}} />);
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

  it('edits an address whose phone number came as a number, and keeps its answers without the questions', async () => {
    const {store, redraw} = await signIn(102);
    holdAnswer('customer/address/items');
    await act(() => store.dispatch(getAddressesAction({start: 0, end: 200})));
    const addressObject = selectAll(store.getState()).find(({id}) => id === 1022);
    redraw(<AddressFields route={{params: {addressObject, currentLocation: REGION}}} />);
    await press('Save address');

    await waitFor(() => expect(sentTo('customer/v2/address/update')).toHaveLength(1));
    expect(bookOf(world, 102).local[1]).toMatchObject({
      mobile_number: '55000102',
      floor: '7',
      items: [{selected_option_id: 212}],
    });
  });
});
