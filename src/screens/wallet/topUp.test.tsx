import {act, screen} from '@testing-library/react-native';

import {balancesIn} from '@dev-backend/checkout/means';
import {faultsIn} from '@dev-backend/faults';
import {movementsOf, moveWallet} from '@dev-backend/payments/wallet';
import {textTable} from '@dev-backend/texts/textTable';
import {getWorld} from '@dev-backend/world';
import {startWith} from '@test/carts';
import {giveUpEarly} from '@test/giveUpEarly';
import {holdAnswer} from '@test/holdAnswer';
import {onBankPage} from '@test/paying';
import {press} from '@test/press';
import {goBack, push} from '@test/vendorPages';
import {alert, answer, bodies, openWallet, showsBalance, told, type} from '@test/walletPages';

import {keepDoubt, newDoubt, payerOf} from '@/payment/doubts';
import {TransactionKind} from '@/records/wallet';

const world = getWorld('default');

describe('a top-up', () => {
  const CARD = {
    save_card: true,
    cardToken: '',
    payment_type: 2,
    newCard: false,
    master_card: true,
    provider: 'OP_CS',
    applePaymentToken: '',
    googlePaymentToken: '',
  };

  it('waits for amount, minimum and method, and can be paid after a refusal', async () => {
    await openWallet(102, {screen: 'Deposit'});
    await press(/0007/, 'radio');
    expect(screen.getByTestId('top_up_button')).toBeDisabled();
    await type('Amount', '9.99');
    await press('Pay QAR 9.00');
    await told(/ 10$/);

    await type('Amount', '30');
    await press('Pay QAR 30.00');
    await told(/declined/);
    await press(/1111/, 'radio');
    await press('Pay QAR 30.00');
    await told(/QAR\s30 has been added/);
    await screen.findByText('Available QAR 230', {includeHiddenElements: true});
    expect(screen.getByTestId('top_up_button')).toBeDisabled();
    expect(bodies('wallet/refill')).toEqual(
      [2, 1].map(token_id => ({...CARD, amount: 30, token_id})),
    );
  });

  it('is found by its own row after a lost answer, whatever else has come in', async () => {
    await openWallet(102, {screen: 'Deposit'});
    await press(/1111/, 'radio');
    await type('Amount', '1250');
    const held = holdAnswer('customer/wallet/refill');
    await press('Pay QAR 1,250.00');
    await held.isAnswered();
    moveWallet(world, 102, 3, ['Cashback', '']);

    await told(/topped up/);
    expect([balancesIn(world)[102], bodies('wallet/refill').length]).toEqual([1453, 1]);
  });

  it('holds up no further one when it was paid after its page had been left', async () => {
    await openWallet(102, {screen: 'Deposit'});
    await press(/1111/, 'radio');
    await type('Amount', '30');
    const held = holdAnswer('customer/wallet/refill');
    await press('Pay QAR 30.00');
    await held.isAnswered();
    await push('Wallet', {});
    await held.release();
    await screen.findByText('Your last checkout went through.');
    await goBack();
    expect(screen.getByLabelText('Amount')).toHaveDisplayValue(/^\D*$/);

    await type('Amount', '50');
    await press('Pay QAR 50.00');
    await told(/QAR\s50 has been added/);
    expect(bodies('wallet/refill')).toHaveLength(2);
  });

  it('is not taken for another income of the same amount, also on a later visit', async () => {
    await openWallet(102, {screen: 'Deposit'});
    await press(/1111/, 'radio');
    await type('Amount', '30');
    const work = giveUpEarly('customer/wallet/refill');
    await press('Pay QAR 30.00');
    moveWallet(world, 102, 30, ['Refund', '']);
    await press('See my wallet');
    await goBack();
    await goBack();
    await push('Wallet', {screen: 'Deposit'});
    await press(/1111/, 'radio');
    await type('Amount', '50');
    await press('Pay QAR 50.00');
    await screen.findByText('Checking your payment');
    await work.finish();

    await told(/earlier payment went through/);
    expect(bodies('wallet/refill')).toHaveLength(1);
  });

  it('that was left days ago is not found in a new one from another phone', async () => {
    const {store} = await openWallet(102, {screen: 'Deposit'});
    const about = {payer: payerOf(store.getState()), subjects: ['top-up']};
    const left = newDoubt({...about, clue: {amount: 30, earlier: []}});
    await keepDoubt({...left, sentAt: left.sentAt - 3 * 24 * 60 * 60_000});
    moveWallet(world, 102, 30, ['Wallet top-up', ''], TransactionKind.CARD);
    await press(/1111/, 'radio');
    await type('Amount', '50');
    await press('Pay QAR 50.00');
    await told(/QAR\s50 has been added/);
  });

  it('is not taken for the one before it, whose row has not been seen yet', async () => {
    await openWallet(102, {screen: 'Deposit'});
    await press(/1111/, 'radio');
    await type('Amount', '30');
    faultsIn(world).push({path: 'wallet/history', status: 500, times: 'always'});
    await press('Pay QAR 30.00');
    await told(/QAR\s30 has been added/);

    await type('Amount', '30');
    giveUpEarly('customer/wallet/refill');
    await press('Pay QAR 30.00');
    await screen.findByText('Checking your payment');
    alert.mockClear();
    faultsIn(world).length = 0;
    await press('See my wallet');
    expect(alert).not.toHaveBeenCalled();
  });

  it('is paid once on the bank’s page, though its row looks like any other income', async () => {
    const {store} = await openWallet(102, {screen: 'Deposit'});
    const payment_url_part = 'http://localhost:4010/w/default/pay';
    act(() => void startWith(store, {language_keys: textTable.keys, payment_url_part}));
    async function payOnPage() {
      await type('Amount', '30');
      await press('Pay QAR 30.00');
      const page = await onBankPage('paid');
      movementsOf(world, 102)[0]!.kind = TransactionKind.WALLET;
      return page;
    }
    await press(/0019/, 'radio');
    const page = await payOnPage();
    await page.post();
    await page.follow();
    await told(/topped up/);

    await payOnPage();
    await press('Close');
    await answer('OK');
    await press('Pay QAR 30.00');
    await screen.findByText('Checking your payment');
    expect(bodies('wallet/refill')).toHaveLength(2);
  });

  it.each([
    [
      'Apple Pay',
      {payment_type: 6, provider: '', applePaymentToken: expect.stringContaining('cents-10000')},
    ],
    ['Google Pay', {payment_type: 8, googlePaymentToken: expect.stringContaining('cents-10000')}],
  ])('is paid with %s', async (method, fields) => {
    await openWallet(101, {screen: 'Deposit'});
    await press('QAR 100', 'radio');
    await press(method, 'radio');
    await press('Pay QAR 100.00');
    await press(/^Confirm/);
    await told(/has been added/);
    expect(bodies('wallet/refill')).toEqual([
      {...CARD, amount: 100, token_id: 0, newCard: true, ...fields},
    ]);
  });

  it('takes a voucher without an amount, and goes back to the new balance', async () => {
    await openWallet(101);
    await press('Top up');
    await press('Redeem Voucher', 'radio');
    await press('Enter the code');
    await type('Voucher Number', 'OTHER');
    // The code has arrived before: it is refused now, and its amount is there.
    moveWallet(world, 101, 10, ['Voucher OTHER', 'قسيمة OTHER']);
    await press('Redeem');
    await screen.findByText('This code is not valid.');
    await screen.findByText('Available QAR 210', {includeHiddenElements: true});
    await type('Voucher Number', '\u200FWALLET25 ');
    await press('Redeem');
    await told(/has been added/);
    await answer('OK');
    await showsBalance(235);
    await screen.findByText('Voucher WALLET25');
  });
});
