import AsyncStorage from '@react-native-async-storage/async-storage';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {accountsIn} from '@dev-backend/town/accounts';
import {getWorld} from '@dev-backend/world';
import {renderOnScreen} from '@test/renderOnScreen';
import {requestsTo} from '@test/requests';

import {storage} from '@/device/storage';
import PearlNavigator from '@/screens/pearls/PearlNavigator';
import AnalyticService from '@/services/analytics/AnalyticService';
import {updateAuthToken, updateUserData} from '@/store/auth/authSlice';
import {pearlUserTierConfigurationAction} from '@/store/pearls/clubRequests';

import PearlsGameHubScreen from './PearlsGameHubScreen';

const world = getWorld('default');
const record = jest.spyOn(AnalyticService, 'recordEvent');
const button = (name: string | RegExp) => screen.getByRole('button', {name});
const recorded = (event: string) =>
  record.mock.calls.filter(([name]) => name === event).map(([, , properties]) => properties);

async function openHub(customer: number, greeted = '[1,2,3,4,5]') {
  await storage.setItem('PEARL_GREETING', greeted);
  return renderOnScreen(<PearlsGameHubScreen />, {customer});
}

/** A tap counts only once the pearls stand still. */
const turnTo = (tier: string, by: 'Next level' | 'Previous level') =>
  waitFor(() => {
    if (!screen.queryByRole('header', {name: tier})) {
      fireEvent.press(button(by));
    }
    expect(screen.getByRole('header', {name: tier})).toBeTruthy();
  });

beforeEach(async () => {
  await AsyncStorage.clear();
  world.records.clear();
  record.mockClear();
});

it("opens on the member's tier, and everything follows the pager, one tier for fast taps", async () => {
  await openHub(112);
  expect(await screen.findByText('Your Level 2/5')).toBeTruthy();
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({now: 20});
  expect(screen.getByText('1 250')).toBeTruthy();
  expect(screen.getByText('Dudir Balance')).toBeTruthy();

  fireEvent.press(button('Next level'));
  fireEvent.press(button('Next level'));
  expect(screen.getByText('Gold Benefits')).toBeTruthy();
  expect(screen.getByText('Locked')).toBeTruthy();
  expect(screen.getByText('Redeem Pearls')).toBeTruthy();
  expect(screen.queryByText('Dudir Balance')).toBeNull();
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({now: 0});
  fireEvent.press(screen.getByText('Cashback on orders'));
  expect(await screen.findByRole('button', {name: 'Locked'})).toBeDisabled();
  fireEvent.press(button('Close'));

  await turnTo('Bronze', 'Previous level');
  expect(screen.getByText('Unlocked')).toBeTruthy();
  expect(screen.getByLabelText('Your level is higher')).toBeTruthy();
  expect(screen.queryByText('Redeem Pearls')).toBeNull();
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({now: 100});
});

it('moves on to a new tier, greets it once and asks for its locks anew', async () => {
  const {store} = await openHub(112, '[2]');
  await screen.findByText('Your Level 2/5');
  expect(screen.queryByLabelText('Welcome to Silver')).toBeNull();
  const landings = () => requestsTo('loyalty/landing').length;
  const before = landings();

  Object.assign(accountsIn(world)[112] ?? {}, {pearls: {tier: 3, available: 900, progress: 2100}});
  await act(() => store.dispatch(pearlUserTierConfigurationAction()));

  expect(await screen.findByLabelText('Welcome to Gold')).toBeTruthy();
  expect(screen.getByText('Your Level 3/5')).toBeTruthy();
  expect(await screen.findByRole('progressbar')).toHaveAccessibilityValue({now: 3});
  expect(await storage.getItem('PEARL_GREETING')).toBe('[2,3]');
  expect(landings()).toBe(before + 1);
  expect(recorded('loyalty_hub_viewed')).toEqual([
    {tier_name: 'Silver', tier_level: 2},
    {tier_name: 'Gold', tier_level: 3},
  ]);
});

it("does not spend a new tier's greeting on the words of the former one", async () => {
  const {store} = await openHub(112, '[2]');
  await screen.findByText('Your Level 2/5');

  act(() => void store.dispatch(updateUserData({loyalty_data: {tier_level: 3}})));
  await screen.findByText('Your Level 3/5');
  expect(screen.queryByLabelText('Welcome to Silver')).toBeNull();
  expect(await storage.getItem('PEARL_GREETING')).toBe('[2]');
});

it('offers another try when the tiers do not come, and keeps a greeting that had no text', async () => {
  faultsIn(world).push(
    {path: 'public/loyalty/landing', status: 500, message: 'The club is closed.'},
    {path: 'customer/loyalty', status: 500, times: 'always'},
  );
  const {store} = await openHub(111, 'not a list');
  expect(await screen.findByText('The club is closed.')).toBeTruthy();
  expect(button('Back')).toBeTruthy();

  fireEvent.press(button('Try again'));
  expect(await screen.findByText('Your Level 1/5')).toBeTruthy();
  faultsIn(world).length = 0;
  await act(() => store.dispatch(pearlUserTierConfigurationAction()));
  expect(await screen.findByLabelText('Welcome to Bronze')).toBeTruthy();
  expect(await storage.getItem('PEARL_GREETING')).toBe('[1]');
});

it("unfolds one answer at a time, and leads from the bubble's sheet to the history", async () => {
  const {asked} = await openHub(115);
  await screen.findByText('You are at the top');
  for (const question of [/^When do my/, /^How do I earn/]) {
    fireEvent.press(button(question));
    expect(screen.getByRole('button', {expanded: true})).toBe(button(question));
  }
  fireEvent.press(button(/^How do I earn/));
  expect(screen.queryByRole('button', {expanded: true})).toBeNull();
  expect(recorded('loyalty_hub_faq_expand_click')).toEqual([
    {question: 'When do my pearls arrive?'},
    {question: 'How do I earn pearls?'},
  ]);

  fireEvent.press(button('Learn more'));
  fireEvent.press(await screen.findByRole('button', {name: 'See my history'}));
  expect(asked.at(-1)?.payload).toMatchObject({params: {screen: 'Pearls_History'}});
});

it('starts a member on the hub, and gives way to the sign-in once they have left', async () => {
  const {store, asked, redraw} = renderOnScreen(<></>, {customer: 113});
  act(() => void store.dispatch(updateUserData({loyalty_data: {tier_level: 3}})));
  redraw(<PearlNavigator />);
  await screen.findByText('Your Level 3/5');

  act(() => void store.dispatch(updateAuthToken(null)));
  expect(screen.queryByText('Your Level 3/5')).toBeNull();
  expect(asked).toMatchObject([{type: 'REPLACE', payload: {name: 'Auth'}}]);
});
