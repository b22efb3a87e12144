import {act, fireEvent, screen} from '@testing-library/react-native';

import {balancesIn} from '@dev-backend/checkout/means';
import {orderTotal} from '@dev-backend/orders/order';
import {type Kind, openErrand, pay, press, tracked, world} from '@test/errandCheckout';
import {onBankPage, pickExpiry, typeCard} from '@test/paying';

jest.mock('@/hooks/moves');

const authorise = () => press('button', 'Confirm payment');
const payOnPage = async () => (await onBankPage('paid')).follow();

async function payInCardSheet() {
  await typeCard('4111111111111111');
  await pickExpiry();
  await act(async () => fireEvent.press(screen.getAllByRole('button', {name: /^Pay QAR/}).at(-1)!));
}

describe.each<[Kind, string, boolean]>([
  ['parcel', 'off', false],
  ['parcel', 'on', true],
  ['purchase', 'off', false],
  ['purchase', 'on', true],
])('a %s with the wallet %s', (kind, _, isWalletOn) => {
  it.each<[string | RegExp, [alone: number, withWallet: number], () => Promise<unknown>]>([
    ['Cash on delivery', [1, 4], pay],
    [/1111/, [2, 5], pay],
    ['Add new card', [2, 5], payInCardSheet],
    ['Debit card', [2, 5], () => pay().then(payOnPage)],
    ['Apple Pay', [6, 7], () => pay().then(authorise)],
  ])('is paid by %s', async (row, codes, finish) => {
    const {placed, total, isDinnerUntouched} = await openErrand(kind);
    if (isWalletOn) {
      await press('switch', /from Wallet/);
    }
    await press('radio', row);
    await finish();

    const [page, {order_id}] = await tracked();
    const order = placed();
    expect([page, order_id]).toEqual(['ServiceTrack', order.id]);
    expect([order.payment_mode, orderTotal(order)]).toEqual([codes[Number(isWalletOn)], total]);
    expect(order.started_at).not.toBeNull();
    expect(balancesIn(world)[102]).toBe(isWalletOn ? 0 : 10);
    expect(isDinnerUntouched()).toBe(true);
  });
});
