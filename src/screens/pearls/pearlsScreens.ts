import type {Screens} from '@/components/screenStack';
import type {PearlParams} from '@/navigation/verticalParams';
import {missingScreen} from '@/screens/missing/shared/missingScreen';

export const pearlsScreens: Screens<PearlParams> = {
  PEARL_onboarding: {component: missingScreen, initialParams: {source: 'other'}},
  PEARL_GAME_HUB: {component: missingScreen, again: 'back'},
  PEARL_ABOUT_YOU: {component: missingScreen},
  PEARL_INTERESTS: {component: missingScreen},
  Pearls_History: {component: missingScreen},
  PEARL_FAQ_Screen: {component: missingScreen},
  PEARL_Level_Screen: {component: missingScreen},
  PEARL_HOW_IT_WORKS: {component: missingScreen},
  PEARL_REDEEM_ITEMS_LIST: {component: missingScreen, again: 'back'},
  PEARL_REDEEMED_ITEMS: {component: missingScreen, again: 'back'},
  PEARL_REDEEMED_PARTNER_VOUCHER: {component: missingScreen},
};
