import {Alert, Linking} from 'react-native';

import type {Customer} from '@/records/customer';
import '@/store/store';

import {customerContactPress, openWhatsApp} from './useContact';

const customer: Partial<Customer> = {id: 7};
const chat = {support_chat_enabled: true, support_chat_enabled_in_settings: true};

/** What the customer gets to see outside the app, or from the system. */
const seen: string[] = [];
let canOpen: (address: string) => boolean;

beforeEach(() => {
  seen.length = 0;
  canOpen = () => true;
  jest.spyOn(Linking, 'openURL').mockImplementation(async address => {
    if (!canOpen(address)) {
      throw new Error('Nothing opens this');
    }
    seen.push(address);
  });
  jest.spyOn(Alert, 'alert').mockImplementation((_, message = '') => void seen.push(message));
});

const careNumber = 'Please contact our customer support at +974 4400 for assistance.';

test.each([
  ['a customer who may chat', customer, chat, 'sheet'],
  ['a guest', {}, chat, 'tel:+9744400'],
  ['a number in brackets', {}, {customer_care: '(+974) 4400'}, 'tel:+9744400'],
  ['a customer without chat', customer, {support_chat_enabled: true}, 'tel:+9744400'],
  ['anybody while calls are off', {}, {support_call_disabled_in_settings: true}, careNumber],
])('%s reaches customer care', async (_, userData, settings, expected) => {
  await customerContactPress({
    splashData: {customer_care: '+974 4400', ...settings},
    userData,
    openContactModal: () => seen.push('sheet'),
  });
  expect(seen).toEqual([expected]);
});

test('a device without calls shows the number', async () => {
  canOpen = () => false;
  await customerContactPress({splashData: {customer_care: '+974 4400'}});
  expect(seen).toEqual([careNumber]);
});

test('a chat opens in the messenger, or on its page', async () => {
  await openWhatsApp('+974 5500', 'Hi & bye');
  canOpen = address => !address.startsWith('whatsapp:');
  await openWhatsApp('+974 5500', 'Hi & bye');
  expect(seen).toEqual([
    'whatsapp://send?phone=+9745500&text=Hi%20%26%20bye',
    'https://wa.me/9745500?text=Hi%20%26%20bye',
  ]);
});
