import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {productChangesIn} from '@dev-backend/shops/products';
import {getWorld} from '@dev-backend/world';
import {add, allowBaskets, heldBy, ware} from '@test/carts';
import {holdAnswer} from '@test/holdAnswer';
import {leaveFor, leaveForAMinute, NIGHT} from '@test/leaveFor';
import {pressLast} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {emitAppEvent} from '@/device/appEvents';
import AnalyticService, {EXPERIMENT_UPDATE_EVENT} from '@/services/analytics/AnalyticService';
import {ApiClient} from '@/services/api/ApiClient';
import {getAddressesAction} from '@/store/addresses/addressRequests';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {beginPlaceChoice, changeDeliveryAddress} from '@/store/app/deliveryPoint';
import {updateAuthToken} from '@/store/auth/authSlice';
import {openBasket} from '@/store/cart/basketProxy';
import {setCartToTakeAway} from '@/store/cart/cartSlice';
import {paidLinesOf, removePaidLines} from '@/store/cart/paidLines';
import {saveCountryData} from '@/store/country/countrySlice';
import {setAddressPopupOnCart} from '@/store/modal/modalSlice';
import {giveUpVerify} from '@/store/orderPlacing/verifyUnderLoader';

import Cart from './Cart';

jest.mock('@/store/app/comparePlace', () => ({checkPlaceForCart: () => () => {}}));

const POINT = {latitude: 25.2856, longitude: 51.531};
/** At the town's price, so that no change has to be accepted. */
const FEAST = ware(1001014, {product_price: 89});
const HOME = {...POINT, address_id: 1022, address: 'Villa 7'};

type Setting = {customer?: number; place?: object; saved?: object[]; upsell?: string};

async function showCart(products: ReturnType<typeof ware>[], setting: Setting = {}) {
  const {customer = 102, place = HOME, saved = [{id: 1022}], upsell = 'a'} = setting;
  const variantOf = AnalyticService.getVariantValue.bind(AnalyticService);
  jest
    .spyOn(AnalyticService, 'getVariantValue')
    .mockImplementation(key => (key === 'checkout-upsale' ? upsell : variantOf(key)));
  const shown = renderOnScreen(<></>, {customer});
  const {store} = shown;
  await act(() => allowBaskets(store, {addressSchema: {local: saved, gcc: saved}}));
  act(() => {
    store.dispatch(updateAuthToken(customer ? `t-${customer}` : null));
    store.dispatch(setDeliveryDeatilsAction(place as never));
    products.forEach(product => add(store, product));
    store.dispatch(openBasket(Object.keys(store.getState().multiCart.baskets)[0]!));
  });
  const sent = jest.spyOn(ApiClient, 'request');
  const record = jest.spyOn(AnalyticService, 'recordEvent');
  shown.redraw(<Cart />);
  return {
    ...shown,
    verifies: () => sent.mock.calls.filter(([{url}]) => url === 'customer/v2/orders/verify').length,
    events: (name: string) =>
      record.mock.calls.filter(call => call[0] === name).map(call => call[2]),
  };
}
afterEach(() => jest.restoreAllMocks());

const opening = (page: string, params?: object) => [
  {payload: {params: {screen: page, ...(params && {params})}}},
];

