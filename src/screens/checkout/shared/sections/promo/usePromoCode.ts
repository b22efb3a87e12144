import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Keyboard} from 'react-native';

import {useNotice} from '@/hooks/useNotice';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import {useKept} from '@/payment/useKept';
import {typedCode} from '@/utils/digits';

import {useWalletVoucher} from './useWalletVoucher';

type Refusal = {
  message: string;
  /** The code cannot pay here, but can be put into the wallet. */
  isWalletCode?: boolean;
};
type Host = {
  /** Names what is bought: whoever goes back a step and returns finds the code again. */
  about?: string[];
  /**
   * Prices the purchase with a code ("" for none), and keeps the price if it is accepted; `code` is what
   * that price has in it, if not the same. After a failure that has been told, or when the customer has
   * given up, it resolves with nothing.
   */
  verify: (code: string) => Promise<{refusal?: Refusal; code?: string} | undefined>;
  /** The kept price has a code in it. */
  hasCoupon: boolean;
  /** That code, where a page opens on a price from before. */
  known?: string;
  /** For events: the customer has pressed Apply under the field, and any code is to be tried. */
  onEntered?: (typed: string) => void;
  onTried?: (code: string) => void;
};
export type Promo = ReturnType<typeof usePromoCode>;

/** The text in the field and the accepted code are two values: only the second goes with an order. */
export function usePromoCode({about = [], verify, hasCoupon, known = '', ...host}: Host) {
  const text = useText();
  const notice = useNotice();
  const isPresent = usePresence();
  const [promoCodeText, SetPromoCodeText] = useState('');
  const [accepted, setAccepted] = useKept(about, 'code', known);
  const [showPromoEntry, setShowPromoEntry] = useState(false);
  const [promoApplying, setPromoApplying] = useState(false);
  // Two taps may come before the next drawing.
  const isUnderWay = useRef(false);
  const appliedPromoCode = hasCoupon ? accepted : '';
  // A reply without `coupon` ends the code, also when a later one brings a coupon of the back end's own.
  const [hadCoupon, setHadCoupon] = useState(hasCoupon);
  if (hadCoupon !== hasCoupon) {
    setHadCoupon(hasCoupon);
    if (!hasCoupon) {
      setAccepted('');
    }
  }
  const {offerRefill, isRefilling} = useWalletVoucher(() => apply(appliedPromoCode));

  function setApplying(isApplying: boolean) {
    isUnderWay.current = isApplying;
    setPromoApplying(isApplying);
  }

  async function apply(code: string) {
    setApplying(true);
    const outcome = await verify(code).finally(() => setApplying(false));
    if (!outcome) {
      return;
    }
    const {refusal, code: taken = code} = outcome;
    setShowPromoEntry(false);
    if (!refusal) {
      setAccepted(taken);
      return;
    }
    if (!hasCoupon) {
      // One from an earlier visit has ended.
      setAccepted('');
    }
    if (isPresent()) {
      (refusal.isWalletCode ? offerRefill : tell)(refusal.message, code);
    }
  }

  // A page may open on a price that lacks the code of an earlier visit.
  const applyKept = useEffectEvent(() => accepted && !hasCoupon && void apply(accepted));
  useEffect(() => void applyKept(), []);

  function tell(message: string) {
    notice(message, {isDismissible: true});
  }

  function ApplyPromoCode(given: string) {
    if (isUnderWay.current) {
      return;
    }
    host.onTried?.(given);
    const code = given.trim();
    if (code) {
      void apply(code);
    } else {
      tell(text('please_enter_the_promotion_code'));
    }
  }

  return {
    appliedPromoCode,
    promoCodeText,
    SetPromoCodeText,
    promoApplying,
    /** A code is being put into the wallet: nothing may be paid meanwhile. */
    isRefilling,
    showPromoEntry,
    openEntry: () => {
      SetPromoCodeText(appliedPromoCode);
      setShowPromoEntry(true);
    },
    closeEntry: () => setShowPromoEntry(false),
    handlePromoApply: () => {
      Keyboard.dismiss();
      host.onEntered?.(promoCodeText);
      ApplyPromoCode(typedCode(promoCodeText));
    },
    applySuggestion: (code: string) => {
      setShowPromoEntry(false);
      ApplyPromoCode(code);
    },
    /** The code stays until the order has been priced without it. */
    remove: () => apply(''),
  };
}
