import {type Asked, readNumber} from '@dev-backend/asked';
import {now, recordsOf} from '@dev-backend/world';

export const TREASURE_VENDORS = [1006, 1047, 1064, 1083, 1105];

export const isTreasureVendor = (vendorId?: number) => TREASURE_VENDORS.some(id => id === vendorId);

/** Whom the treasure is offered on home, and for how many minutes. */
export const treasureOfferIn = recordsOf('treasureOffer', () => ({
  customers: [161],
  countDownTime: 20,
  appCacheExpiry: 45,
}));

/** By customer: when the time of the last offer is up. */
const treasureEndsIn = recordsOf('treasureEnds', (): Partial<Record<number, number>> => ({}));

/** Like the app's clock, this one goes on while it has time left, else begins anew. */
export function startTreasure({world}: Asked, customerId: number) {
  const ends = treasureEndsIn(world);
  const time = now(world).getTime();
  if ((ends[customerId] ?? 0) <= time) {
    ends[customerId] = time + treasureOfferIn(world).countDownTime * 60_000;
  }
}

/** The request names the vendor's treasure in time. Whoever was never given a clock has no limit. */
export function grantsTreasure({world, account, fields}: Asked, vendorId?: number) {
  const endsAt = (account && treasureEndsIn(world)[account.id]) ?? Infinity;
  const isNamed = Boolean(readNumber(fields.treasure_id));
  return isTreasureVendor(vendorId) && isNamed && now(world).getTime() < endsAt;
}
