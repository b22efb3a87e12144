import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {flagsIn} from '@dev-backend/town/flags';
import {getWorld} from '@dev-backend/world';
import {add, allowBaskets, heldBy, ware} from '@test/carts';
import {renderOnScreen} from '@test/renderOnScreen';

import {ServiceType} from '@/constants/enumerations';
import {rootNavigationRef} from '@/navigation/rootReference';
import {publicLanding} from '@/records/home';
import {landingRow, RowKind} from '@/records/homeRows';
import {AllPlatformsHost} from '@/screens/homeSections/AllPlatformsHost';
import AnalyticService from '@/services/analytics/AnalyticService';
import {ApiClient} from '@/services/api/ApiClient';
import {setLandingData} from '@/store/home/homeSlice';
import {recombineLanding} from '@/store/home/landingMerge';
import {getLandingDetailsAction} from '@/store/home/landingRequests';
import {getOrderAgainAction} from '@/store/home/orderAgainRequests';
import {useAppSelector} from '@/store/hooks';
import {setHomeIsLoading} from '@/store/listing/filterSlice';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {splashScreenAction} from '@/store/splash/splashRequests';
import {globalValues} from '@/utils/globalValues';

import {OrderAgain} from './OrderAgain';
import {RowItems} from './RowItems';

const record = jest.spyOn(AnalyticService, 'recordEvent');
const events = () => record.mock.calls.map(([name, , properties]) => [name, properties]);

beforeEach(async () => {
  await AnalyticService.initConfig();
  globalValues.isNav = false;
  record.mockClear();
});

const showRow = (row: object) =>
  renderOnScreen(<RowItems row={landingRow.read({id: 1, ...row})!} />, {customer: 102});
const button = (name: string | RegExp) => screen.getByRole('button', {name});
const names = () => screen.getAllByRole('button').map(one => one.props.accessibilityLabel);
const press = (name: string | RegExp) => act(async () => fireEvent.press(button(name)));

describe('tiles', () => {
  it.each<[string, object, string, object]>([
    ['a vertical', {platform_id: 5}, 'PlatformDetailsGrocery', {platform_id: 5}],
    ['the marketplace', {platform_id: '2'}, 'Marketplace', {platform_id: 2}],
    ['a filter', {platform_id: 1, filter_id: 22}, 'PlatformDetails', {isFilter: true}],
    [
      'a vendor before its vertical',
      {platform_id: 1, vendor_id: 1001},
      'VendorDetails',
      {vendor_id: 1001},
    ],
    ['coffee, with a place', {platform_id: 112}, 'PlatformDetails', {stampCoords: {}}],
    [
      'a service',
      {service_type: 2, service_status: 1, enable_info: 3},
      'PickAndDrop',
      {enable_info: 3},
    ],
  ])('opens %s, once for two quick taps', async (_, tile, page, params) => {
    const {asked} = showRow({type: RowKind.APPS, items: {name: 'Tile', ...tile}});
    await act(async () => [1, 2].forEach(() => fireEvent.press(button('Tile'))));
    const opened = [{payload: {params: {screen: page, params}}}];
    await waitFor(() => expect(asked).toMatchObject(opened), {timeout: 5000});
    expect(events().filter(([name]) => name === 'home_click')).toHaveLength(2);
  });

  it('records a service that is off, and opens nothing', async () => {
    const items = [{name: 'Boats', service_type: 6, service_status: 0}];
    const {asked} = showRow({type: RowKind.PLATFORM_GRID, items: [{items}]});
    await press('Boats');
    expect(asked).toEqual([]);
    expect(events()).toEqual([
      [
        'Platfrom Click',
        {'Screen Name': 'Home', service_name: 'Boats', service_type: 6, service_status: 0},
      ],
      [
        'home_click',
        {
          click_source: 'apps',
          ui_block: 'apps-list',
          target_type: 'service',
          target_id: 6,
          target_vertical: '',
        },
      ],
    ]);
  });

  it('follows switches and flags that come late', async () => {
    const items = [
      {name: 'Hotels', service_type: 4},
      {name: 'Tickets', service_type: 9},
    ];
    const {store} = showRow({type: RowKind.SERVICES, items});
    expect(names()).toEqual(['Tickets']);
    await act(() => store.dispatch(splashScreenAction({})));
    expect(names()).toEqual(['Hotels', 'Tickets']);

    flagsIn(getWorld('default')).tickets = {value: 'off'};
    act(() => AnalyticService.setUserId('102'));
    await waitFor(() => expect(names()).toEqual(['Hotels']));
  });
});

it('takes a deal into its basket and out again, within the stock', async () => {
  const deals = [ware(1001001, {has_options: 0, use_stock_system: 1, current_stock: 2})];
  const {store} = showRow({type: RowKind.DEALS, deals});
  await allowBaskets(store);
  for (const step of [/^Add/, /^One more/, /^One more/]) {
    await press(step);
  }
  expect(heldBy(store)).toEqual({'1001_1': ['2 x 1001001']});
  await press(/^One less/);
  await press(/^Remove/);
  expect(heldBy(store)).toEqual({});
});

