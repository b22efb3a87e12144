import {act, fireEvent, screen} from '@testing-library/react-native';

import {renderSections, type} from '@test/checkoutSections';
import {press} from '@test/press';

import {GiftSection} from '@/screens/checkout/shared/sections/gift/GiftSection';
import {updateUserData} from '@/store/auth/authSlice';
import {
  responseOperation,
  selectOrderPlacing,
  selectVerified,
} from '@/store/orderPlacing/orderPlacingSlice';

import {useOrderGift} from './useOrderGift';

const Checkout = () => <GiftSection gift={useOrderGift()} />;

it('fills a prepared gift order with the customer, who is no recipient of the next order', async () => {
  const {store, verifyAgain} = await renderSections(<Checkout />, 1014);
  act(
    () =>
      void store.dispatch(updateUserData({customer_name: 'Omar Saleh', mobile_number: '55000102'})),
  );
  const data = {...selectVerified(store.getState())!, isYGGOrder: true};
  act(() => void store.dispatch(responseOperation({data})));
  expect(screen.getByRole('button', {name: /^Omar Saleh.*55000102/})).toBeTruthy();

  await verifyAgain();
  expect(screen.getByRole('radio', {name: 'For me'})).toBeChecked();
});

it('takes a recipient only with a whole number, and keeps them over a new reply', async () => {
  const {store, messages, verifyAgain} = await renderSections(<Checkout />, 1014);
  await press('Send as a gift', 'radio');
  await type('Your name', 'Noor');
  // "Done" on the keyboard, which hides the next fields.
  fireEvent(screen.getByLabelText('Your name'), 'submitEditing');
  await type('Recipient’s name', ' Sami ');
  await type('Recipient’s mobile number', '5512345');
  await press('Save');
  expect(messages()).toEqual([
    'Please enter both names and a valid mobile number for the recipient.',
  ]);

  await type('Recipient’s mobile number', '5512 3456');
  await press('Save');
  await screen.findByRole('button', {name: /^Sami/});
  await type('Message on the card', 'Get well');
  await verifyAgain();
  expect(selectOrderPlacing(store.getState())).toMatchObject({
    CardMessage: {From: 'Noor', To: 'Sami', CardMessage: 'Get well'},
    Others_Mobile_Number: '55123456',
  });
});
