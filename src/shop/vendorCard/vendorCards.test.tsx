import AsyncStorage from '@react-native-async-storage/async-storage';
import {StackActions} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {add, allowBaskets, ware} from '@test/carts';
import {renderOnScreen} from '@test/renderOnScreen';

import {PlatformType} from '@/constants/enumerations';
import {rootNavigationRef} from '@/navigation/rootReference';
import {type Vendor, vendor} from '@/records/vendor';
import AnalyticService from '@/services/analytics/AnalyticService';
import {ApiClient} from '@/services/api/ApiClient';
import {PlatformListingScopeContext} from '@/shop/listingScope';
import {useVendorFavourite} from '@/shop/useVendorFavourite';
import {updateAuthToken} from '@/store/auth/authSlice';
import {useAppSelector} from '@/store/hooks';
import {groceryPlatformListingConfig} from '@/store/listing/listings';
import {loadListing} from '@/store/listing/listingSteps';
import {isDefaultVendors} from '@/store/listing/sections';
import {deriveVendorTakeaway} from '@/store/multiCart/cartModes';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {
  isVendorLandingDetailLoaded,
  wasVendorLandingPrefetched,
} from '@/store/vendor/landingPrefetch';
import {selectVendorProductlist, setIsTakeAway} from '@/store/vendor/vendorProductlistSlice';
import {globalValues} from '@/utils/globalValues';

import {GroceryItemCard} from './GroceryItemCard';
import {RestaurantItemCard} from './RestaurantItemCard';

const listed = (id: number, more: object = {}) =>
  vendor.read({id, name_english: `Shop ${id}`, platform_id: 3, DesignType: 1, ...more}) as Vendor;
const tap = (id: number) => fireEvent.press(screen.getByText(`Shop ${id}`));

afterEach(async () => {
  await waitFor(() => expect(globalValues.isNav).toBe(false), {timeout: 5000});
  // Take-away marks are stored, and would come back in the next test's store.
  await AsyncStorage.clear();
  jest.restoreAllMocks();
});

it('opens only the first of two vendors tapped quickly, for pick-up from a list of such', async () => {
  const recorded = jest.spyOn(AnalyticService, 'recordEvent');
  const item = listed(3001, {zone_id: 4, zone_name: 'North', location_name: 'Mall', cluster: 'c'});
  const {asked, store} = renderOnScreen(
    <>
      <RestaurantItemCard
        item={item}
        index={2}
        screenName="Platform"
        isHorizontal
        isOdz
        fromTakeAway
      />
      <RestaurantItemCard item={listed(3002)} />
    </>,
  );
  tap(3001);
  tap(3002);
  await waitFor(() => expect(globalValues.isNav).toBe(false), {timeout: 5000});

  expect(asked.map(({payload}) => (payload as {params: object}).params)).toEqual([
    {
      screen: 'VendorDetails',
      params: {
        vendor_id: 3001,
        platform_id: 3,
        DesignType: 1,
        isOdz: true,
        takeAway: true,
        treasureId: null,
        infinite_scroll_disabled: false,
        passedDetails: item,
        menuParams: null,
        vendorParams: null,
        vendor_open_event_params: {
          'Screen Name': 'Platform',
          'Vendor Name': 'Shop 3001',
          'Vendor ID': 3001,
          Zone: 4,
          Zone_name: 'North',
          'Vendor Location': 'Mall',
          From: 'SwimLane',
          Position: 3,
          Cluster: 'c',
        },
      },
    },
  ]);
  expect(store.getState().platform.platform_id).toBe(3);
  expect(selectVendorProductlist(store.getState())).toMatchObject({
    vendorTakeaway: {3001: true},
    takeAwayId: 3001,
  });
  expect(recorded.mock.calls.map(([name]) => name)).toEqual(['home_click']);
});

it('opens a café for stamps from its row, and leaves its pick-up mark alone', async () => {
  const {asked, store} = renderOnScreen(<GroceryItemCard item={listed(11201)} />);
  store.dispatch(updatePlatformId(PlatformType.COFFEE));
  tap(11201);
  await waitFor(() =>
    expect(asked[0]?.payload).toMatchObject({params: {params: {is_stamp: true}}}),
  );
  expect(selectVendorProductlist(store.getState()).vendorTakeaway).toEqual({});
});

