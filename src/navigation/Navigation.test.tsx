import {NavigationContainer} from '@react-navigation/native';
import {render, screen} from '@testing-library/react-native';

import {go, openEmptyApp, openRoutes} from '@test/emptyApp';

import {createScreenStack} from '@/components/screenStack';
import {stayInside} from '@/components/stackRules';
import {emitAppEvent} from '@/device/appEvents';
import {leaveAuth, resetTo, returnTo} from '@/hooks/moves';
import {updateAuthToken} from '@/store/auth/authSlice';

import {commonScreens} from './commonScreens';
import type {RootRoute} from './params';
import {privateScreens} from './privateScreens';
import {rootNavigationRef as app} from './rootReference';
import {stacks} from './stacks';

const order = {passRespanceData: {}};

describe('the app', () => {
  let store: Awaited<ReturnType<typeof openEmptyApp>>;
  beforeEach(async () => {
    store = await openEmptyApp();
  });

  it('returns to the open home tabs from tracking', async () => {
    await go(
      () => app.navigate('Private', {screen: 'OrderTrack', params: {order_id: 1}}),
      () => app.navigate('Bottom', {screen: 'Home'}),
    );
    expect(openRoutes()).toBe('Bottom(Home)');
  });

  it('opens a product from a product, and one for a double tap', async () => {
    const open = (id: number) => () => app.navigate('PRODUCT_DETAILS', {item: {id}});
    await go(open(1), open(2), open(2));
    expect(openRoutes()).toBe('Bottom(Home) PRODUCT_DETAILS PRODUCT_DETAILS');
    await go(() => app.goBack());
    expect(app.getCurrentRoute()?.params).toEqual({item: {id: 1}});
  });

  it('keeps one page for each vendor', async () => {
    const open = (vendor_id: number) => () =>
      app.navigate('Common', {screen: 'VendorDetails', params: {vendor_id}});
    await go(open(1), open(2), open(1));
    expect(openRoutes()).toBe('Bottom(Home) Common(VendorDetails VendorDetails)');
    await go(() => app.goBack());
    expect(app.getCurrentRoute()?.params).toEqual({vendor_id: 2});
  });

  it('goes back from the checkout to the cart below it', async () => {
    await go(
      () => app.navigate('Common', {screen: 'Cart', params: {fromMultiCart: true}}),
      () => app.navigate('Private', {screen: 'PlaceOrder', params: order}),
      () => returnTo('Common', 'Cart', {takeAddress: true}),
    );
    expect(openRoutes()).toBe('Bottom(Home) Common(Cart)');
    expect(app.getCurrentRoute()?.params).toEqual({fromMultiCart: true, takeAddress: true});
  });

  it('opens a page from another stack over the page that asked', async () => {
    await go(
      () => app.navigate('Common', {screen: 'VendorDetails', params: {vendor_id: 1}}),
      () => app.navigate('Private', {screen: 'Orders'}),
      () => app.navigate('Common', {screen: 'VendorDetails', params: {vendor_id: 2}}),
      () => app.goBack(),
    );
    expect(openRoutes()).toBe('Bottom(Home) Common(VendorDetails) Private(Orders)');
  });

  it('opens the first page of a stack over a later one', async () => {
    await go(
      () => app.navigate('Boats'),
      () => app.navigate('Boats', {screen: 'BoatsBookingsScreen'}),
      () => app.navigate('Boats'),
      () => app.navigate('Boats'),
    );
    expect(openRoutes()).toBe(
      'Bottom(Home) Boats(BoatsPlatformScreen BoatsBookingsScreen) Boats(BoatsPlatformScreen)',
    );
  });

  it.each([
    ['a page of another stack', () => app.navigate('Orders'), 'Bottom(Home) Private(Orders)'],
    [
      'an event',
      () => app.navigate('EventDetails', {event_slug: 'jazz'}),
      'Bottom(Home) Events(EventDetails)',
    ],
    ['nothing unknown', () => app.navigate('constructor' as 'Home'), 'Bottom(Home)'],
    [
      'no unknown page of a stack',
      () => app.navigate('Common', {screen: 'Nowhere' as 'Cart'}),
      'Bottom(Home)',
    ],
    [
      'a page for a tab that this set lacks',
      () => app.navigate('Bottom', {screen: 'Basket'}),
      'Bottom(Home) Common(Basket)',
    ],
  ])('finds %s by its name', async (_, open, expected) => {
    await go(open);
    expect(openRoutes()).toBe(expected);
  });

  it('leaves the sign-in and nothing else', async () => {
    await go(
      () => app.navigate('Common', {screen: 'Basket'}),
      () => app.navigate('Auth'),
      () => app.navigate('Otp', {updatedPayload: {} as never, islogin: true}),
      leaveAuth,
    );
    expect(openRoutes()).toBe('Bottom(Home) Common(Basket)');
  });

  it('keeps the home tabs when it starts anew', async () => {
    const tabs = app.getRootState()?.routes[0]?.key;
    await go(
      () => app.navigate('Bottom', {screen: 'Account'}),
      () => app.navigate('Common', {screen: 'Basket'}),
      () =>
        resetTo(
          {name: 'Bottom', params: {screen: 'Home'}},
          {name: 'Private', params: {screen: 'OrderTrack', params: {order_id: 1}}},
        ),
    );
    expect(openRoutes()).toBe('Bottom(Home) Private(OrderTrack)');
    expect(app.getRootState()?.routes[0]?.key).toBe(tabs);
  });

  it('keeps customer care at hand on hotel pages alone', async () => {
    const care = () => screen.queryByRole('button', {name: 'Contact us'});
    await go(() => app.navigate('Common', {screen: 'HotelList'}));
    expect(care()).toBeTruthy();
    await go(() => emitAppEvent('hotelFloatingChatVisible', false));
    expect(care()).toBeNull();
    await go(
      () => emitAppEvent('hotelFloatingChatVisible', true),
      () => app.navigate('Common', {screen: 'Cart'}),
    );
    expect(care()).toBeNull();
  });

  const {Bottom: _, ...others} = stacks;
  it.each(Object.entries(others))('has a place for every screen of %s', async (root, screens) => {
    // Some stacks turn a guest away.
    await go(() => store.dispatch(updateAuthToken('t-102')));
    for (const name of Object.keys(screens)) {
      await go(() => resetTo({name: root, params: {screen: name}} as RootRoute));
      expect(app.getCurrentRoute()?.name).toBe(name);
    }
  });
});

it('stays over the chat from the checkout to the cart', async () => {
  jest.useFakeTimers();
  const Inside = createScreenStack({...privateScreens, ...commonScreens}, {rule: stayInside});
  render(
    <NavigationContainer ref={app} initialState={{routes: [{name: 'Cart'}]}}>
      <Inside />
    </NavigationContainer>,
  );
  await go(() => app.navigate('Private', {screen: 'PlaceOrder', params: order}));
  expect(openRoutes()).toBe('Cart PlaceOrder');
  expect(app.getCurrentRoute()?.params).toEqual({...order, isMovaroAI: true});
  await go(() => returnTo('Common', 'Cart', {takeAddress: true}));
  expect(openRoutes()).toBe('Cart');
  expect(app.getCurrentRoute()?.params).toEqual({takeAddress: true, isMovaroAI: true});
});
