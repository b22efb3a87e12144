import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {vendorsIn} from '@dev-backend/shops/town';
import {getWorld} from '@dev-backend/world';
import {heldBy} from '@test/carts';
import {holdAnswer} from '@test/holdAnswer';
import {leaveFor, NIGHT} from '@test/leaveFor';
import {press, pressFirst} from '@test/press';
import {sentTo} from '@test/requests';
import {goBack, push, startWithPages} from '@test/vendorPages';

import {LONG_WAIT_MS} from '@/hooks/useIsLate';
import type {VendorSection} from '@/records/vendorLanding';
import AnalyticService from '@/services/analytics/AnalyticService';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {updateAuthToken} from '@/store/auth/authSlice';
import {markOpened} from '@/store/multiCart/markOpened';
import type {AppStore} from '@/store/store';
import {prefetchVendorLandingPageData} from '@/store/vendor/landingPrefetch';

import {withVendorPayLaterSection} from './payLaterSection';
import {chunkArray} from './VendorBrandList';
import VendorLandingPage from './VendorLandingPage';

const world = getWorld('default');
const GROCERY = {vendor_id: 5002, platform_id: 5};

const start = () => startWithPages({VendorLandingPage});
const open = (params: object) => push('VendorLandingPage', params);
const requestCounts = () => ['vendor/landing', 'vendors/detail'].map(path => sentTo(path).length);

async function openPrefetched(store: AppStore) {
  const request = {vendorId: 1009, platformId: 1};
  act(() => prefetchVendorLandingPageData(store.dispatch, () => store.getState(), request));
  await open({vendor_id: '1009', platform_id: 1, vendor_open_event_params: {From: 'Test'}});
}

it('asks nothing that its opener has asked, and records the opening once', async () => {
  const {store, events} = await start();
  const office = {latitude: 25.2897, longitude: 51.5262};
  act(() => void store.dispatch(setDeliveryDeatilsAction(office)));
  await openPrefetched(store);
  for (const title of [
    'Most visited',
    'Top savers',
    'Top brands',
    'Collections',
    'Pay in 4 instalments',
  ]) {
    expect(await screen.findByText(title)).toBeOnTheScreen();
  }
  expect(requestCounts()).toEqual([1, 1]);
  expect(sentTo('vendors/detail')).toMatchObject([office]);
  expect(events('Vendor Open')).toEqual([{From: 'Test', 'Cuisine Name': 'Breakfast'}]);
});

it('asks itself for what a prefetch failed to bring, and offers another try', async () => {
  faultsIn(world).push({path: 'public/vendor/landing', status: 500, times: 2});
  const {store} = await start();
  await openPrefetched(store);
  await press('Try again');
  expect(await screen.findByText('Most visited')).toBeOnTheScreen();
  expect(requestCounts()).toEqual([3, 1]);
});

