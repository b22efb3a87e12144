import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import {Alert} from 'react-native';

import {balancesIn} from '@dev-backend/checkout/means';
import {faultsIn} from '@dev-backend/faults';
import {moveWallet} from '@dev-backend/payments/wallet';
import {textTable} from '@dev-backend/texts/textTable';
import {getWorld} from '@dev-backend/world';
import {startWith} from '@test/carts';
import {giveUpEarly} from '@test/giveUpEarly';
import {holdAnswer} from '@test/holdAnswer';
import {sentTo} from '@test/requests';
import {goBack, press, push, startWithPages} from '@test/vendorPages';

import {rootNavigationRef} from '@/navigation/rootReference';

import WalletNavigator from './WalletNavigator';

jest.mock('react-native-webview', () => ({WebView: 'WebView'}));

const world = getWorld('default');
const alert = jest.spyOn(Alert, 'alert');

async function open(customer: number, params: object = {}, balance = 200) {
  balancesIn(world)[customer] = balance;
  alert.mockClear();
  const app = await startWithPages({Wallet: WalletNavigator as ComponentType}, customer);
  act(() => void startWith(app.store, {language_keys: textTable.keys}));
  await push('Wallet', params);
  return app;
}

const type = async (label: string, typed: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), typed);
const told = (words: RegExp) => waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(words));
const answer = (text: string) =>
  act(async () => alert.mock.lastCall?.[2]?.find(button => button.text === text)?.onPress?.());
const showsBalance = (amount: number) =>
  waitFor(() => expect(screen.getByTestId('wallet_balance')).toHaveTextContent(`QAR ${amount}`));
const stack = () =>
  rootNavigationRef
    .getRootState()
    ?.routes[0]?.state?.routes[1]?.state?.routes.map(({name}) => name);

/** Without what the client adds to every body. */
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
const bodies = (path: string) =>
  sentTo(path).map(fields =>
    Object.fromEntries(Object.entries(fields).filter(([name]) => !ADDED.includes(name))),
  );

