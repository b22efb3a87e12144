import {act, screen, waitFor} from '@testing-library/react-native';
import {View} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {answered, openPage, press, world} from '@test/addressPages';

import {setIsPickAndDropAddress} from '@/store/app/appSlice';

import AddressLocationChoose from './AddressLocationChoose';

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

  it('leaves the place of the next meal alone when it is for a parcel', async () => {
    const map = <AddressLocationChoose route={{params: {from_setting: true}}} />;
    const {store, asked, place} = await openPage(102, map);
    const before = place();
    act(() => void store.dispatch(setIsPickAndDropAddress({keepsPlace: true})));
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
