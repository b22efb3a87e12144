import {recordsOf} from '@dev-backend/world';

export const TREASURE_VENDORS = [1006, 1047, 1064, 1083, 1105];

export const isTreasureVendor = (vendorId?: number) => TREASURE_VENDORS.some(id => id === vendorId);

/** Whom the treasure is offered on home, and for how many minutes. */
export const treasureOfferIn = recordsOf('treasureOffer', () => ({
  customers: [161],
  countDownTime: 20,
  appCacheExpiry: 45,
}));
