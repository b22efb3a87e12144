import AsyncStorage from '@react-native-async-storage/async-storage';
import {StackActions} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Text} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {menuOf, productChangesIn} from '@dev-backend/shops/products';
import {vendorsIn} from '@dev-backend/shops/town';
import {getWorld} from '@dev-backend/world';
import {allowBaskets} from '@test/carts';
import {devBackendAdapter} from '@test/devBackendAdapter';
import {holdAnswer} from '@test/holdAnswer';
import {leaveFor, NIGHT} from '@test/leaveFor';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';
import {answerOnly} from '@test/sparseAnswers';

import type {VendorDetailsParams} from '@/navigation/params';
import {rootNavigationRef} from '@/navigation/rootReference';
import ProductSearchRestaurants from '@/screens/vendorPage/menuSearch/ProductSearchRestaurants';
import AnalyticService from '@/services/analytics/AnalyticService';
import {ApiClient} from '@/services/api/ApiClient';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {updateAuthToken} from '@/store/auth/authSlice';
import {setCartToTakeAway} from '@/store/cart/cartSlice';
import {selectUnifiedBaskets} from '@/store/cart/unifiedCart';
import {addFavoriteVendorAction} from '@/store/home/favouriteVendorRequest';
import {markOpened} from '@/store/multiCart/markOpened';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {updateNotificationFlow} from '@/store/services/servicesSlice';
import type {AppDispatch} from '@/store/store';
import {getFilterProducts} from '@/store/vendor/filteredSelectors';
import {getProductList} from '@/store/vendor/menuSelectors';
import {setIsTakeAway} from '@/store/vendor/vendorProductlistSlice';

import VendorProductList from './VendorProductList';

const world = getWorld('default');
const Stack = createStackNavigator();
const Home = () => <Text>Home</Text>;

// Baskets and take-away marks are stored, and would come back in the middle of the next test.
beforeEach(() => AsyncStorage.clear());

function openApp() {
  return renderOnScreen(
    <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
      <Stack.Screen name="Home" component={Home} />
      <Stack.Screen name="VendorDetails" component={VendorProductList} />
      <Stack.Screen name="ProductSearchRestaurants" component={ProductSearchRestaurants} />
    </Stack.Navigator>,
  );
}

const push = (name: string, params?: object) =>
  act(() => rootNavigationRef.dispatch(StackActions.push(name, params)));
const openMenu = (params: VendorDetailsParams) =>
  push('VendorDetails', {platform_id: 1, ...params});
const goBack = () => act(() => rootNavigationRef.goBack());

it('asks once for details and menu, and again for the details of a pick-up', async () => {
  const recorded = jest.spyOn(AnalyticService, 'recordEvent');
  const {store} = openApp();
  openMenu({
    vendor_id: '1001',
    search_term: 'bread',
    isOdz: true,
    vendor_open_event_params: {From: 'Test'},
  });
  await screen.findByText('Garlic Bread');
  expect(sentTo('vendors/detail')).toMatchObject([
    {
      vendor_id: 1001,
      platform_id: 1,
      treasure_id: null,
      is_odz: true,
      is_from_deep_link: true,
      cpc_id: null,
      is_reorder: false,
      search_term: 'bread',
    },
  ]);

  act(() => void store.dispatch(setIsTakeAway({vendor_id: 1001, value: true})));
  await waitFor(() =>
    expect(sentTo('vendors/detail').map(one => one.takeaway_vendor_id)).toContain(1001),
  );
  expect(sentTo('vendors/detail')).toHaveLength(2);
  expect(sentTo('public/products')).toEqual([
    {vendor_id: '1001', platform_id: '1', language_id: '0'},
  ]);
  expect(recorded.mock.calls.filter(([name]) => name === 'Vendor Open')).toEqual([
    ['Vendor Open', 'vnopen', {From: 'Test', 'Cuisine Name': expect.any(String)}],
  ]);
});

it('keeps its own menu and basket under another vendor, and adds one line from menu and search', async () => {
  const {store} = openApp();
  openMenu({vendor_id: 1001});
  await screen.findByText('Garlic Bread');
  openMenu({vendor_id: 1010});
  await screen.findByText('Grilled Sea Bass');
  goBack();
  await waitFor(() => expect(store.getState().cart.vendorDetails.id).toBe(1001));
  await press('Add: Garlic Bread');

  push('ProductSearchRestaurants');
  fireEvent.changeText(await screen.findByLabelText(/^Search in/), 'garlic b');
  await waitFor(() => expect(screen.queryByText('Beef Lasagne')).toBeNull());
  await press('One more: Garlic Bread');
  expect(selectUnifiedBaskets(store.getState())).toMatchObject([
    {items: [{vendorId: 1001, productId: 1_001_001, quantity: 2}]},
  ]);

  goBack();
  goBack();
  await waitFor(() => expect(store.getState().vendorProductlist.menus).toEqual({}));
  expect(store.getState().cart.vendorDetails).toEqual({});
});

