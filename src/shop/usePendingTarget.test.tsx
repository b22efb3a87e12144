import {act, renderHook} from '@testing-library/react-native';

import {go, openEmptyApp, openRoutes} from '@test/emptyApp';

import {useDismissal} from '@/components/sheet/openSheets';
import {leaveAuth} from '@/hooks/moves';
import {rootNavigationRef} from '@/navigation/rootReference';
import {readOutsideRequest} from '@/services/links/outsideRequest';
import {updateAuthToken} from '@/store/auth/authSlice';
import {
  selectNotificationFlowReferralCode,
  updateNotificationFlow,
} from '@/store/services/servicesSlice';
import type {AppStore} from '@/store/store';

let store: AppStore;
beforeEach(async () => {
  store = await openEmptyApp();
});

const receive = (query: Record<string, string>) =>
  go(() => store.dispatch(updateNotificationFlow(readOutsideRequest(query, 'deeplink'))));
const signIn = () => act(() => store.dispatch(updateAuthToken('token')));
const pending = () => store.getState().services.notificationFlow;

it.each<[string, Record<string, string>, string, object?]>([
  ['a vendor', {vendor_id: '9'}, 'Common(VendorDetails)'],
  ['its landing page', {vendor_id: '9', DesignType: '2'}, 'Common(VendorLandingPage)'],
  ['a list of vendors', {category_slug: 'sushi'}, 'Common(AllVendors)', {category_slug: 'sushi'}],
  ['a vertical', {platform_id: '2'}, 'Common(PlatformDetailsMarket)'],
  ['the cart', {open_cart: '1'}, 'Common(Basket)'],
  ['a membership invitation', {inv: 'FAM1'}, 'ProViewModal', {inv: 'FAM1'}],
  ['an event', {service_type: '9', event_slug: 'jazz'}, 'Events(EventDetails)'],
  ['a shopping list', {enc_id: 'a1'}, 'shopping_list(ShoppingListViewSaved)', {enc_id: 'a1'}],
  [
    'a page by its name without foreign text',
    {route: 'TermsAndConditions', value: '<script>', source: '<script>'},
    'Settings(TermsAndConditions)',
    undefined,
  ],
  ['a search', {route: 'SearchVendor', value: 'sushi'}, 'Common(SearchVendor)', {value: 'sushi'}],
  ['no checkout', {route: 'PlaceOrder'}, ''],
  ['no unknown page', {route: 'constructor'}, ''],
])('opens %s once', async (_, query, route, ...[params]) => {
  await receive(query);
  expect(openRoutes()).toBe(`Bottom(Home) ${route}`.trim());
  if (params) {
    expect(rootNavigationRef.getCurrentRoute()?.params).toMatchObject(params);
  }
  expect(pending()).toBeNull();
});

it.each([
  [{platform_id: 2}, 'Bottom(Home) Common(PlatformDetailsMarket)'],
  [{platform_id: ''}, 'Bottom(Home)'],
])('opens no vendor for an advert that names none: %p', async (details, routes) => {
  const request = {GoToProductList: true, Details: {vendor_id: '', ...details}};
  await go(() => store.dispatch(updateNotificationFlow(request)));
  expect(openRoutes()).toBe(routes);
  expect(pending()).toBeNull();
});

it('closes what would lie over the page', async () => {
  const close = jest.fn();
  renderHook(() => useDismissal(true, close));
  await receive({vendor_id: '9'});
  expect(close).toHaveBeenCalledTimes(1);
});

it('leaves a product to the page of its vendor', async () => {
  await receive({vendor_id: '9', product_id: '5', DesignType: '2'});
  expect(openRoutes()).toBe('Bottom(Home) Common(VendorDetails)');
  expect(pending()).toMatchObject({GoToProductDetails: true, Details: {product_id: 5}});
});

it('waits for the sign-in, and opens over the page that shows', async () => {
  await go(() => rootNavigationRef.navigate('Common', {screen: 'Basket'}));
  await receive({order_id: '77'});
  expect(openRoutes()).toBe('Bottom(Home) Common(Basket) Auth(AuthPhoneLogin)');
  await signIn();
  await go(leaveAuth);
  expect(openRoutes()).toBe('Bottom(Home) Common(Basket) Private(OrderTrack)');
  expect(pending()).toBeNull();
});

it('forgets what a guest did not want to sign in for', async () => {
  await receive({route: 'Wallet'});
  await go(() => rootNavigationRef.goBack());
  expect(pending()).toBeNull();
  await signIn();
  await go();
  expect(openRoutes()).toBe('Bottom(Home)');
});

it('keeps an invitation for a guest who looks around first, until somebody has registered', async () => {
  const invitation = () => selectNotificationFlowReferralCode(store.getState());
  await receive({referral_code: 'R102'});
  expect(openRoutes()).toBe('Bottom(Home) Auth(AuthPhoneLogin)');
  await go(() => rootNavigationRef.goBack());
  await receive({vendor_id: '9'});
  expect(invitation()).toBe('R102');

  const answer = (payload: object) =>
    act(() => void store.dispatch({type: 'register/signup/fulfilled', payload}));
  answer({userData: {}, referralCodeConfirmation: {title: 'Go on?'}});
  expect(invitation()).toBe('R102');
  answer({userData: {id: 900}, token: 't-900'});
  expect(invitation()).toBe('');

  await signIn();
  await receive({referral_code: 'R102'});
  expect(invitation()).toBe('');
});
