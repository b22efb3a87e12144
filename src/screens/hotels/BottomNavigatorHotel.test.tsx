/*
 * Checks where Back leads from the hotel tabs by comparing the open routes, written as one string,
 * after a series of moves. Entered at the search, Back returns to it; entered at the favourites,
 * Back closes the hotel tabs.
 */
import {go, openEmptyApp, openRoutes} from '@test/emptyApp';

import {rootNavigationRef} from '@/navigation/rootReference';

beforeEach(openEmptyApp);

const open = (screen: 'HotelSearch' | 'Account' | 'Favourites') => () =>
  rootNavigationRef.navigate('BottomHotel', {screen});
const back = () => rootNavigationRef.goBack();

it.each([
  [
    'to the search that led to another tab',
    [open('HotelSearch'), open('Account'), back],
    ' BottomHotel(HotelSearch)',
  ],
  ['to the page that has opened the favourites', [open('Favourites'), back], ''],
])('leads back %s', async (_, steps, routes) => {
  await go(...steps);
  expect(openRoutes()).toBe(`Bottom(Home)${routes}`);
});
