import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {View} from 'react-native';

import {redemptionsOf} from '@dev-backend/pearls/rewards';
import {changeWorld, getWorld} from '@dev-backend/world';
import {devBackendAdapter} from '@test/devBackendAdapter';
import {holdAnswer} from '@test/holdAnswer';
import {setOffline} from '@test/network';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';

import {List} from '@/components/List';
import {
  cancelPearlRedeemAddressSelection,
  completePearlRedeemAddressSelection,
  setPearlRedeemAddressCancellationSuppressed,
} from '@/screens/location/shared/redemptionPick';
import {ApiClient} from '@/services/api/ApiClient';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {pearlUserTierConfigurationAction} from '@/store/pearls/clubRequests';
import {selectPearlStore} from '@/store/pearls/pearlsSelectors';

import PearlsRedeemedItemsScreen from './redeemed/PearlsRedeemedItemsScreen';
import RedeemItemsList from './store/RedeemItemsList';

const REDEEM = 'customer/loyalty/redeem';
const STORE = 'public/loyalty/store';

const world = getWorld('default');
beforeEach(() => world.records.clear());

const button = (name: string | RegExp) => screen.findByRole('button', {name});

/** The store of customer 112, who has 800 pearls on the second tier. */
async function openStore() {
  const app = renderOnScreen(<RedeemItemsList />, {customer: 112});
  const refresh = () => act(() => app.store.dispatch(pearlUserTierConfigurationAction()));
  await refresh();
  await button(/^Coffee and cake/);
  return {
    ...app,
    refresh,
    bought: () =>
      redemptionsOf(world, 112).map(({reward_id, address_id}) => ({reward_id, address_id})),
    balance: () => selectPearlLoyaltyData(app.store.getState())?.available_pearls,
    shown: () => selectPearlStore(app.store.getState()).map(({id}) => id),
  };
}

async function openConfirmation(reward: RegExp) {
  await press(reward);
  await button('Terms & Conditions');
  return button('Confirm Redemption');
}

/** The back end does its work, and the app gets `answer` in place of the reply. */
function replaceAnswer(path: string, answer: () => unknown) {
  ApiClient.defaults.adapter = async config => {
    const response = await devBackendAdapter(config);
    if (config.url !== path) {
      return response;
    }
    ApiClient.defaults.adapter = devBackendAdapter;
    return {...response, data: answer()};
  };
}

const lost = () => {
  throw Object.assign(new Error('timeout'), {isAxiosError: true});
};

