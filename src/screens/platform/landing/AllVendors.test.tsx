import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {Group} from '@dev-backend/listing/filters';
import {changeWorld, getWorld} from '@dev-backend/world';
import {back, expectAsked, fail, heading, PATH, startLandings} from '@test/landingPages';
import {leaveFor, NIGHT} from '@test/leaveFor';
import {press} from '@test/press';
import {sentTo} from '@test/requests';

import {PlatformType} from '@/constants/enumerations';
import {updateAuthToken} from '@/store/auth/authSlice';
import {wait} from '@/utils/wait';

const {PHARMACY, GROCERY} = PlatformType;

it('offers another try for a page that failed', async () => {
  changeWorld(getWorld('default'), {listing: {restaurants: 120}});
  const {open} = await startLandings();
  open(PlatformType.RESTAURANT, {}, 'AllVendors');
  const list = await screen.findByTestId('all_vendors_list');
  fail();
  fireEvent(list, 'endReached');
  await press('Try again');
  await waitFor(() => expect(sentTo(PATH).map(({start}) => start)).toEqual([0, 51, 51]));
  expect(screen.queryByText('Try again')).toBeNull();
});

it('asks anew after a night without losing its place, and pages on from there', async () => {
  changeWorld(getWorld('default'), {listing: {restaurants: 120}});
  const {open} = await startLandings();
  open(PlatformType.RESTAURANT, {}, 'AllVendors');
  const list = await screen.findByTestId('all_vendors_list');
  fireEvent(list, 'endReached');
  await waitFor(() => expect(sentTo(PATH)).toHaveLength(2));
  const isGone = jest.fn();
  const watch = setInterval(() => screen.queryByTestId('all_vendors_list') ?? isGone(), 0);
  await leaveFor(NIGHT);
  await waitFor(() => expect(sentTo(PATH)).toHaveLength(3));
  await act(() => wait(100));
  clearInterval(watch);
  fireEvent(list, 'endReached');
  const pages = [0, 51, 0, 102].map((start, turn) => ({start, end: turn === 2 ? 102 : 51}));
  await waitFor(() => expect(sentTo(PATH)).toMatchObject(pages));
  expect(isGone).not.toHaveBeenCalled();
});

it.each([
  [GROCERY, 'PlatformDetailsGrocery', 'AllVendors'],
  [PHARMACY, 'PlatformDetails', 'PlatformDetails'],
])(
  'shows in vertical %i on %s the heart that was set on %s over it',
  async (vertical, page, over) => {
    const {store, open} = await startLandings();
    act(() => void store.dispatch(updateAuthToken('t-101')));
    const emptyHeart = async () =>
      (await screen.findAllByRole('checkbox', {name: /Favourite/, checked: false}))[0]!;
    open(vertical, {}, page);
    await emptyHeart();
    open(vertical, {category_slug: 'default'}, over);
    const heart = await emptyHeart();
    const filled = {name: heart.props.accessibilityLabel, checked: true};
    fireEvent.press(heart);
    await screen.findAllByRole('checkbox', filled);

    back();
    expect(screen.getAllByRole('checkbox', filled)[0]).toBeOnTheScreen();
    expect(sentTo(PATH)).toHaveLength(2);
  },
);

it("lists a rail's vendors under its title", async () => {
  const {open} = await startLandings();
  open(PHARMACY, {vendors: {Header: 'The best', Filter_id: Group.BRANDS}}, 'AllVendors');
  await heading('The best');
  await expectAsked({platform_id: PHARMACY, filter_id: [Group.BRANDS], start: 0});
  expect(screen.getAllByRole('checkbox', {name: /Favourite/}).length).toBeGreaterThan(1);
});
