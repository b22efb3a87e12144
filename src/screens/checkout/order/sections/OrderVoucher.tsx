import {PromoSection} from '@/screens/checkout/shared/sections/promo/PromoSection';
import type {Promo} from '@/screens/checkout/shared/sections/promo/usePromoCode';
import {useAppSelector} from '@/store/hooks';
import {selectVerified} from '@/store/orderPlacing/orderPlacingSlice';

/** The voucher's card, with what the kept verify reply says of codes. */
export function OrderVoucher({promo}: {promo: Promo}) {
  const reply = useAppSelector(selectVerified);
  return (
    reply && (
      <PromoSection
        promo={promo}
        isOffered={reply.isOnPromoCode === 1}
        suggestions={reply.coupon_suggestions}
        hint={reply.offer_message_en}
        info={reply.voucher_info}
      />
    )
  );
}
