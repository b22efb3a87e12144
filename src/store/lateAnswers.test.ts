import {balancesIn} from '@dev-backend/checkout/means';
import {accountsIn} from '@dev-backend/town/accounts';
import {getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';

import {selectPearlLoyaltyData, selectProType, updateAuthToken} from '@/store/auth/authSlice';

import {pearlUserTierConfigurationAction} from './pearls/clubRequests';
import {
  getSubscriptionDetailsAction,
  unSubscribeAction,
} from './proSubscription/proSubscriptionRequests';
import {createAppStore} from './store';
import {FIRST_PAGE, getWalletHistory} from './wallet/walletRequests';
import {selectWalletData} from './wallet/walletSlice';

const world = getWorld('default');
const {store} = createAppStore();
const givePearls = (available: number) =>
  (accountsIn(world)[121]!.pearls = {tier: 1, available, progress: 50});

it.each([
  {
    what: 'balance',
    path: 'customer/wallet/history',
    ask: () => store.dispatch(getWalletHistory(FIRST_PAGE)),
    change: (): unknown => (balancesIn(world)[121] = 7),
    shown: () => selectWalletData(store.getState()).current_balance,
    newest: 7,
  },
  {
    what: 'number of pearls',
    path: 'customer/loyalty',
    ask: () => store.dispatch(pearlUserTierConfigurationAction()),
    change: (): unknown => givePearls(7),
    shown: () => selectPearlLoyaltyData(store.getState())?.available_pearls,
    newest: 7,
  },
  {
    what: 'membership',
    path: 'customer/rpro/subscription',
    ask: () => store.dispatch(getSubscriptionDetailsAction()),
    change: (): unknown => store.dispatch(unSubscribeAction()),
    shown: () => selectProType(store.getState()),
    newest: undefined,
  },
])('keeps the newest $what when an older answer comes late', async one => {
  store.dispatch(updateAuthToken('t-121'));
  givePearls(50);
  const held = holdAnswer(one.path);
  const older = one.ask();
  await held.isAnswered();
  await one.change();
  await one.ask();
  expect(one.shown()).toBe(one.newest);
  await held.release();
  await older;
  expect(one.shown()).toBe(one.newest);
});
