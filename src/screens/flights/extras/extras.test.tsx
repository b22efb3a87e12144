import {fireEvent, screen, waitFor} from '@testing-library/react-native';

import {chooseFlight} from '@test/flightBooking';
import {holdAnswer} from '@test/holdAnswer';
import {press} from '@test/press';
import {sentTo} from '@test/requests';

import ExtraBaggageScreen from './ExtraBaggageScreen';
import ExtraMealScreen from './ExtraMealScreen';

it('adds bags and a meal for each way, and has all of it priced', async () => {
  const {redraw, asked, flightsOf} = await chooseFlight();
  redraw(<ExtraBaggageScreen />);
  await press('One more: Ms Noor Haddad');
  await press('One more: Ms Noor Haddad');
  await press('Continue');
  await press('Checked bag, Select baggage, Mr Omar Haddad');
  fireEvent.press(await screen.findByRole('radio', {name: '23 kg extra'}));
  await press('Continue');
  await press('Yes, choose a meal');
  await waitFor(() => expect(asked.at(-1)).toMatchObject({payload: {name: 'ExtraMeal'}}));

  redraw(<ExtraMealScreen />);
  await press('Select meal, Ms Noor Haddad');
  fireEvent.press(await screen.findByRole('radio', {name: 'Fruit plate'}));
  await press('Continue');
  await press('Select meal, Ms Noor Haddad');
  fireEvent.press(await screen.findByRole('radio', {name: 'Fruit plate'}));
  await press('Remove meal: Ms Noor Haddad');
  await press('Continue');
  await waitFor(() => expect(asked.at(-1)).toMatchObject({payload: {name: 'ReviewAndPay'}}));

  const extra = (passenger_id: string, type: string, option_id: string, quantity = 1) => ({
    passenger_id,
    type,
    option_id,
    quantity,
  });
  expect(sentTo('bookings/flights/verify').at(-1)?.extra_services).toEqual([
    {...extra('adult_1', 'baggage', 'bag-10', 2), behaviour: 'outbound'},
    {...extra('adult_2', 'baggage', 'bag-23'), behaviour: 'inbound'},
    {...extra('adult_1', 'meal', 'meal-fruit'), behaviour: 'outbound'},
  ]);
  expect(flightsOf().verifyPaymentData?.extras_lines?.return[0]?.amount).toBe(180);
});

it('takes no other choice while the booking is being priced', async () => {
  const {redraw} = await chooseFlight();
  redraw(<ExtraBaggageScreen />);
  await press('One more: Ms Noor Haddad');
  await press('Continue');
  await press('Continue');
  const late = holdAnswer('bookings/flights/verify');
  await press('No, continue to payment');
  await late.isAnswered();
  expect(screen.getByRole('button', {name: 'One more: Ms Noor Haddad'})).toBeDisabled();
  expect(screen.getByRole('button', {name: /^Checked bag.*Noor/})).toBeDisabled();
  await late.release();
});
