import {NavigationRouteContext} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {View} from 'react-native';

import {devBackendAdapter} from '@test/devBackendAdapter';
import {renderOnScreen} from '@test/renderOnScreen';

import {offerOfBooking} from '@/payment/offers';
import {Means} from '@/payment/types';
import {flightPayment} from '@/records/flight';
import {ApiClient} from '@/services/api/ApiClient';
import {
  initializePassengersInformation,
  selectFlightsState,
  setBaggageSelections,
  setDates,
  setFrom,
  setTo,
  updatePassengerInformation,
} from '@/store/flights/flightsSlice';

import ContactDetailsScreen from './contact/ContactDetailsScreen';
import ReviewAndPayScreen from './pay/ReviewAndPayScreen';
import FlightsSearchResults from './results/FlightsSearchResults';

const price = {amount: '1,240.50'};
const legs = [{dep: {time: '07:35', code: 'VDV'}, arr: {code: 'LHR'}, stops_count: ['BAH']}];

/** The least that each answer may hold. One path checks a fare, and then the whole booking. */
const answerTo = (path: string, {type}: {type?: string}): object | undefined =>
  ({
    search: {flights: [{id: 5, itinerary: {segments: legs}, cabins: [{token: 77, price}]}]},
    verify:
      type === 'payment'
        ? {total_amount: 'QAR 1,240.50', walletAmount: 2000, order_id: 'FB-9'}
        : {success: true, data: {}},
    list: {data: {bookings: []}},
    booking: {payment_successful: 1},
  })[path];

it('books a flight by answers that hold no more than they must', async () => {
  const sent: Record<string, unknown>[] = [];
  ApiClient.defaults.adapter = async config => {
    const [, path = ''] = /bookings\/flights\/(\w+)$/.exec(config.url ?? '') ?? [];
    const body = JSON.parse((config.data as string | undefined) ?? '{}') as {type?: string};
    const answer = answerTo(path, body);
    if (!answer) {
      return devBackendAdapter(config);
    }
    sent.push(body);
    return {config, data: JSON.stringify(answer), status: 200, statusText: '', headers: {}};
  };
  const {store, asked, redraw} = renderOnScreen(<View />, {customer: 102});
  act(() => {
    [setFrom({code: 'VDV'}), setTo({code: 'LHR'})].forEach(store.dispatch);
    store.dispatch(setDates({startDate: '2041-03-04', endDate: null}));
  });
  redraw(<FlightsSearchResults route={{}} />);
  await screen.findByText(/1 stop/);
  fireEvent.press(screen.getByText('VDV'));
  fireEvent.press(await screen.findByRole('button', {name: 'Select this fare'}));
  await waitFor(() => expect(JSON.stringify(asked.at(-1))).toContain('PassengerInformation'));

  act(() => {
    store.dispatch(initializePassengersInformation({adults: 1}));
    const data = {data: {FirstName: 'Noor'}};
    store.dispatch(updatePassengerInformation({id: 'adult_1', data, isCompleted: true}));
    store.dispatch(setBaggageSelections({adult_1: {departure: {optionId: 0}}}));
  });
  redraw(<ContactDetailsScreen />);
  fireEvent.changeText(await screen.findByLabelText('Mobile number'), '55000102');
  fireEvent.changeText(screen.getByLabelText('Address'), 'Harbour 1');
  fireEvent.press(screen.getByText('Continue'));
  await waitFor(() => expect(asked.at(-1)?.payload).toMatchObject({name: 'ReviewAndPay'}));

  const {params} = asked.at(-1)!.payload as {params: object};
  redraw(
    <NavigationRouteContext value={{key: 'pay', name: 'ReviewAndPay', params}}>
      <ReviewAndPayScreen />
    </NavigationRouteContext>,
  );
  expect(await screen.findByTestId('flight_total')).toHaveTextContent('QAR 1,240.50');
  fireEvent.press(screen.getByRole('switch', {name: /from Wallet/}));
  fireEvent.press(screen.getByTestId('pay_button'));
  await screen.findByText('Your flight is booked');
  expect(selectFlightsState(store.getState()).selectedCabinToken).toBe(77);
  expect(sent.find(({type}) => type === 'payment')).toMatchObject({
    extra_services: [{option_id: 0}],
  });
  expect(sent.filter(body => 'payment_type' in body)).toMatchObject([
    {token: 77, order_id: 'FB-9'},
  ]);
  ApiClient.defaults.adapter = devBackendAdapter;
});

it('offers cards, and the wallet beside them, unless the answer forbids it', () => {
  const sent = {total_amount: 100, walletAmount: 30, applePayEnabled: true};
  const offerOf = (more = {}) =>
    offerOfBooking(flightPayment.read({...sent, ...more}), {isFlight: true});
  const both = expect.arrayContaining([Means.NEW_CARD, Means.APPLE_PAY]) as Means[];
  expect(offerOf()).toMatchObject({means: both, withWallet: both});
  const alone = offerOf({isOnWalletPlusAppPayPayment: false});
  expect(alone.means).toContain(Means.APPLE_PAY);
  expect(alone.withWallet).not.toContain(Means.APPLE_PAY);
  expect(offerOf({isOnOnlinePayment: false}).means).toEqual([Means.WALLET, Means.APPLE_PAY]);
});
