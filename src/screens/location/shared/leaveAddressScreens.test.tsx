import {go, openEmptyApp, openRoutes} from '@test/emptyApp';

import {rootNavigationRef} from '@/navigation/rootReference';

import {leaveAddressScreens} from './leaveAddressScreens';

type Opening = [root: 'Common' | 'Private' | 'AddressModals', screen: string];
const open = ([root, screen]: Opening) => rootNavigationRef.navigate(root, {screen} as never);

const VENDOR: Opening = ['Common', 'AllVendors'];
const LIST: Opening = ['AddressModals', 'AddressesList'];
const MAP: Opening = ['AddressModals', 'Locations'];
const FORM: Opening = ['AddressModals', 'AddressFields'];

it.each<[Opening[], 'all' | 'forms', string]>([
  // Home, its sheet, the map and the form.
  [[['Common', 'Location'], FORM], 'all', 'Bottom(Home)'],
  // The same from a page in the stack that also holds the map.
  [[VENDOR, ['Common', 'Location'], FORM], 'all', 'Bottom(Home) Common(AllVendors)'],
  [[VENDOR, LIST, MAP, FORM], 'all', 'Bottom(Home) Common(AllVendors)'],
  // An edited address: back to the list it was chosen from.
  [[LIST, MAP, FORM], 'forms', 'Bottom(Home) AddressModals(AddressesList)'],
  [[['Private', 'Addresses'], MAP, FORM], 'all', 'Bottom(Home) Private(Addresses)'],
])('leads back to the page that wanted an address (%#)', async (openings, which, left) => {
  await openEmptyApp();
  await go(...openings.map(opening => () => open(opening)));
  expect(openRoutes()).not.toBe(left);
  await go(() => leaveAddressScreens(which));
  expect(openRoutes()).toBe(left);
});
