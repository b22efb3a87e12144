import {shallowEqual} from 'react-redux';

import {useText} from '@/hooks/useText';
import type {VendorStampCard} from '@/records/vendorPage';
import {selectVendorDetailsOf, selectVendorPageField} from '@/store/cart/openVendor';
import {useAppSelector} from '@/store/hooks';
import {selectConfigFromSplash} from '@/store/splash/stampsConfig';

export const isStampPromoType = (promoType = '') => promoType.toLowerCase().includes('stamps');

/** The look is that of one waiting drink; with more, the back end sends the card's progress full. */
export const looksReady = (card?: VendorStampCard) => card?.ready_to_claim === 1;

export type StampStickers = ReturnType<typeof useStampStickers>;

/** The operator's "free_stamps" is the earned slot, and his "active_stamps" the free drink. */
export function useStampStickers() {
  const text = useText();
  const pictures = useAppSelector(selectConfigFromSplash, shallowEqual);
  const configured = useAppSelector(state => state.splash.splashData.inactive_stamps?.free_drink);
  return {
    inactive: pictures.inactive_stamps ?? null,
    active: pictures.free_stamps ?? null,
    free: pictures.active_stamps ?? null,
    product: pictures.stamps_icon ?? null,
    freeDrinkLabel: text('free_drink', '') || configured || text('free_drink_stamp', 'free drink'),
  };
}

/** The customer's card at the vendor whose page is open. */
export function useVendorStamps(vendorId: number) {
  const card = useAppSelector(state => selectVendorPageField(state, vendorId, 'stamps'));
  const vendor = useAppSelector(state => selectVendorDetailsOf(state, vendorId));
  const stickers = useStampStickers();
  return {
    isEnabled: Boolean(card),
    redeemAmount: card?.redeem_amount ?? 0,
    currentStamps: card?.progress ?? 0,
    readyToClaim: looksReady(card),
    hasFreeDrink: (card?.ready_to_claim ?? 0) > 0,
    popup: card?.popup ?? null,
    vendorName: vendor?.name_english ?? vendor?.name ?? '',
    stickers,
  };
}
