import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {changeWorld, getWorld} from '@dev-backend/world';
import {heldBy, startWith} from '@test/carts';
import {holdAnswer} from '@test/holdAnswer';
import {leaveFor, NIGHT} from '@test/leaveFor';
import {press, pressFirst} from '@test/press';
import {sentTo} from '@test/requests';
import {goBack, push, startWithPages} from '@test/vendorPages';

import {Bone} from '@/components/Bone';
import {FilterId} from '@/constants/listing';
import {storage} from '@/device/storage';
import {marketFields} from '@/store/country/market';
import {updateFavoiritesOfVendorAction} from '@/store/favourites/favouritesRequests';
import {addFavoriteVendorAction} from '@/store/home/favouriteVendorRequest';
import {listingOf} from '@/store/listing/listingSteps';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {selectSearch, setSearchArray} from '@/store/search/searchSlice';

import SearchVendor from './SearchVendor';

const PATH = 'customer/v2/search';
const GLOBAL = {its_from_landing_page: true};

const field = () => screen.getByLabelText(/^Search (shops|for) /);
const type = (text: string) => fireEvent.changeText(field(), text);
async function submit(text: string) {
  type(text);
  await act(async () => fireEvent(field(), 'submitEditing'));
}
const results = () => screen.findByTestId('search_result_scroll');
const lastSearch = () => sentTo(PATH).at(-1);
const chip = (label: string) => screen.getByRole('button', {name: label});

async function open(params: object, customer?: number) {
  await storage.removeItem('RecentList');
  const app = await startWithPages({SearchVendor}, customer);
  await push('SearchVendor', params);
  await screen.findByText('Offers');
  return app;
}

it('draws bones until its terms have come', async () => {
  const bones = () => screen.UNSAFE_queryAllByType(Bone);
  await startWithPages({SearchVendor});
  const terms = holdAnswer(PATH);
  await push('SearchVendor', GLOBAL);
  await terms.isAnswered();
  expect(bones()).not.toHaveLength(0);
  await terms.release();
  expect(await screen.findByText('Pizza')).toBeOnTheScreen();
  expect(bones()).toHaveLength(0);
});

it('shows the placeholder, then results, and never those of an older search', async () => {
  await open(GLOBAL);
  const older = holdAnswer(PATH);
  await submit('margherita');
  await older.isAnswered();
  expect(screen.getByRole('progressbar', {name: 'Searching'})).toBeOnTheScreen();

  await submit('gyoza');
  await results();
  await older.release();
  expect(screen.getAllByText('Gyoza, 6 pieces')).not.toHaveLength(0);
  expect(screen.queryByText(/Margherita/)).toBeNull();

  faultsIn(getWorld('default')).push({path: PATH, status: 500});
  await submit('margherita');
  await screen.findByText('Try again');
  expect(screen.queryByText('Gyoza, 6 pieces')).toBeNull();
  await press('Try again');
  expect(await screen.findAllByText(/Margherita/)).not.toHaveLength(0);
});

it('lets no late suggestion cover the results, and offers the term at the next start', async () => {
  const {store, events} = await open(GLOBAL);
  const ofEarlierText = holdAnswer('customer/search/suggestions');
  type('xyz');
  await ofEarlierText.isAnswered();
  await ofEarlierText.release();
  type('zzz');
  fireEvent.press(screen.getByRole('button', {name: "Search for 'zzz'"}));
  await waitFor(() => expect(events('Global_Search_Zero_Results')).toHaveLength(1));

  const late = holdAnswer('customer/search/suggestions');
  type('Gyoza');
  await late.isAnswered();
  await submit('Gyoza');
  await results();
  await late.release();
  expect(await results()).toBeOnTheScreen();

  await goBack();
  act(() => void store.dispatch(setSearchArray({})));
  await push('SearchVendor', GLOBAL);
  await screen.findByText('zzz');
  type(' gyo');
  expect(screen.getByRole('button', {name: 'Gyoza'})).toBeOnTheScreen();
  expect(screen.queryByText('zzz')).toBeNull();
});

it('looks after a night who is open now, behind its results, and records no search', async () => {
  const {store, events} = await open(GLOBAL);
  const isOpen = () =>
    selectSearch(store.getState()).resultList.some(one => 'open' in one && one.open === 1);
  changeWorld(getWorld('default'), {vendors: {1001: {is_open: false}}});
  await submit('Forno Rosso');
  await results();
  expect(isOpen()).toBe(false);

  changeWorld(getWorld('default'), {vendors: {1001: {is_open: true}}});
  const late = holdAnswer(PATH);
  await leaveFor(NIGHT);
  await late.isAnswered();
  expect(await results()).toBeOnTheScreen();
  expect(screen.getByRole('button', {name: 'Restaurants'})).toBeEnabled();
  await late.release();
  await waitFor(() => expect(isOpen()).toBe(true));
  expect(events('Global_Search_Performed')).toHaveLength(1);
});

it('searches a term in the chosen vertical, and the market as products', async () => {
  const {store, events} = await open(GLOBAL);
  act(() => void startWith(store, {product_search_verticals: [2]}));
  await press('Restaurants');
  expect(sentTo(PATH)).toHaveLength(1);
  await press('Pizza');
  await results();
  expect(sentTo(PATH)).toMatchObject([
    {platform_id: null, its_from_landing_page: true, search: ''},
    {platform_id: 1, its_from_landing_page: false, search: 'Pizza', isSearchTerm: true},
  ]);
  expect(events('Global_Search_Performed')).toEqual([
    {
      'Screen Name': 'SearchVendor',
      suggestion_text: 'Pizza',
      platform_id: 1,
      search_position: (events('Cuisine Clicked')[0] ?? {})['Search Position'],
    },
  ]);

  type('phone');
  await press('Market');
  await screen.findByTestId('search_product_grid_scroll');
  expect(lastSearch()).toMatchObject({platform_id: 2, search: 'phone', search_type: 'product'});
});

