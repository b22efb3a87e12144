import {Spinner} from '@brevant/design-system';
import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {useIsLate} from '@/hooks/useIsLate';
import {longWaitText} from '@/services/api/errors';
import {useAppSelector} from '@/store/hooks';
import {
  hasPrimeVendors,
  selectIsFetchingVendorsList,
  selectIsReachedEndVendorsList,
  selectPrimeVendorsError,
  selectPrimeVendorsList,
} from '@/store/prime/primeSelectors';
import {hp, wp} from '@/utils/sizing';

import {PrimeVendorCardSkelton} from './cards/PrimeVendorCard';
import {PrimeHeaderSkeleton} from './header/PrimeHeader';
import {MARK_HEIGHT, PrimeFailure} from './PrimeFailure';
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

type Retry = {onRetry: () => void};

/** What shows while a window is on its way, until that takes long. */
function Waiting({onRetry, children}: Retry & {children: ReactNode}) {
  const isLate = useIsLate(useAppSelector(selectIsFetchingVendorsList));
  return isLate ? <PrimeFailure message={longWaitText()} onRetry={onRetry} /> : children;
}

/** Below the vendors, or in their place: how the window stands that the list waits for. */
export function PrimeListEnd({onRetry}: Retry) {
  const theme = usePrimeTheme();
  const {isWelcomeAnimationCompleted} = usePrimeContext();
  const hasVendors = useAppSelector(state => selectPrimeVendorsList(state).length > 0);
  const hasSections = useAppSelector(hasPrimeVendors);
  const reachedEnd = useAppSelector(selectIsReachedEndVendorsList);
  const hasFailed = useAppSelector(selectPrimeVendorsError) !== null;
  const [attempt, setAttempt] = useState(0);
  if (!isWelcomeAnimationCompleted || reachedEnd) {
    return null;
  }

  function retry() {
    setAttempt(attempt + 1);
    onRetry();
  }
  const unless = (waiting: ReactNode) =>
    hasFailed ? (
      <PrimeFailure onRetry={retry} />
    ) : (
      <Waiting key={attempt} onRetry={retry}>
        {waiting}
      </Waiting>
    );
  if (hasVendors) {
    return unless(
      <View style={styles.mark}>
        <Spinner size={hp(28)} color={theme.text.primary} />
      </View>,
    );
  }
  return hasSections ? (
    unless(<VendorsSkeleton />)
  ) : (
    <View style={styles.belowTitle}>{unless(<PrimeHeaderSkeleton />)}</View>
  );
}

const styles = StyleSheet.create({
  // One height for spinner and failure, or the list would take the change for new content.
  mark: {alignItems: 'center', justifyContent: 'center', height: MARK_HEIGHT},
  skeleton: {gap: hp(24), paddingHorizontal: wp(16)},
  bars: {flexDirection: 'row', justifyContent: 'space-between'},
  // The title rises only when the first page has come.
  belowTitle: {paddingTop: translateY.PRIME_TEXT},
});