it('stays whole under another vendor, also when its details do not come again', async () => {
  openApp();
  openMenu({vendor_id: 1007});
  await screen.findByText('Pad Thai');
  openMenu({vendor_id: 1001});
  await screen.findByText('Garlic Bread');
  faultsIn(world).push({path: 'customer/vendors/detail', status: 500, message: 'Try later.'});
  goBack();
  await screen.findByText('Try later.');
  expect(screen.getByText('Dragon Wok')).toBeTruthy();
  expect(screen.getByRole('button', {name: /^Treasure/})).toBeTruthy();
});

it('is a delivery again after a listing has said so', async () => {
  const {store} = openApp();
  store.dispatch(setIsTakeAway({vendor_id: 1005, value: true}));
  store.dispatch(setCartToTakeAway({vendor_id: 1005}));
  store.dispatch(setIsTakeAway({vendor_id: 1005, value: false}));
  openMenu({vendor_id: 1005});
  await screen.findByText('Koi');
  expect(sentTo('vendors/detail').map(one => one.takeaway_vendor_id)).toEqual([undefined]);
});

it('keeps a pick-up without an order until the last page of its vendor has closed', async () => {
  const {store} = openApp();
  const openPages = () => screen.UNSAFE_queryAllByType(VendorProductList).length;
  const isTakeaway = () => store.getState().vendorProductlist.vendorTakeaway[1005];
  act(() => store.dispatch(markOpened(1005, 'pick-up')));
  openMenu({vendor_id: 1005});
  openMenu({vendor_id: '1005'});
  await screen.findAllByText('Koi');
  goBack();
  await waitFor(() => expect(openPages()).toBe(1));
  expect(isTakeaway()).toBe(true);
  goBack();
  await waitFor(() => expect(openPages()).toBe(0));
  expect(isTakeaway()).toBe(false);
});

it("searches the whole menu from a landing page's category, which stays alone on its page", async () => {
  const {store} = openApp();
  const products = menuOf(world, vendorsIn(world)[1009]!);
  const [first, last] = [products[0]!, products.at(-1)!];
  // The params need not name the vendor.
  const menuParams = {stamps_vendor: 0};
  openMenu({vendor_id: 1009, DesignType: 2, category_id: first.category.id, menuParams});
  await screen.findByText(first.name[0]);
  push('ProductSearchRestaurants');
  fireEvent.changeText(await screen.findByLabelText(/^Search in/), last.name[0]);
  expect(await screen.findByText(last.name[0])).toBeTruthy();
  expect(getProductList(store.getState(), 1009)).toHaveLength(1);
});

it('closes itself, and not the page above, when the details fail', async () => {
  openApp();
  faultsIn(world).push({path: 'customer/vendors/detail', status: 500, message: 'Closed for good.'});
  const failure = holdAnswer('customer/vendors/detail');
  openMenu({vendor_id: 1003});
  await failure.isAnswered();
  openMenu({vendor_id: 1001});
  await failure.release();
  await screen.findByText('Garlic Bread');

  goBack();
  expect(await screen.findByText('Closed for good.')).toBeTruthy();
  expect(await screen.findByText('Home')).toBeTruthy();
});

it('offers another try for the menu, then opens the product of a deal once', async () => {
  const {store, asked} = openApp();
  const Details = {vendor_id: 1001, product_id: 1_001_002};
  store.dispatch(updateNotificationFlow({GoToProductDetails: true, fromDeals: true, Details}));
  faultsIn(world).push({path: 'public/products', answer: 'none'});
  openMenu({vendor_id: 1001, isVendor: false, item: {id: 1_001_002}});
  await press('Try again');
  await screen.findByText('Garlic Bread');
  push('Home');
  goBack();
  expect(asked).toMatchObject([
    {payload: {name: 'PRODUCT_DETAILS', params: {item: {name_english: 'Pasta of the Day'}}}},
  ]);
  expect(store.getState().services.notificationFlow).toBeNull();
});

it('takes only the answer to the present filter, also after a failure', async () => {
  const {store} = openApp();
  openMenu({vendor_id: 1010, passedDetails: {vendor_has_filters: true}});
  await screen.findByText('Grilled Sea Bass');
  faultsIn(world).push({path: 'customer/product/filtered', answer: 'none'});
  await press('Offers');
  await screen.findByRole('button', {name: 'Try again'});

  const late = holdAnswer('customer/product/filtered');
  await press('Under QAR 20');
  await late.isAnswered();
  await press('For a party');
  await screen.findByText("Captain's Platter");
  await late.release();
  expect(getFilterProducts(store.getState()).map(one => one.name_english)).toEqual([
    "Captain's Platter",
  ]);
});

