import {lazy} from 'react';
import {LogBox} from 'react-native';

import {still} from '@/components/cardOptions';
import {createScreenStack} from '@/components/screenStack';
import {findStack} from '@/components/stackRules';

import {BottomNavigator} from './BottomNavigator';
import type {RootParams} from './params';
import {rootScreens} from './rootScreens';
import {SplashNavigator} from './smallStacks';
import {screensOf, stackOf} from './stacks';

// "Wallet" and "MOVARO_PRO" are root routes and their own first screens: from inside, the inner one
// answers, which is what is meant.
LogBox.ignoreLogs(['Found screens with the same name nested']);

/** The whole app, from the splash screen on. */
export const Navigation = createScreenStack<RootParams>(
  {
    InitialLoading: {component: SplashNavigator, options: still},
    LanguageOnboardingScreen: {
      component: lazy(() => import('@/screens/startup/LanguageOnboardingScreen')),
    },
    LocationOnboardingScreen: {
      component: lazy(() => import('@/screens/startup/LocationOnboardingScreen')),
    },
    Bottom: {component: BottomNavigator, options: still, again: 'back'},
    ...rootScreens,
  },
  {rule: findStack(stackOf, screensOf)},
);

export default Navigation;
