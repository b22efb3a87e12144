import AsyncStorage from '@react-native-async-storage/async-storage';
import {NavigationRouteContext} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert, View} from 'react-native';

import {balancesIn, cardsIn} from '@dev-backend/checkout/means';
import {faultsIn} from '@dev-backend/faults';
import type {SignedIn} from '@dev-backend/guards';
import {hotelBookingsIn, hotelQuotesIn} from '@dev-backend/hotels/booking';
import {paymentOptionsOf} from '@dev-backend/payments/options';
import {textTable} from '@dev-backend/texts/textTable';
import {accountsIn} from '@dev-backend/town/accounts';
import {getWorld} from '@dev-backend/world';
import {allowBaskets} from '@test/carts';
import {holdAnswer} from '@test/holdAnswer';
import {onBankPage, type PageView, pickExpiry, typeCard} from '@test/paying';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';
import {seededPicker} from '@test/seededRandom';

import {hotel, roomOption} from '@/records/hotel';
import {updateUserData} from '@/store/auth/authSlice';
import {
  hotelSelected,
  roomApiToken,
  saveAdultList,
  selectedRoomOption,
  setCorrelationId,
  setRoomId,
  setSessionId,
  updateHotelSearch,
} from '@/store/hotelBooking/hotelBookingSlice';

import Checkout from './Checkout';

jest.mock('react-native-webview', () => ({WebView: 'WebView'}));

const world = getWorld('default');
const BOOK = 'bookings/hotels/3001/book';
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const guest = (id: number) => ({id, title: 'Mr', firstName: `Guest${id}`, lastName: 'Saleh'});

beforeEach(() => {
  world.records.clear();
  alert.mockClear();
});

/** The customer's wallet holds 250.50. */
async function open(total = 400.1, email_id = 'noor@mail.example') {
  hotelQuotesIn(world).stay = {hotel_id: 3001, name: 'Harbour Inn', total};
  const asked = {world, account: accountsIn(world)[102], language: 0} as SignedIn;
  const params = {responseData: {...paymentOptionsOf(asked, total), order_id: 77}};
  const drawn = renderOnScreen(<View />, {customer: 102});
  await allowBaskets(drawn.store, {
    language_keys: textTable.keys,
    payment_url_part: 'http://localhost:4010/w/default/pay',
  });
  act(() => {
    const names = {first_name: 'Noor', last_name: 'Haddad', email_id};
    drawn.store.dispatch(updateUserData({...names, mobile_number: '55000102'}));
    const chosen = [
      updateHotelSearch({
        selectedSuggestion: {},
        checkInDate: '2031-03-04',
        checkOutDate: '2031-03-06',
        occupancies: [
          {numOfRoom: 1, numOfAdults: 2, numOfChildren: 1, childAges: [4]},
          {numOfRoom: 1, numOfAdults: 3, numOfChildren: 0, childAges: []},
        ],
        autoPopupDateSelection: false,
      }),
      hotelSelected(hotel.read({hotel_id: 3001, name: 'Harbour Inn', provider: 2}) ?? null),
      setCorrelationId('correlation'),
      setSessionId('session'),
      roomApiToken('stay'),
      setRoomId('room'),
      selectedRoomOption(
        roomOption.read({recommendationId: 'recommended', rateId: ['rate-a', 'rate-b']}) ?? null,
      ),
      saveAdultList([guest(0), guest(1)]),
    ];
    chosen.forEach(drawn.store.dispatch);
  });
  const draw = (key: string) =>
    drawn.redraw(
      <NavigationRouteContext value={{key, name: 'Checkout', params}}>
        <Checkout key={key} />
      </NavigationRouteContext>,
    );
  draw('first');
  await screen.findByTestId('pay_button');
  return {...drawn, openAgain: () => draw('second')};
}

const press = async (role: string, name: string | RegExp) =>
  fireEvent.press(await screen.findByRole(role, {name}));
const pay = () => fireEvent.press(screen.getByTestId('pay_button'));
const told = (words: RegExp) => waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(words));
const payIsBack = () => waitFor(() => expect(screen.getByTestId('pay_button')).toBeEnabled());
const CONFIRMED = [
  expect.objectContaining({payload: {name: 'Common', params: {screen: 'HotelBookingConfirmed'}}}),
];

it('books once with wallet and saved card, however often Pay is pressed', async () => {
  const {asked} = await open();
  await press('switch', /from Wallet/);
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
});

it.each([1, 2, 3, 4, 5, 6])('names one amount everywhere after random taps (%d)', async seed => {
  const pick = seededPicker(seed);
  const rows = {'Apple Pay': 6, 'Google Pay': 8, 'VISA CARD *1111': 2};
  const {asked} = await open();
  let [row, isWalletOn] = ['VISA CARD *1111' as keyof typeof rows, false];
  for (let step = 0; step < 7; step += 1) {
    const next = pick([...Object.keys(rows), 'wallet', 'wallet']);
    await (next === 'wallet' ? press('switch', /from Wallet/) : press('radio', next));
    [row, isWalletOn] = next === 'wallet' ? [row, !isWalletOn] : [next as typeof row, isWalletOn];
  }
  const amount = isWalletOn ? 'QAR 149.60' : 'QAR 400.10';
  expect(screen.getByRole('radio', {checked: true, name: row})).toBeTruthy();
  expect(screen.getByTestId('pay_button')).toHaveTextContent(amount, {exact: false});

  pay();
  if (rows[row] !== 2) {
    await screen.findByText(amount);
    await press('button', 'Confirm payment');
  }
  // The local back end refuses a phone wallet's token for another amount.
  await waitFor(() => expect(asked).toEqual(CONFIRMED));
  const withWallet = {2: 5, 6: 7, 8: 9}[rows[row]];
  expect(sentTo(BOOK)[0]?.payment_type).toBe(isWalletOn ? withWallet : rows[row]);
  expect(balancesIn(world)[102]).toBe(isWalletOn ? 0 : 250.5);
});

