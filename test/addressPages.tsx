import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {ReactElement} from 'react';
import {Alert, View} from 'react-native';

import {getWorld} from '@dev-backend/world';

import {getAddressesAction} from '@/store/addresses/addressRequests';
import {changeDeliveryAddress} from '@/store/app/deliveryPoint';
import {updateAuthToken} from '@/store/auth/authSlice';
import {saveCountryData} from '@/store/country/countrySlice';
import type {AppStore} from '@/store/store';

import {renderOnScreen} from './renderOnScreen';
import {sentTo} from './requests';

export const world = getWorld('default');
export const alert = jest.spyOn(Alert, 'alert');
export const HARBOUR = {latitude: 25.2856, longitude: 51.531};
export const REGION = {...HARBOUR, latitudeDelta: 0.01, longitudeDelta: 0.01};
const SHIPPING = {code: 2, english_name: 'Saudi Arabia', currency_en: 'SAR', GCC: true};

beforeEach(() => void jest.clearAllMocks());

export async function signIn(customer: number) {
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

/** One page of the addresses, for a customer of the town at the harbour. */
export async function openPage(customer: number, page: ReactElement) {
  const shown = await signIn(customer);
  shown.redraw(page);
  return shown;
}

export const type = async (label: string, value: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), value);

/** Waits for a slow answer, and then for one more round trip, so that all its steps have run. */
export async function answered(store: AppStore, path: string) {
  await waitFor(() => expect(sentTo(path)).toHaveLength(1));
  await act(() => store.dispatch(getAddressesAction({start: 0, end: 1})));
}
