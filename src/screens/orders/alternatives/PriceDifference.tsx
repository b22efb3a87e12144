import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {roundToCents} from '@/i18n/money';
import type {AlternativeItem, MissingProduct} from '@/records/alternatives';

import {promotedPrice} from './Alternative';

type Props = {missing: MissingProduct; alternative: AlternativeItem};

/** One of the alternative takes the place of the whole missing line. Nothing where a price is not known. */
export function PriceDifference({missing, alternative}: Props) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const price = promotedPrice(alternative) ?? alternative.product_price;
  if (price === undefined || missing.product_price === undefined) {
    return null;
  }
  const difference = roundToCents(price - missing.product_price * missing.quantity);
  const label =
    difference > 0
      ? text('alternatives_pay_more', 'You pay more')
      : difference < 0
        ? text('alternatives_pay_less', 'You pay less')
        : text('alternatives_same_price', 'Same price');
  return (
    <View aria-live="polite" style={styles.row}>
      <CustomText type="P2_MEDIUM" color={colors.TextUnselected}>
        {label}
      </CustomText>
      {difference !== 0 && (
        <CustomText type="P2_BOLD" color={difference < 0 ? '#1B7F45' : colors.TextSelected}>
          {currency(Math.abs(difference), {cents: true, codeLast: true})}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', justifyContent: 'space-between'}});
