import {createScreenTabs} from '@/components/screenTabs';
import {missingScreen} from '@/screens/missing/shared/missingScreen';

import type {TabParams} from './params';

export const BottomNavigator = createScreenTabs<TabParams>({
  Home: {component: missingScreen},
  Grocery: {component: missingScreen},
  Market: {component: missingScreen},
  MyOrders: {component: missingScreen},
  Basket: {component: missingScreen},
  Account: {component: missingScreen},
});