describe('a transfer', () => {
  it('reaches a family member abroad by their id, once', async () => {
    await open(131);
    await press('Send to Ziad');
    await type('Amount', '١٢,٥');
    expect(screen.queryByText('Change')).toBeNull();
    const held = holdAnswer('customer/wallet/transfer');
    const button = screen.getByRole('button', {name: 'Transfer QAR 12.5'});
    await act(async () => [fireEvent.press(button), fireEvent.press(button)]);
    await held.isAnswered();
    expect(screen.queryByLabelText('Back')).toBeNull();
    await held.release();

    await screen.findByText('QAR 12.5 sent to Ziad');
    expect(bodies('wallet/transfer')).toEqual([{amount: 12.5, family_member_id: 13_102}]);
    expect(balancesIn(world)[133]).toBe(12.5);
    expect(stack()).toEqual(['Wallet']);
    await press('Done');
    await showsBalance(187.5);
  });

  it('keeps a contact’s country up to adding them to the family, also when it began outside the home', async () => {
    await open(121, {screen: 'Gift'});
    await press('Ziad Sabri');
    await press('QAR 50', 'radio');
    await press('Transfer QAR 50');
    await press('Add Ziad Sabri to family');

    await screen.findByText('Ziad Sabri added to family');
    expect(bodies('gift_friend_verification')).toEqual([{phone_number: '55000102', country_id: 2}]);
    expect(bodies('wallet/transfer')).toEqual([
      {amount: 50, mobile_number: '55000102', country_id: 2},
    ]);
    expect(bodies('family/member')).toEqual([
      {mobile_number: '+96655000102', nickname: 'Ziad Sabri'},
    ]);
    expect(stack()).toEqual(['Wallet']);
  });

  it('stays with a refusal, and without an answer shows the wallet as it now is', async () => {
    const {events} = await open(131);
    await press('Send to Amal');
    await type('Amount', '900');
    await press('Transfer QAR 900');
    await screen.findByText('This is more than your wallet holds.', {includeHiddenElements: true});
    expect(events('wallet_transfer_failed')).toEqual([
      {amount: 900, error_code: 'insufficient_balance'},
    ]);

    faultsIn(world).push({path: 'wallet/transfer', answer: 'none'});
    balancesIn(world)[131] = 191;
    await type('Amount', '9');
    await press('Transfer QAR 9');
    await screen.findByText('Something went wrong. Try again later');
    expect(screen.getByText(/may have been sent/)).toBeOnTheScreen();
    await press('Done');
    await showsBalance(191);
  });

  it('is not repeated after a lost answer until the wallet has been seen, also after a restart', async () => {
    await open(131);
    async function send(outcome: RegExp) {
      await press('Send to Amal');
      await type('Amount', '9');
      await press('Transfer QAR 9');
      await screen.findByText(outcome);
      await press('Done');
      await waitFor(() => expect(screen.queryByText(outcome)).toBeNull());
    }
    await showsBalance(200);
    faultsIn(world).push(
      {path: 'wallet/transfer', answer: 'none'},
      {path: 'wallet/history', answer: 'none', times: 'always'},
    );
    await send(/may have been sent/);
    await send(/Nothing was sent this time/);

    faultsIn(world).length = 0;
    screen.unmount();
    await open(131, {}, 191);
    await send(/Nothing was sent this time/);
    await showsBalance(191);

    await send(/QAR 9 sent to Amal/);
    expect(balancesIn(world)[131]).toBe(182);
  });

  it.each(['+966 ', '00966', '+974'])('takes the country of %s typed key by key', async code => {
    await open(121, {screen: 'Gift'});
    const field = await screen.findByLabelText('Mobile number');
    for (const key of `${code}55000102`) {
      fireEvent.changeText(field, `${field.props.value}${key}`);
    }
    await press('Next');
    await screen.findByText('Change');
    expect(bodies('gift_friend_verification')).toEqual([
      {phone_number: '55000102', country_id: code === '+974' ? 1 : 2},
    ]);
  });

  it('keeps the country while the first digit of a number is corrected', async () => {
    await open(121, {screen: 'Gift'});
    const field = await screen.findByLabelText('Mobile number');
    fireEvent.changeText(field, '30012345');
    fireEvent.changeText(field, '0012345');
    fireEvent.changeText(field, `5${field.props.value}`);
    await press('Next');
    await screen.findByText('This number is not registered with Movaro.');
    expect(bodies('gift_friend_verification')).toEqual([{phone_number: '50012345', country_id: 1}]);
  });

  it.each(['+966 5500 0102', '00966 5500 0102'])(
    'takes the country of a pasted %s',
    async pasted => {
      await open(121, {screen: 'Gift'});
      await type('Mobile number', pasted);
      await press('Next');
      await screen.findByText('Change');
      expect(bodies('gift_friend_verification')).toEqual([
        {phone_number: '55000102', country_id: 2},
      ]);
    },
  );

  it('tells an unknown number from a failed check, and opens nothing once the page is left', async () => {
    await open(102);
    await press('Transfer');
    await press('Next');
    await screen.findByText('Please enter a mobile number');
    await type('Mobile number', '+974 4400-0999');
    await press('Next');
    await screen.findByText('This number is not registered with Movaro.');
    expect(bodies('gift_friend_verification')).toEqual([{phone_number: '44000999', country_id: 1}]);

    faultsIn(world).push({path: 'gift_friend_verification', answer: 'none'});
    await press('Amal Sabri');
    await told(/internet/);
    expect(screen.queryByText('Not on Movaro yet')).toBeNull();
    await press('Dentist');
    await screen.findByText('Not on Movaro yet');
    await press('OK');

    const held = holdAnswer('customer/refill/v2/gift_friend_verification');
    await press('Amal Sabri');
    await held.isAnswered();
    await goBack();
    await held.release();
    expect(stack()).toEqual(['Wallet']);
  });
});

it('adds, renames and removes a family member', async () => {
  await open(151);
  await press('Add family member');
  await press('Noor Haddad');
  await type('Name', ' Noor ');
  await press('Add Noor to family');
  await press('Edit Noor');
  await type('Name', 'Nunu');
  await press('Save changes');
  await press('Edit Nunu');

  faultsIn(world).push({path: 'member/edit', status: 500, message: 'Not now.'});
  await press('Remove from family');
  await press('Remove');
  await screen.findByText('Not now.', {includeHiddenElements: true});
  await press('Remove from family');
  await press('Remove');

  await screen.findByText('Nunu removed from family');
  expect(screen.queryByLabelText('Edit Nunu')).toBeNull();
  const removal = {family_member_id: 15_101, status: 0};
  expect(bodies('member/edit')).toEqual([
    {family_member_id: 15_101, nickname: 'Nunu'},
    removal,
    removal,
  ]);
});

