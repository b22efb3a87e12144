import {Spinner} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {
  hasPrimeVendors,
  selectIsReachedEndVendorsList,
  selectPrimeVendorsError,
  selectPrimeVendorsList,
} from '@/store/prime/primeSelectors';
import {hp, wp} from '@/utils/sizing';

import {PrimeVendorCardSkelton} from './cards/PrimeVendorCard';
import {PrimeHeaderSkeleton} from './header/PrimeHeader';
import {usePrimeTheme} from './usePrimeTheme';
import {usePrimeContext} from './welcome/PrimeAnimationProvider';
import {translateY} from './welcome/timing';

function VendorsSkeleton() {
  const {card} = usePrimeTheme();
  return (
    <View style={styles.skeleton}>
      <View style={styles.bars}>
        <Bone width={wp(120)} height={hp(24)} color={card} />
        <Bone width={wp(64)} height={hp(24)} color={card} />
      </View>
      <PrimeVendorCardSkelton />
      <PrimeVendorCardSkelton />
      <PrimeVendorCardSkelton />
    </View>
  );
}

/** Below the vendors, or in their place: how the window stands that the list waits for. */
export function PrimeListEnd({onRetry}: {onRetry: () => void}) {
  const text = useText();
  const theme = usePrimeTheme();
  const {isWelcomeAnimationCompleted} = usePrimeContext();
  const hasVendors = useAppSelector(state => selectPrimeVendorsList(state).length > 0);
  const hasSections = useAppSelector(hasPrimeVendors);
  const reachedEnd = useAppSelector(selectIsReachedEndVendorsList);
  const hasFailed = useAppSelector(selectPrimeVendorsError) !== null;
  if (!isWelcomeAnimationCompleted || reachedEnd) {
    return null;
  }

  const failure = (
    <View style={styles.mark}>
      <CustomText type="P1_MEDIUM" textAlign="center" color={theme.text.secondary}>
        {text('something_went_wrong', 'Something went wrong')}
      </CustomText>
      <ButtonV2 size="medium" onPress={onRetry} style={styles.retry}>
        {text('retry', 'Try again')}
      </ButtonV2>
    </View>
  );
  if (hasVendors) {
    return hasFailed ? (
      failure
    ) : (
      <View style={styles.mark}>
        <Spinner size={hp(28)} color={theme.text.primary} />
      </View>
    );
  }
  if (hasSections) {
    return hasFailed ? failure : <VendorsSkeleton />;
  }
  return <View style={styles.belowTitle}>{hasFailed ? failure : <PrimeHeaderSkeleton />}</View>;
}

const styles = StyleSheet.create({
  // One height for spinner and failure, or the list would take the change for new content.
  mark: {alignItems: 'center', justifyContent: 'center', gap: hp(12), height: hp(96)},
  retry: {minWidth: wp(160)},
  skeleton: {gap: hp(24), paddingHorizontal: wp(16)},
  bars: {flexDirection: 'row', justifyContent: 'space-between'},
  // The title rises only when the first page has come.
  belowTitle: {paddingTop: translateY.PRIME_TEXT},
});
