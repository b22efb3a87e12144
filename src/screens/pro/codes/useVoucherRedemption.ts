import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {useGoBack} from '@/hooks/useGoBack';
import {useSend} from '@/hooks/useSend';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import {useOkSnackbar} from '@/screens/pro/feedback';
import {recordOnLanding} from '@/screens/pro/proEvents';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {joinMembership} from '@/store/proSubscription/changeMembership';
import {verifySubscriptionCouponAction} from '@/store/proSubscription/proSubscriptionRequests';
import {
  selectProSubscription,
  setPendingProSubscriptionCouponVerify as setPending,
} from '@/store/proSubscription/proSubscriptionSlice';

import {useCouponSuccess} from './CouponSuccess';
import {useCodeCheck} from './useCodeCheck';
import {useProConfigError} from './useProConfigError';

/** Redeems the configuration's voucher; a guest's once they come back signed in. */
export function useVoucherRedemption(closeSheet: () => void) {
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const gate = useSignInGate();
  const goBack = useGoBack();
  const tell = useOkSnackbar();
  const faultOf = useCodeCheck();
  const showSuccess = useCouponSuccess();
  const showProConfigError = useProConfigError();
  const {send, isBusy} = useSend();

  const submit = (voucher_code: string) =>
    void send({
      request: () =>
        dispatch(
          joinMembership(() => verifySubscriptionCouponAction({voucher_code, referrer: 'login'})),
        ),
      keep(reply) {
        closeSheet();
        showSuccess(reply);
      },
      onFailed(_, error) {
        goBack();
        showProConfigError(error);
      },
    });

  function redeem() {
    recordOnLanding('pro_add_promo_code_submit', {component: 'ProCoupon'});
    const voucher_code = selectProSubscription(readState()).pro_voucher_code?.trim() ?? '';
    const fault = faultOf(voucher_code);
    if (fault) {
      tell({title: text('title_for_200', 'Error'), message: fault});
    } else if (gate()) {
      submit(voucher_code);
    } else {
      dispatch(setPending({voucher_code}));
      closeSheet();
    }
  }

  // The code waits for this one sign-in: a later one must not redeem it.
  const resume = useEffectEvent(() => {
    const pending = selectProSubscription(readState()).pendingProSubscriptionCouponVerify;
    if (pending) {
      dispatch(setPending(null));
      if (readState().auth.isLogin) {
        submit(pending.voucher_code);
      }
    }
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) {
      resume();
    }
  }, [isFocused]);
  useEffect(() => () => void dispatch(setPending(null)), [dispatch]);

  return {redeem, isBusy};
}