describe('a top-up', () => {
  const CARD = {
    save_card: true,
    cardToken: '',
    payment_type: 2,
    newCard: false,
    master_card: true,
    provider: 'OP_CS',
    applePaymentToken: '',
    googlePaymentToken: '',
  };

  it('waits for amount, minimum and method, and can be paid after a refusal', async () => {
    await open(102, {screen: 'Deposit'});
    await press(/0007/, 'radio');
    expect(screen.getByTestId('top_up_button')).toBeDisabled();
    await type('Amount', '9.99');
    await press('Pay QAR 9.00');
    await told(/ 10$/);

    await type('Amount', '30');
    await press('Pay QAR 30.00');
    await told(/declined/);
    await press(/1111/, 'radio');
    await press('Pay QAR 30.00');
    await told(/QAR 30 has been added/);
    await screen.findByText('Available QAR 230', {includeHiddenElements: true});
    expect(screen.getByTestId('top_up_button')).toBeDisabled();
    expect(bodies('wallet/refill')).toEqual(
      [2, 1].map(token_id => ({...CARD, amount: 30, token_id})),
    );
  });

  it('is found by its own row after a lost answer, whatever else has come in', async () => {
    await open(102, {screen: 'Deposit'});
    await press(/1111/, 'radio');
    await type('Amount', '30');
    const held = holdAnswer('customer/wallet/refill');
    await press('Pay QAR 30.00');
    await held.isAnswered();
    moveWallet(world, 102, 3, ['Cashback', '']);

    await told(/topped up/);
    expect([balancesIn(world)[102], bodies('wallet/refill').length]).toEqual([233, 1]);
  });

  it('is not taken for another income of the same amount, also on a later visit', async () => {
    await open(102, {screen: 'Deposit'});
    await press(/1111/, 'radio');
    await type('Amount', '30');
    const work = giveUpEarly('customer/wallet/refill');
    await press('Pay QAR 30.00');
    moveWallet(world, 102, 30, ['Refund', '']);
    await press('See my wallet');
    await goBack();
    await goBack();
    await push('Wallet', {screen: 'Deposit'});
    await press(/1111/, 'radio');
    await type('Amount', '50');
    await press('Pay QAR 50.00');
    await screen.findByText('Checking your payment');
    await work.finish();

    await told(/earlier payment went through/);
    expect(bodies('wallet/refill')).toHaveLength(1);
  });

  it.each([
    [
      'Apple Pay',
      {payment_type: 6, provider: '', applePaymentToken: expect.stringContaining('cents-10000')},
    ],
    ['Google Pay', {payment_type: 8, googlePaymentToken: expect.stringContaining('cents-10000')}],
  ])('is paid with %s', async (method, fields) => {
    await open(101, {screen: 'Deposit'});
    await press('QAR 100', 'radio');
    await press(method, 'radio');
    await press('Pay QAR 100.00');
    await press(/^Confirm/);
    await told(/has been added/);
    expect(bodies('wallet/refill')).toEqual([
      {...CARD, amount: 100, token_id: 0, newCard: true, ...fields},
    ]);
  });

  it('takes a voucher without an amount, and goes back to the new balance', async () => {
    await open(101);
    await press('Top up');
    await press('Redeem Voucher', 'radio');
    await press('Enter the code');
    await type('Voucher Number', 'OTHER');
    await press('Redeem');
    await screen.findByText('This code is not valid.');
    await type('Voucher Number', ' WALLET25 ');
    await press('Redeem');
    await told(/has been added/);
    await answer('OK');
    await showsBalance(225);
    await screen.findByText('Voucher WALLET25');
  });
});

it('loads again after a failure, and deletes a card once that is confirmed', async () => {
  faultsIn(world).push({path: 'wallet/history', status: 500});
  await open(102);
  await press('Try again');
  await showsBalance(200);
  await press(/^My cards/);
  await press('Delete Card 0019');
  expect(bodies('wallet/cards')).toEqual([]);
  await answer('Delete');
  await waitFor(() =>
    expect(screen.queryByText('410000xxxxxx0019', {includeHiddenElements: true})).toBeNull(),
  );
  expect(bodies('wallet/cards')).toEqual([{card_id: 3}]);
});
