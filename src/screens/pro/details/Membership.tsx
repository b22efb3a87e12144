import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {useCustomModal} from '@/components/feedback';
import {OveridedButton} from '@/components/feedback/OveridedButton';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {type ActionData, owesRenewal, type ProDetails, savingsOf} from '@/records/pro';
import {Block} from '@/screens/pro/parts/Block';
import {useOpenTerms} from '@/screens/pro/useOpenTerms';
import {useProNavigation} from '@/screens/pro/useProNavigation';

import {Members} from './Members';
import {ProSubscribedDetailsCard} from './ProSubscribedDetailsCard';
import {Card, PlanDetailCard} from './rows';
import {UpgradePlan} from './UpgradePlan';
import type {useCancellation} from './useCancellation';
import {useRenewalPayment} from './useRenewalPayment';

const ONWARD = isRTL() ? 'ri-arrow-left-s-line' : 'ri-arrow-right-s-line';

type Props = {details: ProDetails; cancellation: ReturnType<typeof useCancellation>};

/** A member's plan, with all that can be changed in it. */
export function Membership({details, cancellation}: Props) {
  const text = useText();
  const navigation = useProNavigation();
  const openTerms = useOpenTerms();
  const {bottom} = useSafeAreaInsets();
  const {openModal, closeModal} = useCustomModal();
  const {handleUnsubscribe, resubscribe} = cancellation;
  const {handleRetryPayment, changeCardWithCardVerification} = useRenewalPayment();
  const {savings, failed_payment, rows, extra, terms_and_conditions: terms} = details;

  const offerUpgrade = () =>
    openModal({
      children: (
        <UpgradePlan
          onVerified={responseData => navigation.navigate('SUBSCRIPTION_CHECKOUT', {responseData})}
          onOpenTerms={openTerms}
          closeThis={closeModal}
        />
      ),
    });

  function renderActionButton(type = '', data?: ActionData) {
    switch (type) {
      case 'unsubscribe':
        return (
          <ButtonV2 variant="danger" size="small" onPress={() => handleUnsubscribe(data)}>
            {data?.label || text('unsubscribe', 'Unsubscribe')}
          </ButtonV2>
        );
      case 'upgrade':
        return (
          <ButtonV2 variant="pro" size="xs" onPress={offerUpgrade}>
            {text('upgrade_plan', 'Upgrade Plan')}
          </ButtonV2>
        );
      case 'change_payment_method':
        return (
          <OveridedButton
            variant="secondary"
            size="xs"
            icon={ONWARD}
            iconPosition="end"
            onPress={() => changeCardWithCardVerification(false)}>
            {text('change', 'Change')}
          </OveridedButton>
        );
      default:
        return undefined;
    }
  }

  const offers = new Map([
    [
      'upgrade',
      {
        text: text('pro_share_with_family', 'Share Pro with your family'),
        action: renderActionButton('upgrade'),
      },
    ],
    [
      'resubscribe',
      {
        text: text('pro_will_end', 'Your membership will not renew'),
        action: (
          <OveridedButton variant="pro" size="xs" onPress={resubscribe}>
            {text('pro_resubscribe', 'Keep Pro')}
          </OveridedButton>
        ),
      },
    ],
  ]);

  const offer = offers.get(extra?.action ?? '');
  return (
    <ScrollView contentContainerStyle={{paddingBottom: bottom}}>
      <View style={styles.savings}>
        <ProSubscribedDetailsCard
          title={savingsOf(details)}
          description={savings?.description}
          extra={offer}
        />
      </View>
      {owesRenewal(details) && (
        <Block>
          <Card
            icon="alert"
            color={colors.red.tag}
            title={failed_payment?.action_data?.title}
            body={failed_payment?.action_data?.description}
          />
          <ButtonV2 variant="error" size="small" onPress={() => handleRetryPayment(failed_payment)}>
            {text('pro_retry_title', 'Retry Payment')}
          </ButtonV2>
        </Block>
      )}
      <Members details={details} />
      {rows.length > 0 && (
        <Block title={text('pro_your_plan', 'Your plan')}>
          {rows.map(({title, body, badge, action}, index) => (
            <PlanDetailCard
              key={index}
              title={title}
              body={body}
              action={badge}
              // What the card above offers is not offered twice.
              Button={
                offer && action?.type === extra?.action
                  ? undefined
                  : renderActionButton(action?.type, action?.data)
              }
            />
          ))}
        </Block>
      )}
      {terms && (
        <Block>
          <Card
            icon="file-text"
            title={terms.title}
            EndIcon={<Icon name={ONWARD} color={colors.graphic} />}
            onPress={() => openTerms(terms)}
          />
        </Block>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({savings: {marginVertical: 16}});
