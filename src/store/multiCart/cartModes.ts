import {PlatformType} from '@/constants/enumerations';
import type {CartBasket} from '@/records/cart';
import AnalyticService from '@/services/analytics/AnalyticService';
import {isGcc} from '@/store/country/market';
import type {RootState} from '@/store/store';

import {createBasketId} from './baskets';

/**
 * "multiorder": a basket for each vendor, ordered together. "multiPlatform": baskets beside those of
 * other verticals, up to a limit. "legacy": the one cart of one vendor.
 */
export type CartMode = 'multiorder' | 'multiPlatform' | 'legacy';

export const CROSS_VERTICAL_BASKET_FLAG = 'cross-vertical-basket';
const MULTI_BASKET_FLAG = 'multi-basket';
const FALLBACK_MAX_BASKETS = 5;

export const VerticalIds = {
  RESTAURANTS: PlatformType.RESTAURANT,
  MARKET: PlatformType.MARKET,
  GROCERY: PlatformType.GROCERY,
  STARS: PlatformType.STARS,
} as const;

/** No add is refused for the three counts; only the cross-vertical limit is enforced. No screen uses it. */
export const MultiOrderingFlags = {
  MAX_BASKETS_COUNT: 10,
  MAX_ITEMS_PER_BASKET: 50,
  MAX_TOTAL_ITEMS: 100,
  VALIDATE_ON_CHECKOUT: true,
  VALIDATE_ON_SCREEN_FOCUS: true,
  VALIDATION_CACHE_TTL: 60_000,
} as const;

const allowsBaskets = (state: RootState) => state.splash.multiorderEnabled && !isGcc(state);

export const isMultiCartEnabledForVertical = (state: RootState, vertical: number) =>
  allowsBaskets(state) &&
  state.splash.multiorderVerticals.includes(vertical) &&
  AnalyticService.isFeatureEnabled(MULTI_BASKET_FLAG);

/** No screen uses it. */
export const isLegacyCartVertical = (state: RootState, vertical: number) =>
  !isMultiCartEnabledForVertical(state, vertical);

/** No screen uses it. */
export const getCartSystemType = (state: RootState, vertical: number) =>
  isMultiCartEnabledForVertical(state, vertical) ? 'multi' : 'legacy';

const isCrossVerticalBasketTestGroup = () =>
  AnalyticService.getVariantValue(CROSS_VERTICAL_BASKET_FLAG) === 'test';

/** The experiment applies to the vertical, whichever group the customer is in. */
export const isCrossVerticalBasketExperimentCandidate = (state: RootState, vertical: number) =>
  allowsBaskets(state) &&
  state.splash.CrossVerticalBasketsSupport.includes(vertical) &&
  !isMultiCartEnabledForVertical(state, vertical);

export const isMultiPlatformSupportEnabledForVertical = (state: RootState, vertical: number) =>
  isCrossVerticalBasketExperimentCandidate(state, vertical) && isCrossVerticalBasketTestGroup();

/** No screen uses it. */
export const isMultiPlatformCartEnabled = (state: RootState) =>
  allowsBaskets(state) && state.splash.CrossVerticalBasketsSupport.length > 0;

export function getPlatformCartMode(state: RootState, vertical: number): CartMode {
  if (isMultiCartEnabledForVertical(state, vertical)) {
    return 'multiorder';
  }
  return isMultiPlatformSupportEnabledForVertical(state, vertical) ? 'multiPlatform' : 'legacy';
}

/** The vertical keeps its lines in baskets. */
export const isMultiCartStorageVertical = (state: RootState, vertical: number) =>
  getPlatformCartMode(state, vertical) !== 'legacy';

export function getMultiPlatformMaxBasketCount(state: RootState): number {
  const most: unknown = state.splash.CrossVerticalBasketsMax;
  return typeof most === 'number' && most > 0 ? most : FALLBACK_MAX_BASKETS;
}

export const getMultiPlatformBasketCount = (state: RootState) =>
  Object.values(state.multiCart.baskets).filter(
    ({platform_id}) => getPlatformCartMode(state, platform_id) === 'multiPlatform',
  ).length;

/** A basket that exists is never limited. */
export const isMultiPlatformBasketLimitReached = (
  state: RootState,
  vendorId: number,
  platformId: number,
) =>
  getPlatformCartMode(state, platformId) === 'multiPlatform' &&
  !state.multiCart.baskets[createBasketId(vendorId, platformId)] &&
  getMultiPlatformBasketCount(state) >= getMultiPlatformMaxBasketCount(state);

export function deriveVendorTakeaway(state: RootState, vendorId?: number | null): boolean {
  if (!vendorId) {
    return false;
  }
  const begun = Object.values(state.multiCart.baskets).find(
    ({vendor_id, platform_id}) =>
      vendor_id === vendorId && getPlatformCartMode(state, platform_id) === 'multiPlatform',
  );
  if (begun) {
    return begun.is_takeaway;
  }
  const isMarked = state.vendorProductlist.vendorTakeaway[vendorId] === true;
  return isMarked || Number(state.cart.takeaway_id) === vendorId;
}

/** Cross-vertical baskets carry their own choice; the others follow the vendor's page. */
export function resolveBasketTakeaway(state: RootState, basket?: CartBasket | null): boolean {
  if (!basket) {
    return false;
  }
  return getPlatformCartMode(state, basket.platform_id) === 'multiPlatform'
    ? basket.is_takeaway
    : deriveVendorTakeaway(state, basket.vendor_id);
}
