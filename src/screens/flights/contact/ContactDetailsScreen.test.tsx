import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert, View} from 'react-native';

import {getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {pressLast} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {addDays, today} from '@/i18n/days';
import {searchBody} from '@/screens/flights/pieces/searchBody';
import {getFlightsSearchAction, verifyFlightAction} from '@/store/flights/flightRequests';
import {
  initializePassengersInformation,
  selectFlightsState,
  setBaggageSelections,
  updatePassengerInformation,
} from '@/store/flights/flightsSlice';

import ContactDetailsScreen from './ContactDetailsScreen';

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

beforeEach(() => {
  getWorld('default').records.clear();
  alert.mockClear();
});

const NOOR = {
  Title: 'Ms',
  Gender: 'Female',
  FirstName: 'Noor',
  LastName: 'Haddad',
  DateOfBirth: '1991-02-03',
  PassengerNationality: 'Oman',
  nationalityId: '7',
  PassportNumber: 'A12',
  PassportExpiryDate: '2041-05-06',
  WheelchairRequired: 'Yes',
};

/** One adult with a bag, for whom a fare has been confirmed. */
async function openContact(values = NOOR) {
  const drawn = renderOnScreen(<View />, {customer: 102});
  const {store} = drawn;
  const {dispatch} = store;
  await act(async () => {
    const {flights} = await dispatch(
      getFlightsSearchAction(
        searchBody({
          from: {code: 'VDV'},
          to: {code: 'LHR'},
          startDate: addDays(today(), 30),
          endDate: null,
          tripType: 'oneway',
          passengers: {adults: 1, children: 0, infants: 0},
          flightClass: 'Economy',
        }),
      ),
    ).unwrap();
    // Earlier ones sell no bags.
    const flight = flights.find(({itinerary}) => itinerary.segments[0]!.departure.time >= '02');
    const token = flight?.cabins.at(-1)?.token ?? '';
    await dispatch(
      verifyFlightAction({token, correlation_id: flight?.correlation_id ?? ''}),
    ).unwrap();
    dispatch(initializePassengersInformation({adults: 1}));
    const data = {data: values, countryCode: '968', mobile: '92000000', passportImage: 'photo'};
    dispatch(
      updatePassengerInformation({id: 'adult_1', data, isCompleted: true, subtitle: 'Ms Noor'}),
    );
    const {extraServices} = selectFlightsState(store.getState());
    const optionId = extraServices?.baggage.departure[0]?.id ?? '';
    dispatch(setBaggageSelections({adult_1: {departure: {optionId}, return: null}}));
  });
  drawn.redraw(<ContactDetailsScreen />);
  return drawn;
}

async function fillAndContinue() {
  fireEvent.changeText(await screen.findByLabelText('First name'), 'Omar ');
  fireEvent.changeText(screen.getByLabelText('Last name'), 'Saleh');
  fireEvent.changeText(screen.getByLabelText('Email'), 'omar@example.com');
  fireEvent.changeText(screen.getByLabelText('Mobile number'), '55000102');
  fireEvent.changeText(screen.getByLabelText('Address'), 'Harbour 1');
  fireEvent.press(screen.getByRole('radio', {name: 'Male'}));
  await pressLast('Continue');
  await screen.findByText('Add to your flight');
  await pressLast('Continue');
}

it('has everybody and their bags priced, and goes on to the payment', async () => {
  const {asked, store} = await openContact();
  await fillAndContinue();
  await waitFor(() => expect(asked.at(-1)?.payload).toMatchObject({name: 'ReviewAndPay'}));

  const [, sent] = sentTo('bookings/flights/verify') as Record<string, unknown>[];
  const {selectedFlight, selectedCabin, selectedCabinToken, contactFormData} = selectFlightsState(
    store.getState(),
  );
  expect(sent).toMatchObject({
    token: selectedCabinToken,
    type: 'payment',
    passengers: [
      {
        ...NOOR,
        id: 'adult_1',
        passenger_index: 0,
        type: 'adult',
        full_name: 'Ms Noor',
        first_name: 'Noor',
        last_name: 'Haddad',
        date_of_birth: '1991-02-03',
        nationality_id: '7',
        passport_expiry_date: '2041-05-06',
        passport_image: 'photo',
        wheelchair_required: 'Yes',
        country_code: '968',
        mobile: '92000000',
      },
    ],
    contact_details: {
      contact_name: 'Omar Saleh',
      email: 'omar@example.com',
      address: 'Harbour 1',
      phone: '55000102',
      country_code: '974',
    },
    flight_details: {flight_id: selectedFlight?.id, cabin_id: selectedCabin?.id},
    extra_services: [
      {passenger_id: 'adult_1', type: 'baggage', quantity: 1, behaviour: 'outbound'},
    ],
  });
  expect(contactFormData).toMatchObject({Address: 'Harbour 1'});
});

it('tells why the booking was refused, and keeps what was typed, also for another fare', async () => {
  const {asked, store} = await openContact({...NOOR, PassportNumber: '?'});
  await fillAndContinue();
  await waitFor(() =>
    expect(alert).toHaveBeenCalledWith(
      expect.anything(),
      'Please check: Passport number',
      expect.anything(),
      expect.anything(),
    ),
  );
  expect(asked).toEqual([]);
  expect(screen.getByDisplayValue('Harbour 1', {includeHiddenElements: true})).toBeOnTheScreen();
  expect(selectFlightsState(store.getState()).isSearchAgainAfterUnavailable).toBe(true);
});

it('takes no address along that was corrected during the check', async () => {
  const {asked} = await openContact();
  const late = holdAnswer('bookings/flights/verify');
  await fillAndContinue();
  await late.isAnswered();
  const email = screen.getByLabelText('Email', {includeHiddenElements: true});
  fireEvent.changeText(email, 'omar@new.example');
  await late.release();
  expect(asked).toEqual([]);

  await pressLast('Continue');
  await waitFor(() =>
    expect(asked.at(-1)?.payload).toMatchObject({
      params: {contactDetails: {email: 'omar@new.example'}},
    }),
  );
});
