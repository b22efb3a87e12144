import {act, screen, waitFor} from '@testing-library/react-native';

import {balancesIn} from '@dev-backend/checkout/means';
import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {leaveForAMinute} from '@test/leaveFor';
import {press} from '@test/press';
import {answerOnly} from '@test/sparseAnswers';
import {answer, bodies, openWallet, showsBalance, type} from '@test/walletPages';

import {List} from '@/components/List';
import {FIRST_PAGE, getWalletHistory} from '@/store/wallet/walletRequests';
import {selectWalletData} from '@/store/wallet/walletSlice';

const world = getWorld('default');

it('adds, renames and removes a family member', async () => {
  await openWallet(151);
  await press('Add family member');
  await press('Noor Haddad');
  await type('Name', ' Noor ');
  await press('Add Noor to family');
  await press('Edit Noor');
  await type('Name', 'Nunu');
  await press('Save changes');
  await press('Edit Nunu');

  faultsIn(world).push({path: 'member/edit', status: 500, message: 'Not now.'});
  await press('Remove from family');
  await press('Remove');
  await screen.findByText('Not now.', {includeHiddenElements: true});
  await press('Remove from family');
  await press('Remove');

  await screen.findByText('Nunu removed from family');
  expect(screen.queryByLabelText('Edit Nunu')).toBeNull();
  const removal = {family_member_id: 15_101, status: 0};
  expect(bodies('member/edit')).toEqual([
    {family_member_id: 15_101, nickname: 'Nunu'},
    removal,
    removal,
  ]);
});

it('loads again after a failure, and deletes a card once that is confirmed', async () => {
  faultsIn(world).push({path: 'wallet/history', status: 500});
  await openWallet(102);
  await press('Try again');
  await showsBalance(200);
  await press(/^My cards/);
  await press('Delete Card 0019');
  expect(bodies('wallet/cards')).toEqual([]);
  await answer('Delete');
  await waitFor(() =>
    expect(screen.queryByText('410000xxxxxx0019', {includeHiddenElements: true})).toBeNull(),
  );
  expect(bodies('wallet/cards')).toEqual([{card_id: 3}]);
});

it('has the further transactions again after a payment has asked for the latest alone', async () => {
  const {store} = await openWallet(102, {screen: 'WalletTransactions'});
  const rows = () => selectWalletData(store.getState()).history?.length;
  const scroll = () => act(() => void screen.UNSAFE_getByType(List).props.onEndReached());
  await waitFor(() => expect(rows()).toBe(20));
  await screen.findAllByText(/AM|PM/);
  scroll();
  await waitFor(() => expect(rows()).toBe(40));
  await act(() => store.dispatch(getWalletHistory(FIRST_PAGE)));
  expect(rows()).toBe(20);
  scroll();
  await waitFor(() => expect(rows()).toBe(40));
});

it('is up to date after a visit to another app, or says that it is not', async () => {
  await openWallet(102);
  await showsBalance(200);
  balancesIn(world)[102] = 180;
  await leaveForAMinute();
  await showsBalance(180);
  expect(screen.queryByRole('button', {name: 'Try again'})).toBeNull();

  balancesIn(world)[102] = 170;
  faultsIn(world).push({path: 'wallet/history', status: 500, times: 2});
  await leaveForAMinute();
  await screen.findByRole('button', {name: 'Try again'});
  await showsBalance(180);
  await press(/^Transactions/);
  await press('Try again');
  await press('Close');
  await showsBalance(170);
});

it('keeps a top-up that is under way during a visit to the bank’s app', async () => {
  // Without a balance the form stands on the answer alone.
  const endSparseAnswers = answerOnly({'customer/wallet/history': {history: []}});
  await openWallet(102, {screen: 'Deposit'});
  await type('Amount', '30');
  await leaveForAMinute();
  expect(await screen.findByLabelText('Amount')).toHaveDisplayValue(/30/);
  endSparseAnswers();
});
