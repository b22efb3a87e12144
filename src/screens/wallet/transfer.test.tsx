import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {balancesIn} from '@dev-backend/checkout/means';
import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {devBackendAdapter} from '@test/devBackendAdapter';
import {giveUpEarly} from '@test/giveUpEarly';
import {holdAnswer} from '@test/holdAnswer';
import {setOffline} from '@test/network';
import {press, pressLast} from '@test/press';
import {goBack} from '@test/vendorPages';
import {bodies, openWallet, showsBalance, stack, told, type} from '@test/walletPages';

import {ApiClient} from '@/services/api/ApiClient';
import {updateUserData} from '@/store/auth/authSlice';

const world = getWorld('default');

/** The next request gets this, and does nothing. */
function answerNext(data: object) {
  ApiClient.defaults.adapter = async config => {
    ApiClient.defaults.adapter = devBackendAdapter;
    return {data, status: 200, statusText: '', headers: {}, config};
  };
}

describe('a transfer', () => {
  it('reaches a family member abroad by their id, once', async () => {
    await openWallet(131);
    await press('Send to Ziad');
    await type('Amount', '١٢,٥');
    expect(screen.queryByText('Change')).toBeNull();
    const held = holdAnswer('customer/wallet/transfer');
    const button = screen.getByRole('button', {name: 'Transfer QAR 12.5'});
    await act(async () => [fireEvent.press(button), fireEvent.press(button)]);
    await held.isAnswered();
    expect(screen.queryByLabelText('Back')).toBeNull();
    await held.release();

    await screen.findByText('QAR 12.5 sent to Ziad');
    expect(bodies('wallet/transfer')).toEqual([{amount: 12.5, family_member_id: 13_102}]);
    expect(balancesIn(world)[133]).toBe(12.5);
    expect(stack()).toEqual(['Wallet']);
    await press('Done');
    await showsBalance(187.5);
  });

  it('keeps a contact’s country up to adding them to the family, also when it began outside the home', async () => {
    await openWallet(121, {screen: 'Gift'});
    await press('Ziad Sabri');
    await press('QAR 50', 'radio');
    await press('Transfer QAR 50');
    await press('Add Ziad Sabri to family');

    await screen.findByText('Ziad Sabri added to family');
    expect(bodies('gift_friend_verification')).toEqual([{phone_number: '55000102', country_id: 2}]);
    expect(bodies('wallet/transfer')).toEqual([
      {amount: 50, mobile_number: '55000102', country_id: 2},
    ]);
    expect(bodies('family/member')).toEqual([
      {mobile_number: '+96655000102', nickname: 'Ziad Sabri'},
    ]);
    expect(stack()).toEqual(['Wallet']);
  });

  it('looks for a contact without a calling code in the country of the customer’s own number', async () => {
    const {store} = await openWallet(121);
    act(() => void store.dispatch(updateUserData({id: 121, country_mobile_code: '+965'})));
    await press('Transfer');
    await press('Amal Sabri');
    await waitFor(() =>
      expect(bodies('gift_friend_verification')).toEqual([
        {phone_number: '55000132', country_id: 4},
      ]),
    );
  });

  it('stays with a refusal, and without an answer shows the wallet as it now is', async () => {
    const {events} = await openWallet(131);
    await press('Send to Amal');
    await type('Amount', '900');
    balancesIn(world)[131] = 150;
    await press('Transfer QAR 900');
    await screen.findByText('This is more than your wallet holds.', {includeHiddenElements: true});
    await type('Amount', '90');
    await screen.findByText('Available QAR 150', {includeHiddenElements: true});
    expect(events('wallet_transfer_failed')).toEqual([
      {amount: 900, error_code: 'insufficient_balance'},
    ]);

    answerNext({success: false, message_en: 'Not today.'});
    await press('Transfer QAR 90');
    await screen.findByText('Not today.', {includeHiddenElements: true});

    faultsIn(world).push({path: 'wallet/transfer', answer: 'none'});
    balancesIn(world)[131] = 191;
    await type('Amount', '9');
    await press('Transfer QAR 9');
    await screen.findByText('Something went wrong. Try again later');
    expect(screen.getByText(/may have been sent/)).toBeOnTheScreen();
    await press('Done');
    await showsBalance(191);
  });

  it.each([500, 'accepted'])('may have been made after the status %s', async status => {
    await openWallet(131);
    await press('Send to Amal');
    await type('Amount', '9');
    answerNext({status, message_en: 'One moment.'});
    await press('Transfer QAR 9');
    await screen.findByText(/One moment. The money may have been sent/, {
      includeHiddenElements: true,
    });
    await press('Transfer QAR 9');
    await screen.findByText(/Nothing was sent this time/);
  });

  it('tells of a refusal also whoever has left meanwhile', async () => {
    await openWallet(131);
    await press('Send to Amal');
    await type('Amount', '900');
    const held = holdAnswer('customer/wallet/transfer');
    await press('Transfer QAR 900');
    await held.isAnswered();
    await goBack();
    await held.release();
    await screen.findByText('This is more than your wallet holds.');
    expect(stack()).toEqual(['Wallet']);
  });

  it('is not repeated after a lost answer until the wallet has been seen, also after a restart', async () => {
    await openWallet(131);
    async function send(outcome: RegExp) {
      await press('Send to Amal');
      await type('Amount', '9');
      await press('Transfer QAR 9');
      await screen.findByText(outcome);
      await press('Done');
      await waitFor(() => expect(screen.queryByText(outcome)).toBeNull());
    }
    await showsBalance(200);
    faultsIn(world).push(
      {path: 'wallet/transfer', answer: 'none'},
      {path: 'wallet/history', answer: 'none', times: 'always'},
    );
    await send(/may have been sent/);
    await send(/Nothing was sent this time/);

    faultsIn(world).length = 0;
    screen.unmount();
    await openWallet(131, {}, 191);
    await send(/Nothing was sent this time/);
    await showsBalance(191);

    await send(/QAR 9 sent to Amal/);
    expect(balancesIn(world)[131]).toBe(182);
  });

  it('is not repeated while the back end may still be at work, but is after a time without network', async () => {
    await openWallet(131);
    await showsBalance(200);
    await press('Send to Amal');
    await type('Amount', '9');
    setOffline(true);
    await press('Transfer QAR 9');
    await screen.findByText('Check your internet connection', {includeHiddenElements: true});
    setOffline(false);

    const work = giveUpEarly('customer/wallet/transfer');
    await press('Transfer QAR 9');
    await screen.findByText(/may have been sent/);
    await press('Done');
    // A cashback, which says nothing of the transfer.
    balancesIn(world)[131] = 205;
    for (const amount of ['9', '10']) {
      await press('Send to Amal');
      await type('Amount', amount);
      await press(`Transfer QAR ${amount}`);
      await screen.findByText(/Nothing was sent this time/);
      await press('Done');
    }
    await work.finish();
    expect(balancesIn(world)[131]).toBe(196);

    // Long enough to be over, but nobody can tell how.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10 * 60_000);
    faultsIn(world).push({path: 'wallet/history', answer: 'none', times: 'always'});
    await press('Send to Amal');
    await type('Amount', '9');
    await press('Transfer QAR 9');
    await screen.findByText(/Nothing was sent this time/);
    clock.mockRestore();
  });

  it.each(['+966 ', '00966', '+974'])('takes the country of %s typed key by key', async code => {
    await openWallet(121, {screen: 'Gift'});
    const field = await screen.findByLabelText('Mobile number');
    for (const key of `${code}55000102`) {
      fireEvent.changeText(field, `${field.props.value}${key}`);
    }
    await press('Next');
    await screen.findByText('Change');
    expect(bodies('gift_friend_verification')).toEqual([
      {phone_number: '55000102', country_id: code === '+974' ? 1 : 2},
    ]);
  });

  it('keeps the country while the first digit of a number is corrected', async () => {
    await openWallet(121, {screen: 'Gift'});
    const field = await screen.findByLabelText('Mobile number');
    fireEvent.changeText(field, '30012345');
    fireEvent.changeText(field, '0012345');
    fireEvent.changeText(field, `5${field.props.value}`);
    await press('Next');
    await screen.findByText('This number is not registered with Movaro.');
    expect(bodies('gift_friend_verification')).toEqual([{phone_number: '50012345', country_id: 1}]);
  });

  it.each(['+966 5500 0102', '00966 5500 0102'])(
    'takes the country of a pasted %s',
    async pasted => {
      await openWallet(121, {screen: 'Gift'});
      await type('Mobile number', pasted);
      await press('Next');
      await screen.findByText('Change');
      expect(bodies('gift_friend_verification')).toEqual([
        {phone_number: '55000102', country_id: 2},
      ]);
    },
  );

  it('opens no transfer to a number that has been corrected meanwhile', async () => {
    await openWallet(121, {screen: 'Gift'});
    await type('Mobile number', '55000132');
    const held = holdAnswer('customer/refill/v2/gift_friend_verification');
    await press('Next');
    await held.isAnswered();
    await type('Mobile number', '5500013');
    await held.release();
    expect(stack()).toEqual(['Gift']);
  });

  it('goes on to the contact tapped last, also when the one before is still being checked', async () => {
    await openWallet(121, {screen: 'Gift'});
    const held = holdAnswer('customer/refill/v2/gift_friend_verification');
    await press('Amal Sabri');
    await held.isAnswered();
    for (const name of ['Ziad Sabri', 'Amal Sabri', 'Ziad Sabri']) {
      await press(name);
    }
    await held.release();
    await screen.findByText('Change');
    screen.getByText('Ziad Sabri');
  });

  it('tells an unknown number from a failed check, and opens nothing once the page is left', async () => {
    await openWallet(102);
    await press('Transfer');
    await press('Next');
    await screen.findByText('Please enter a mobile number');
    await type('Mobile number', '+974 4400-0999');
    await press('Next');
    await screen.findByText('This number is not registered with Movaro.');
    expect(bodies('gift_friend_verification')).toEqual([{phone_number: '44000999', country_id: 1}]);

    faultsIn(world).push({path: 'gift_friend_verification', answer: 'none'});
    await press('Amal Sabri');
    await told(/internet/);
    expect(screen.queryByText('Not on Movaro yet')).toBeNull();
    await press('Dentist');
    await screen.findByText('Not on Movaro yet');
    await pressLast('OK');
    expect(screen.queryByText('Not on Movaro yet')).toBeNull();

    const held = holdAnswer('customer/refill/v2/gift_friend_verification');
    await press('Amal Sabri');
    await held.isAnswered();
    await goBack();
    await held.release();
    expect(stack()).toEqual(['Wallet']);
  });
});