it('pages a filtered menu without doubles, and sorts it from the start', async () => {
  const {store} = openApp();
  const products = () => getFilterProducts(store.getState());
  // One that nobody can read fills a page too.
  productChangesIn(world)[1_012_004] = {id: Number.NaN};
  openMenu({vendor_id: 1012, filters: [{category_id: 0}]});
  await screen.findByRole('button', {name: 'Sort by'});
  await waitFor(() => {
    fireEvent(screen.getByTestId('vendor_menu'), 'endReached');
    expect(products().length).toBeGreaterThan(24);
  });
  expect(new Set(products().map(({id}) => id)).size).toBe(products().length);

  await press('Sort by');
  fireEvent.press(await screen.findByRole('radio', {name: 'Lowest price'}));
  await press('Apply');
  await waitFor(() => expect(products()).toHaveLength(24));
  expect(sentTo('product/filtered')).toContainEqual(
    expect.objectContaining({start: 0, params: [{category_id: 0}, null, 'sort=3']}),
  );
});

it('sells from a menu that says no more than it must', async () => {
  const {store} = openApp();
  const products = [{id: 7, name_english: 'Flat Bread', product_price: '12.00'}];
  const sayMore = answerOnly({
    'customer/vendors/detail': {data: {vendorDetails: {id: 1002, requested_vendor_id: 1001}}},
    'customer/v3/product/get': {data: {product_list: [{id: 1, products}]}},
  });
  openMenu({vendor_id: 1001});
  await press('Add: Flat Bread');
  await screen.findByRole('button', {name: 'One more: Flat Bread'});
  await screen.findByTestId('open_cart_button');
  sayMore();
  expect(selectUnifiedBaskets(store.getState())).toMatchObject([
    {vendorId: 1001, items: [{quantity: 1}]},
  ]);
});

it('offers what was ordered before once the customer has signed in', async () => {
  const {store} = openApp();
  openMenu({vendor_id: 1001, DesignType: 1});
  await screen.findByText('Garlic Bread');
  expect(sentTo('vendor/history')).toEqual([]);

  act(() => void store.dispatch(updateAuthToken('t-102')));
  expect(await screen.findByRole('header', {name: 'Order again'})).toBeTruthy();
});

it('books bare products in their vendor’s vertical, not in the one that the customer came from', async () => {
  const {store} = openApp();
  await act(() => allowBaskets(store));
  act(() => void store.dispatch(updatePlatformId(5)));
  ApiClient.defaults.adapter = async config => {
    const answer = await devBackendAdapter(config);
    const isMenu = config.url === 'public/products';
    return isMenu ? {...answer, data: answer.data.replaceAll('"platform_id":1,', '')} : answer;
  };
  push('VendorDetails', {vendor_id: 1001});
  await press('Add: Garlic Bread');
  await screen.findByRole('button', {name: 'One more: Garlic Bread'});
  ApiClient.defaults.adapter = devBackendAdapter;
  expect(Object.keys(store.getState().multiCart.baskets)).toEqual(['1001_1']);
});

it('tells in the morning that the shop has opened and a dish is back, in the list as it was left', async () => {
  openApp();
  const vendor = vendorsIn(world)[1001]!;
  vendor.is_open = false;
  productChangesIn(world)[1_001_001] = {stock: 0};
  openMenu({vendor_id: 1001});
  await screen.findByText('Closed');
  await press('Offers');
  await waitFor(() => expect(screen.queryByText('Garlic Bread')).toBeNull());

  vendor.is_open = true;
  productChangesIn(world)[1_001_001] = {stock: 50};
  await leaveFor(NIGHT);
  await waitFor(() => expect(screen.queryByText('Closed')).toBeNull());
  expect(screen.queryByText('Garlic Bread')).toBeNull();
  await press('All');
  await screen.findByRole('button', {name: 'Add: Garlic Bread'});
});

const office = {latitude: 25.42, longitude: 51.45};
const heart = {vendor_id: 1005, platform_id: 1, status: 1} as const;

it.each<[string, (dispatch: AppDispatch) => unknown]>([
  ['a pick-up', dispatch => dispatch(setIsTakeAway({vendor_id: 1005, value: true}))],
  [
    'another address',
    async dispatch => {
      await AsyncStorage.setItem('DeliveryDetails', JSON.stringify(office));
      dispatch(setDeliveryDeatilsAction(office));
    },
  ],
  ['a heart', dispatch => dispatch(addFavoriteVendorAction(heart))],
])('keeps %s that is chosen while the morning’s answer is on its way', async (_, choose) => {
  const {store} = openApp();
  act(() => void store.dispatch(updateAuthToken('t-102')));
  const shown = () => {
    const {eta, distance, favourite} = store.getState().cart.vendorDetails;
    return {eta, distance, favourite};
  };
  vendorsIn(world)[1005]!.latitude += 0.1;
  openMenu({vendor_id: 1005});
  await waitFor(() => expect(shown().eta).toBe(25));
  const before = shown();
  const morning = holdAnswer('customer/vendors/detail');
  await leaveFor(NIGHT);
  await morning.isAnswered();
  await act(async () => choose(store.dispatch));
  await waitFor(() => expect(shown()).not.toEqual(before));
  const chosen = shown();
  await morning.release();
  expect(shown()).toEqual(chosen);
});
