import {act} from '@testing-library/react-native';

import {button, chooseFlight} from '@test/flightBooking';

import {type FormField, formField} from '@/records/flight';
import {verifyFlightAction} from '@/store/flights/flightRequests';

import PassengerInformationScreen from './PassengerInformationScreen';

it('asks again for whoever was filled in for a fare that asked for less', async () => {
  const {store, redraw} = await chooseFlight();
  redraw(<PassengerInformationScreen route={{}} />);
  expect(await button('Continue')).toBeEnabled();

  const asked = {token: 'b', correlation_id: 'b'};
  const visa = formField.read({key: 'Visa', label: 'Visa', required: true}) as FormField;
  const reply = {success: true, data: {}, passenger_form: [visa]};
  act(() => {
    store.dispatch(verifyFlightAction.pending('1', asked));
    store.dispatch(verifyFlightAction.fulfilled(reply, '1', asked));
  });
  expect(await button('Continue')).toBeDisabled();
});
