import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import {Alert} from 'react-native';

import {balancesIn} from '@dev-backend/checkout/means';
import {textTable} from '@dev-backend/texts/textTable';
import {getWorld} from '@dev-backend/world';

import {rootNavigationRef} from '@/navigation/rootReference';
import WalletNavigator from '@/screens/wallet/WalletNavigator';

import {startWith} from './carts';
import {sentTo} from './requests';
import {push, startWithPages} from './vendorPages';

const world = getWorld('default');
export const alert = jest.spyOn(Alert, 'alert');

/** The wallet over an empty home, for a customer with so much in it. */
export async function openWallet(customer: number, params: object = {}, balance = 200) {
  balancesIn(world)[customer] = balance;
  alert.mockClear();
  const app = await startWithPages({Wallet: WalletNavigator as ComponentType}, customer);
  act(() => void startWith(app.store, {language_keys: textTable.keys}));
  await push('Wallet', params);
  return app;
}

export const type = async (label: string, typed: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), typed);
export const told = (words: RegExp) =>
  waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(words));
export const answer = (text: string) =>
  act(async () => alert.mock.lastCall?.[2]?.find(button => button.text === text)?.onPress?.());
export const showsBalance = (amount: number) =>
  waitFor(() => expect(screen.getByTestId('wallet_balance')).toHaveTextContent(`QAR ${amount}`));
/** The wallet's open pages. */
export const stack = () =>
  rootNavigationRef
    .getRootState()
    ?.routes[0]?.state?.routes[1]?.state?.routes.map(({name}) => name);

/** What the client adds to every body. */
const ADDED = [
  'AppVersion',
  'country_code',
  'currency_code',
  'language_id',
  'device_type',
  'location_id',
  'latitude',
  'longitude',
];
/** What was sent to a path, without that. */
export const bodies = (path: string) =>
  sentTo(path).map(fields =>
    Object.fromEntries(Object.entries(fields).filter(([name]) => !ADDED.includes(name))),
  );
