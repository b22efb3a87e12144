import {lazyPage} from '@/components/lazyPage';
import type {Screens} from '@/components/screenStack';
import type {PearlParams} from '@/navigation/verticalParams';

const PearlsOnboardingScreen = lazyPage(() => import('./join/intro/PearlsOnboarding'));
const PearlsGameHubScreen = lazyPage(() => import('./hub/PearlsGameHubScreen'));
const PearlsAboutYouScreen = lazyPage(() => import('./join/aboutYou/PearlsAboutYou'));
const PearlsInterestsScreen = lazyPage(() => import('./join/interests/PearlsInterests'));
const Pearls_history = lazyPage(() => import('./history/Pearls_history'));
const PearlsFAQScreen = lazyPage(() => import('./about/PearlsFAQScreen'));
const PearlsLevelsScreen = lazyPage(() => import('./about/PearlsLevelsScreen'));
const HowItWorksScreen = lazyPage(() => import('./about/HowItWorks'));
const RedeemItemsListScreen = lazyPage(() => import('./rewards/store/RedeemItemsList'));
const PearlsRedeemedItemsScreen = lazyPage(
  () => import('./rewards/redeemed/PearlsRedeemedItemsScreen'),
);
const RedeemedPartnerVoucherScreen = lazyPage(
  () => import('./rewards/redeemed/RedeemedPartnerVoucherScreen'),
);

export const pearlsScreens: Screens<PearlParams> = {
  PEARL_onboarding: {component: PearlsOnboardingScreen, initialParams: {source: 'other'}},
  PEARL_GAME_HUB: {component: PearlsGameHubScreen, again: 'back'},
  PEARL_ABOUT_YOU: {component: PearlsAboutYouScreen},
  PEARL_INTERESTS: {component: PearlsInterestsScreen},
  Pearls_History: {component: Pearls_history},
  PEARL_FAQ_Screen: {component: PearlsFAQScreen},
  PEARL_Level_Screen: {component: PearlsLevelsScreen},
  PEARL_HOW_IT_WORKS: {component: HowItWorksScreen},
  PEARL_REDEEM_ITEMS_LIST: {component: RedeemItemsListScreen, again: 'back'},
  PEARL_REDEEMED_ITEMS: {component: PearlsRedeemedItemsScreen, again: 'back'},
  PEARL_REDEEMED_PARTNER_VOUCHER: {component: RedeemedPartnerVoucherScreen},
};
