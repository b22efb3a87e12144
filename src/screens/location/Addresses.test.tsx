import {screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {openPage, world} from '@test/addressPages';
import {holdAnswer} from '@test/holdAnswer';
import {press} from '@test/press';
import {sentTo} from '@test/requests';

import {ApiClient} from '@/services/api/ApiClient';
import {selectAll} from '@/store/addresses/addressesSlice';

import Addresses from './Addresses';

describe('the list', () => {
  const list = <Addresses route={{params: {isEditEnabled: true}}} />;

  it('offers another try after an unreadable answer, and a new address when it is empty', async () => {
    faultsIn(world).push({path: 'customer/v2/address/get', answer: 'garbage'});
    await openPage(101, list);
    await press('Try again');
    await screen.findByText('Nothing Found');
    expect(screen.getByRole('button', {name: /Add new address/})).toBeTruthy();
  });

  async function remove(name: string) {
    await press(`More for ${name}`);
    await press('Delete');
    await screen.findByText('Delete this address?');
    await press('Delete');
  }

  it.each([
    [102, 'customer/address/delete', {address_id: 1022, isFromGcc: false}],
    [141, 'customer/address/shipping/delete', {address_id: 1412, isFromGcc: true}],
  ])('deletes an address of customer %i at %s', async (customer, path, fields) => {
    await openPage(customer, list);
    await remove('Office');
    await waitFor(() => expect(screen.queryByRole('radio', {name: /^Office/})).toBeNull());
    expect(sentTo(path)).toMatchObject([fields]);
  });

  it('deletes a second address while the first one is on its way', async () => {
    holdAnswer('customer/address/delete');
    await openPage(102, list);
    await remove('Office');
    await remove('Home');
    await waitFor(() => expect(screen.queryByRole('radio', {name: /^Home/})).toBeNull());
  });

  it('keeps an address whose deletion is refused inside a success', async () => {
    const {store} = await openPage(102, list);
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
