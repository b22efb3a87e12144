import {ATTRIBUTION_TOKENS as TOKENS} from '@/constants/attributionTokens';
import {PlatformType} from '@/constants/enumerations';
import AnalyticService from '@/services/analytics/AnalyticService';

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

export function logFirstCheckout(platformId = 0) {
  const event = FIRST_PURCHASE[platformId];
  if (event) {
    AnalyticService.recordEvent(...event);
  }
}
