import {createScreenStack} from '@/components/screenStack';
import {PlatformType} from '@/constants/enumerations';

import {commonScreens} from './commonScreens';
import type {CommonParams} from './params';

/** The marketplace as a home tab. */
export const MarketTabNavigator = createScreenStack<Pick<CommonParams, 'Marketplace'>>({
  Marketplace: {
    // TODO(marketplace): the marketplace itself, in place of the market's landing.
    component: commonScreens.PlatformDetailsMarket.component,
    initialParams: {platform_id: PlatformType.MARKET, fromBottomTab: true},
  },
});
