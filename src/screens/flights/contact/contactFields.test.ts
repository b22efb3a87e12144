import {type FormField, formField} from '@/records/flight';

import {contactFields} from './contactFields';

const WORDS = {phone: 'Contact Number', phoneHint: '', address: 'Address', addressHint: ''};

it('always asks how to reach the contact, also where passengers have such a field that is hidden', () => {
  const definitions = [
    {key: 'FirstName', label: 'First name'},
    {key: 'Phone', label: 'Phone', type: 'phone', shown: false},
    {key: 'Address', label: 'Address', shown: false},
  ].map(field => formField.read(field) as FormField);
  const keys = contactFields(definitions, WORDS).map(({key}) => key);
  expect(keys).toEqual(['FirstName', 'ContactNumber', 'Address']);
});
