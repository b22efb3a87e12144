import {CommonActions} from '@react-navigation/native';

import {go, openEmptyApp, openRoutes} from '@test/emptyApp';

import {resetTo} from '@/hooks/moves';
import {goOnToBasket} from '@/screens/location/shared/leaveAddressScreens';
import {updateAuthToken} from '@/store/auth/authSlice';

import DynamicModalNavigator from './DynamicModalNavigator';
import {rootNavigationRef as app} from './rootReference';
import {rootScreens} from './rootScreens';

rootScreens.MovaroAIDynamicModal.component = DynamicModalNavigator;

const open = (screenName: string, params?: object) => () =>
  app.navigate('MovaroAIDynamicModal', {screenName, params});

it('keeps over the chat what the assistant opens, and what follows', async () => {
  await openEmptyApp();
  await go(
    open('VendorDetails', {vendor_id: 1, search_term: 'tea', isMovaroAI: true}),
    () => app.navigate('Common', {screen: 'VendorDetails', params: {vendor_id: 2}}),
    () => app.navigate('Common', {screen: 'Cart'}),
  );
  expect(openRoutes()).toBe('Bottom(Home) MovaroAIDynamicModal(VendorDetails VendorDetails Cart)');
  await go(() => app.goBack());
  // The second vendor, with nothing of the one that the assistant had named.
  expect(app.getCurrentRoute()?.params).toEqual({vendor_id: 2, isMovaroAI: true});
});

it('keeps the chat under an order that was paid over it', async () => {
  const store = await openEmptyApp();
  const target = {screen: 'OrderTrack', params: {order_id: 1}} as const;
  await go(
    () => store.dispatch(updateAuthToken('t-102')),
    () => app.navigate('MovaroAIModal'),
    open('PlaceOrder'),
    () => resetTo({name: 'Bottom', params: {screen: 'Home'}}, {name: 'Private', params: target}),
  );
  expect(openRoutes()).toBe('Bottom(Home) MovaroAIModal MovaroAIDynamicModal(OrderTrack)');
});

it('keeps the vendor over the chat to whom a product of the chat leads', async () => {
  const store = await openEmptyApp();
  await go(
    () => store.dispatch(updateAuthToken('t-102')),
    () => app.navigate('MovaroAIModal'),
    () => app.navigate('PRODUCT_DETAILS', {item: {id: 1}}),
    () => app.goBack(),
    () => app.navigate('Common', {screen: 'VendorDetails', params: {vendor_id: 1}}),
  );
  expect(openRoutes()).toBe('Bottom(Home) MovaroAIModal MovaroAIDynamicModal(VendorDetails)');
});

it('opens one page for two quick taps, and another for a later one', async () => {
  await openEmptyApp();
  const tap = open('Basket', {isMovaroAI: true});
  await go(() => [tap(), tap()]);
  expect(openRoutes()).toBe('Bottom(Home) MovaroAIDynamicModal(Basket)');
  await go(
    () => app.navigate('Common', {screen: 'Cart'}),
    () =>
      app.dispatch({
        ...CommonActions.navigate('MovaroAIDynamicModal', {
          screenName: 'Basket',
          params: {isMovaroAI: true},
        }),
        target: app.getRootState()?.key,
      }),
  );
  expect(openRoutes()).toBe(
    'Bottom(Home) MovaroAIDynamicModal(Basket Cart) MovaroAIDynamicModal(Basket)',
  );
});

it('returns to the cart over the chat with a new address', async () => {
  const store = await openEmptyApp();
  await go(
    () => store.dispatch(updateAuthToken('t-102')),
    () => app.navigate('MovaroAIModal'),
    open('Cart'),
    () => app.navigate('Common', {screen: 'Location'}),
    () => app.navigate('AddressModals', {screen: 'AddressFields'}),
    goOnToBasket,
  );
  expect(openRoutes()).toBe('Bottom(Home) MovaroAIModal MovaroAIDynamicModal(Cart)');
});

it('opens the rides with their own stack', async () => {
  const store = await openEmptyApp();
  const navigatorName = 'RIDE_NAVIGATOR';
  await go(
    () => store.dispatch(updateAuthToken('t-102')),
    () => app.navigate('MovaroAIDynamicModal', {navigatorName, screenName: 'GoSavedAddress'}),
    () => app.navigate(navigatorName, {screen: 'RIDE_HELP'}),
  );
  expect(openRoutes()).toBe(
    'Bottom(Home) MovaroAIDynamicModal(RIDE_NAVIGATOR(GoSavedAddress RIDE_HELP))',
  );
});

it('opens the wallet with its own stack, which tells how a transfer has ended', async () => {
  await openEmptyApp();
  await go(open('Gift', {isMovaroAI: true}));
  expect(openRoutes()).toBe('Bottom(Home) MovaroAIDynamicModal(Wallet(Gift))');
  expect(app.getCurrentRoute()?.params).toEqual({isMovaroAI: true});
  await go(() => app.goBack());
  expect(openRoutes()).toBe('Bottom(Home)');
});

it.each([
  ['Events', 'Events', 'Bottom(Home) MovaroAIModal Events(EventExplore)'],
  ['Events', 'EventDetails', 'Bottom(Home) MovaroAIModal Events(EventDetails)'],
  ['Common', 'Boats', 'Bottom(Home) MovaroAIModal Boats(BoatsPlatformScreen)'],
  ['Common', 'Account', 'Bottom(Account)'],
  ['Common', 'PRODUCT_DETAILS', 'Bottom(Home) MovaroAIModal PRODUCT_DETAILS', {item: {id: 1}}],
  // These show nothing by themselves.
  ['Common', 'PRODUCT_DETAILS', 'Bottom(Home) MovaroAIModal'],
  ['REELS_NAVIGATOR', 'REELS_DETAILS', 'Bottom(Home) MovaroAIModal'],
  ['REELS_NAVIGATOR', 'REELS_NAVIGATOR', 'Bottom(Home) MovaroAIModal'],
])(
  'opens in its own stack what has none over the chat: %s, %s',
  async (stack, name, routes, given: object = {}) => {
    jest.spyOn(console, 'warn').mockImplementation();
    const store = await openEmptyApp();
    await go(
      () => store.dispatch(updateAuthToken('t-102')),
      () => app.navigate('MovaroAIModal'),
      () =>
        app.navigate('MovaroAIDynamicModal', {
          navigatorName: stack,
          screenName: name,
          params: {...given, isMovaroAI: true},
        }),
    );
    expect(openRoutes()).toBe(routes);
  },
);

it('closes again when it does not know the screen', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await openEmptyApp();
  await go(open('VendorDetails', {vendor_id: 1}));
  expect(openRoutes()).toBe('Bottom(Home) MovaroAIDynamicModal(VendorDetails)');
  await go(() => app.goBack(), open('Moon'));
  expect(openRoutes()).toBe('Bottom(Home)');
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('Moon'));
});
