import type {Entry, Screens} from '@/components/screenStack';
import {authScreens} from '@/screens/auth/authScreens';
import {boatsScreens} from '@/screens/boats/boatsScreens';
import {eventsScreens, eventTabs} from '@/screens/events/eventsScreens';
import {flightsScreens} from '@/screens/flights/flightsScreens';
import {hotelsScreens} from '@/screens/hotels/hotelsScreens';
import {laundryScreens} from '@/screens/laundry/laundryScreens';
import {pearlsScreens} from '@/screens/pearls/pearlsScreens';
import {reelsScreens} from '@/screens/reels/reelsScreens';
import {rideScreens} from '@/screens/rideBooking/rideScreens';
import {shoppingListScreens} from '@/screens/shoppingList/shoppingListScreens';
import {walletScreens} from '@/screens/wallet/walletScreens';

import {commonScreens} from './commonScreens';
import type {StackLists} from './params';
import {privateScreens} from './privateScreens';
import {connectRoutes} from './rootReference';
import {rootScreens} from './rootScreens';
import {
  addressModalScreens,
  challengeScreens,
  drawCouponScreens,
  proScreens,
  settingsScreens,
} from './smallScreens';
import {tabScreens} from './tabScreens';

/** The screens of each root route. */
export const stacks: {
  [Root in keyof Omit<StackLists, 'InitialLoading'>]: Screens<StackLists[Root]>;
} = {
  Bottom: tabScreens,
  Common: commonScreens,
  Private: privateScreens,
  Settings: settingsScreens,
  AddressModals: addressModalScreens,
  ChallengeModal: challengeScreens,
  DrawCouponModal: drawCouponScreens,
  MOVARO_PRO: proScreens,
  Auth: authScreens,
  Wallet: walletScreens,
  Boats: boatsScreens,
  BottomHotel: hotelsScreens,
  BottomLaundry: laundryScreens,
  BottomEvent: eventTabs,
  Events: eventsScreens,
  HospitalityNavigator: flightsScreens,
  RIDE_NAVIGATOR: rideScreens,
  PEARL_NAVIGATOR: pearlsScreens,
  REELS_NAVIGATOR: reelsScreens,
  shopping_list: shoppingListScreens,
};

type Table = Map<string, Entry<object | undefined>>;
const tableOf = (screens: object): Table => new Map(Object.entries(screens));

const roots = tableOf(rootScreens);
const tables = new Map(Object.entries(stacks).map(([root, screens]) => [root, tableOf(screens)]));

export const screensOf = new Map([...tables].map(([root, table]) => [root, [...table.keys()]]));

/**
 * The stack that a screen opens in when it is named alone. Several have some of the names: of them
 * the last one counts. A hotel's own tabs, for one, are always opened through "BottomHotel".
 */
export const stackOf = new Map<string, string>([
  ...[...screensOf.keys(), 'Events', 'Private', 'Settings', 'Common'].flatMap(root =>
    (screensOf.get(root) ?? []).map(screen => [screen, root] as const),
  ),
  ['OrderTrack', 'Private'],
  ['Home', 'Bottom'],
  ['Account', 'Bottom'],
]);

connectRoutes((screen, stack) => {
  const alone = stack === undefined ? roots.get(screen) : undefined;
  if (alone) {
    return {root: screen, needsSignIn: alone.signIn ?? false, accept: alone.accept};
  }
  const root = stack ?? stackOf.get(screen);
  const entry = root === undefined ? undefined : tables.get(root)?.get(screen);
  return root === undefined || !entry
    ? undefined
    : {
        root,
        screen,
        needsSignIn: entry.signIn ?? roots.get(root)?.signIn ?? false,
        accept: entry.accept,
      };
});
