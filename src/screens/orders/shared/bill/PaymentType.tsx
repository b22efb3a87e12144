import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Radio} from '@/components/form/Radio';
import {colors} from '@/constants/palette';
import type {PaymentLine} from '@/records/orderTrack';

import {PaymentTypeImages} from './PaymentTypeImages';

type Props = {
  item: PaymentLine;
  mode?: 'display' | 'select';
  selected?: boolean;
  onSelect?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  amountStyle?: StyleProp<TextStyle>;
};

const MARKS = new Map<string, keyof typeof PaymentTypeImages>([
  ['mastercard', 'MasterCard'],
  ['cod', 'Cod'],
  ['apple_pay', 'ApplePay'],
  ['google_pay', 'GooglePay'],
  ['pay_later', 'PayLater'],
  ['wallet', 'Wallet'],
  ['debit_card', 'DebitCard'],
  ['credit_card', 'CreditCard'],
  ['online', 'Online'],
]);

/** One means of payment: with its amount, or as a choice. */
export function PaymentType(props: Props) {
  const {item, mode = 'display', selected = false, onSelect, containerStyle, amountStyle} = props;
  const Mark = PaymentTypeImages[MARKS.get(item.id) ?? 'Visa'];
  const isShownOnly = mode === 'display';
  const means = (
    <>
      <Mark />
      <CustomText type="P2_MEDIUM" line={isShownOnly ? 1 : undefined} style={styles.label}>
        {item.label}
      </CustomText>
    </>
  );
  return isShownOnly ? (
    <View style={[styles.row, containerStyle]}>
      {means}
      {item.amount ? (
        <CustomText type="P2_BOLD" style={amountStyle}>
          {String(item.amount)}
        </CustomText>
      ) : null}
    </View>
  ) : (
    <Pressable
      accessibilityRole="radio"
      aria-checked={selected}
      onPress={onSelect}
      style={[styles.row, styles.choice, containerStyle]}>
      {means}
      <View style={styles.ring}>
        <Radio variant="primary" isChecked={selected} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  label: {flex: 1},
  ring: {borderWidth: 1, borderRadius: 99, borderColor: colors.tertiary},
  choice: {
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.border,
  },
});