it('asks before it leaves the zone, and keeps the cart marked while that filter is chosen', async () => {
  const {store} = await open(GLOBAL);
  const outofzone_popup = {continueButtonLabel: 'Go on'};
  act(() => void startWith(store, {outofzone_popup}));
  await submit('Pizza');
  await press('Further away');
  await press('Go on');
  expect(chip('Free delivery')).toBeDisabled();

  await press('Top rated');
  await waitFor(() =>
    expect(lastSearch()).toMatchObject({search: 'pizza', applied_filters: ['odz', 'top_rated']}),
  );
  expect(store.getState().cart.is_odz).toBe(true);

  await press('Further away');
  expect(store.getState().cart.is_odz).toBe(false);
  await press('Free delivery');
  expect(chip('Further away')).toBeDisabled();
});

it('sends the filter that the listing has chosen with a search that is quicker than the chips', async () => {
  const {store} = await startWithPages({SearchVendor});
  const {actions, selections} = listingOf({name: 'general'});
  const chosen = {...selections(store.getState()), selectedFilterIds: [FilterId.OUT_OF_ZONE]};
  act(() => void store.dispatch(actions.restoreSelections(chosen)));
  const chips = holdAnswer(PATH);
  await push('SearchVendor', {});
  await chips.isAnswered();
  await submit('pizza');
  await chips.release();
  await results();
  expect(chip('Further away')).toBeSelected();
  expect(lastSearch()).toMatchObject({search: 'pizza', applied_filters: ['odz']});
});

it('runs the assistant’s search with its filters, and records none', async () => {
  const search_params = {search: 'fries', platform: '1', have_discount: true};
  const {events} = await open({...GLOBAL, search_params});
  await results();
  const scope = {platform_id: 1, its_from_landing_page: false};
  expect(sentTo(PATH)).toMatchObject([
    {...scope, search: '', applied_filters: []},
    {...scope, search: 'fries', applied_filters: ['offers']},
  ]);
  expect(chip('Offers')).toBeSelected();
  expect(events('Global_Search_Performed')).toEqual([]);
});

it('shows and filters all restaurants when the assistant’s search has no word', async () => {
  await open({search_params: {search: '', platform_id: 1, free_delivery: true}});
  expect(await screen.findByText('Abu Samir')).toBeOnTheScreen();
  await press('Top rated');
  await waitFor(() =>
    expect(lastSearch()?.applied_filters).toEqual(['free_delivery', 'top_rated']),
  );
  expect(JSON.parse((await storage.getItem('RecentList')) ?? '{}')).toEqual({});
});

it('filters the assistant’s search in the vertical that it names, not in the current one', async () => {
  const {store} = await startWithPages({SearchVendor});
  act(() => void store.dispatch(updatePlatformId(5)));
  await push('SearchVendor', {search_params: {search: 'fries', platform_id: 1}});
  await results();
  await press('Top rated');
  await waitFor(() =>
    expect(lastSearch()).toMatchObject({platform_id: 1, applied_filters: ['top_rated']}),
  );
});

it('gives a page its own results, filters and vertical back after another search above it', async () => {
  const {store} = await open({});
  const vertical = store.getState().platform.platform_id;
  await submit('gyoza');
  await press('Top rated');
  await results();

  await push('SearchVendor', GLOBAL);
  await screen.findByText('Popular searches');
  expect(chip('Top rated')).not.toBeSelected();
  await submit('bananas');
  await pressFirst('Add: Bananas');
  expect(store.getState().platform.platform_id).not.toBe(vertical);
  await goBack();

  expect(await screen.findAllByText('Gyoza, 6 pieces')).not.toHaveLength(0);
  expect(chip('Top rated')).toBeSelected();
  await submit('margherita');
  await results();
  expect(lastSearch()).toMatchObject({platform_id: vertical, applied_filters: ['top_rated']});
});

it('adds a result to its vendor’s basket, and turns his heart both ways', async () => {
  const {store} = await open({}, 101);
  act(() => void store.dispatch(updatePlatformId(1)));
  await submit('gyoza');
  await pressFirst('Add: Gyoza, 6 pieces');
  expect(Object.values(heldBy(store))).toEqual([[expect.stringMatching(/^1 x 1\d{6}$/)]]);
  expect(heldBy(store)).not.toHaveProperty('cart');

  const heart = () => screen.getAllByRole('checkbox', {name: /^Favourite: /})[0];
  await pressFirst(/^Favourite: /, 'checkbox');
  await waitFor(() => expect(heart()).toBeChecked());
  await pressFirst(/^Favourite: /, 'checkbox');
  await waitFor(() => expect(heart()).not.toBeChecked());
  expect(sentTo('favourites/update').map(({status}) => status)).toEqual([1, 0]);

  // On a page above the results.
  const [vendor_id] = Object.values(store.getState().multiCart.baskets).map(one => one.vendor_id);
  const change = {vendor_id: vendor_id!, platform_id: 1, status: 1} as const;
  await act(() => store.dispatch(addFavoriteVendorAction(change)));
  expect(heart()).toBeChecked();
  const removal = {...change, ...marketFields(store.getState()), status: 0} as const;
  await act(() => store.dispatch(updateFavoiritesOfVendorAction(removal)));
  expect(heart()).not.toBeChecked();
});
