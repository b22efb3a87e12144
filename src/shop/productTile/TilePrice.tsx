import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {formatNumber} from '@/i18n/money';
import type {Product} from '@/records/product';
import {unitPrice} from '@/utils/price/line';

/** What one unit costs, and the list price where a promotion lowers it. */
export function TilePrice({product}: {product: Product}) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const {theme} = useVerticalTheme();
  const listed = product.product_price;
  if (!listed) {
    return (
      <CustomText type="P3_MEDIUM" color={colors.secondary.text} line={2}>
        {text('tile_price_on_selection', 'Price on selection')}
      </CustomText>
    );
  }
  const charged = unitPrice(product);
  return (
    <View style={styles.prices}>
      <CustomText type="P2_BOLD" color={charged < listed ? theme.text.loweredPrice : undefined}>
        {currency(charged)}
      </CustomText>
      {charged < listed && (
        <CustomText type="P3" color={colors.secondary.text} del>
          {formatNumber(listed)}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  prices: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6},
});