describe('redeeming', () => {
  it('spends once on fast taps, and shows the reward though the store has closed', async () => {
    const {bought, balance, redraw, asked} = await openStore();
    const confirm = await openConfirmation(/^QAR 10 wallet/);
    const answer = holdAnswer(REDEEM);
    fireEvent.press(confirm);
    fireEvent.press(confirm);
    await answer.isAnswered();
    redraw(<View />);
    await answer.release();
    fireEvent.press(confirm);

    await press('Go to wallet');
    expect(bought()).toEqual([{reward_id: 6006}]);
    expect(balance()).toBe(600);
    expect(asked).toMatchObject([
      {payload: {name: 'Wallet', params: {params: {source: 'loyalty hub screen'}}}},
    ]);
  });

  it('offers no second purchase on another visit while the first has no answer', async () => {
    const {bought, redraw} = await openStore();
    const confirm = await openConfirmation(/^Plant a tree/);
    const answer = holdAnswer(REDEEM);
    fireEvent.press(confirm);
    await answer.isAnswered();
    await press('Close');
    redraw(<RedeemItemsList key="second visit" />);
    expect(await openConfirmation(/^Plant a tree/)).toBeDisabled();
    await answer.release();
    await screen.findByText('50 pearls spent');
    expect(bought()).toHaveLength(1);
  });

  it('brings the reward to redeemed items that were opened before it was bought', async () => {
    const {redraw} = await openStore();
    redraw(
      <>
        <PearlsRedeemedItemsScreen />
        <RedeemItemsList />
      </>,
    );
    await button('Explore rewards');
    fireEvent.press(await openConfirmation(/^Coffee and cake/));
    await press('View redeemed items');
    await screen.findByLabelText('Coffee and cake');
  });

  it('shows the reward after an empty answer', async () => {
    const {balance} = await openStore();
    replaceAnswer(REDEEM, () => '');
    fireEvent.press(await openConfirmation(/^Plant a tree/));
    await button('Place Order');
    expect(screen.getByRole('header', {name: 'Plant a tree'})).toBeOnTheScreen();
    expect(balance()).toBe(750);
  });

  it('knows the balance before it tells of a lost answer, and calls nothing failed that may be done', async () => {
    const {balance} = await openStore();
    setOffline(true);
    fireEvent.press(await openConfirmation(/^Plant a tree/));
    await screen.findByText('Check your internet connection');
    setOffline(false);
    await press('OK');
    replaceAnswer(REDEEM, lost);
    fireEvent.press(await openConfirmation(/^Plant a tree/));
    await screen.findByText(/^Your pearls may have been spent/);
    expect(balance()).toBe(750);
  });

  it('tells a refusal in the words of the back end', async () => {
    const {bought} = await openStore();
    const confirm = await openConfirmation(/^Coffee and cake/);
    changeWorld(world, {accounts: {112: {pearls: {available: 249}}}});
    fireEvent.press(confirm);
    await screen.findByText('You do not have enough pearls.');
    expect(bought()).toEqual([]);
    await press('OK');
    replaceAnswer(REDEEM, () => ({success: false, message_en: 'Sold out.'}));
    fireEvent.press(await openConfirmation(/^Plant a tree/));
    await screen.findByText('Sold out.');
  });

  it('follows the balance while its sheet is open, and takes an exact one', async () => {
    const {refresh} = await openStore();
    await press(/^Island weekend/);
    expect(await button('Insufficient Balance')).toBeDisabled();
    changeWorld(world, {accounts: {112: {pearls: {available: 50_000}}}});
    await refresh();
    await waitFor(() =>
      expect(screen.getByRole('button', {name: 'Confirm Redemption'})).toBeEnabled(),
    );
  });

  it('offers neither a locked reward nor a one-time reward twice', async () => {
    await openStore();
    fireEvent.press(await openConfirmation(/^Welcome gift/));
    await press('Go to wallet');
    await press(/^Welcome gift/);
    expect(await button('Redeem Unavailable')).toBeDisabled();
    await press('Close');
    await press(/^Diamond members/);
    expect(await button('Locked')).toBeDisabled();
  });

  it('buys a delivered reward only with its details and an address', async () => {
    const {store, bought} = await openStore();
    replaceAnswer(`${REDEEM}/6001`, lost);
    await press(/^Box of chocolates/);
    await button('Try again');
    await press('Confirm Redemption');
    await button('Terms & Conditions');
    await press('Confirm Redemption');
    expect(store.getState().modal.isMyAddressModalPearlRedeemOpen).toBe(true);
    await act(async () => cancelPearlRedeemAddressSelection());
    expect(bought()).toEqual([]);

    fireEvent.press(await openConfirmation(/^Box of chocolates/));
    const answer = holdAnswer(REDEEM);
    await act(async () => completePearlRedeemAddressSelection(1120));
    expect(await button('Confirm Redemption')).toBeBusy();
    await answer.release();
    await press('View redeemed items');
    expect(bought()).toEqual([{reward_id: 6001, address_id: 1120}]);
    await button(/^Box of chocolates, 400 Pearls, Only 7 left/);
  });

  it('forgets an address that was never chosen when another reward is tapped', async () => {
    const {bought} = await openStore();
    fireEvent.press(await openConfirmation(/^Box of chocolates/));
    // The customer went on to the list of addresses, and back before it had loaded.
    setPearlRedeemAddressCancellationSuppressed(true);
    fireEvent.press(await openConfirmation(/^Plant a tree/));
    await button('Done');
    await act(async () => completePearlRedeemAddressSelection(1120));
    expect(bought()).toMatchObject([{address_id: undefined}]);
  });
});

describe('the store', () => {
  const reachEnd = () => fireEvent(screen.UNSAFE_getByType(List), 'endReached');

  it('asks for a failed page again, and ends with every reward once', async () => {
    const {shown} = await openStore();
    replaceAnswer(STORE, lost);
    reachEnd();
    const retry = await button('Try again');
    reachEnd();
    fireEvent.press(retry);
    await button(/^Sunset cruise/);
    reachEnd();
    await button(/^Feed a shelter/);
    expect(shown()).toEqual(Array.from({length: 40}, (_, place) => 6001 + place));
  });

  it('matches the chips after quick taps, and forgets a page that comes after leaving', async () => {
    const {shown, redraw} = await openStore();
    const chip = (name: string) => fireEvent.press(screen.getByRole('checkbox', {name}));
    const first = holdAnswer(STORE);
    chip('Giving');
    await first.isAnswered();
    chip('Wallet credit');
    await button(/^QAR 250/);
    await first.release();
    expect(shown()).toEqual([
      6003, 6006, 6007, 6010, 6013, 6017, 6021, 6025, 6029, 6034, 6035, 6040,
    ]);

    const late = holdAnswer(STORE);
    chip('Giving');
    await late.isAnswered();
    redraw(<View />);
    await late.release();
    expect(shown()).toEqual([]);
  });
});
