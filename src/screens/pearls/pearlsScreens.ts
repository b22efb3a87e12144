import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import type {PearlParams} from '@/navigation/verticalParams';

export const pearlsScreens: Screens<PearlParams> = {
  PEARL_onboarding: {
    component: lazyPage(() => import('./join/intro/PearlsOnboarding')),
    initialParams: {source: 'other'},
  },
  PEARL_GAME_HUB: {component: lazyPage(() => import('./hub/PearlsGameHubScreen')), again: 'back'},
  PEARL_ABOUT_YOU: {component: lazyPage(() => import('./join/aboutYou/PearlsAboutYou'))},
  PEARL_INTERESTS: {component: lazyPage(() => import('./join/interests/PearlsInterests'))},
  Pearls_History: {component: lazyPage(() => import('./history/Pearls_history'))},
  PEARL_FAQ_Screen: {component: lazyPage(() => import('./about/PearlsFAQScreen'))},
  PEARL_Level_Screen: {component: lazyPage(() => import('./about/PearlsLevelsScreen'))},
  PEARL_HOW_IT_WORKS: {component: lazyPage(() => import('./about/HowItWorks'))},
  PEARL_REDEEM_ITEMS_LIST: {
    component: lazyPage(() => import('./rewards/store/RedeemItemsList')),
    again: 'back',
  },
  PEARL_REDEEMED_ITEMS: {
    component: lazyPage(() => import('./rewards/redeemed/PearlsRedeemedItemsScreen')),
    again: 'back',
  },
  PEARL_REDEEMED_PARTNER_VOUCHER: {
    component: lazyPage(() => import('./rewards/redeemed/RedeemedPartnerVoucherScreen')),
  },
};