it('knows the price of a deal that tells only its prices, and asks once for its choices', async () => {
  const deal = ware(1001001, {product_price: 20, promotion_price: 18, promotion_type_id: 5});
  const {store, asked} = showRow({type: RowKind.DEALS, deals: [deal]});
  await allowBaskets(store);
  expect(screen.getByText('QAR 18')).toBeTruthy();
  await press(/^Add/);
  expect(asked).toMatchObject([{payload: {name: 'PRODUCT_DETAILS'}}]);
  expect(heldBy(store)).toEqual({});

  act(() => add(store, deal));
  await press(/^One more/);
  expect(asked).toHaveLength(1);
  expect(heldBy(store)).toEqual({'1001_1': ['2 x 1001001']});
});

it('leaves the promotion of a deal without a lower price to its page', () => {
  const row = landingRow.read({id: 1, type: RowKind.DEALS, deals: [ware(1001001)]});
  expect(row).not.toHaveProperty('deals.0.has_promotion');
});

it("shows a vertical's own orders beside all of home", async () => {
  const {store} = renderOnScreen(
    <>
      <OrderAgain isHome />
      <OrderAgain />
    </>,
    {customer: 102},
  );
  act(() => void store.dispatch(updatePlatformId(5)));
  await screen.findAllByRole('button');
  const orders = store.getState().home.initialReorderList;
  const shownOf = (vertical: number) =>
    screen.getAllByText(orders.find(order => order.platform_id === vertical)!.title).length;
  expect([shownOf(1), shownOf(5)]).toEqual([1, 2]);

  jest.spyOn(ApiClient, 'request').mockResolvedValueOnce({status: 200, data: {data: {}}});
  const ratingOnly = {useOld: false, is_home_rating: true};
  await act(async () => {
    await store.dispatch(getOrderAgainAction(ratingOnly)).unwrap();
  });
  expect([shownOf(1), shownOf(5)]).toEqual([1, 2]);
});

it('has home load anew on the return from a failed payment, and no sooner', async () => {
  const Stack = createStackNavigator();
  const items = [{service_type: ServiceType.PRO, service_status: 1}];
  const row = landingRow.read({id: 1, type: RowKind.RETRY_PAYMENT, title: 'Failed', items})!;
  const {store} = renderOnScreen(
    <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
      <Stack.Screen name="Home">{() => <RowItems row={row} />}</Stack.Screen>
      <Stack.Screen name="MOVARO_PRO">{() => null}</Stack.Screen>
    </Stack.Navigator>,
    {customer: 123},
  );
  act(() => void store.dispatch(setHomeIsLoading(false)));
  await press('Failed');
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe('MOVARO_PRO');
  expect(store.getState().filter.homeIsLoading).toBe(false);
  await act(async () => rootNavigationRef.goBack());
  expect(store.getState().filter.homeIsLoading).toBe(true);
});

function Landing() {
  const rows = useAppSelector(state => state.home.landingData);
  return (
    <>
      {rows.map(row => (
        <RowItems key={row.id} row={row} />
      ))}
      <AllPlatformsHost />
    </>
  );
}

it("draws the town's landing, and lists behind More the tile that it replaces", async () => {
  const {store, asked} = renderOnScreen(<Landing />, {customer: 102});
  await act(() => store.dispatch(splashScreenAction({})));
  await act(() => store.dispatch(getLandingDetailsAction()));
  for (const title of ['Order again', 'Top brands', 'Leave it to us', 'Loved in your area']) {
    await screen.findByRole('header', {name: title});
  }
  // A row draws what lies out of sight once it is moved.
  const nativeEvent = {
    contentOffset: {x: 600},
    contentSize: {width: 1000},
    layoutMeasurement: {width: 400},
  };
  fireEvent.scroll(button('Pharmacy'), {nativeEvent});
  expect(screen.queryByRole('button', {name: 'Tamween'})).toBeNull();

  await press('More');
  fireEvent.press(await screen.findByRole('button', {name: 'Tamween'}));
  expect(asked).toMatchObject([{payload: {params: {screen: 'TAMWEEN_NAVIGATOR'}}}]);
}, 30_000);

it('lists behind the More of the grid what it hides, also below a row of apps', async () => {
  const {store} = renderOnScreen(<Landing />, {customer: 102});
  const items = [1, 2, 3, 4, 5, 6, 7, 8, 9].map(id => ({name: `Tile ${id}`, platform_id: id}));
  const chat = {service_type: ServiceType.WHATSAPP, number: '55000111'};
  const apps = [
    {name: 'Food', platform_id: 1, vendor_id: 0},
    {name: 'Chat', ...chat},
  ];
  const data = publicLanding.read({
    landing_screen: [
      {id: 1, type: RowKind.APPS, title: 'Order from', items: apps},
      {
        id: 2,
        type: RowKind.PLATFORM_GRID,
        showMoreEnabled: true,
        items: [...items, {name: 'Another chat', ...chat, number: '55000222'}],
      },
    ],
  });
  act(() => void store.dispatch(setLandingData(recombineLanding({data}, {}))));
  await press('More');
  expect(await screen.findByRole('button', {name: 'Tile 9'})).toBeTruthy();
  expect(names()).toEqual([
    'Close',
    'Food',
    'Chat',
    ...items.slice(1).map(({name}) => name),
    'Another chat',
  ]);
});
