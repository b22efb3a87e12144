import {useRef, useState} from 'react';

import {useModalizeAlert} from '@/components/feedback';
import {returnTo} from '@/hooks/moves';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import {MEMBERSHIP_RULES} from '@/payment/hostRules';
import {type Lookup, Means, type Payment, type PaymentFailure} from '@/payment/types';
import {usePayment} from '@/payment/usePayment';
import {replyOfBooking} from '@/payment/wire';
import type {ProCheckout} from '@/records/pro';
import {useProNavigation} from '@/screens/pro/useProNavigation';
import {wordsOr} from '@/services/api/errors';
import {selectProType} from '@/store/auth/authSlice';
import {currencyOf} from '@/store/country/market';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  buySubscriptionAction,
  changeCardCheckoutAction,
} from '@/store/proSubscription/proSubscriptionRequests';
import {selectSubscriptionDetails} from '@/store/proSubscription/proSubscriptionSelectors';
import {refreshMembership, reloadMembership} from '@/store/proSubscription/refreshMembership';

import {checkoutEvents} from './checkoutEvents';
import {offerOfPlan, purchaseBody} from './purchase';
import {showsPurchase, standingOf, subjectsOf} from './standing';

export function useSubscriptionCheckout(check: ProCheckout) {
  const text = useText();
  const notice = useNotice();
  const dispatch = useAppDispatch();
  const navigation = useProNavigation();
  const {openAlert, closeAlert} = useModalizeAlert();
  const currency = useAppSelector(state => currencyOf(state, check.currency));
  const [formerType] = useState(useAppSelector(selectProType));
  const [formerDetails] = useState(useAppSelector(selectSubscriptionDetails));
  const replyTitle = useRef<string>(undefined);
  const isCardChange = check.changeCardWithoutCheckout === true;
  const offer = offerOfPlan(check);
  const events = checkoutEvents(check.total_price, currency, check.subscription_id);

  async function subscribePlan(paying: Payment) {
    const body = purchaseBody(check, paying);
    const reply = await (isCardChange
      ? changeCardCheckoutAction(body)
      : dispatch(buySubscriptionAction(body)).unwrap());
    replyTitle.current = reply.payment_successful ? reply.title_en : undefined;
    return replyOfBooking(reply);
  }

  const congratulate = (message?: string) =>
    openAlert({
      variant: 'success',
      nonDismissible: true,
      subtitle: replyTitle.current || text('subscription_success_title', 'Congratulations'),
      message:
        message ||
        text('subscription_success_message', 'Your subscription has been successfully activated.'),
      primaryButton: {
        label: text('Home', 'Go to Home'),
        variant: 'pro',
        onPress() {
          closeAlert();
          void dispatch(refreshMembership());
          returnTo('Bottom', 'Account');
        },
      },
    });

  function tellFailure(message: string, {step}: PaymentFailure) {
    if (!isCardChange || step !== 'request') {
      return false;
    }
    const unexpected = text(
      'pro_unexpected_error',
      'An unexpected error occurred. Please try again later.',
    );
    notice(wordsOr(message, unexpected));
    return true;
  }

  const lookup: Lookup = {
    subjects: subjectsOf(check, formerDetails),
    clue: () => standingOf(formerType, formerDetails),
    async find(doubt) {
      const details = await dispatch(reloadMembership());
      return {status: details && showsPurchase(doubt, details) ? 'paid' : 'unseen'};
    },
    list: {
      label: text('payment_see_membership', 'See my membership'),
      open: () => navigation.navigate('PRO_SUBSCRIPTION_DETAILS', undefined, {pop: true}),
    },
  };

  const payment = usePayment({
    offer,
    bill: () => ({total: check.total_price}),
    currency,
    rules: MEMBERSHIP_RULES,
    send: subscribePlan,
    onFailed: events.failed,
    tellFailure,
    lookup,
    onPaid(_, {road, message, isWatched, earlier}) {
      // That somebody who was a member before is one still says nothing of this payment.
      const isOnlyMember = road === 'lookup' && formerType && !check.upgrade && !isCardChange;
      if (!isOnlyMember && earlier?.paidAt === undefined) {
        events.subscribed();
      }
      if (isWatched) {
        congratulate(
          isOnlyMember ? text('pro_already_member', 'You are a Pro member already.') : message,
        );
      } else {
        void dispatch(refreshMembership());
      }
    },
  });

  function subscriptionHandler() {
    events.payClicked();
    const {means, cardId} = payment.choice;
    const card = offer.cards.find(({id}) => means === Means.SAVED_CARD && id === cardId);
    // A preselected card that has to be entered again says so, as its row does.
    if (card && (card.type === 'old' || check.ZiredUrudirCardStatus)) {
      payment.chooseCard(card);
    } else {
      void payment.pay();
    }
  }

  return {payment, subscriptionHandler};
}
