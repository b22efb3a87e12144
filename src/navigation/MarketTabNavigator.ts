import {lazyPage} from '@/components/lazyPage';
import {createScreenStack} from '@/components/screenStack';
import {PlatformType} from '@/constants/enumerations';

import type {CommonParams} from './params';

/** The marketplace as a home tab. Its categories open over it, inside the tab. */
export const MarketTabNavigator = createScreenStack<Pick<CommonParams, 'Marketplace'>>({
  Marketplace: {
    component: lazyPage(() => import('@/screens/marketplace/MarketplaceTab')),
    id: params => String(params?.category_id),
    initialParams: {platform_id: PlatformType.MARKET, fromBottomTab: true},
  },
});
