import {StyleSheet, View} from 'react-native';

import {colors} from '@/constants/palette';
import type {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';

import {CustomText} from './CustomText';
import {RetryButton} from './RetryButton';

type Props = Pick<ReturnType<typeof useLoad>, 'failure' | 'retry'>;

/** A reading that has failed, beside rows that are still good to look at. */
export function RetryRow({failure, retry}: Props) {
  const text = useText();
  return (
    <View style={styles.row}>
      <CustomText type="P3_MEDIUM" color={colors.TextUnselected} style={styles.fill}>
        {failure || text('something_went_wrong', 'Something went wrong')}
      </CustomText>
      <RetryButton size="small" failure={failure} onRetry={retry} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  fill: {flex: 1},
});
