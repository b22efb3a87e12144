import {useRef, useState} from 'react';
import {Keyboard} from 'react-native';

import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import {CONFIRMED_PROMO_CODE} from '@/constants/buildSettings';
import {showSystemAlert} from '@/device/systemAlert';
import {useNotice} from '@/hooks/useNotice';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {changeLoadingStatus, selectVerified} from '@/store/orderPlacing/orderPlacingSlice';
import type {VerifyRefusal} from '@/store/orderPlacing/verify';

import {useWalletVoucher} from './useWalletVoucher';

/** Verifies the order with a code ("" for none). After a failed request it alerts and gives `undefined`. */
export type VerifyCode = (code: string) => Promise<{refusal?: VerifyRefusal} | undefined>;
export type Promo = ReturnType<typeof usePromoCode>;

const BEFORE_QUESTION_MS = 2000;
const AFTER_QUESTION_MS = 3000;
const SCREEN = {'Screen Name': 'Place Order'};

const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

/** The text in the field and the accepted code are two values: only the second goes with an order. */
export function usePromoCode(verify: VerifyCode) {
  const dispatch = useAppDispatch();
  const text = useText();
  const notice = useNotice();
  const isPresent = usePresence();
  const utmParams = useAppSelector(state => state.services.utmParams);
  const hasCoupon = useAppSelector(state => Boolean(selectVerified(state)?.coupon));
  const [promoCodeText, SetPromoCodeText] = useState('');
  const [accepted, setAccepted] = useState('');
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
  const offerRefill = useWalletVoucher(() => apply(appliedPromoCode));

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
    const {refusal} = outcome;
    setShowPromoEntry(false);
    if (!refusal) {
      setAccepted(code);
    } else if (isPresent()) {
      (refusal.isWalletCode ? offerRefill : tell)(refusal.message, code);
    }
  }

  function tell(message: string) {
    notice(message, {isDismissible: true});
  }

  /** The screen is covered meanwhile, so that nothing is paid at the price without the code. */
  async function wait(ms: number) {
    setApplying(true);
    dispatch(changeLoadingStatus(true));
    await pause(ms);
    dispatch(changeLoadingStatus(false));
    setApplying(false);
    return isPresent();
  }

  async function askBeforeApplying(code: string) {
    const goOn = async () => (await wait(AFTER_QUESTION_MS)) && apply(code);
    if (await wait(BEFORE_QUESTION_MS)) {
      showSystemAlert({
        title: code.toUpperCase(),
        message: text('USE_VOUCHER_CONFIRMATION', 'Are you sure you want to use this voucher ?'),
        buttons: [
          {text: text('CANCEL', 'Cancel'), style: 'cancel'},
          {text: text('USE_VOUCHER', 'Use Code'), onPress: () => void goOn()},
        ],
      });
    }
  }

  function ApplyPromoCode(given: string) {
    if (isUnderWay.current) {
      return;
    }
    AnalyticService.recordEvent('Available promo apply', null, {...SCREEN, 'Promo Code': given});
    const code = given.trim();
    if (!code) {
      tell(text('please_enter_the_promotion_code'));
    } else {
      void (code.toLowerCase() === CONFIRMED_PROMO_CODE ? askBeforeApplying : apply)(code);
    }
  }

  return {
    appliedPromoCode,
    promoCodeText,
    SetPromoCodeText,
    promoApplying,
    showPromoEntry,
    openEntry: () => {
      SetPromoCodeText(appliedPromoCode);
      setShowPromoEntry(true);
    },
    closeEntry: () => setShowPromoEntry(false),
    handlePromoApply: () => {
      Keyboard.dismiss();
      AnalyticService.recordEvent('Enter promo code', ATTRIBUTION_TOKENS.enterPromoCode, {
        ...SCREEN,
        'Promo code': promoCodeText,
        ...utmParams,
      });
      ApplyPromoCode(promoCodeText);
    },
    applySuggestion: (code: string) => {
      setShowPromoEntry(false);
      ApplyPromoCode(code);
    },
    /** The code stays until the order has been priced without it. */
    remove: () => apply(''),
  };
}
