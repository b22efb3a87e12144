import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {offerSignIn} from '@/hooks/signInAgain';
import {useGoBack} from '@/hooks/useGoBack';
import {useNotice} from '@/hooks/useNotice';
import {usePresence} from '@/hooks/usePresence';
import {usePromoCode} from '@/screens/checkout/shared/sections/promo/usePromoCode';
import {defaultErrorText, hasSessionEnded, isCancelled} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import type {VerifyRefusal} from '@/store/orderPlacing/verify';
import {
  changeLoadingStatus,
  responseOperation,
  selectErrandPlacing,
} from '@/store/orderPlacingServices/orderPlacingServicesSlice';
import {type ErrandToPay, verifyErrand} from '@/store/orderPlacingServices/placingRequests';
import {createAnswers} from '@/utils/latest';

import {logEnteredCode, logTriedCode} from './errandEvents';

/**
 * The errand with its code. Kept reply and code change together, and only when the back end accepts them.
 * It is verified again on every return to the screen.
 */
export function useVerifiedErrand(errand: ErrandToPay, about: string[], tip_amount: number) {
  const dispatch = useAppDispatch();
  const notice = useNotice();
  const goBack = useGoBack();
  const isPresent = usePresence();
  const isFocused = useIsFocused();
  const {initaldata: reply, coupon_applied: hasCoupon} = useAppSelector(selectErrandPlacing);
  const utmParams = useAppSelector(state => state.services.utmParams);
  const [answers] = useState(createAnswers);
  // Or its late answer would end the loader of the next checkout.
  useEffect(() => answers.cancel, [answers]);
  const isOutdated = useRef(reply === null);
  const isFirstTime = useRef(true);

  /** Nothing after a failure that has been told, or when nobody waits for the answer any more. */
  async function InitialOrder(code: string): Promise<{refusal?: VerifyRefusal} | undefined> {
    const isNewest = answers.begin();
    dispatch(changeLoadingStatus(true));
    const outcome = await dispatch(verifyErrand({errand, voucher_code: code, tip_amount}))
      .unwrap()
      .catch((error: unknown) => ({error}));
    if (!isNewest()) {
      return undefined;
    }
    dispatch(changeLoadingStatus(false));
    if (!isPresent()) {
      return undefined;
    }
    if ('error' in outcome) {
      if (!isCancelled(outcome.error)) {
        const tell = hasSessionEnded(outcome.error) ? offerSignIn : notice;
        tell(replyText(outcome.error, defaultErrorText()));
      }
      return undefined;
    }
    if ('data' in outcome) {
      dispatch(responseOperation({data: outcome.data, code}));
      isOutdated.current = false;
      return {};
    }
    if (outcome.refusal.isAboutAddress) {
      notice(outcome.refusal.message);
      goBack();
      return undefined;
    }
    return outcome;
  }

  const promo = usePromoCode({
    about,
    verify: InitialOrder,
    hasCoupon,
    onEntered: typed => logEnteredCode(typed, utmParams),
    onTried: logTriedCode,
  });

  /** Takes a new total if there is one, without a code that counts no more. `told` is not told again. */
  async function reprice(told?: string) {
    const code = promo.appliedPromoCode;
    const refusal = (await InitialOrder(code))?.refusal;
    if (refusal && refusal.message !== told) {
      notice(refusal.message);
    }
    if (refusal && code) {
      await InitialOrder('');
    }
  }

  /** Until it is accepted, Pay asks again instead of paying the old total. */
  function refresh() {
    isOutdated.current = true;
    return reprice();
  }

  const ValidatePlaceOrderDatas = useEffectEvent(() => {
    const isHandedOver = isFirstTime.current && reply !== null;
    isFirstTime.current = false;
    if (!isHandedOver) {
      void refresh();
    }
  });
  useEffect(() => {
    if (isFocused) {
      ValidatePlaceOrderDatas();
    }
  }, [isFocused]);

  return {
    promo,
    refresh,
    reprice,
    isOutdated: () => isOutdated.current,
  };
}
