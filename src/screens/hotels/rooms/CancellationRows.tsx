import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {CancelRules} from '@/records/hotel';
import {normalize, wp} from '@/utils/sizing';

import {formatCancellationTime} from './formatCancellationTime';

type Props = {
  /** One entry for each room, in their order. */
  policies: CancelRules[];
  money: (amount: number) => string;
};

/** What a cancellation costs, and when: one block for each rule of each room. */
export function CancellationRows({policies, money}: Props) {
  const text = useText();
  const blocks = policies.flatMap(({rules}, room) =>
    rules.map(({start, end, estimatedValue}, index) => ({
      key: `${room} ${index}`,
      title: `${text('room', 'Room')}: ${room + 1}`,
      rows: [
        {
          label: text('cancellation_on_or_after', 'Cancellation on or after'),
          value: formatCancellationTime(start),
        },
        {
          label: text('cancellation_on_or_before', 'Cancellation on or before'),
          value: formatCancellationTime(end),
        },
        {
          label: text('cancellation_charges', 'Cancellation Charges'),
          value: estimatedValue === undefined ? '' : money(estimatedValue),
        },
      ].filter(({value}) => value !== ''),
    })),
  );
  return blocks.map(({key, title, rows}) => (
    <View key={key} style={styles.block}>
      <CustomText type="P2_BOLD" textAlign="center" color={colors.TextSelected}>
        {title}
      </CustomText>
      {rows.map(({label, value}) => (
        <View key={label}>
          <CustomText type="P3" color={colors.TextUnselected}>
            {`${label}:`}
          </CustomText>
          <CustomText type="P2_BOLD" color={colors.TextSelected}>
            {value}
          </CustomText>
        </View>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  block: {
    gap: wp(8),
    padding: wp(12),
    borderRadius: normalize(16),
    backgroundColor: colors.background,
  },
});
