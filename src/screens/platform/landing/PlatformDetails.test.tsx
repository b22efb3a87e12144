import {StackActions} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native';
import type {ComponentType} from 'react';

import {faultsIn} from '@dev-backend/faults';
import {Group, SortOrder} from '@dev-backend/listing/filters';
import {changeWorld, getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {PlatformType} from '@/constants/enumerations';
import {ChipId, FilterId} from '@/constants/listing';
import {rootNavigationRef} from '@/navigation/rootReference';
import FilterCuisinesModal from '@/screens/platform/shared/sheets/FilterCuisinesModal';
import FilterSelectionsModal from '@/screens/platform/shared/sheets/FilterSelectionsModal';
import AnalyticService from '@/services/analytics/AnalyticService';
import {updateAuthToken} from '@/store/auth/authSlice';
import {setHomeIsLoading, setSelectedFilterByAction} from '@/store/listing/filterSlice';
import {dispatchPrefetchPlatformListingFilters} from '@/store/listing/platformDetailsScreen';
import {selectPlatformFilter} from '@/store/listing/platformFilterSlice';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {splashScreenAction} from '@/store/splash/splashRequests';

import AllVendors from './AllVendors';
import PlatformDetails from './PlatformDetails';
import PlatformDetailsGrocery from './PlatformDetailsGrocery';
import PlatformDetailsMarket from './PlatformDetailsMarket';

const mockPhone = {latitude: 25.31, longitude: 51.49};
jest.mock('@/device/position', () => ({
  askPermission: async () => true,
  hasPermission: async () => true,
  readPosition: async () => mockPhone,
}));

const {PHARMACY, FLOWERS, GROCERY, MARKET, COFFEE} = PlatformType;
const PATH = 'customer/v4/vendors/list';
const Stack = createStackNavigator();
const Start = () => null;
const PAGES = {
  Start,
  PlatformDetails,
  PlatformDetailsGrocery,
  PlatformDetailsMarket,
  AllVendors,
  Home: PlatformDetails,
};

async function start() {
  const {store, asked} = renderOnScreen(
    <>
      <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
        {Object.entries(PAGES).map(([name, Page]) => (
          <Stack.Screen key={name} name={name} component={Page as ComponentType} />
        ))}
      </Stack.Navigator>
      <FilterCuisinesModal />
      <FilterSelectionsModal />
    </>,
  );
  await act(async () => {
    await AnalyticService.initConfig();
    await store.dispatch(splashScreenAction({}));
  });
  const open = (vertical: PlatformType, params?: object, page = 'PlatformDetails') =>
    act(() => {
      store.dispatch(updatePlatformId(vertical));
      rootNavigationRef.dispatch(StackActions.push(page, params));
    });
  return {store, asked, open};
}

const back = () => act(() => rootNavigationRef.goBack());
const press = async (name: string, role = 'button') =>
  fireEvent.press(await screen.findByRole(role, {name}));
const pressChip = async (name: string) =>
  fireEvent.press(within(await screen.findByLabelText('filter_scroll_horizontal')).getByText(name));
const heading = (name: string) => screen.findByRole('header', {name});
const fail = () => faultsIn(getWorld('default')).push({path: PATH, status: 500, times: 1});
const expectAsked = (fields: object) =>
  waitFor(() => {
    expect(sentTo(PATH).at(-1)).toMatchObject(fields);
    expect(screen.queryByRole('progressbar')).toBeNull();
  });

it('gives each landing its own vendors and choices, and home its own back', async () => {
  const {store, open} = await start();
  act(() => void store.dispatch(setSelectedFilterByAction({id: ChipId.PRO})));
  open(PHARMACY);
  await expectAsked({platform_id: PHARMACY, filter_by: []});
  await press('Top rated_button');
  await pressChip('Offers');
  const chosen = {filter_id: [Group.TOP_RATED], filter_by: [{id: ChipId.OFFERS}]};
  await expectAsked(chosen);

  act(() => dispatchPrefetchPlatformListingFilters(store.dispatch, FLOWERS, Group.FAST));
  open(FLOWERS, {isFilter: true});
  await heading('All florists');
  await expectAsked({platform_id: FLOWERS, filter_id: [Group.FAST], filter_by: []});

  const requests = sentTo(PATH).length;
  back();
  expect(screen.getByRole('header', {name: 'All pharmacies'})).toBeOnTheScreen();
  expect(store.getState().platform).toMatchObject({platform_id: PHARMACY, isPlatform: true});
  expect(sentTo(PATH)).toHaveLength(requests);
  await pressChip('Pro');
  await expectAsked({
    platform_id: PHARMACY,
    filter_id: chosen.filter_id,
    filter_by: [...chosen.filter_by, {id: ChipId.PRO}],
  });

  back();
  expect(store.getState().filter).toMatchObject({
    selectedFilterBy: [{id: ChipId.PRO}],
    selectedFilterIds: [],
  });
  expect(store.getState().platform.isPlatform).toBe(false);
});

it('finishes a reload that another landing cut short, and leaves that one in its zone', async () => {
  const {store, open} = await start();
  open(PHARMACY);
  await press('Beyond your area_button');
  const late = holdAnswer(PATH);
  await press('Look around');
  await late.isAnswered();
  open(FLOWERS);
  await late.release();
  await heading('All florists');
  expect(store.getState().cart.is_odz).toBe(false);

  back();
  await expectAsked({platform_id: PHARMACY, filter_id: [FilterId.OUT_OF_ZONE]});
  expect(store.getState().cart.is_odz).toBe(true);
});

it("lets the customer take back a banner's filter that no tile shows", async () => {
  const {store, open} = await start();
  act(() => dispatchPrefetchPlatformListingFilters(store.dispatch, MARKET, Group.TOP_RATED));
  open(MARKET, {fromBottomTab: true}, 'PlatformDetailsMarket');
  await press('Clear filter');
  await expectAsked({platform_id: MARKET, filter_id: []});
  expect(screen.queryByText('Clear filter')).toBeNull();
});

it('does not make the vertical visited last the home tab of a shipping market', async () => {
  const {open} = await start();
  open(FLOWERS, undefined, 'Home');
  await expectAsked({platform_id: PlatformType.RESTAURANT});
});

it('offers another try for a failed load, and keeps the vendors when a chip fails', async () => {
  const {open} = await start();
  fail();
  open(PHARMACY);
  await press('Try again');
  await heading('All pharmacies');
  const vendors = screen.getAllByRole('checkbox', {name: /Favourite/}).length;
  fail();
  await pressChip('Offers');
  await screen.findByText('Planted fault');
  expect(screen.getAllByRole('checkbox', {name: /Favourite/})).toHaveLength(vendors);
});

it('loads once for a new place, a covered landing when it is in front again', async () => {
  const {store, open} = await start();
  open(GROCERY, {}, 'PlatformDetailsGrocery');
  await heading('All supermarkets');
  open(PHARMACY);
  await heading('All pharmacies');
  act(() => void store.dispatch(setHomeIsLoading(true)));
  await heading('All pharmacies');
  back();
  await heading('All supermarkets');
  expect(sentTo(PATH).map(({platform_id}) => platform_id)).toEqual([5, 4, 4, 5]);
  // Home has not loaded yet.
  expect(store.getState().filter.homeIsLoading).toBe(true);
});

it('applies what the sheets show to the listing that opened them', async () => {
  const {store, open} = await start();
  open(MARKET, {}, 'PlatformDetailsMarket');
  const sorted = {platform_id: MARKET, filter_by: [{id: ChipId.SORT, item_id: SortOrder.NEAREST}]};
  await pressChip('Sort by');
  await press('Nearest', 'radio');
  await press('Apply');
  await waitFor(() => expect(sentTo(PATH).at(-1)).toMatchObject(sorted));

  await pressChip('Sort by');
  expect(await screen.findByRole('radio', {name: 'Nearest'})).toBeChecked();
  await press('Apply');
  await waitFor(() => expect(sentTo(PATH)).toHaveLength(3));
  expect(sentTo(PATH).at(-1)).toMatchObject(sorted);

  await press('filter_options_button');
  expect(await screen.findByRole('button', {name: 'Apply'})).toBeDisabled();
  const [cuisine] = store.getState().modal.cusinesItems?.cuisines?.slice(-1) ?? [];
  const name = cuisine?.name_english ?? '';
  fireEvent.changeText(screen.getByLabelText('Search Something Specific'), name.toUpperCase());
  fireEvent.press(screen.getByRole('checkbox'));
  await press('Apply');
  await waitFor(() =>
    expect(sentTo(PATH).at(-1)).toMatchObject({...sorted, cuisines: [cuisine?.id]}),
  );
  expect(store.getState().filter).toMatchObject({selectedCuisines: [], selectedFilterBy: []});

  await press('filter_options_button');
  await press('Reset');
  await waitFor(() => expect(sentTo(PATH).at(-1)).toMatchObject({cuisines: [], filter_by: []}));
});

it('lists vendors beyond the zone after asking, and marks the cart until it closes', async () => {
  const {store, open} = await start();
  open(PHARMACY);
  await press('Beyond your area_button');
  await press('Look around');
  await expectAsked({filter_id: [FilterId.OUT_OF_ZONE]});
  expect(sentTo(PATH)).toHaveLength(2);
  expect(screen.getByRole('button', {name: 'Free delivery_button'})).toBeDisabled();
  expect(screen.getByRole('button', {name: 'Under 30 min'})).toBeDisabled();

  await press('Offers_button');
  await expectAsked({filter_id: [FilterId.OUT_OF_ZONE, Group.OFFERS]});
  expect(store.getState().cart.is_odz).toBe(true);
  back();
  expect(store.getState().cart.is_odz).toBe(false);
});

it("asks for coffee around the customer's position, also after a chip", async () => {
  const {open} = await start();
  // A few steps from where the phone is found next.
  const stampCoords = {latitude: 25.3101, longitude: 51.4901};
  open(COFFEE, {stampCoords, stampLocationName: 'Palm Gate'});
  await screen.findByText('Palm Gate');
  await pressChip('Offers');
  await expectAsked({...stampCoords, filter_by: [{id: ChipId.OFFERS}]});
  expect(sentTo(PATH)).toHaveLength(2);
});

it("finds the customer's position itself when a banner has opened the coffee landing", async () => {
  const {open} = await start();
  open(COFFEE);
  await expectAsked({...mockPhone, filter_by: []});
  await pressChip('Offers');
  await expectAsked({...mockPhone, filter_by: [{id: ChipId.OFFERS}]});
});

it("takes a marketplace section's vertical, filter and title from the route", async () => {
  const {open} = await start();
  open(FLOWERS, {platform_id: MARKET, filter_id: Group.NEW, fromMarket: true, title: 'Just in'});
  await heading('Just in');
  await expectAsked({platform_id: MARKET, filter_id: [Group.NEW]});
  expect(screen.queryByText('Clear filter')).toBeNull();
});

it("keeps the grocery's view apart from the others'", async () => {
  const {store, open} = await start();
  open(GROCERY, {fromBottomTab: true}, 'PlatformDetailsGrocery');
  await press('Card view', 'radio');
  await press('List view', 'radio');
  expect(selectPlatformFilter(store.getState())).toMatchObject({groceryToggle: 2, toggleValue: 1});
});

it('refreshes with what is chosen', async () => {
  const {open} = await start();
  open(PHARMACY);
  await pressChip('Offers');
  await expectAsked({filter_by: [{id: ChipId.OFFERS}]});
  fireEvent(screen.getByTestId('landing_list'), 'refresh');
  await waitFor(() => expect(sentTo(PATH)).toHaveLength(3));
  await expectAsked({platform_id: PHARMACY, start: 0, filter_by: [{id: ChipId.OFFERS}]});
});

it('offers another try for a page that failed', async () => {
  changeWorld(getWorld('default'), {listing: {restaurants: 120}});
  const {open} = await start();
  open(PlatformType.RESTAURANT, {}, 'AllVendors');
  const list = await screen.findByTestId('all_vendors_list');
  fail();
  fireEvent(list, 'endReached');
  await press('Try again');
  await waitFor(() => expect(sentTo(PATH).map(({start}) => start)).toEqual([0, 51, 51]));
  expect(screen.queryByText('Try again')).toBeNull();
});

it.each([
  [GROCERY, 'PlatformDetailsGrocery', 'AllVendors'],
  [PHARMACY, 'PlatformDetails', 'PlatformDetails'],
])(
  'shows in vertical %i on %s the heart that was set on %s over it',
  async (vertical, page, over) => {
    const {store, open} = await start();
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
  const {open} = await start();
  open(PHARMACY, {vendors: {Header: 'The best', Filter_id: Group.BRANDS}}, 'AllVendors');
  await heading('The best');
  await expectAsked({platform_id: PHARMACY, filter_id: [Group.BRANDS], start: 0});
  expect(screen.getAllByRole('checkbox', {name: /Favourite/}).length).toBeGreaterThan(1);
});
