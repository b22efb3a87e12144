import {type RouteProp, useRoute} from '@react-navigation/native';
import {useState} from 'react';

import {Card} from '@/components/Card';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {useText} from '@/hooks/useText';
import type {ProParams} from '@/navigation/params';
import {PayButton} from '@/payment/methods/PayButton';
import {PayBy} from '@/payment/methods/PayBy';
import {PaymentMethods} from '@/payment/methods/PaymentMethods';
import {PaymentLayers} from '@/payment/PaymentLayers';
import {TermsLink} from '@/screens/pro/parts/TermsLink';
import {useOpenTerms} from '@/screens/pro/useOpenTerms';
import {useAppSelector} from '@/store/hooks';
import {selectProSubscription} from '@/store/proSubscription/proSubscriptionSlice';

import {AgreeTc} from './AgreeTc';
import {PlanDetails} from './PlanDetails';
import {useSubscriptionCheckout} from './useSubscriptionCheckout';

/** Pays for a plan or an upgrade, or puts another card on the membership. */
export default function SubscriptionCheckout() {
  const text = useText();
  const openTerms = useOpenTerms();
  const {responseData} = useRoute<RouteProp<ProParams, 'SUBSCRIPTION_CHECKOUT'>>().params;
  const {payment, subscriptionHandler} = useSubscriptionCheckout(responseData);
  const {terms_and_conditions, subscription_details} = useAppSelector(selectProSubscription);
  const [isAgreed, setAgreed] = useState(false);
  const terms = text('terms_conditions_apply', 'T&C Apply.');
  const showTerms = () =>
    openTerms(terms_and_conditions ?? subscription_details?.terms_and_conditions);
  const isCardChange = responseData.changeCardWithoutCheckout;
  const label =
    isCardChange && payment.shares.due === 0 ? text('pro_use_card', 'Use this card') : undefined;
  return (
    <>
      <Page
        title={isCardChange ? text('pro_change_card', 'Change card') : text('checkout', 'Checkout')}
        footer={
          <PageFooter>
            <AgreeTc
              isAgreed={isAgreed}
              onToggle={() => setAgreed(!isAgreed)}
              // VoiceOver reaches no link inside a control.
              accessibilityActions={[{name: 'terms', label: terms}]}
              onAccessibilityAction={showTerms}>
              <TermsLink onPress={showTerms}>{terms}</TermsLink>
            </AgreeTc>
            <PayButton
              payment={payment}
              label={label}
              disabled={!isAgreed || payment.choice.means === null}
              onPress={subscriptionHandler}
            />
          </PageFooter>
        }>
        <PageScroll>
          <Card>
            <PlanDetails
              payment_schedule={responseData.payment_schedule}
              notice_banner={responseData.notice_banner}
            />
          </Card>
          <Card title={text('payment_method', 'Payment method')}>
            <PaymentMethods payment={payment} />
            <PayBy payment={payment} />
          </Card>
        </PageScroll>
      </Page>
      <PaymentLayers payment={payment} payLabel={label} />
    </>
  );
}
