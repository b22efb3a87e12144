import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {useVerticalTheme} from '@/components/theme';
import {useText} from '@/hooks/useText';
import type {CartProduct} from '@/records/cart';
import {isStockExhausted} from '@/utils/productFacts';

type Props = {
  line: CartProduct;
  handleIncreaseQuantity: () => void;
  handleDecreaseQuantity: () => void;
  handleRemoveFromCart: () => void;
};

/** Minus turns into a bin at the last unit. A free drink can only be removed. */
export function LineCounter({line, ...controls}: Props) {
  const text = useText();
  const {theme} = useVerticalTheme();
  const button = (icon: string, label: string, onPress: () => void, isDimmed = false) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label}: ${line.name}`}
      hitSlop={6}
      onPress={onPress}
      style={[styles.button, isDimmed && styles.dimmed]}>
      <Icon name={icon} size={18} color={theme.text.primary} />
    </Pressable>
  );
  return (
    <View style={[styles.pill, {backgroundColor: theme.card}]}>
      {line.quantity > 1
        ? button('subtract', text('cart_one_less', 'One less'), controls.handleDecreaseQuantity)
        : button('delete-bin', text('cart_remove', 'Remove'), controls.handleRemoveFromCart)}
      {!line.is_redeemed_by_stamps && (
        <>
          <CustomText
            type="P2_BOLD"
            color={theme.text.primary}
            textAlign="center"
            style={styles.count}>
            {line.quantity}
          </CustomText>
          {button(
            'add',
            text('cart_one_more', 'One more'),
            controls.handleIncreaseQuantity,
            isStockExhausted(line, line.quantity),
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', borderRadius: 18},
  button: {alignItems: 'center', justifyContent: 'center', width: 36, height: 36},
  count: {minWidth: 20},
  dimmed: {opacity: 0.3},
});
