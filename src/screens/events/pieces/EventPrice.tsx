import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useCurrency} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {formatCurrency} from '@/i18n/money';
import {wp} from '@/utils/sizing';

type Prices = {
  isFree?: boolean;
  price?: number | null;
  /** Counts only below the price. */
  offer?: number | null;
  /** Of the plain price and of the struck one; an offer always shows. */
  isHidden?: boolean;
  /** Of a price that is not in the market's currency. */
  code?: string;
};

type Props = Prices & {
  color?: string;
  type?: 'P2_BOLD' | 'P1_MEDIUM' | 'P3';
};

/** "Free", the offer or the price, and the price that an offer replaces. */
export function useEventPrice({isFree, price, offer, isHidden = false, code}: Prices) {
  const text = useText();
  const market = useCurrency();
  const money = (amount: number) => formatCurrency(amount, code || market);
  const isOffered = typeof offer === 'number' && typeof price === 'number' && offer < price;
  const charged = isFree ? 0 : isOffered ? offer : (price ?? offer);
  if (typeof charged !== 'number' || (isHidden && !isFree && !isOffered)) {
    return undefined;
  }
  return {
    charged: charged === 0 ? text('free', 'Free') : money(charged),
    former: isOffered && !isFree && !isHidden ? money(price) : undefined,
  };
}

export function EventPrice({type = 'P2_BOLD', color = colors.TextSelected, ...prices}: Props) {
  const price = useEventPrice(prices);
  return price ? (
    <View style={styles.row}>
      <CustomText type={type} color={color}>
        {price.charged}
      </CustomText>
      {price.former && (
        <CustomText type="P3" del color={colors.TextUnselected}>
          {price.former}
        </CustomText>
      )}
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: wp(6)},
});