describe('the lines', () => {
  it('change their basket at once, within stock and offer limit', async () => {
    const {store} = await showCart([
      ware(1001001),
      ware(1001010, {use_stock_system: 1, current_stock: 2}),
      ware(1001011, {use_stock_system: 1}),
      ware(1001012, {per_customer_limit: 1}),
    ]);
    for (const id of [1001010, 1001010, 1001011, 1001012]) {
      await pressLast(`One more: Ware ${id}`);
    }
    await pressLast('Remove: Ware 1001001');
    expect(heldBy(store)['1001_1']).toEqual(['2 x 1001010', '2 x 1001011', '1 x 1001012']);
    expect(screen.getByTestId('footer_total')).toHaveTextContent('QAR 50.00');
  });

  it('show the free units that they earn', async () => {
    await showCart([ware(1001001, {has_promotion: 1, promotion_type_id: 2})]);
    expect(screen.queryByText('1 free')).toBeNull();
    await pressLast('One more: Ware 1001001');
    expect(screen.getByText('1 free')).toBeTruthy();
  });

  it('that have sold out hold the checkout back until they are removed', async () => {
    productChangesIn(getWorld('default'))[1001003] = {stock: 0};
    const {store} = await showCart([ware(1001003), ware(1001001), ware(1001011)]);
    expect(await screen.findAllByText('Sold out')).toHaveLength(2);
    expect(screen.getByTestId('checkout_button')).toBeDisabled();
    await pressLast('Remove them');
    expect(heldBy(store)['1001_1']).toEqual(['1 x 1001001']);
    expect(screen.getByTestId('checkout_button')).toBeEnabled();

    // The last one sells out while the page is open.
    productChangesIn(getWorld('default'))[1001001] = {stock: 0};
    await pressLast('Checkout');
    await screen.findByText('Sold out');
  });

  it('that had sold out in the evening are for sale again in the morning', async () => {
    productChangesIn(getWorld('default'))[1001001] = {stock: 0};
    await showCart([ware(1001001)]);
    await screen.findByText('Sold out');
    const checks = sentTo('baskets/items/verify').length;
    await leaveForAMinute();
    expect(sentTo('baskets/items/verify')).toHaveLength(checks);

    productChangesIn(getWorld('default'))[1001001] = {stock: null};
    await leaveFor(NIGHT);
    await waitFor(() => expect(screen.queryByText('Sold out')).toBeNull());
    expect(screen.getByTestId('checkout_button')).toBeEnabled();
  });

  it('that have sold out lead to similar products, and those to their page', async () => {
    const {asked} = await showCart([ware(1019002)]);
    await pressLast('Similar: Ware 1019002');
    fireEvent.press((await screen.findAllByText('Hummus')).at(-1)!);
    await waitFor(() =>
      expect(asked).toMatchObject([
        {payload: {name: 'PRODUCT_DETAILS', params: {item: {name_english: 'Hummus'}}}},
      ]),
    );
  });

  it('of joined Ridir baskets are edited in their own vendor’s basket, and cleared together', async () => {
    const {store, asked} = await showCart([7001001, 7001002, 7002001, 1001001].map(id => ware(id)));
    await act(async () => fireEvent.press(screen.getByText('Ware 7002001')));
    await waitFor(() =>
      expect(asked).toMatchObject([
        {
          payload: {
            params: {isFromCart: true, vendor: {vendor_id: 7002}, variables: {RowIndex: 0}},
          },
        },
      ]),
    );
    await pressLast('Clear the basket');
    await pressLast('OK');
    expect(heldBy(store)).toEqual({'1001_1': ['1 x 1001001']});
    expect(screen.getByText('Your basket is empty')).toBeTruthy();
  });

  it('are edited with their choices, though they lack the mark of a product with options', async () => {
    const {store, asked} = await showCart([ware(1001001)]);
    const adonsList = [{id: 1, name_english: 'Cheese', price: 2, added: true}];
    act(() => add(store, ware(1001002, {has_options: 0}), {adonsList}));
    await act(async () => fireEvent.press(screen.getByText('Ware 1001002')));
    await waitFor(() =>
      expect(asked).toMatchObject([{payload: {params: {item: {has_options: 1, adonsList}}}}]),
    );
  });

  it('are no copy any more once the screen has closed', async () => {
    const {store, redraw} = await showCart([ware(1001001)]);
    redraw(<></>);
    expect(heldBy(store)).toEqual({'1001_1': ['1 x 1001001']});
  });
});

