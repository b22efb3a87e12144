import {createScreenStack} from '@/components/screenStack';
import {PlatformType} from '@/constants/enumerations';
import {missingScreen} from '@/screens/missing/shared/missingScreen';

import type {CommonParams} from './params';

/** The marketplace as a home tab. */
export const MarketTabNavigator = createScreenStack<Pick<CommonParams, 'Marketplace'>>({
  Marketplace: {
    component: missingScreen,
    initialParams: {platform_id: PlatformType.MARKET, fromBottomTab: true},
  },
});
