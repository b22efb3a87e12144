import {useEffect, useRef} from 'react';

import {useCustomModal} from '@/components/feedback';
import {useGo} from '@/hooks/useGo';
import {useSend} from '@/hooks/useSend';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import {ProCoupon} from '@/screens/pro/codes/ProCoupon';
import {useOkSnackbar} from '@/screens/pro/feedback';
import {recordOnLanding} from '@/screens/pro/proEvents';
import {useProNavigation} from '@/screens/pro/useProNavigation';
import {isNotThisWay, wordsOr} from '@/services/api/errors';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {planVerifyAction} from '@/store/proSubscription/proSubscriptionRequests';
import {selectSelectedPlanItem} from '@/store/proSubscription/proSubscriptionSelectors';
import {selectProSubscription} from '@/store/proSubscription/proSubscriptionSlice';
import {refreshMembership} from '@/store/proSubscription/refreshMembership';
import {guardSecondPress} from '@/utils/secondPress';

export function usePlanSheet(isOpen: boolean, setOpen: (isOpen: boolean) => void) {
  const text = useText();
  const go = useGo();
  const navigation = useProNavigation();
  const gate = useSignInGate();
  const dispatch = useAppDispatch();
  const tell = useOkSnackbar();
  const {openModal, closeModal} = useCustomModal();
  const {send, isBusy} = useSend();
  const plan = useAppSelector(selectSelectedPlanItem);
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const words = useAppSelector(state => selectProSubscription(state).promo_code?.action_data);

  // Who has chosen another plan during the check, or closed the plans, must not come to pay for this one.
  const wantedId = useRef<number>(undefined);
  useEffect(() => {
    wantedId.current = isOpen ? plan?.id : undefined;
  }, [isOpen, plan?.id]);

  function openPlans() {
    recordOnLanding('pro_select_plan_button_click', {
      component: 'bottom sheet',
      status: 'from close state',
      plan_id: plan?.id ?? '',
    });
    setOpen(true);
    // The same button leads to the checkout now.
    guardSecondPress();
  }

  function goToCheckout() {
    if (!plan?.id || !gate()) {
      return;
    }
    const subscription_id = plan.id;
    recordOnLanding('pro_select_payment_method_click', {
      component: 'bottom sheet',
      status: 'from open state',
      plan_id: subscription_id,
    });
    void send({
      request: () => dispatch(planVerifyAction({subscription_id})).unwrap(),
      onDone(check) {
        if (wantedId.current === subscription_id) {
          const responseData = {...check, subscription_id};
          navigation.navigate('SUBSCRIPTION_CHECKOUT', {responseData});
        }
      },
      onFailed(message, error) {
        if (isNotThisWay(error)) {
          // Most often the customer is a member already, which the app then should know.
          void dispatch(refreshMembership());
        }
        tell({
          title: text('title_for_200', 'Failed to checkout'),
          message: wordsOr(message, text('something_went_wrong', 'Something went wrong')),
        });
      },
    });
  }

  function handleProPromoCode() {
    recordOnLanding('pro_add_promo_code_open', {component: 'BottomSheet'});
    if (!isLogin) {
      closeModal();
      go('Auth', 'AuthPhoneLogin', {action: 'promo_code'});
      return;
    }
    openModal({
      title: text('enter_promo_code', 'Enter Promo Code'),
      fullFlow: true,
      children: (
        <ProCoupon
          label={words?.label || text('pro_code_label', 'Code')}
          title={words?.title || text('pro_code_title', 'Save more with Movaro pro')}
          description={
            words?.description ||
            text(
              'pro_code_text',
              'Got your hands on a promo code? Add it below and unlock \nyour savings.',
            )
          }
        />
      ),
    });
  }

  return {plan, isBusy, openPlans, goToCheckout, handleProPromoCode};
}
