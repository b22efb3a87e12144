import {shadowL} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {useTabBarSpace} from '@/components/tabBar/useTabBarSpace';
import {useVerticalTheme} from '@/components/theme';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {ProProgress} from '@/shop/cart/progress/ProProgress';
import {TreasureProgress} from '@/shop/cart/progress/TreasureProgress';
import {amountMissing} from '@/utils/price/cents';
import {wp} from '@/utils/sizing';

import type {CartFacts} from './useCartFacts';

type Props = {facts: CartFacts; canCheckOut: boolean; onCheckout: () => void};

export function CartFooter({facts, canCheckOut, onCheckout}: Props) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const {theme} = useVerticalTheme();
  const bottom = useTabBarSpace();
  const {showStrikethrough, strikethroughTotal, finalTotal, displayTotal} = facts.cartPriceTotals;
  const missing = amountMissing(displayTotal, facts.minimumOrder);
  return (
    <View style={[styles.footer, {paddingBottom: bottom + 12, backgroundColor: theme.container}]}>
      <TreasureProgress />
      <ProProgress min_order_value={facts.proMinimum} displayTotal={displayTotal} />
      <View style={styles.row}>
        <View style={styles.filling}>
          <CustomText type="P2_MEDIUM" color={theme.text.primary}>
            {text('cart_subtotal', 'Subtotal')}
          </CustomText>
          {facts.displayEta ? (
            <CustomText
              type="P3"
              color={
                theme.text.secondary
              }>{`${text('cart_arrives_in', 'Arrives in')} ${facts.displayEta}`}</CustomText>
          ) : null}
        </View>
        {showStrikethrough && (
          <CustomText type="P2" color={theme.text.secondary} del>
            {currency(strikethroughTotal)}
          </CustomText>
        )}
        <CustomText type="H4" color={theme.text.primary} testID="cart_total">
          {currency(finalTotal)}
        </CustomText>
      </View>
      {missing > 0 && (
        <CustomText type="P3_MEDIUM" color={colors.danger}>
          {text('cart_below_minimum', 'Add ### to reach the minimum order').replace(
            '###',
            currency(missing),
          )}
        </CustomText>
      )}
      <ButtonV2 testID="checkout_button" disabled={!canCheckOut} onPress={onCheckout}>
        {text('Checkout_in_cart', 'Checkout')}
      </ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    ...shadowL,
    gap: 12,
    paddingTop: 16,
    paddingHorizontal: wp(16),
    borderTopStartRadius: 24,
    borderTopEndRadius: 24,
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  filling: {flex: 1},
});
