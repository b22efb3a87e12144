import {StyleSheet} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {PageFooter} from '@/components/PageFooter';
import {shadows} from '@/components/theme/shadows';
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
  const {showStrikethrough, strikethroughTotal, finalTotal, displayTotal} = facts.cartPriceTotals;
  const missing = amountMissing(displayTotal, facts.minimumOrder);
  return (
    <PageFooter
      total={currency(finalTotal, {cents: true})}
      was={showStrikethrough ? currency(strikethroughTotal, {cents: true}) : undefined}
      note={
        facts.displayEta
          ? `${text('cart_arrives_in', 'Arrives in')} ${facts.displayEta}`
          : text('cart_subtotal', 'Subtotal')
      }
      above={
        <>
          <TreasureProgress />
          <ProProgress min_order_value={facts.proMinimum} displayTotal={displayTotal} />
          {missing > 0 && (
            <CustomText type="P3_MEDIUM" color={colors.danger} style={styles.minimum}>
              {text('cart_below_minimum', 'Add ### to reach the minimum order').replace(
                '###',
                currency(missing, {cents: true}),
              )}
            </CustomText>
          )}
        </>
      }>
      <ButtonV2
        size="medium"
        variant="primary_light"
        testID="checkout_button"
        disabled={!canCheckOut}
        onPress={onCheckout}
        style={shadows.floating}>
        {text('Checkout_in_cart', 'Checkout')}
      </ButtonV2>
    </PageFooter>
  );
}

const styles = StyleSheet.create({minimum: {marginHorizontal: wp(16)}});