it('leaves an order that was begun for pick-up as it is', async () => {
  const {store} = renderOnScreen(<RestaurantItemCard item={listed(1001, {platform_id: 1})} />);
  await allowBaskets(store);
  act(() => {
    store.dispatch(setIsTakeAway({vendor_id: 1001, value: true}));
    add(store, ware(1001001));
  });
  tap(1001);
  expect(deriveVendorTakeaway(store.getState(), 1001)).toBe(true);
});

it('closes the treasure pop-up, and opens the vendor when its card is gone', async () => {
  const Stack = createStackNavigator();
  const {asked} = renderOnScreen(
    <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
      <Stack.Screen name="Below">{() => null}</Stack.Screen>
      <Stack.Screen name="PopUp">
        {() => <GroceryItemCard item={listed(3001, {treasureId: 9})} v2 fromTreasure />}
      </Stack.Screen>
    </Stack.Navigator>,
  );
  act(() => rootNavigationRef.dispatch(StackActions.push('PopUp')));
  tap(3001);
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe('Below');
  expect(asked).toEqual([]);
  const params = {
    vendor_id: 3001,
    treasureId: 9,
    vendor_open_event_params: {From: 'Treasure Popup'},
  };
  await waitFor(() =>
    expect(asked).toMatchObject([{payload: {params: {screen: 'VendorDetails', params}}}]),
  );
});

it('asks a guest to sign in for a treasure alone', async () => {
  const {asked} = renderOnScreen(
    <>
      <RestaurantItemCard item={listed(1006, {treasureId: 9})} showTreasureLoginModal />
      <GroceryItemCard item={listed(1001)} showTreasureLoginModal />
    </>,
  );
  tap(1006);
  expect(await screen.findByText('Amazing Treasure Deals!')).toBeTruthy();
  fireEvent.press(screen.getByText('Login'));
  expect(asked).toMatchObject([{payload: {name: 'Auth'}}]);
  tap(1001);
  await waitFor(() => expect(asked).toMatchObject([{}, {payload: {name: 'Common'}}]));
});

it("prefetches a landing page over the assistant's chat, and leaves what failed to the page", async () => {
  faultsIn(getWorld('default')).push({path: 'public/vendor/landing', status: 500});
  const sent = jest.spyOn(ApiClient, 'request');
  const item = listed(1009, {DesignType: '2', platform_id: 1, vendor_params: {platform_id: 77}});
  const {asked, store} = renderOnScreen(<RestaurantItemCard item={item} isMovaroAI />);
  const read = () => store.getState();
  let wasTrusted = false;
  store.subscribe(() => (wasTrusted ||= wasVendorLandingPrefetched(read, '1009')));
  tap(1009);

  await waitFor(() => expect(isVendorLandingDetailLoaded(read, '1009')).toBe(true));
  await waitFor(() => expect(wasVendorLandingPrefetched(read, '1009')).toBe(false));
  expect(wasTrusted).toBe(true);
  expect(asked[0]?.payload).toMatchObject({
    name: 'MovaroAIDynamicModal',
    params: {navigatorName: 'Common', screenName: 'VendorLandingPage'},
  });
  expect(sent.mock.calls.map(([request]) => request)).toMatchObject([
    {url: 'public/vendor/landing', params: {vendor_id: 1009, platform_id: 77}},
    {url: 'customer/vendors/detail', data: {vendor_id: 1009, platform_id: 1, isMovaroAI: true}},
  ]);
});

it('fills a heart on the grocery landing, and empties it again', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  function FirstVendor() {
    const list = useAppSelector(groceryPlatformListingConfig.sortAndDefaultSelector).find(
      isDefaultVendors,
    );
    const favouriteAction = useVendorFavourite(list?.uniqueKey);
    return (
      list && (
        <GroceryItemCard v2 item={list.items[0] as Vendor} favouriteAction={favouriteAction} />
      )
    );
  }
  const {store} = renderOnScreen(
    <PlatformListingScopeContext value={groceryPlatformListingConfig}>
      <FirstVendor />
    </PlatformListingScopeContext>,
  );
  await act(() => store.dispatch(loadListing({name: 'grocery', platformId: PlatformType.GROCERY})));
  act(() => void store.dispatch(updateAuthToken('t-101')));

  fireEvent.press(screen.getByRole('checkbox', {checked: false}));
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toBe('Added to your favourites'));
  fireEvent.press(await screen.findByRole('checkbox', {checked: true}));
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toBe('Removed from your favourites'));
  expect(await screen.findByRole('checkbox', {checked: false})).toBeTruthy();
});
