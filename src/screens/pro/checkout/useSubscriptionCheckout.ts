import {useRef, useState} from 'react';

import {useModalizeAlert} from '@/components/feedback';
import {returnTo} from '@/hooks/moves';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import type {ProCheckout, ProDetails} from '@/records/pro';
import {MEMBERSHIP_RULES} from '@/screens/checkout/shared/payment/hostRules';
import {Means, type Payment} from '@/screens/checkout/shared/payment/types';
import {usePayment} from '@/screens/checkout/shared/payment/usePayment';
import {replyOfBooking} from '@/screens/checkout/shared/payment/wire';
import {selectProType} from '@/store/auth/authSlice';
import {currencyOf} from '@/store/country/market';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  buySubscriptionAction,
  changeCardCheckoutAction,
} from '@/store/proSubscription/proSubscriptionRequests';
import {refreshMembership} from '@/store/proSubscription/refreshMembership';

import {checkoutEvents} from './checkoutEvents';
import {offerOfPlan, purchaseBody} from './purchase';

export function useSubscriptionCheckout(check: ProCheckout) {
  const text = useText();
  const notice = useNotice();
  const dispatch = useAppDispatch();
  const {openAlert, closeAlert} = useModalizeAlert();
  const currency = useAppSelector(state => currencyOf(state, undefined));
  const [formerType] = useState(useAppSelector(selectProType));
  const [isPaid, setPaid] = useState(false);
  const replyTitle = useRef<string>(undefined);
  const isCardChange = check.changeCardWithoutCheckout === true;
  const offer = offerOfPlan(check);
  const events = checkoutEvents(check.total_price, currency, check.subscription_id);

  /** A change of card leaves no such trace. */
  const showsPurchase = ({pro_data}: ProDetails) =>
    Boolean(pro_data?.pro_type) && !(check.upgrade && pro_data?.pro_type === formerType);

  async function subscribePlan(paying: Payment) {
    const body = {...purchaseBody(check, paying), timeout: paying.timeout};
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

  const payment = usePayment({
    offer,
    bill: () => ({total: check.total_price}),
    currency,
    rules: MEMBERSHIP_RULES,
    send: subscribePlan,
    onFailed: events.failed,
    async reload() {
      const details = await dispatch(refreshMembership());
      return details && !isCardChange && showsPurchase(details) ? {status: 'paid'} : undefined;
    },
    async onPaid(_, {road, message, isWatched}) {
      // A page can claim anything: only the back end knows who is a member.
      const isClaim = road === 'link' || road === 'closedPage';
      const details = isClaim || !isWatched ? await dispatch(refreshMembership()) : undefined;
      if (isClaim && details && !isCardChange && !showsPurchase(details)) {
        notice(
          text(
            'pro_not_confirmed',
            'This payment has not been confirmed. Please look at your membership before you pay again.',
          ),
        );
        return;
      }
      setPaid(true);
      events.subscribed();
      if (isWatched) {
        congratulate(message);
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

  return {payment, isPaid, subscriptionHandler};
}
