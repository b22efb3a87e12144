import {screen} from '@testing-library/react-native';

import {press, renderSections, type} from '@test/checkoutSections';

import {selectOrderPlacing} from '@/store/orderPlacing/orderPlacingSlice';

import {GiftSection} from './GiftSection';
import {useGift} from './useGift';

const Checkout = () => <GiftSection gift={useGift()} />;

it('takes a recipient only with a whole number, and keeps them over a new reply', async () => {
  const {store, messages, verifyAgain} = await renderSections(<Checkout />, 1014);
  await press('Send as a gift');
  await type('Your name', 'Noor');
  await type('Recipient’s name', ' Sami ');
  await type('Recipient’s mobile number', '5512345');
  await press('Save');
  expect(messages()).toEqual(['Please enter both names and the recipient’s mobile number.']);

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
