import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import ProSvg from '@/components/icons/ProSvg';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import type {BillRow} from '@/records/verify';
import {isPearlCheckoutId} from '@/screens/orders/shared/bill/earnRows';

const WAIVED = ['free_delivery', 'free_delivery_voucher', 'free_delivery_pro'];

/** The visible money rows of a bill. */
export function BillLines({rows}: {rows: readonly BillRow[]}) {
  return rows
    .filter(({id, is_visible}) => is_visible && !isPearlCheckoutId(id))
    .map((row, index) => <BillLine key={`${row.id}-${index}`} row={row} />);
}

function BillLine({row: {id, label, value}}: {row: BillRow}) {
  const {currency} = useCurrencyFormatter();
  const isPro = id.includes('_pro');
  const treasure = id === 'discount_treasure' ? colors.button : undefined;
  const color = isPro ? colors.app.pro.main : treasure;
  return (
    <View accessible style={styles.line}>
      <View style={styles.label}>
        <CustomText type="P2" color={color ?? colors.TextUnselected} style={styles.words}>
          {label}
        </CustomText>
        {isPro && <ProSvg />}
      </View>
      <CustomText type="P2_MEDIUM" color={color} del={WAIVED.includes(id)}>
        {currency(value, {cents: true})}
      </CustomText>
    </View>
  );
}

export function TotalLine({label, value}: {label: string; value?: number}) {
  const {currency} = useCurrencyFormatter();
  return (
    <View accessible style={styles.line}>
      <CustomText type="P1_SB" line={1} style={styles.words}>
        {label}
      </CustomText>
      {value !== undefined && (
        <CustomText type="P1_SB">{currency(value, {cents: true})}</CustomText>
      )}
    </View>
  );
}

export const BillSeparator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12},
  label: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6},
  words: {flexShrink: 1},
  separator: {height: StyleSheet.hairlineWidth, backgroundColor: colors.border},
});
