import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import {PlatformType} from '@/constants/enumerations';
import {bare} from '@/store/services/outsideParams';

import {commonScreens} from './commonScreens';
import {homePage} from './homePage';
import type {TabParams} from './params';
import {privateScreens} from './privateScreens';

/** The home tabs of both sets. */
export const tabScreens: Screens<TabParams> = {
  Home: {component: homePage, accept: bare},
  Grocery: {
    component: commonScreens.PlatformDetailsGrocery.component,
    initialParams: {fromBottomTab: true},
  },
  Market: {
    component: commonScreens.PlatformDetailsMarket.component,
    initialParams: {fromBottomTab: true, platform_id: PlatformType.MARKET},
  },
  MyOrders: {component: privateScreens.Orders.component},
  Basket: {component: commonScreens.Basket.component},
  Account: {component: lazyPage(() => import('@/screens/account/shared/Account')), accept: bare},
};
