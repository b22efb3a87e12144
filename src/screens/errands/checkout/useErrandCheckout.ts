import {useState} from 'react';

import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import {ERRAND_RULES} from '@/payment/hostRules';
import {offerOfErrand} from '@/payment/offers';
import {Means} from '@/payment/types';
import {useKept} from '@/payment/useKept';
import {usePayment} from '@/payment/usePayment';
import {type GiftCard, useGift} from '@/screens/checkout/shared/sections/gift/useGift';
import {useTip} from '@/screens/checkout/shared/sections/tips/useTip';
import {currencyOf} from '@/store/country/market';
import {useAppSelector} from '@/store/hooks';
import {selectErrandPlacing} from '@/store/orderPlacingServices/orderPlacingServicesSlice';
import type {ErrandToPay} from '@/store/orderPlacingServices/placingRequests';

import {useErrandPlacing} from './useErrandPlacing';
import {useErrandTime} from './useErrandTime';
import {useVerifiedErrand} from './useVerifiedErrand';

const NO_CARD = {From: '', To: '', CardMessage: ''};

export type ErrandCheckout = ReturnType<typeof useErrandCheckout>;

/**
 * An errand's checkout as a host of the payment engine, with the state of its sections. `about` tells
 * whether another visit is to the same errand.
 */
export function useErrandCheckout(errand: ErrandToPay, about: string[]) {
  const text = useText();
  const notice = useNotice();
  const {initaldata: reply, isLoading} = useAppSelector(selectErrandPlacing);
  const currency = useAppSelector(state => currencyOf(state, reply?.currencyCodeEn));
  const tip = useTip(reply?.tipping ?? null, 1, about);
  const {promo, refresh, reprice, isOutdated} = useVerifiedErrand(errand, about, tip.tip_amount);
  const schedule = useErrandTime(about);
  const written = errand.kind === 'parcel' ? errand.request.comment : '';
  // For a purchase `useShoppingRequest` has kept the note of the list here.
  const [note, setNote] = useKept(about, 'note', {written, comment: written});
  if (note.written !== written) {
    // The customer has changed it on the parcel's page since.
    setNote({written, comment: written});
  }
  const [isGift, onChoose] = useKept<boolean | undefined>(about, 'isGift', undefined);
  const [card, onChange] = useKept<GiftCard>(about, 'card', {
    From: '',
    To: '',
    CardMessage: '',
    // Alone, a number from before makes no gift of it.
    mobile: reply?.For_Others ? reply.Others_Mobile_Number : '',
  });
  const [tries, setTries] = useState(0);
  // A parcel has its recipient.
  const gift = useGift({
    isOffered: errand.kind === 'purchase',
    wasGift: isGift,
    onChoose,
    card,
    onChange,
  });

  const placing = useErrandPlacing(errand, reprice, ({means}) => {
    const isCash = means === Means.CASH;
    return {
      ...schedule.fields,
      voucher_code: promo.appliedPromoCode,
      comment: note.comment,
      // A cash errand has no tip, and that 0 must not be saved as the customer's default.
      tip_amount: isCash ? 0 : tip.tip_amount,
      save_tip_amount: !isCash && tip.save_tip_amount,
      For_Others: gift.itsGift,
      Others_Mobile_Number: gift.itsGift ? card.mobile : '',
      card_message: gift.itsGift ? {From: card.From, To: card.To, CardMessage: ''} : NO_CARD,
      hide_my_info: gift.Send_Anonymously,
    };
  });

  function checkTheVendorIsClosedOrNo() {
    const takesErrand = Boolean(reply?.vendor_status) || schedule.isScheduleOrder;
    if (!takesErrand) {
      notice(text('this_vendor_is_closed_now_so_you_can_place_only_scheduled_order'), {
        isDismissible: true,
      });
    }
    return takesErrand;
  }

  function CheckBeforePlaceOrder() {
    // Pay can be pressed during a verification when the customer has closed the loader over one that hangs.
    if (isLoading || isOutdated()) {
      setTries(tries + 1);
      void refresh();
      return false;
    }
    return gift.ensureDetails() && schedule.ensureSlot() && checkTheVendorIsClosedOrNo();
  }

  const payment = usePayment({
    offer: offerOfErrand(reply, {isGift: gift.itsGift}),
    bill: kind => ({
      total: reply?.charges.total_price ?? 0,
      tip: kind === 'cash' ? 0 : tip.tip_amount,
    }),
    currency,
    rules: ERRAND_RULES,
    check: CheckBeforePlaceOrder,
    about,
    ...placing,
  });

  return {
    reply,
    isLoading,
    refresh,
    promo,
    schedule,
    comment: note.comment,
    setComment: (comment: string) => setNote({written, comment}),
    gift,
    tip,
    payment,
    tries,
  };
}
