import AsyncStorage from '@react-native-async-storage/async-storage';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import axios from 'axios';

import {balancesIn, cardsIn} from '@dev-backend/checkout/means';
import {hotelBookingsIn} from '@dev-backend/hotels/booking';
import {changeWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {
  alert,
  BOOK,
  CONFIRMED,
  guest,
  openStay,
  pay,
  payIsBack,
  told,
  world,
} from '@test/hotelCheckout';
import {onBankPage, pickExpiry, typeCard} from '@test/paying';
import {press} from '@test/press';
import {sentTo} from '@test/requests';
import {seededPicker} from '@test/seededRandom';

import {CARD_VAULT} from '@/constants/buildSettings';
import {selectUserData, updateUserData} from '@/store/auth/authSlice';
import {selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';

it('books once with wallet and saved card, however often Pay is pressed', async () => {
  const {asked, store} = await openStay();
  const stays = () => selectHotelBooking(store.getState()).upcomingBookingList ?? [];
  await press(/from Wallet/, 'switch');
  const button = screen.getByRole('button', {name: 'Pay QAR 149.60'});
  act(() => [1, 2].forEach(() => fireEvent.press(button)));

  await waitFor(() => expect(asked).toEqual(CONFIRMED));
  pay();
  expect(sentTo(BOOK)).toHaveLength(1);
  expect(sentTo(BOOK)[0]).toMatchObject({
    recommendationId: 'recommended',
    correlationId: 'correlation',
    token: 'stay',
    session_id: 'session',
    billingContact: {
      firstName: 'Noor',
      lastName: 'Haddad',
      title: 'Mr',
      type: 'adult',
      contact: {email: 'noor@mail.example', phone: '55000102', country_code: '+974'},
    },
    stayPeriod: {start: '2031-03-04', end: '2031-03-06'},
    rooms: [
      {roomRefId: 'room', guests: [guest(0)], adults: 2, child: 1, rateRefId: 'rate-a'},
      {roomRefId: 'room', guests: [guest(1)], adults: 3, child: 0, rateRefId: 'rate-b'},
    ],
    payment_type: 5,
    token_id: 1,
    provider: 'OP_CS',
    newCard: false,
    master_card: true,
    save_card: false,
    cardToken: '',
    order_id: 77,
  });
  expect(balancesIn(world)[102]).toBe(0);
  // For home, which lists the stays to come.
  await waitFor(() => expect(stays().map(({data}) => data.checkInDate)).toContain('2031-03-04'));
});

it.each([1, 2, 3, 4, 5, 6])('names one amount everywhere after random taps (%d)', async seed => {
  const pick = seededPicker(seed);
  const rows = {'Apple Pay': 6, 'Google Pay': 8, 'VISA CARD *1111': 2};
  const {asked} = await openStay();
  let [row, isWalletOn] = ['VISA CARD *1111' as keyof typeof rows, false];
  for (let step = 0; step < 7; step += 1) {
    const next = pick([...Object.keys(rows), 'wallet', 'wallet']);
    await (next === 'wallet' ? press(/from Wallet/, 'switch') : press(next, 'radio'));
    [row, isWalletOn] = next === 'wallet' ? [row, !isWalletOn] : [next as typeof row, isWalletOn];
  }
  const amount = isWalletOn ? 'QAR 149.60' : 'QAR 400.10';
  expect(screen.getByRole('radio', {checked: true, name: row})).toBeTruthy();
  expect(screen.getByTestId('pay_button')).toHaveTextContent(amount, {exact: false});

  pay();
  if (rows[row] !== 2) {
    await screen.findByText(amount);
    await press('Confirm payment');
  }
  // The local back end refuses a phone wallet's token for another amount.
  await waitFor(() => expect(asked).toEqual(CONFIRMED));
  const withWallet = {2: 5, 6: 7, 8: 9}[rows[row]];
  expect(sentTo(BOOK)[0]?.payment_type).toBe(isWalletOn ? withWallet : rows[row]);
  expect(balancesIn(world)[102]).toBe(isWalletOn ? 0 : 250.5);
});

it.each([
  ['no address', /valid email/],
  // As the back end may hide one: no confirmation would arrive.
  ['no***@mail.example', /fill in all/],
])('checks the form before any sheet: %s', async (email, words) => {
  await openStay(400, email);
  await press('Apple Pay', 'radio');
  pay();
  await told(words);
  expect(screen.queryByText('Confirm payment')).toBeNull();
});

it('keeps contact and means for whoever goes back to correct a guest', async () => {
  const {openAgain} = await openStay();
  await press('Debit card', 'radio');
  fireEvent.changeText(screen.getByLabelText('Email'), 'sami@mail.example');
  openAgain();
  expect(await screen.findByDisplayValue('sami@mail.example')).toBeTruthy();
  expect(screen.getByDisplayValue('Noor')).toBeTruthy();
  expect(screen.getByRole('radio', {name: 'Debit card'})).toBeChecked();
});

it.each([
  ['+966', '501234567'],
  ['+44', '7700900123'],
])('takes a number of %s while the list of countries is missing', async (code, mobile_number) => {
  changeWorld(world, {faults: [{path: 'country/code', status: 500, times: 'always'}]});
  const {asked, store, openAgain} = await openStay();
  const customer = {...selectUserData(store.getState()), country_mobile_code: code, mobile_number};
  act(() => void store.dispatch(updateUserData(customer)));
  openAgain();
  pay();
  await waitFor(() => expect(asked).toEqual(CONFIRMED));
  expect(sentTo(BOOK)[0]).toMatchObject({
    billingContact: {contact: {country_code: code, phone: mobile_number}},
  });
});

it('takes the customer’s own number, though the list knows another length for its country', async () => {
  const {asked, store, openAgain} = await openStay();
  await waitFor(() => expect(store.getState().app.countryMobileCodeList).not.toEqual([]));
  const own = {country_mobile_code: '+49', mobile_number: '1701234567'};
  act(() => void store.dispatch(updateUserData({...selectUserData(store.getState()), ...own})));
  openAgain();
  const number = await screen.findByDisplayValue('1701234567');
  fireEvent.changeText(number, '170123456');
  pay();
  await told(/11 digits/);
  expect(asked).toEqual([]);

  fireEvent.changeText(number, '1701234567');
  pay();
  await waitFor(() => expect(asked).toEqual(CONFIRMED));
});

it("shows a phone wallet's refusal in its sheet, and does not send its token again", async () => {
  const {asked} = await openStay();
  await press('Apple Pay', 'radio');
  pay();
  await press(/MASTERCARD \*0027/, 'radio');
  await press('Confirm payment');
  await screen.findByText('Payment failed');
  await told(/declined/);
  await payIsBack();

  await press('VISA CARD *1111', 'radio');
  pay();
  await waitFor(() => expect(asked).toEqual(CONFIRMED));
  expect(sentTo(BOOK).at(-1)).toMatchObject({payment_type: 2, applePaymentToken: ''});
});

it('pays on the page after a refusal and a cancel, and takes a doubled link once', async () => {
  const {asked} = await openStay();
  await press('Debit card', 'radio');
  for (const [outcome, words] of [
    ['refused', /declined/],
    ['cancelled', /cancelled/],
  ] as const) {
    pay();
    await (await onBankPage(outcome)).follow();
    await told(words);
    await payIsBack();
  }
  expect([asked, hotelBookingsIn(world)]).toEqual([[], []]);

  pay();
  const {follow} = await onBankPage('paid');
  await follow();
  await follow();
  await waitFor(() => expect(asked).toEqual(CONFIRMED));
  expect(hotelBookingsIn(world)).toHaveLength(1);
});

it('charges no card whose sheet was closed while the vault still had it', async () => {
  const {asked} = await openStay();
  await press('Add new card', 'radio');
  pay();
  await typeCard('4111111111111111');
  await pickExpiry();
  const vault = holdAnswer(`${CARD_VAULT.host}card-tokens`, axios);
  await press('Pay QAR 400.10');
  await vault.isAnswered();
  // The loader's, which covers the sheet.
  await press('Close');
  fireEvent(screen.getByLabelText('Enter card details'), 'accessibilityEscape');
  await vault.release();
  await payIsBack();
  expect([asked, sentTo(BOOK)]).toEqual([[], []]);
});

it("gives a card's number and code to the vault alone", async () => {
  const logs = (['log', 'warn', 'error'] as const).map(kind => jest.spyOn(console, kind));
  const {asked, store} = await openStay();
  await press('Add new card', 'radio');
  pay();
  const payInSheet = () => press('Pay QAR 400.10');
  await typeCard('5200 0000 0000');
  await payInSheet();
  await told(/Invalid card number/);
  await typeCard('4100-0000-0000-0035');
  await payInSheet();
  await told(/Invalid expiry date/);
  await pickExpiry();
  await payInSheet();
  expect(await screen.findByRole('alert')).toHaveTextContent(/not accepted/);
  expect(alert.mock.lastCall?.[1]).not.toMatch(/not accepted/);
  expect(sentTo(BOOK)).toEqual([]);

  await typeCard('60880000000000029');
  expect(screen.queryByRole('alert')).toBeNull();
  expect(screen.getByLabelText('Enter card number')).toHaveDisplayValue('6088 0000 0000 0002');
  await payInSheet();
  await waitFor(() => expect(asked).toEqual(CONFIRMED));
  expect(cardsIn(world)[102]?.at(-1)).toMatchObject({card_number: '608800xxxxxx0002', expiry: 741});
  await waitFor(() => expect(screen.queryByLabelText('Enter card number')).toBeNull());

  const everywhere = JSON.stringify([
    store.getState(),
    await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()),
    // The requests that the operator got, and what analytics were told.
    [...world.records.values()],
    logs.map(log => log.mock.calls.map(String)),
  ]);
  expect(everywhere).toContain('Clicked Pay');
  expect(everywhere).not.toMatch(/6088\D?0000\D?0000|4100\D?0000\D?0000|"737"/);
});
