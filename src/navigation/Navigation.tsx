import {LogBox} from 'react-native';

import {still} from '@/components/cardOptions';
import {lazyPage} from '@/components/lazyPage';
import {createScreenStack} from '@/components/screenStack';
import {findStack, inOrder, openWithoutTab, stayOverChat} from '@/components/stackRules';
import LanguageOnboardingScreen from '@/screens/startup/LanguageOnboardingScreen';

import {BottomNavigator} from './BottomNavigator';
import type {RootParams} from './params';
import {shownTabs} from './rootReference';
import {rootScreens} from './rootScreens';
import {SplashNavigator} from './smallStacks';
import {screensOf, stackOf} from './stacks';

// "Wallet" and "MOVARO_PRO" are root routes and their own first screens: from inside, the inner one
// answers, which is what is meant.
LogBox.ignoreLogs(['Found screens with the same name nested']);

/** Half of the home tabs belong to one set only. */
const WITHOUT_TAB = {
  MyOrders: {name: 'Private', params: {screen: 'Orders'}},
  Basket: {name: 'Common', params: {screen: 'Basket'}},
  Grocery: {name: 'Common', params: {screen: 'PlatformDetailsGrocery'}},
  Market: {name: 'Common', params: {screen: 'PlatformDetailsMarket'}},
};

/** The whole app, from the splash screen on. */
export const Navigation = createScreenStack<RootParams>(
  {
    InitialLoading: {component: SplashNavigator, options: still},
    // Inside the start: a first run would otherwise wait for three more files.
    LanguageOnboardingScreen: {component: LanguageOnboardingScreen, options: still},
    LocationOnboardingScreen: {
      component: lazyPage(() => import('@/screens/startup/LocationOnboardingScreen')),
    },
    Bottom: {component: BottomNavigator, options: still, again: 'back'},
    ...rootScreens,
  },
  {
    rule: inOrder(
      inOrder(findStack(stackOf, screensOf), openWithoutTab('Bottom', shownTabs, WITHOUT_TAB)),
      stayOverChat,
    ),
  },
);

export default Navigation;
