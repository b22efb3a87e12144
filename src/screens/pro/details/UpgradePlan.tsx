import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {ButtonV2} from '@/components/buttons/ButtonV2';
import {LoadFailure} from '@/components/LoadStates';
import {Picture} from '@/components/Picture';
import {haptic} from '@/device/haptics';
import {useLoad} from '@/hooks/useLoad';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {Terms} from '@/records/common';
import type {ProCheckout} from '@/records/pro';
import {useOkSnackbar} from '@/screens/pro/feedback';
import {SubscriptionPlans} from '@/screens/pro/plans/SubscriptionPlans';
import {TcButton} from '@/screens/pro/plans/TcButton';
import {recordOnAccount} from '@/screens/pro/proEvents';
import {wordsOr} from '@/services/api/errors';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {
  movaroProConfigAction,
  planVerifyAction,
} from '@/store/proSubscription/proSubscriptionRequests';
import {
  selectFamilyPlan,
  selectPlanId,
  selectSubscriptionDetails,
} from '@/store/proSubscription/proSubscriptionSelectors';
import {hp} from '@/utils/sizing';

/** It stands in the app's sheet, outside all pages, so its page hands it the ways on. */
type Props = {
  onVerified: (responseData: ProCheckout) => void;
  onOpenTerms: (terms?: Terms) => void;
  closeThis: () => void;
};

export function UpgradePlan({onVerified, onOpenTerms, closeThis}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const tell = useOkSnackbar();
  const {send, isBusy} = useSend();
  const {status, failure, retry} = useLoad(signal =>
    dispatch(movaroProConfigAction({}, {signal})).unwrap(),
  );
  const family = useAppSelector(selectFamilyPlan);
  const planId = useAppSelector(selectPlanId);
  const terms = useAppSelector(selectSubscriptionDetails)?.terms_and_conditions;
  const plan = family?.items.find(({id}) => id === planId);

  function updatePlanHandler(subscription_id: number) {
    recordOnAccount('pro_navigate_to_subscribtion_checkout', {
      'Route Name': 'SUBSCRIPTION_CHECKOUT',
      action: 'upgrade subscription',
      plan_id: subscription_id,
    });
    void send({
      request: () => dispatch(planVerifyAction({subscription_id, upgrade: true})).unwrap(),
      onDone(check) {
        // Another plan may have been chosen during the check.
        if (selectPlanId(readState()) === subscription_id) {
          onVerified({...check, subscription_id, upgrade: true});
          closeThis();
        }
      },
      onFailed: message =>
        tell({
          title: text('failed_to_checkout', 'Failed to checkout'),
          message: wordsOr(message, text('something_went_wrong', 'Something went wrong.')),
        }),
    });
  }

  function handleNavigateToTC() {
    recordOnAccount('pro_move_to_tc', {'Route Name': 'TermsAndConditions'});
    haptic('impactLight');
    closeThis();
    onOpenTerms(terms);
  }

  if (status !== 'ready') {
    return status === 'failed' ? (
      <LoadFailure message={failure} onRetry={retry} />
    ) : (
      <Bone width="100%" height={hp(360)} radius={16} />
    );
  }
  return (
    <View style={styles.column}>
      {family?.banner ? <Picture source={{uri: family.banner}} style={styles.banner} /> : null}
      <SubscriptionPlans
        title={text('upgrade_to_family_plan', 'Upgrade to family plan')}
        items={family?.items ?? []}
      />
      <ButtonV2
        variant="pro"
        disabled={!plan}
        isLoading={isBusy}
        onPress={() => plan && updatePlanHandler(plan.id)}>
        {text('select_payment_method', 'Select payment method')}
      </ButtonV2>
      <TcButton onPress={handleNavigateToTC} />
    </View>
  );
}

const styles = StyleSheet.create({column: {gap: 14}, banner: {height: hp(72), borderRadius: 16}});
