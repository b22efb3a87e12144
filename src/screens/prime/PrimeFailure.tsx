import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {RetryButton} from '@/components/RetryButton';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import {usePrimeTheme} from './usePrimeTheme';

type Props = {message?: string; onRetry: () => void};

/** Another try, on the dark ground of these pages. */
export function PrimeFailure({message = '', onRetry}: Props) {
  const text = useText();
  const theme = usePrimeTheme();
  return (
    <View style={styles.mark}>
      <CustomText type="P1_MEDIUM" textAlign="center" color={theme.text.secondary}>
        {message || text('something_went_wrong', 'Something went wrong')}
      </CustomText>
      <RetryButton size="medium" failure={message} onRetry={onRetry} style={styles.retry} />
    </View>
  );
}

export const MARK_HEIGHT = hp(96);

const styles = StyleSheet.create({
  mark: {alignItems: 'center', justifyContent: 'center', gap: hp(12), minHeight: MARK_HEIGHT},
  retry: {minWidth: wp(160)},
});
