/*
 * Opens real stacks of pages in an otherwise empty app, leaves them with one of the four functions
 * and compares the routes that remain. The cases cover address screens that fill a stack of their
 * own and ones that share a stack with the page below.
 */
import {go, openEmptyApp, openRoutes} from '@test/emptyApp';

import {rootNavigationRef} from '@/navigation/rootReference';

import {
  goOnToAddresses,
  goOnToBasket,
  leaveAddressForms,
  leaveAddressScreens,
} from './leaveAddressScreens';

/**
 * A root stack and the screen to open inside it.
 */
type Opening = [root: 'Common' | 'Private' | 'AddressModals', screen: string];
/**
 * The cast is needed because root and screen vary at run time, so the typed parameters cannot be
 * matched.
 */
const open = ([root, screen]: Opening) => rootNavigationRef.navigate(root, {screen} as never);

const VENDOR: Opening = ['Common', 'AllVendors'];
const ERRAND: Opening = ['Private', 'PickAndDrop'];
const CHECKOUT: Opening = ['Private', 'PlaceOrder'];
const RATION: Opening = ['Common', 'TAMWEEN_NAVIGATOR'];
const LIST: Opening = ['AddressModals', 'AddressesList'];
const MAP: Opening = ['AddressModals', 'Locations'];
/**
 * Lives in "Common", the same root stack as `VENDOR` and `RATION`, so leaving it may have to pop
 * inside a stack instead of removing the stack.
 */
const MAP_OVER_SHEET: Opening = ['Common', 'Location'];
const FORM: Opening = ['AddressModals', 'AddressFields'];

// Each row holds the pages in the order of opening, the function under test and the expected
// routes from bottom to top.
it.each<[Opening[], () => void, string]>([
  [[MAP_OVER_SHEET, FORM], leaveAddressScreens, 'Bottom(Home)'],
  // The map's stack also holds the page that wanted an address.
  [[VENDOR, MAP_OVER_SHEET, FORM], leaveAddressScreens, 'Bottom(Home) Common(AllVendors)'],
  [[VENDOR, LIST, MAP, FORM], leaveAddressScreens, 'Bottom(Home) Common(AllVendors)'],
  [
    [LIST, ['Common', 'NewAddress']],
    leaveAddressForms,
    'Bottom(Home) AddressModals(AddressesList)',
  ],
  [[LIST, MAP, FORM], goOnToBasket, 'Bottom(Home) Common(Basket)'],
  [[ERRAND, MAP_OVER_SHEET, FORM], goOnToBasket, 'Bottom(Home) Private(PickAndDrop)'],
  [[CHECKOUT, LIST, MAP, FORM], goOnToBasket, 'Bottom(Home) Private(PlaceOrder)'],
  [[RATION, MAP_OVER_SHEET, FORM], goOnToBasket, 'Bottom(Home) Common(TAMWEEN_NAVIGATOR)'],
  [[LIST, MAP, FORM], goOnToAddresses, 'Bottom(Home) AddressModals(AddressesList)'],
  [
    [VENDOR, MAP, FORM],
    goOnToAddresses,
    'Bottom(Home) Common(AllVendors) AddressModals(AddressesList)',
  ],
])('leads to the right page (%#)', async (openings, leave, left) => {
  await openEmptyApp();
  await go(...openings.map(opening => () => open(opening)));
  // Makes sure the openings changed something, or a function that does nothing could pass.
  expect(openRoutes()).not.toBe(left);
  await go(leave);
  expect(openRoutes()).toBe(left);
});