it('offers another try while a prefetch hangs', async () => {
  const {store} = await start();
  const hanging = holdAnswer('customer/vendors/detail');
  jest.useFakeTimers({doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask']});
  await openPrefetched(store);
  await hanging.isAnswered();
  await act(() => jest.advanceTimersByTimeAsync(LONG_WAIT_MS));
  jest.useRealTimers();
  await press('Try again');
  expect(await screen.findByText('Most visited')).toBeOnTheScreen();
  await hanging.release();
});

it('loads without a prefetch, and shows no other vendor’s sections, above or beneath', async () => {
  const {store} = await start();
  await open({vendor_id: 1009, platform_id: 1});
  await screen.findByText('Most visited');

  const grocery = holdAnswer('public/vendor/landing');
  await open(GROCERY);
  await grocery.isAnswered();
  expect(screen.getByTestId('landing placeholder')).toBeOnTheScreen();
  expect(screen.queryByText('Most visited')).toBeNull();
  await grocery.release();
  await screen.findByText('Vegetables');

  await goBack();
  expect(screen.getByText('Most visited')).toBeOnTheScreen();
  expect(screen.queryByText('Vegetables')).toBeNull();
  await waitFor(() => expect(store.getState().cart.vendorDetails.id).toBe(1009));
  expect(store.getState().platform.platform_id).toBe(1);
  expect(requestCounts()).toEqual([3, 3]);

  vendorsIn(world)[1009]!.is_open = false;
  await leaveFor(NIGHT);
  expect(await screen.findByText('Closed')).toBeOnTheScreen();
  expect(requestCounts()).toEqual([4, 4]);
});

it('shows who collects his order that he does, and the way back to delivery', async () => {
  const {store} = await start();
  await open(GROCERY);
  expect(await screen.findByText('Delivery fee')).toBeOnTheScreen();
  act(() => store.dispatch(markOpened(GROCERY.vendor_id, 'pick-up')));
  expect(screen.queryByText('Delivery fee')).toBeNull();
  await press('Delivery', 'radio');
  expect(screen.getByText('Delivery fee')).toBeOnTheScreen();
  expect(screen.queryByText('Takeaway')).toBeNull();
});

it('opens categories from the sheet and from a banner, and lists from their tiles', async () => {
  const {asked, events} = await start();
  await open(GROCERY);
  await screen.findByText('Vegetables');
  expect(screen.queryByText('Frozen')).toBeNull();
  await pressFirst(/^See All$/);
  await press('Frozen');
  await act(async () => fireEvent.press(screen.getByTestId('50020_banner_button')));
  await press('Sunmere');
  await press('Top savers');

  const menuAt = (category_id: number) => ({
    screen: 'VendorDetails',
    params: {vendor_id: 5002, DesignType: 2, category_id, infinite_scroll_disabled: false},
  });
  expect(asked.map(({payload}) => payload)).toMatchObject(
    [
      menuAt(500211),
      menuAt(500201),
      {screen: 'ProductSearch', params: {vendor_id: 5002, list_id: 500261, pageTitle: 'Sunmere'}},
      {screen: 'ProductSearch', params: {vendor_id: 5002, buttonDetails: {key: 'topSavers'}}},
    ].map(params => ({name: 'Common', params})),
  );
  expect(events('Vendor banner clicked')).toHaveLength(1);
  expect(events('Category Clicked')).toMatchObject([{'Category Id': 500211, 'Product Count': 4}]);
});

it('tries the top products again, and adds one of them to the vendor’s basket', async () => {
  faultsIn(world).push({path: 'product/top-products', status: 500});
  const {store, events} = await start();
  await open(GROCERY);
  await press('Try again');
  await screen.findByText('Top savers');
  await pressFirst(/^Add/);
  await waitFor(() =>
    expect(heldBy(store)).toEqual({'5002_5': [expect.stringMatching(/^1 x 5002\d{3}$/)]}),
  );
  expect(events('Add Item to Cart')).toMatchObject([
    {'Screen Name': 'Vendor Landing Page', 'Vendor ID': 5002, Quantity: '1'},
  ]);
});

it('offers the last orders of whoever has signed in on the way', async () => {
  const {store} = await start();
  await open(GROCERY);
  await screen.findByText('Top savers');
  expect(screen.queryByText('Last ordered')).toBeNull();
  act(() => void store.dispatch(updateAuthToken('t-102')));
  expect(await screen.findByText('Last ordered')).toBeOnTheScreen();
});

it.each([
  [['banners', 'banners', 'categories', 'banners'], 2],
  [['categories', 'banners'], 0],
  [['banners', 'custom_list_group_full_width'], 2],
  [[], -1],
])('puts the pay-later card among %j at %i', async (types, place) => {
  await AnalyticService.initConfig();
  const sections = types.map(item_type => ({item_type, items: []}) as VendorSection);
  const rows = withVendorPayLaterSection(sections, {subtitle: 'No fees'});
  expect(rows.findIndex(row => row.item_type === 'pay_later_widget')).toBe(place);
});

it.each([
  ['horizontal', [[1, 4], [2, 5], [3]]],
  [undefined, [[1, 2], [3, 4], [5]]],
])('makes columns of two brands for the ranking %s', (ranking, columns) => {
  expect(chunkArray([1, 2, 3, 4, 5], ranking)).toEqual(columns);
});
