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
import {privateScreens} from './privateScreens';
import {
  addressModalScreens,
  challengeScreens,
  drawCouponScreens,
  proScreens,
  settingsScreens,
} from './smallScreens';

/** The screens of each root route. */
export const stacks = {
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

export const screensOf: Partial<Record<string, string[]>> = Object.fromEntries(
  Object.entries(stacks).map(([root, screens]) => [root, Object.keys(screens)]),
);

/**
 * The stack that a screen opens in when it is named alone. Several have some of the names: of them
 * the last one counts. A hotel's own tabs, for one, are always opened through "BottomHotel".
 */
export const stackOf: Record<string, string> = {
  ...Object.fromEntries(
    [...Object.keys(stacks), 'Events', 'Private', 'Settings', 'Common'].flatMap(root =>
      (screensOf[root] ?? []).map(screen => [screen, root]),
    ),
  ),
  OrderTrack: 'Private',
  Home: 'Bottom',
  Account: 'Bottom',
};
