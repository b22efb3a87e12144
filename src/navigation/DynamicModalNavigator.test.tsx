import {go, openEmptyApp, openRoutes} from '@test/emptyApp';

import DynamicModalNavigator from './DynamicModalNavigator';
import {rootNavigationRef as app} from './rootReference';
import {rootScreens} from './rootScreens';

rootScreens.MovaroAIDynamicModal.component = DynamicModalNavigator;

const open = (screenName: string, params?: object) => () =>
  app.navigate('MovaroAIDynamicModal', {screenName, params});

it('keeps over the chat what the assistant opens, and what follows', async () => {
  await openEmptyApp();
  await go(
    open('VendorDetails', {vendor_id: 1, isMovaroAI: true}),
    () => app.navigate('Common', {screen: 'VendorDetails', params: {vendor_id: 2}}),
    () => app.navigate('Common', {screen: 'Cart'}),
  );
  expect(openRoutes()).toBe('Bottom(Home) MovaroAIDynamicModal(VendorDetails VendorDetails Cart)');
  await go(() => app.goBack());
  // The second vendor, not the one that the assistant had named.
  expect(app.getCurrentRoute()?.params).toMatchObject({vendor_id: 2});
});

it('closes again when it does not know the screen', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await openEmptyApp();
  await go(open('Deposit', {deposit_click_source: 'other'}));
  expect(openRoutes()).toBe('Bottom(Home) MovaroAIDynamicModal(Deposit)');
  await go(() => app.goBack(), open('Moon'));
  expect(openRoutes()).toBe('Bottom(Home)');
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('Moon'));
});
