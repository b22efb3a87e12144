// A return flight for two, as far as the extras.
import {act, screen} from '@testing-library/react-native';
import {View} from 'react-native';

import {textTable} from '@dev-backend/texts/textTable';

import {addDays, today} from '@/i18n/days';
import {searchBody} from '@/screens/flights/pieces/searchBody';
import {getFlightsSearchAction, verifyFlightAction} from '@/store/flights/flightRequests';
import {
  initializePassengersInformation,
  selectFlightsState,
  setContactDetails,
  updatePassengerInformation,
} from '@/store/flights/flightsSlice';

import {allowBaskets} from './carts';
import {renderOnScreen} from './renderOnScreen';

const TRAVELLERS = {adult_1: ['Ms', 'Noor'], adult_2: ['Mr', 'Omar']} as const;

export const contact = {
  contactName: 'Noor Al Haddad',
  email: 'noor@mail.example',
  country: '',
  regionCode: '',
  countryCode: '974',
  phoneNumber: '55000102',
  phone: '55000102',
  fullPhone: '+97455000102',
  address: 'Harbour 1',
} as const;

/** Confirms a fare with bags and meals, and fills in everybody who flies. */
export async function chooseFlight() {
  const drawn = renderOnScreen(<View />, {customer: 102});
  const {dispatch} = drawn.store;
  await allowBaskets(drawn.store, {
    language_keys: textTable.keys,
    // A flight has its own currency, in any market.
    currency: 'SAR',
    payment_url_part: 'http://localhost:4010/w/default/pay',
  });
  const flightsOf = () => selectFlightsState(drawn.store.getState());
  await act(async () => {
    const search = searchBody({
      from: {code: 'VDV'},
      to: {code: 'LHR'},
      startDate: addDays(today(), 30),
      endDate: addDays(today(), 37),
      tripType: 'return',
      passengers: {adults: 2, children: 0, infants: 0},
      flightClass: 'Economy',
    });
    const {flights} = await dispatch(getFlightsSearchAction(search)).unwrap();
    for (const {cabins, correlation_id = ''} of flights) {
      const token = cabins.at(-1)?.token ?? '';
      await dispatch(verifyFlightAction({token, correlation_id})).unwrap();
      const {is_baggage_available, is_meal_available} = flightsOf().extraServices ?? {};
      if (is_baggage_available && is_meal_available) {
        break;
      }
    }
    dispatch(initializePassengersInformation({adults: 2}));
    Object.entries(TRAVELLERS).forEach(([id, [Title, FirstName]]) => {
      const data = {
        Title,
        FirstName,
        Gender: Title === 'Ms' ? 'Female' : 'Male',
        LastName: 'Haddad',
        DateOfBirth: '1991-02-03',
        PassengerNationality: 'Oman',
        PassportNumber: 'A12',
        PassportExpiryDate: '2041-05-06',
      };
      dispatch(updatePassengerInformation({id, data: {data}, isCompleted: true}));
    });
    dispatch(setContactDetails(contact));
  });
  return {...drawn, flightsOf};
}

/** The last of its name: an open sheet lies over the page. */
export const button = async (name: string | RegExp) =>
  (await screen.findAllByRole('button', {name})).at(-1)!;