describe('the checkout button', () => {
  it.each<[string, Setting, object]>([
    [
      'a guest to the sign-in',
      {customer: 0, upsell: 'b'},
      opening('AuthPhoneLogin', {fromBasket: true}),
    ],
    [
      'a customer without addresses to the map',
      {place: POINT, saved: []},
      opening('Location', {from_cart_set: true}),
    ],
    [
      'a bare point to the address form',
      {place: POINT},
      opening('AddressFields', {from: 'cart', currentLocation: POINT}),
    ],
  ])('sends %s', async (_, setting, expected) => {
    const {asked, verifies} = await showCart([FEAST], setting);
    await pressLast('Checkout');
    expect(asked).toMatchObject(expected);
    expect(verifies()).toBe(0);
  });

  it('has a shipping address confirmed, also one that was just saved', async () => {
    const {store, asked} = await showCart([FEAST], {place: {latitude: null, address_id: 1022}});
    const market = {code: 2, english_name: 'Oman', currency_en: 'OMR', GCC: true, flagImg: ''};
    act(() => void store.dispatch(saveCountryData(market)));
    await pressLast('Checkout');
    expect([store.getState().modal.isConfirmAddressModalCartOpen, asked]).toEqual([true, []]);
  });

  it('waits for an address that was just chosen, and asks for no other', async () => {
    const {store, asked, verifies} = await showCart([FEAST], {place: POINT});
    const lookup = holdAnswer('customer/location/resolve');
    act(() => void store.dispatch(changeDeliveryAddress(HOME)));
    await pressLast('Checkout');
    // Whoever closes the loader is not taken on later.
    await act(async () => giveUpVerify());
    expect(store.getState().cart.isLoading).toBe(false);
    await lookup.release();
    expect([verifies(), asked]).toEqual([0, []]);

    const next = holdAnswer('customer/location/resolve');
    act(
      () => void store.dispatch(changeDeliveryAddress({...HOME, latitude: HOME.latitude + 0.01})),
    );
    await pressLast('Checkout');
    await next.release();
    await waitFor(() => expect(asked).toMatchObject(opening('PlaceOrder')));
  });

  it('delivers to where an edited address is now', async () => {
    const {store, asked} = await showCart([FEAST]);
    await act(() => store.dispatch(getAddressesAction({start: 0, end: 9})));
    await pressLast('Checkout');
    await waitFor(() => expect(asked).toMatchObject(opening('PlaceOrder')));
    const office = {latitude: 25.2897, longitude: 51.5262};
    expect(sentTo('orders/verify').at(-1)).toMatchObject(office);
    expect(store.getState().app.deliveryDetails).toMatchObject({...office, location_id: 1});
  });

  it('verifies once for two taps, and keeps the copy for the checkout', async () => {
    const {store, asked, verifies} = await showCart([FEAST]);
    await act(async () =>
      [1, 2].forEach(() => fireEvent.press(screen.getByTestId('checkout_button'))),
    );
    await waitFor(() => expect(asked).toMatchObject(opening('PlaceOrder')));
    expect(verifies()).toBe(1);
    expect(store.getState().cart).toMatchObject({proxyCheckoutInProgress: true, isLoading: false});
  });

  it('asks anew after the loader was closed, whatever the first answer would have been', async () => {
    const {store, asked, verifies} = await showCart([FEAST]);
    const first = holdAnswer('customer/v2/orders/verify');
    await pressLast('Checkout');
    await first.isAnswered();
    await act(async () => giveUpVerify());
    expect(store.getState().cart.isLoading).toBe(false);
    await pressLast(/^One more/);
    await first.release();
    expect(asked).toEqual([]);
    await pressLast('Checkout');
    const passRespanceData = {total_amount: 178};
    await waitFor(() => expect(asked).toMatchObject(opening('PlaceOrder', {passRespanceData})));
    expect(verifies()).toBe(2);
  });

  it('tells of a new price before it goes on, also to the basket', async () => {
    const {store, asked} = await showCart([{...FEAST, product_price: 80}]);
    await pressLast('Checkout');
    expect(await screen.findByText(/ 89\.00$/)).toBeTruthy();
    expect(asked).toEqual([]);
    await pressLast('Got it');
    await waitFor(() => expect(asked).toMatchObject(opening('PlaceOrder')));
    expect(store.getState().multiCart.baskets['1001_1']?.subtotal).toBe(89);
  });

  it.each([
    ['at once', 89],
    ['after a new price', 80],
  ])('hands on no bill with goods found to be paid for (%s)', async (_, product_price) => {
    const {store, asked} = await showCart([ware(1001001), {...FEAST, product_price}]);
    const answer = holdAnswer('customer/v2/orders/verify');
    await pressLast('Checkout');
    const paid = paidLinesOf(store.getState().cart.items.slice(0, 1));
    act(() => void store.dispatch(removePaidLines(paid)));
    await answer.release();
    if (product_price !== FEAST.product_price) {
      await pressLast('Got it');
    }
    await waitFor(() => expect(asked).toMatchObject(opening('PlaceOrder')));
    expect(asked[0]).toHaveProperty('payload.params.params.passRespanceData', {});
  });

  it('hands on no bill when the phone has found another address meanwhile', async () => {
    const {store, asked} = await showCart([FEAST]);
    const answer = holdAnswer('customer/v2/orders/verify');
    await pressLast('Checkout');
    const office = {...HOME, address_id: 1021};
    await act(() => store.dispatch(changeDeliveryAddress(office)));
    await answer.release();
    await waitFor(() => expect(asked).toMatchObject(opening('PlaceOrder')));
    expect(asked[0]).toHaveProperty('payload.params.params.passRespanceData', {});
  });

  it('asks first when the phone is far from the address, and the answer stands', async () => {
    const {store, asked, verifies} = await showCart([FEAST]);
    // After a sign-in, until the phone has found itself.
    const automatic = beginPlaceChoice();
    act(() => void store.dispatch(setAddressPopupOnCart(true)));
    await pressLast('Checkout');
    expect(verifies()).toBe(0);
    const office = {...HOME, address_id: 1021};
    await act(() => store.dispatch(changeDeliveryAddress(office, null, automatic)));
    await pressLast('Deliver here');
    await waitFor(() => expect(asked).toMatchObject(opening('PlaceOrder')));
    expect(store.getState().app.deliveryDetails).toMatchObject(HOME);
  });

  it('needs no address for an order that is collected', async () => {
    productChangesIn(getWorld('default'))[1005001] = {choices: null, price: 50};
    const {store, asked} = await showCart([ware(1005001, {product_price: 50})], {
      place: POINT,
      saved: [],
    });
    act(() => void store.dispatch(setCartToTakeAway({vendor_id: 1005})));
    await pressLast('Checkout');
    await waitFor(() =>
      expect(asked).toMatchObject(opening('PlaceOrder', {passRespanceData: {total_amount: 50}})),
    );
  });

  it('takes the cart of a closed vendor on, to be scheduled', async () => {
    productChangesIn(getWorld('default'))[1002001] = {choices: null, price: 50};
    const {asked} = await showCart([ware(1002001, {product_price: 50})]);
    await pressLast('Checkout');
    const passRespanceData = {vendor_status: false, isScheduleOrderFourced: 1};
    await waitFor(() => expect(asked).toMatchObject(opening('PlaceOrder', {passRespanceData})));
  });

  it('offers another address for one that is refused', async () => {
    const {store, asked} = await showCart([ware(1004001)]);
    await pressLast('Checkout');
    await screen.findByText(/does not deliver to your area/);
    await pressLast('Change the address');
    expect([store.getState().modal.isMyAddressModalOpen, asked]).toEqual([true, []]);
  });

  it('stays below the minimum order', async () => {
    productChangesIn(getWorld('default'))[1020001] = {choices: null, price: 12};
    const {asked} = await showCart([ware(1020001)]);
    const alert = jest.spyOn(Alert, 'alert');
    await pressLast('Checkout');
    await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/minimum order at .* is QAR\s40/));
    expect(asked).toEqual([]);
  });

  it.each([
    ['cta', 'Checkout'],
    ['close', 'Go back'],
  ])('goes on once after the upsell was closed by %s', async (method, button) => {
    const {asked, verifies, events} = await showCart([FEAST], {upsell: 'b'});
    await screen.findByText('Goes well with your order');
    await pressLast('Checkout');
    await screen.findByText('Anything else?');
    expect(screen.getAllByTestId('checkout_button').at(-1)).toHaveTextContent(/89\.00/);
    expect(verifies()).toBe(0);
    await pressLast(button);
    await waitFor(() => expect(asked).toMatchObject(opening('PlaceOrder')));
    expect(verifies()).toBe(1);
    expect(events('upsell_sheet_dismissed')).toEqual([{method, items_added_count: 0}]);
  });

  it('leaves the products in the upsell when the flags are switched off under it', async () => {
    await showCart([FEAST], {upsell: 'b'});
    await screen.findByText('Goes well with your order');
    await pressLast('Checkout');
    await screen.findByText('Anything else?');
    jest.spyOn(AnalyticService, 'getVariantValue').mockReturnValue(undefined);
    act(() => emitAppEvent(EXPERIMENT_UPDATE_EVENT));
    expect(screen.queryByText('Goes well with your order')).toBeNull();
    expect(screen.getByText('Tiramisu')).toBeOnTheScreen();
  });
});
