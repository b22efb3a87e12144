import {type RouteProp, useRoute} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {devBackendAdapter} from '@test/devBackendAdapter';
import {button, chooseFlight, contact} from '@test/flightBooking';
import {giveUpEarly} from '@test/giveUpEarly';
import {holdAnswer} from '@test/holdAnswer';
import {onBankPage} from '@test/paying';
import {press} from '@test/press';
import {sentTo} from '@test/requests';

import {rootNavigationRef} from '@/navigation/rootReference';
import {paymentCheckBody} from '@/screens/flights/contact/paymentCheck';
import {ApiClient} from '@/services/api/ApiClient';
import {verifyFlightPaymentAction} from '@/store/flights/flightRequests';
import {clearUnavailableFlightSelection} from '@/store/flights/flightsSlice';

import ReviewAndPayScreen from './ReviewAndPayScreen';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: jest.fn(),
}));

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const BOOK = 'bookings/flights/booking';
const total = () => screen.getByTestId('flight_total', {includeHiddenElements: true});

async function openReview() {
  const drawn = await chooseFlight();
  const {store, flightsOf, redraw} = drawn;
  const body = paymentCheckBody(flightsOf(), contact);
  const {data: paymentData} = await act(() =>
    store.dispatch(verifyFlightPaymentAction(body)).unwrap(),
  );
  const params = {contactDetails: contact, selectedFlight: null, selectedCabin: null, paymentData};
  jest.mocked(useRoute).mockReturnValue({params} as unknown as RouteProp<never>);
  redraw(<ReviewAndPayScreen />);
  return {...drawn, fare: paymentData.total_amount};
}

const money = (amount: number) =>
  `QAR\u00A0${amount.toLocaleString('en-US', {minimumFractionDigits: 2})}`;

it('names the new total everywhere after a change of the extras, and pays that', async () => {
  const {fare, asked} = await openReview();
  expect(total()).toHaveTextContent(money(fare));
  await press('Edit: Extras on the way there');
  await press('Select baggage, Ms Noor Haddad');
  fireEvent.press(await screen.findByRole('radio', {name: '23 kg extra'}));

  // What is not priced yet cannot be paid.
  fireEvent.press(screen.getByTestId('pay_button'));
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/^Update your extras first/));
  expect(sentTo(BOOK)).toEqual([]);

  await press('Update');
  await waitFor(() => expect(total()).toHaveTextContent(money(fare + 180)));
  expect(screen.getByTestId('pay_button')).toHaveTextContent(`Pay ${money(fare + 180)}`);
  fireEvent.press(screen.getByRole('switch', {name: /from Wallet/}));
  fireEvent.press(screen.getByTestId('pay_button'));
  await screen.findByText('Your flight is booked');
  expect(sentTo(BOOK)).toHaveLength(1);
  expect(sentTo(BOOK)[0]).toMatchObject({
    payment_type: 5,
    wallet_plus: true,
    wallet_amount: 250.5,
    provider: '',
    newCard: false,
    master_card: true,
    billingContact: {firstName: 'Noor', lastName: 'Al Haddad'},
    passengers: [
      {id: 'adult_1', full_name: 'Ms Noor Haddad', type: 'adult', type_label: 'Adult'},
      {id: 'adult_2', full_name: 'Mr Omar Haddad', type: 'adult', type_label: 'Adult'},
    ],
    ai_assistant_used: false,
  });

  await press('Download the e-ticket');
  await waitFor(() =>
    expect(asked.at(-1)).toMatchObject({
      type: 'RESET',
      payload: {index: 0, routes: [{name: 'FlightBookingList'}]},
    }),
  );
});

