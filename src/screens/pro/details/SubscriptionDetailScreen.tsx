import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {TopNavbarV3} from '@/components/headers/TopNavbarV3';
import MovaroProLogo from '@/components/icons/MovaroProLogo';
import {LoadFailure} from '@/components/LoadStates';
import {colors} from '@/constants/palette';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {PageBones} from '@/screens/pro/parts/PageBones';
import {useProNavigation} from '@/screens/pro/useProNavigation';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {getSubscriptionDetailsAction} from '@/store/proSubscription/proSubscriptionRequests';
import {selectSubscriptionDetails} from '@/store/proSubscription/proSubscriptionSelectors';

import {Membership} from './Membership';
import {useCancellation} from './useCancellation';

export default function MovaroProSubscription() {
  const text = useText();
  const dispatch = useAppDispatch();
  // Here, because a cancellation may take `Membership` away before its sheet has closed.
  const cancellation = useCancellation();
  const details = useAppSelector(selectSubscriptionDetails);
  const isSeen = useIsSeen();
  // Whoever was invited may have joined by the time the customer comes back from the chat with them.
  const {status, failure, retry} = useLoad(
    async signal => isSeen && dispatch(getSubscriptionDetailsAction(undefined, {signal})).unwrap(),
    isSeen,
  );
  return (
    <View style={styles.page}>
      <TopNavbarV3 left="go_back" title={text('movaro_pro', 'Movaro Pro')} />
      {details?.pro_data?.pro_type ? (
        <Membership details={details} cancellation={cancellation} />
      ) : (
        <>
          {status === 'loading' && <PageBones />}
          {status === 'failed' && <LoadFailure message={failure} onRetry={retry} />}
          {status === 'ready' && <NoMembership />}
        </>
      )}
    </View>
  );
}

function NoMembership() {
  const text = useText();
  const navigation = useProNavigation();
  return (
    <View style={styles.none}>
      <MovaroProLogo />
      <CustomText type="P1_MEDIUM" textAlign="center">
        {text('pro_no_membership', 'You have no membership at the moment.')}
      </CustomText>
      <ButtonV2
        variant="pro"
        size="medium"
        onPress={() => navigation.navigate('MOVARO_PRO')}
        style={styles.join}>
        {text('join_pro', 'Join Pro')}
      </ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  none: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32},
  join: {minWidth: 180},
});
