import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {accountsIn} from '@dev-backend/town/accounts';
import {dialCodes} from '@dev-backend/town/countries';
import {changeWorld, getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {CanEarnPearlsTrackBanner} from '@/screens/pearls/shared/JoinBanners';
import {pearlUserTierConfigurationAction} from '@/store/pearls/clubRequests';
import {getUserProfile} from '@/store/profile/profileRequests';

import PearlsAboutYou from './aboutYou/PearlsAboutYou';
import PearlsInterests from './interests/PearlsInterests';
import PearlsOnboarding from './intro/PearlsOnboarding';

const world = getWorld('default');
const JOIN = 'customer/loyalty/onboarding';
const HUB_ALONE = {type: 'RESET', payload: {routes: [{name: 'PEARL_GAME_HUB'}]}};

beforeEach(() => {
  changeWorld(world, {accounts: {102: {pearls: null, date_of_birth: null}}});
});

it('joins once for two quick taps, after a refusal that it has shown', async () => {
  faultsIn(world).push({path: JOIN, status: 500, message: 'The club is closed.'});
  const {asked} = renderOnScreen(<PearlsOnboarding />, {customer: 102});
  await screen.findByText('Earn pearls');
  await press('Join');
  await screen.findByText('The club is closed.');
  await waitFor(() => expect(screen.getByRole('button', {name: 'Join'})).toBeEnabled());

  const join = screen.getByRole('button', {name: 'Join'});
  act(() => {
    fireEvent.press(join);
    fireEvent.press(join);
  });
  await waitFor(() => expect(asked).toMatchObject([HUB_ALONE]));
  expect(sentTo(JOIN)).toHaveLength(2);
});

it('opens the hub for who has become a member by an answer that was lost', async () => {
  faultsIn(world).push({path: JOIN, answer: 'lost'});
  const {asked} = renderOnScreen(<PearlsOnboarding />, {customer: 102});
  await press('Join');
  await waitFor(() => expect(asked).toMatchObject([HUB_ALONE]));
});

it('fetches the interests itself, insists on one, and sends their ids as they came', async () => {
  faultsIn(world).push({path: 'public/loyalty/onboarding', status: 500});
  const failure = holdAnswer('public/loyalty/onboarding');
  const {asked} = renderOnScreen(<PearlsInterests />, {customer: 102});
  await failure.isAnswered();
  expect(screen.queryByRole('button', {name: 'Try again'})).toBeNull();
  await failure.release();
  await press('Try again');
  await press('Join');
  await screen.findByText('Select at least one category to continue');
  await waitFor(() => expect(screen.getByRole('button', {name: 'Join'})).toBeEnabled());

  for (const name of ['Sushi', 'Toys', 'Burgers', 'Travel', 'Toys']) {
    await press(name, 'checkbox');
  }
  await press('Join');
  await waitFor(() => expect(asked).toMatchObject([HUB_ALONE]));
  expect(sentTo(JOIN).at(-1)?.preferences).toEqual({cuisines: [102, 100], leisure: ['travel']});
});

describe('about you', () => {
  it('takes no birth date for granted', async () => {
    renderOnScreen(<PearlsAboutYou />, {customer: 102});
    await press('Next');
    expect(screen.getByText('Date of birth is required')).toBeTruthy();
    expect(sentTo('profile/update')).toEqual([]);
  });

  it('does not bring back a former name that is still held from an earlier load', async () => {
    changeWorld(world, {accounts: {102: {date_of_birth: '1990-05-17', nationality_id: 1}}});
    const {asked, store, redraw} = renderOnScreen(<></>, {customer: 102});
    await act(() => store.dispatch(getUserProfile()));
    changeWorld(world, {accounts: {102: {first_name: 'Renamed'}}});
    faultsIn(world).push({path: 'customer/profile/get', status: 500});
    redraw(<PearlsAboutYou />);
    await press('Next');

    await waitFor(() => expect(asked).toHaveLength(1));
    expect(accountsIn(world)[102]?.first_name).toBe('Renamed');
  });

  it('leaves names and gender alone when the profile did not load', async () => {
    faultsIn(world).push({path: 'customer/profile/get', status: 500});
    const {asked} = renderOnScreen(<PearlsAboutYou />, {customer: 102});
    await press('Date of birth');
    await press('31 January 1995', 'radio');
    await press('Next month');
    expect(screen.getByRole('button', {name: 'Select date'})).toBeDisabled();
    await press('1995');
    await press('2000', 'radio');
    await press('29 February 2000', 'radio');
    await press('Select 29 February 2000');
    await press('Citizenship');
    fireEvent.changeText(await screen.findByPlaceholderText('Search'), 'canada');
    await press(/Canada/, 'radio');
    await press('Next');

    await waitFor(() => expect(asked).toHaveLength(1));
    const [update = {}] = sentTo('profile/update');
    expect(update).toMatchObject({partial_update: true, date_of_birth: '2000-02-29'});
    expect(['first_name', 'last_name', 'gender'].filter(name => name in update)).toEqual([]);
    const canada = dialCodes(0).find(({country_name}) => country_name === 'Canada');
    expect(accountsIn(world)[102]?.nationality_id).toBe(canada?.id);
  });
});

it('joins from an order without any introduction, and then invites no more', async () => {
  const track = {title: 'Earn {pearls_count} pearls', description: ''};
  const {asked, store} = renderOnScreen(
    <CanEarnPearlsTrackBanner canEarnPearls={{pearls_count: 42, track}} />,
    {customer: 102},
  );
  await press('Earn 42 pearls');
  expect(await screen.findByText('Get Pearls for every order you place')).toBeTruthy();
  await press('Join The Dudir Club');
  await waitFor(() =>
    expect(asked).toMatchObject([{payload: {params: {screen: 'PEARL_GAME_HUB'}}}]),
  );

  await act(() => store.dispatch(pearlUserTierConfigurationAction()));
  expect(screen.queryByText('Earn 42 pearls')).toBeNull();
});
