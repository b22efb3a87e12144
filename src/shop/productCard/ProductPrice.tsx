import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import {normalize, wp} from '@/utils/sizing';

/** `promotion_price` is what is charged. Not the one sent: "buy one, get one" is a promotion too. */
type Props = Pick<Product, 'product_price' | 'has_promotion' | 'promotion_price'> & {
  isThreeColumns?: boolean;
  useDefaultTheme?: boolean;
};

const OLD_LINE = normalize(18);

/** The price on a card. */
export const ProductPrice = memo(function ProductPrice(props: Props) {
  const {product_price, has_promotion, promotion_price, isThreeColumns} = props;
  const text = useText();
  const {currency, withoutCurrency} = useCurrencyFormatter();
  const {theme} = useVerticalTheme(undefined, props.useDefaultTheme);
  const bold = {
    type: 'P2_BOLD',
    color: theme.text.primary,
    lineHeight: normalize(isThreeColumns ? 16 : 20),
  } as const;

  if (!product_price) {
    return (
      <CustomText {...bold} type={isThreeColumns ? 'P3_BOLD' : bold.type} line={1}>
        {text('Label_price_on_selection', 'Price on Selection')}
      </CustomText>
    );
  }
  if (!has_promotion || promotion_price === undefined || promotion_price >= product_price) {
    return (
      <CustomText {...bold} line={2}>
        {/* Where it does not fit, the second line begins with the figure, and not inside it. */}
        {currency(product_price).replace('\u00A0', ' ')}
      </CustomText>
    );
  }
  return (
    <View style={[styles.row, {maxHeight: Math.max(bold.lineHeight, OLD_LINE)}]}>
      <CustomText {...bold} line={1} color={theme.text.loweredPrice} style={styles.now}>
        {currency(promotion_price)}
      </CustomText>
      <CustomText type="P3_BOLD" del line={1} lineHeight={OLD_LINE} color={theme.text.secondary}>
        {withoutCurrency(product_price)}
      </CustomText>
    </View>
  );
});

const styles = StyleSheet.create({
  // An old price that does not fit wraps out of sight: cut short, it would read as another number.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: wp(4),
    overflow: 'hidden',
  },
  now: {maxWidth: '100%'},
});
