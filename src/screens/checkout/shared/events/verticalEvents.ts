import {ATTRIBUTION_TOKENS as TOKENS} from '@/constants/attributionTokens';
import {PlatformType} from '@/constants/enumerations';
import AnalyticService from '@/services/analytics/AnalyticService';

import type {OrderFacts} from './orderFacts';

type ByVertical = Record<number, [event: string, token: string] | undefined>;

const {RESTAURANT, MARKET, FLOWERS, PHARMACY, GROCERY, STARS} = PlatformType;
const SALOONS = 106;

const FIRST_PURCHASE: ByVertical = {
  [RESTAURANT]: ['first-purchase-restaurants', TOKENS.firstPurchaseRestaurants],
  [MARKET]: ['first-purchase-market', TOKENS.firstPurchaseMarket],
  [FLOWERS]: ['first-purchase-flowers', TOKENS.firstPurchaseFlowers],
  [PHARMACY]: ['first-purchase-pharmacy', TOKENS.firstPurchasePharmacy],
  [GROCERY]: ['first-purchase-grocery', TOKENS.firstPurchaseGrocery],
  [STARS]: ['first-purchase-stars', TOKENS.firstPurchaseStars],
  [SALOONS]: ['first-purchase-saloons', TOKENS.firstPurchaseSaloons],
};

const COMPLETE_CHECKOUT: ByVertical = {
  [RESTAURANT]: ['complete-checkout-restaurants', TOKENS.completeCheckoutRestaurants],
  [MARKET]: ['complete-checkout-market', TOKENS.completeCheckoutMarket],
  [FLOWERS]: ['complete-checkout-flowers', TOKENS.completeCheckoutFlowers],
  [PHARMACY]: ['complete-checkout-pharmacy', TOKENS.completeCheckoutPharmacy],
  [GROCERY]: ['complete-checkout-grocery', TOKENS.completeCheckoutGrocery],
  [STARS]: ['complete-checkout-stars', TOKENS.completeCheckoutStars],
};

export function logFirstCheckout(platformId = 0) {
  const event = FIRST_PURCHASE[platformId];
  if (event) {
    AnalyticService.recordEvent(...event);
  }
}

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
