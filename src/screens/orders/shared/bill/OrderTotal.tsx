import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import ProSvg from '@/components/icons/ProSvg';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import type {SummaryRow} from '@/records/orderTrack';
import {TitledCard} from '@/screens/orders/shared/tracking/TitledCard';

import {isPearlCheckoutId} from './earnRows';

const WAIVED = ['free_delivery', 'free_delivery_voucher', 'free_delivery_pro'];

function BillLine({row: {id, label, value = ''}}: {row: SummaryRow}) {
  const {currency} = useCurrencyFormatter();
  const isTotal = id === 'total';
  const isPro = id.includes('_pro');
  const accent = id === 'discount_treasure' ? colors.button : undefined;
  const isAmount = value !== '' && Number.isFinite(Number(value));
  return (
    <View style={styles.line}>
      <CustomText
        type={isTotal ? 'P1_BOLD' : 'P2'}
        color={accent ?? (isTotal ? colors.TextSelected : colors.TextUnselected)}
        style={styles.label}>
        {label}
      </CustomText>
      {isPro && <ProSvg />}
      <CustomText
        type={isTotal ? 'H4' : 'P2_MEDIUM'}
        textAlign="right"
        del={WAIVED.includes(id)}
        color={isPro ? colors.app.pro.main : (accent ?? colors.TextSelected)}
        style={styles.value}>
        {isAmount ? currency(Number(value), {cents: true}) : String(value)}
      </CustomText>
    </View>
  );
}

type Props = {
  title?: string;
  order_summary?: SummaryRow[];
  /** Below the rows. */
  children?: ReactNode;
};

/** The bill, in the back end's order of lines. */
export function OrderTotal({title, order_summary = [], children}: Props) {
  const text = useText();
  const rows = order_summary.filter(({id, is_visible}) => is_visible && !isPearlCheckoutId(id));
  return rows.length > 0 ? (
    <TitledCard title={title ?? text('track_bill', 'Bill')}>
      {rows.map((row, index) => (
        <BillLine key={index} row={row} />
      ))}
      {children}
    </TitledCard>
  ) : null;
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: 6},
  label: {flexShrink: 1},
  value: {flexGrow: 1},
});
