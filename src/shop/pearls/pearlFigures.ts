import {PEARL_TIER_LEVEL} from '@/constants/enumerations';
import {type Amount, spaceSeparated} from '@/i18n/money';
import type {Loyalty, PearlTier} from '@/records/pearls';
import {isSameId} from '@/records/shape';

/** The whole pearls that a price earns; `rate` is the money for one. */
export function getPearlsFromPrice(price: Amount, rate: Amount): number | null {
  // Fifteen digits drop the noise of binary fractions: 0.29 / 0.01 is 28.999999999999996.
  const pearls = Math.floor(Number((Number(price) / Number(rate)).toPrecision(15)));
  return Number(rate) > 0 && Number.isFinite(pearls) && pearls > 0 ? pearls : null;
}

/** Who is not in the club stands on the first tier. */
export function findCurrentTier(tiers: readonly PearlTier[], loyalty?: Loyalty): PearlTier | null {
  const found =
    loyalty && loyalty.tier_level !== 0
      ? (tiers.find(({level}) => level === loyalty.tier_level) ??
        tiers.find(({id}) => isSameId(id, loyalty.tier_id)))
      : tiers.find(({level}) => level === PEARL_TIER_LEVEL.BRONZE);
  return found ?? null;
}

export const formatPearlCount = spaceSeparated;