it('offers a bag that names no price, and keeps the order that an update leaves out', async () => {
  ApiClient.defaults.adapter = async config => {
    const response = await devBackendAdapter(config);
    const isUpdate = String(config.data).includes('"order_id"');
    const left = isUpdate ? /"order_id":\d+,/ : /(?<="title":"[^"]*23 kg extra"),"amount":\d+/g;
    return {...response, data: String(response.data).replace(left, '')};
  };
  await openReview();
  await press('Edit: Extras on the way there');
  await press('Select baggage, Ms Noor Haddad');
  fireEvent.press(await screen.findByRole('radio', {name: /^23 kg extra/}));
  await press('Update');
  await button('Edit: Extras on the way there');
  fireEvent.press(screen.getByRole('radio', {name: 'Debit card'}));
  fireEvent.press(screen.getByTestId('pay_button'));
  await onBankPage('paid');
  const [priced] = sentTo('bookings/flights/verify').slice(-1);
  expect(sentTo(BOOK).at(-1)?.order_id).toBe(priced?.order_id);
  expect(priced?.order_id).toEqual(expect.any(Number));
  ApiClient.defaults.adapter = devBackendAdapter;
});

it('stays payable after a refusal and a cancel on the page', async () => {
  await openReview();
  fireEvent.press(screen.getByRole('radio', {name: 'Debit card'}));
  for (const [outcome, words] of [
    ['refused', /declined/],
    ['cancelled', /cancelled/],
  ] as const) {
    fireEvent.press(screen.getByTestId('pay_button'));
    await (await onBankPage(outcome)).follow();
    await screen.findByText(words);
    await press('Back to the payment');
    await waitFor(() => expect(screen.queryByText(words)).toBeNull());
  }
  fireEvent.press(screen.getByTestId('pay_button'));
  await (await onBankPage('paid')).follow();
  await screen.findByText('Your flight is booked');
});

it('has the booking priced anew when an update without an answer is cancelled', async () => {
  const {fare, flightsOf} = await openReview();
  await press('Edit: Extras on the way there');
  await press('Select baggage, Ms Noor Haddad');
  fireEvent.press(await screen.findByRole('radio', {name: '23 kg extra'}));
  const work = giveUpEarly('bookings/flights/verify');
  await press('Update');
  await waitFor(() => expect(screen.getByRole('button', {name: 'Cancel'})).toBeEnabled());
  // If the fare has ended, another one keeps who flies.
  expect(flightsOf().isSearchAgainAfterUnavailable).toBe(true);
  await work.finish();
  await waitFor(() =>
    expect(sentTo('bookings/flights/verify').at(-1)?.extra_services).toHaveLength(1),
  );

  await press('Cancel');
  await button('Edit: Extras on the way there');
  expect(sentTo('bookings/flights/verify').at(-1)?.extra_services).toEqual([]);
  expect(total()).toHaveTextContent(money(fare));
});

it('does not pay for another booking than the one on show', async () => {
  const {store} = await openReview();
  act(() => void store.dispatch(clearUnavailableFlightSelection()));
  fireEvent.press(screen.getByTestId('pay_button'));
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/^You have begun another booking/));
  expect(sentTo(BOOK)).toEqual([]);
});

it('leaves the means of a booking that was begun over this one alone', async () => {
  const {redraw} = await openReview();
  redraw(
    <>
      <ReviewAndPayScreen />
      <ReviewAndPayScreen />
    </>,
  );
  const rows = (name: string) => screen.getAllByRole('radio', {name});
  fireEvent.press(rows('Debit card')[0]!);
  fireEvent.press(rows('Apple Pay')[1]!);
  expect(rows('Debit card')[0]).toBeChecked();
  redraw(<ReviewAndPayScreen key="next visit" />);
  expect(rows('Apple Pay')[0]).toBeChecked();
});

it('shows a flight that was paid under another page once the customer comes back', async () => {
  const {redraw} = await openReview();
  const Stack = createStackNavigator();
  redraw(
    <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
      <Stack.Screen name="Review" component={ReviewAndPayScreen} />
      <Stack.Screen name="Notice">{() => null}</Stack.Screen>
    </Stack.Navigator>,
  );
  fireEvent.press(await screen.findByTestId('pay_button'));
  const late = holdAnswer(BOOK);
  await late.isAnswered();
  act(() => rootNavigationRef.navigate('Notice' as never));
  await late.release();
  expect(screen.queryByText('Your flight is booked')).toBeNull();
  act(() => rootNavigationRef.goBack());
  await screen.findByText('Your flight is booked');
});
