import {type FormField, formField, type PassengerEntry} from '@/records/flight';
import {NO_PHONE} from '@/screens/flights/form/definitions';
import {ProfileDetailsState} from '@/store/profile/profileSlice';

import {fillFromAccount} from './fillFromAccount';
import {startingValues} from './startingValues';

const FIELDS = [
  {
    ...{key: 'Title', label: 'Title', type: 'dropdown', options: ['Mrs.', 'Mr.', 'Ms.']},
    ...{englishOnly: true, validation: 'alpha'},
  },
  {key: 'Gender', label: 'Gender', type: 'gender'},
  {key: 'given_name', label: 'الاسم', englishOnly: true, validation: 'alpha'},
  {key: 'surname', label: 'العائلة'},
  {key: 'Born', label: 'Birth date', type: 'date'},
  {key: 'Ends', label: 'Passport expiry', type: 'date', validation: 'expiry'},
  {key: 'Issued', label: 'Issuing country', type: 'nationality'},
  {key: 'OwnNationality', label: 'Nationality', type: 'nationality'},
].map(field => formField.read(field) as FormField);

const entry = (id: string, data?: Record<string, string>): PassengerEntry => ({
  id,
  type: id.split('_')[0] as PassengerEntry['type'],
  label: id,
  subtitle: '',
  isCompleted: data !== undefined,
  data: data ? {data} : null,
});

const MOTHER = {
  surname: 'Haddad',
  Gender: 'Female',
  PassengerNationality: 'Oman',
  nationalityId: '7',
};
const FATHER = {surname: 'Saleh', Gender: 'Male'};

it.each([
  ['the only man among them', [entry('adult_1', MOTHER), entry('adult_2', FATHER)], 'Saleh'],
  ['the first adult otherwise', [entry('adult_1', MOTHER), entry('adult_2')], 'Haddad'],
])('a child has the last name of %s, and the nationality of the first adult', (_, adults, name) => {
  const {values} = startingValues(FIELDS, entry('child_1'), adults, {});
  expect(values).toMatchObject({
    surname: name,
    OwnNationality: 'Oman',
    Issued: '',
    PassengerNationality: 'Oman',
    nationalityId: '7',
    Born: `${new Date().getFullYear() - 7}-01-01`,
  });
});

it('opens with what was saved, and with nothing else', () => {
  const saved = {...entry('adult_1', {surname: 'Said'})};
  saved.data = {data: {surname: 'Said'}, countryCode: '968', mobile: '92000000'};
  expect(startingValues(FIELDS, saved, [], {nationality: 'Vudiv', email: 'a@b.co'})).toEqual({
    values: {surname: 'Said'},
    phone: {countryCode: '968', mobile: '92000000', isValid: true},
    passportImage: undefined,
  });
});

it('fills in what the account knows and leaves the rest as it was', () => {
  const now = {
    values: {Born: '1990-01-02', Ends: '2031-05-06', OwnNationality: '', nationalityId: '3'},
    phone: NO_PHONE,
  };
  const customer = {
    customer_name: 'Noor  Al Haddad',
    customer_gender: 'أنثى',
    nationality: 'Oman',
    nationality_id: 7,
    date_of_birth: '1985-04-03T00:00:00.000Z',
    mobile_number: '92000000',
    country_mobile_code: '+968',
  };
  expect(fillFromAccount(FIELDS, now, {customer, profile: ProfileDetailsState})).toEqual({
    values: {
      Title: 'Ms.',
      Gender: 'Female',
      given_name: 'Noor',
      surname: 'Al Haddad',
      Born: '1985-04-03',
      Ends: '2031-05-06',
      Issued: 'Oman',
      OwnNationality: 'Oman',
      PassengerNationality: 'Oman',
      nationalityId: '7',
    },
    phone: {countryCode: '968', mobile: '92000000', isValid: true},
  });
});

it('leaves a name out that a ticket cannot carry, and writes the others without accents', () => {
  const now = {values: {given_name: 'Omar'}, phone: NO_PHONE};
  const nameOf = (customer_name: string) =>
    fillFromAccount(FIELDS, now, {customer: {customer_name}, profile: ProfileDetailsState}).values
      .given_name;
  expect(nameOf('عمر صالح')).toBe('Omar');
  expect(nameOf('José Núñez')).toBe('Jose');
  expect(nameOf('Işıl Yıldız')).toBe('Isil');
  expect(nameOf('Ægir-Bjørn’s')).toBe("Aegir-Bjoern's");
});
