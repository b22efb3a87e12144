import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

type Props = {fee?: number | null; currency: string};

/** How printed tickets come. */
export function EventDeliveryInfo({fee, ...sold}: Props) {
  const text = useText();
  const {currency} = useCurrencyFormatter(sold.currency);
  const rows = [
    [
      text('event_delivery_type', 'Delivery Type'),
      text('event_physical_delivery', 'Physical Delivery'),
    ],
    [
      text('event_delivery_time', 'Delivery Time'),
      text('event_delivery_time_value', 'Within 24 hours or Scheduled'),
    ],
    ...(typeof fee === 'number'
      ? [
          [
            text('event_delivery_fee', 'Delivery Fee'),
            fee > 0 ? currency(fee, {cents: true}) : text('free', 'Free'),
          ],
        ]
      : []),
  ];
  return (
    <Card title={text('event_delivery_information', 'Delivery Information')}>
      {rows.map(([label, value]) => (
        <View key={label} style={styles.row}>
          <CustomText type="P2" color={colors.TextUnselected}>
            {label}
          </CustomText>
          <CustomText type="P2_MEDIUM" textAlign="right" style={styles.value}>
            {value}
          </CustomText>
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: wp(12)},
  value: {flex: 1},
});
