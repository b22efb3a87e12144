import {type BottomTabBarProps, createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {type ComponentType, Suspense} from 'react';

import {lazyPage} from '@/components/lazyPage';
import {PageBoundary} from '@/components/PageBoundary';
import CustomBottomNavbar from '@/components/tabBar/CustomBottomNavbar';
import {TabPage, tabsLayout} from '@/components/TabPage';
import {useExperiment} from '@/hooks/useExperiment';
import {FloatingAIButton} from '@/screens/assistant/shared/FloatingAIButton';
import {AllPlatformsHost} from '@/screens/homeSections/AllPlatformsHost';
import {OnBoarding} from '@/screens/homeSections/onboarding/OnBoarding';
import {TreasurePopupHost} from '@/screens/treasure/shared/TreasureOnHome';
import {usePendingTarget} from '@/shop/usePendingTarget';
import {isGcc} from '@/store/country/market';
import {useAppSelector} from '@/store/hooks';

import {commonScreens} from './commonScreens';
import {MarketTabNavigator} from './MarketTabNavigator';
import type {TabParams} from './params';
import {tabScreens} from './tabScreens';

const Tabs = createBottomTabNavigator<TabParams>();

const RunningOrders = lazyPage(() => import('@/screens/home/live/RunningOrders'));

const PLATFORM_TABS = ['Home', 'Grocery', 'Market', 'Account'] as const;
const CLASSIC_TABS = ['Home', 'MyOrders', 'Basket', 'Account'] as const;

const assistant = <FloatingAIButton transparent />;

const platformBar = (props: BottomTabBarProps) => (
  <CustomBottomNavbar {...props} usePlatformTabs homeTabVisual="food" assistant={assistant} />
);
const classicBar = (props: BottomTabBarProps) => (
  <CustomBottomNavbar {...props} assistant={assistant} />
);

/** The home tabs. A flag or another country changes the set at once. */
export function BottomNavigator() {
  usePendingTarget();
  const isShipping = useAppSelector(isGcc);
  const hasVerticals = useExperiment('vertical-based-navbar').isOn && !isShipping;
  const hasMarketplace = useExperiment('market-product-listing').isOn;

  const componentOf = (name: keyof TabParams) => {
    if (name === 'Home' && isShipping) {
      return commonScreens.PlatformDetails.component;
    }
    return name === 'Market' && hasMarketplace ? MarketTabNavigator : tabScreens[name].component;
  };

  return (
    <>
      <Tabs.Navigator
        key={hasVerticals ? 'platform-tabs' : 'classic-tabs'}
        screenOptions={{headerShown: false}}
        // Another country starts on its first tab. Flags may come after the first tap: what is open stays.
        UNSTABLE_router={original =>
          isShipping
            ? {
                getStateForRouteNamesChange: ({key}, options) => ({
                  ...original.getInitialState(options),
                  key,
                }),
              }
            : {}
        }
        layout={tabsLayout}
        screenLayout={({route, children}) => <TabPage route={route}>{children}</TabPage>}
        tabBar={hasVerticals ? platformBar : classicBar}>
        {(hasVerticals ? PLATFORM_TABS : CLASSIC_TABS).map(name => (
          <Tabs.Screen
            key={name}
            name={name}
            component={componentOf(name) as ComponentType}
            initialParams={tabScreens[name].initialParams}
          />
        ))}
      </Tabs.Navigator>
      <TreasurePopupHost />
      <AllPlatformsHost />
      <OnBoarding />
      {isShipping && (
        // The orders tab has their number, which else comes from home.
        <PageBoundary fallback={null}>
          <Suspense fallback={null}>
            <RunningOrders />
          </Suspense>
        </PageBoundary>
      )}
    </>
  );
}
