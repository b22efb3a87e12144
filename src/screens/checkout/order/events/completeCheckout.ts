import {ATTRIBUTION_TOKENS as TOKENS} from '@/constants/attributionTokens';
import {PlatformType} from '@/constants/enumerations';
import AnalyticService from '@/services/analytics/AnalyticService';

import type {OrderFacts} from './orderFacts';

const {RESTAURANT, MARKET, FLOWERS, PHARMACY, GROCERY, STARS} = PlatformType;

const COMPLETE_CHECKOUT: Record<number, [event: string, token: string] | undefined> = {
  [RESTAURANT]: ['complete-checkout-restaurants', TOKENS.completeCheckoutRestaurants],
  [MARKET]: ['complete-checkout-market', TOKENS.completeCheckoutMarket],
  [FLOWERS]: ['complete-checkout-flowers', TOKENS.completeCheckoutFlowers],
  [PHARMACY]: ['complete-checkout-pharmacy', TOKENS.completeCheckoutPharmacy],
  [GROCERY]: ['complete-checkout-grocery', TOKENS.completeCheckoutGrocery],
  [STARS]: ['complete-checkout-stars', TOKENS.completeCheckoutStars],
};

export function logCompleteCheckout(facts: OrderFacts) {
  const {platformId = 0, schedule, ai_assistant_used} = facts;
  const isOfCart = facts.source === 'cart';
  AnalyticService.recordEvent('Placed Order', TOKENS.placedOrder, {
    ...schedule,
    ai_assistant_used,
    ...(isOfCart && facts.donations),
  });
  const event = COMPLETE_CHECKOUT[platformId];
  if (event) {
    const isUnnamed = isOfCart && facts.platformId === PHARMACY;
    AnalyticService.recordEvent(...event, isUnnamed ? {} : {vendor_name: facts.vendorName});
  }
}
