import {act, waitFor} from '@testing-library/react-native';

import {flagsIn} from '@dev-backend/town/flags';
import {getWorld} from '@dev-backend/world';
import {go, openEmptyApp, openRoutes} from '@test/emptyApp';

import {rootNavigationRef} from '@/navigation/rootReference';
import {tabScreens} from '@/navigation/tabScreens';
import {type Target, target} from '@/records/common';
import AnalyticService from '@/services/analytics/AnalyticService';
import {updateAuthToken} from '@/store/auth/authSlice';
import {selectMarketPlatformPartition} from '@/store/listing/scopedListingSlices';
import type {AppStore} from '@/store/store';

import useMovaroServices from './useMovaroServices';

let open: (item: Target) => void;
tabScreens.Home.component = function Banners() {
  open = useMovaroServices().handleAllTypeNavigation;
  return null;
};

let store: AppStore;
beforeEach(async () => {
  store = await openEmptyApp();
});

const signIn = () => act(() => store.dispatch(updateAuthToken('token')));
const state = () => store.getState();

it.each<[string, Target, string, object?]>([
  ['a story before a vendor', {story_id: 'coffee', vendor_id: 1}, ''],
  ['a vendor whose story is 0', target.read({story_id: 0, vendor_id: 9})!, 'Common(VendorDetails)'],
  ['no service that is off', {service_type: 9, service_status: 0}, ''],
  ['an errand after the sign-in', {service_type: 1, service_status: 1}, 'Auth(AuthPhoneLogin)'],
  ['hotels for everybody', {service_type: 4, service_status: 1}, 'BottomHotel(HotelSearch)'],
  ['friends to invite', {type: 13}, 'Common(Invite)'],
  ['the prime vertical', {platform_id: 111, navigateTo: 'Basket'}, 'Common(PRIME_VERTICAL)'],
  [
    'a shared page by its name',
    {navigateTo: 'AllVendors', filter_id: 3, image: 'x'},
    'Common(AllVendors)',
    {filter_id: 3},
  ],
  [
    'a page of any stack with the whole record, but none of it steers',
    {navigateTo: '/AllVendors', banner_id: 7, screen: 'Cart'} as Target,
    'Common(AllVendors)',
    {navigateTo: '/AllVendors', banner_id: 7},
  ],
  ['a page for members of the app', {navigateTo: 'Private/Orders'}, 'Auth(AuthPhoneLogin)'],
  ['no unknown page', {navigateTo: 'Private/Nowhere'}, ''],
  ['no unknown stack', {navigateTo: 'constructor/name'}, ''],
  [
    'a vendor',
    {vendor_id: 9, DesignType: 2, item_id: 4, image: 'x'},
    'Common(VendorLandingPage)',
    {
      img_url: 'x',
      vendor_id: 9,
      vendorParams: null,
      menuParams: null,
      vendor_open_event_params: {
        source: 'home_page_banner',
        banner_id: 4,
        'Vendor ID': 9,
        'Screen Name': 'Landing',
      },
    },
  ],
  ['a vertical', {platform_id: 5}, 'Common(PlatformDetailsGrocery)'],
  ['a filtered list', {filter_id: 12}, 'Common(PlatformDetails)', {isFilter: true}],
  ['nothing for an empty record', {}, ''],
])('opens %s', async (_, item, route, ...[params]) => {
  await go(() => open(item));
  expect(openRoutes()).toBe(`Bottom(Home) ${route}`.trim());
  if (params) {
    expect(rootNavigationRef.getCurrentRoute()?.params).toEqual(params);
  }
});

it('prepares an errand and opens it for a customer', async () => {
  await signIn();
  await go(() => open({service_type: 2, service_status: 1, image: 'x', enable_info: 1}));
  expect(openRoutes()).toBe('Bottom(Home) Private(PickAndDrop)');
  expect(rootNavigationRef.getCurrentRoute()?.params).toEqual({img_url: 'x', enable_info: 1});
  expect(state().app.flowData).toMatchObject({flow: 'pickAndDrop', source: 'home_services'});
});

it('opens one page for two quick taps', async () => {
  await go(() => {
    open({vendor_id: 1});
    open({vendor_id: 2});
  });
  expect(openRoutes()).toBe('Bottom(Home) Common(VendorDetails)');
  expect(rootNavigationRef.getCurrentRoute()?.params).toMatchObject({vendor_id: 1});
});

it('keeps the vertical that a record does not name, and a filter that is selected', async () => {
  await go(
    () => open({platform_id: 2, filter_id: 12}),
    () => open({platform_id: 2, filter_id: 12}),
    () => open({vendor_id: 1}),
  );
  expect(selectMarketPlatformPartition(state()).selectedFilterIds).toEqual([12]);
  expect(state().platform.platform_id).toBe(2);
});

it('follows the flags', async () => {
  const flags = flagsIn(getWorld('default'));
  flags.hotels = {value: 'off'};
  flags.prime = {value: 'off'};
  flags.coffee_station_map_flow = {value: ' Test'};
  jest.useRealTimers();
  act(() => AnalyticService.setUserId('7'));
  await waitFor(() => expect(AnalyticService.isFeatureEnabled('prime')).toBe(false));
  jest.useFakeTimers();

  await go(
    () => open({service_type: 4, service_status: 1}),
    () => open({platform_id: 111}),
  );
  expect(openRoutes()).toBe('Bottom(Home)');
  for (const item of [{filter_id: 1}, {navigateTo: 'Private/PlatformDetails'}]) {
    await go(() => open({platform_id: 112, ...item}));
    expect(openRoutes()).toBe('Bottom(Home) Common(TakeWayMap)');
    expect(rootNavigationRef.getCurrentRoute()?.params).toEqual({is_stamp: true});
    await go(() => rootNavigationRef.goBack());
  }
});
