import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {ProductLoyaltyBadges} from '@/shop/cart/ProductLoyaltyBadges';
import {useEarnedPearls} from '@/shop/pearls/useEarnedPearls';
import type {ProductItem} from '@/shop/productParams';
import {calculateChoiceTotal} from '@/utils/price/line';
import {wp} from '@/utils/sizing';

/** The price of the bare product; the footer has that of the choice. */
export function PriceRow({product}: {product: ProductItem}) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const {theme} = useVerticalTheme();
  const listed = product.product_price ?? 0;
  const charged = calculateChoiceTotal(product, [], [], 1);
  const pearls = useEarnedPearls(charged);
  return (
    <View style={styles.row}>
      {product.product_price !== undefined && (
        <CustomText
          type="H4"
          color={charged < listed ? theme.text.loweredPrice : theme.text.primary}>
          {listed ? currency(charged) : text('Label_price_on_selection', 'Price on Selection')}
        </CustomText>
      )}
      {charged < listed && (
        <CustomText type="P2_MEDIUM" del color={theme.text.secondary}>
          {currency(listed)}
        </CustomText>
      )}
      <ProductLoyaltyBadges pearls={pearls} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: wp(8)},
});
