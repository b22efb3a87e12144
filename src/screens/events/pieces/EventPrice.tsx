import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useCurrency} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {formatCurrency} from '@/i18n/money';
import {wp} from '@/utils/sizing';

type Props = {
  isFree?: boolean;
  price?: number | null;
  /** Counts only below the price. */
  offer?: number | null;
  /** Of the plain price and of the struck one; an offer always shows. */
  isHidden?: boolean;
  /** Of a price that is not in the market's currency. */
  code?: string;
  color?: string;
  type?: 'P2_BOLD' | 'P1_MEDIUM' | 'P3';
};

/** "Free", the offer with the price struck through, or the price. */
export function EventPrice({isFree, price, offer, isHidden = false, code, ...look}: Props) {
  const text = useText();
  const market = useCurrency();
  const money = (amount: number) => formatCurrency(amount, code || market);
  const {type = 'P2_BOLD', color = colors.TextSelected} = look;
  const isOffered = typeof offer === 'number' && typeof price === 'number' && offer < price;
  const charged = isFree ? 0 : isOffered ? offer : (price ?? offer);
  if (typeof charged !== 'number' || (isHidden && !isFree && !isOffered)) {
    return null;
  }
  return (
    <View style={styles.row}>
      <CustomText type={type} color={color}>
        {charged === 0 ? text('free', 'Free') : money(charged)}
      </CustomText>
      {isOffered && !isFree && !isHidden && (
        <CustomText type="P3" del color={colors.TextUnselected}>
          {money(price)}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: wp(6)},
});
