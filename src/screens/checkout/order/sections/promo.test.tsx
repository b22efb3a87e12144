import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Text} from 'react-native';

import {type Fault, faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {renderSections, type, verifyOrder} from '@test/checkoutSections';
import {press} from '@test/press';
import {sentTo} from '@test/requests';

import {useAppDispatch} from '@/store/hooks';
import {responseOperation, selectVerified} from '@/store/orderPlacing/orderPlacingSlice';

import {OrderVoucher} from './OrderVoucher';
import {useOrderPromo} from './useOrderPromo';

function Checkout() {
  const dispatch = useAppDispatch();
  const promo = useOrderPromo(code => dispatch(verifyOrder(1001, code)));
  return (
    <>
      <OrderVoucher promo={promo} />
      <Text>{`sends "${promo.appliedPromoCode}"`}</Text>
    </>
  );
}

const BEHIND_SHEET = {includeHiddenElements: true};

async function enter(row: RegExp, code: string) {
  await press(row);
  await type('Enter promo code', code);
  fireEvent(screen.getByLabelText('Enter promo code'), 'submitEditing');
}

it('sends only the code that was accepted last, until it is removed', async () => {
  const {messages, store} = await renderSections(<Checkout />, 1001);
  await press(/^Add Voucher/);
  await type('Enter promo code', 'SAVE10');
  expect(screen.getByText('sends ""', BEHIND_SHEET)).toBeTruthy();

  await press('Apply MINUS5');
  await screen.findByText('sends "MINUS5"');

  await enter(/^MINUS5/, 'OLD');
  await waitFor(() => expect(messages()).toEqual(['This code has expired.']));
  // In sight again once the sheet has gone, which has a "Remove" of its own.
  await screen.findByText('sends "MINUS5"');

  await press(/^Remove$/);
  await screen.findByText('Remove this voucher?');
  await press(/^Remove$/);
  await screen.findByText('sends ""');
  expect(selectVerified(store.getState())?.total_discount).toBe(0);
});

it('does not send an ended code again when a later reply has a coupon', async () => {
  const {store, verifyAgain} = await renderSections(<Checkout />, 1001);
  await press(/^Add Voucher/);
  await press('Apply MINUS5');
  await screen.findByText('sends "MINUS5"');
  await verifyAgain();
  await act(() => store.dispatch(verifyOrder(1001, 'SAVE10')));
  expect(screen.getByText('sends ""')).toBeTruthy();
});

it('ends a code that the order is priced without, whatever coupon the back end adds itself', async () => {
  const {store} = await renderSections(<Checkout />, 1001);
  await press(/^Add Voucher/);
  await press('Apply MINUS5');
  await screen.findByText('sends "MINUS5"');
  const data = selectVerified(store.getState())!;
  act(() => void store.dispatch(responseOperation({data: {...data, coupon: true}, code: ''})));
  expect(screen.getByText('sends ""')).toBeTruthy();
});

it('sends a suggested code as the back end writes it', async () => {
  const {store} = await renderSections(<Checkout />, 1001);
  const data = selectVerified(store.getState())!;
  const coupon_suggestions = [{code: 'عيد٢٥', message: ''}];
  act(
    () => void store.dispatch(responseOperation({data: {...data, coupon_suggestions}, code: ''})),
  );
  await press(/^Add Voucher/);
  await press('Apply عيد٢٥');
  await waitFor(() =>
    expect(sentTo('orders/verify').at(-1)).toMatchObject({voucher_code: 'عيد٢٥'}),
  );
});

it.each<[string, Fault[]]>([
  ['redeems', []],
  ['redeems, though the answer is lost,', [{path: 'wallet/voucher', answer: 'lost'}]],
])('%s a refused wallet code, and verifies the order with the new balance', async (_, faults) => {
  const {answer, store} = await renderSections(<Checkout />, 1001);
  await enter(/^Add Voucher/, '\u2067WALLET٢٥\u2069');
  faultsIn(getWorld('default')).push(...faults);
  await answer('Redeem');
  await waitFor(() =>
    expect(selectVerified(store.getState())?.available_wallet_balance).toBe(275.5),
  );
  expect(screen.getByText('sends ""', BEHIND_SHEET)).toBeTruthy();
});