it('checks the form before any sheet', async () => {
  await open(400, 'no address');
  await press('radio', 'Apple Pay');
  pay();
  await told(/valid email/);
  expect(screen.queryByText('Confirm payment')).toBeNull();
});

it("shows a phone wallet's refusal in its sheet, and does not send its token again", async () => {
  const {asked} = await open();
  await press('radio', 'Apple Pay');
  pay();
  await press('radio', /MASTERCARD \*0027/);
  await press('button', 'Confirm payment');
  await screen.findByText('Payment failed');
  await told(/declined/);
  await payIsBack();

  await press('radio', 'VISA CARD *1111');
  pay();
  await waitFor(() => expect(asked).toEqual(CONFIRMED));
  expect(sentTo(BOOK).at(-1)).toMatchObject({payment_type: 2, applePaymentToken: ''});
});

it('pays on the page after a refusal and a cancel, and takes a doubled link once', async () => {
  const {asked} = await open();
  await press('radio', 'Debit card');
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

it('does not believe the link of a foreign page while the bookings lack this one', async () => {
  const stay = {hotel_id: 3001, name: 'Harbour Inn', start: '2031-03-04', end: '2031-03-06'};
  hotelBookingsIn(world).push({...stay, id: 1, total: 400, customer_id: 102, token: 'older'});
  const {asked} = await open();
  await press('radio', 'Debit card');
  pay();
  const view = await waitFor(() => screen.UNSAFE_getByType('WebView' as never).props as PageView);
  await act(async () => {
    view.onNavigationStateChange({url: 'https://elsewhere.example/response.php'});
    view.onShouldStartLoadWithRequest({url: 'kelvadi://?transaction_id=70001'});
  });
  await screen.findByText('Checking your payment');
  expect(asked).toEqual([]);
});

it('finds a booking that was paid unseen from the next checkout of the stay', async () => {
  const {asked, openAgain} = await open();
  await press('radio', 'Debit card');
  pay();
  await onBankPage('paid');
  faultsIn(world).push({path: 'bookings/hotels', answer: 'none', times: 2});
  openAgain();
  await waitFor(() => expect(faultsIn(world)).toEqual([]));
  pay();

  await told(/earlier payment went through/);
  expect([asked, sentTo(BOOK).length]).toEqual([CONFIRMED, 1]);
});

it('does not take a later booking at another hotel for a payment that was given up', async () => {
  const {asked, openAgain, redraw} = await open();
  await press('radio', 'Debit card');
  pay();
  await waitFor(() => screen.UNSAFE_getByType('WebView' as never));
  const givenUp = holdAnswer('bookings/hotels');
  redraw(<View />);
  await givenUp.isAnswered();
  await givenUp.release();
  const stay = {hotel_id: 3002, name: 'Dune Lodge', start: '2031-03-04', end: '2031-03-06'};
  hotelBookingsIn(world).push({...stay, id: 1, total: 300, customer_id: 102, token: 'other'});
  openAgain();
  pay();

  await press('button', 'See my bookings');
  await waitFor(() => expect(asked).toMatchObject([{payload: {params: {screen: 'BookingList'}}}]));
});

it('believes "paid" only from a result page when the page is closed by hand', async () => {
  const {asked} = await open();
  await press('radio', 'Debit card');
  pay();
  const {post, first} = await onBankPage('paid');
  await post(first);
  await press('button', /close/i);
  await told(/not complete yet/);
  expect(asked).toEqual([]);

  await post();
  await press('button', /close/i);
  await waitFor(() => expect(asked).toEqual(CONFIRMED));
});

it.each([{answer: 'none'}, {answer: 'garbage'}, {status: 500}] as const)(
  'confirms nothing after %j, and pays again only when the customer says so',
  async fault => {
    const {asked} = await open();
    faultsIn(world).push({path: BOOK, ...fault});
    pay();
    await screen.findByText('Checking your payment');
    await press('button', 'Keep waiting');
    expect(screen.queryByText('Pay again')).toBeNull();
    await press('button', 'Pay again');
    await waitFor(() => expect(asked).toEqual(CONFIRMED));
    expect(hotelBookingsIn(world)).toHaveLength(1);
  },
);

it('does not pull back a customer who has left while paying', async () => {
  const {asked, redraw} = await open();
  const held = holdAnswer(BOOK);
  pay();
  await held.isAnswered();
  redraw(<View />);
  await held.release();
  expect([asked, alert.mock.calls]).toEqual([[], []]);
});

it("gives a card's number and code to the vault alone", async () => {
  const logs = (['log', 'warn', 'error'] as const).map(kind => jest.spyOn(console, kind));
  const {asked, store} = await open();
  await press('radio', 'Add new card');
  pay();
  const payInSheet = () => press('button', 'Pay QAR 400.10');
  await typeCard('5200 0000 0000');
  await payInSheet();
  await told(/Invalid card number/);
  await typeCard('4100000000000035');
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
