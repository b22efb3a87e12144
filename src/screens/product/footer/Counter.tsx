import {ButtonPrimary} from '@brevant/design-system';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {CustomText} from '@/components/CustomText';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {useProductParams} from '@/screens/product/useProductParams';
import {wp} from '@/utils/sizing';

import {FooterBar} from './FooterBar';
import {Stepper, STEPPER_WIDTH} from './Stepper';

const HEIGHT = wp(52);

export type CounterProps = {
  quantity: number;
  /** Of the line that is edited; 0 for a new one. */
  addedQuantityFromCart: number;
  isEnabledStockSystem: boolean;
  itemCurrentStock: number;
  isSoldOut: boolean;
  offerLimitReached: boolean;
  isLoading?: boolean;
  /** As money. */
  productTotal: string;
  handleAddToCart: () => void;
  handleDecrement: () => void;
  handleIncrement: () => void;
};

/** The footer's quantity and its add button. */
export function Counter(props: CounterProps) {
  const {isSoldOut, offerLimitReached, productTotal, handleAddToCart} = props;
  const text = useText();
  const {theme} = useVerticalTheme();
  const {onRedeemSelection, freeItemFromCart} = useProductParams();
  const update = text('update', 'Update');

  if (props.isLoading) {
    return (
      <FooterBar>
        <Bone width={STEPPER_WIDTH} height={HEIGHT} color={theme.card} />
        <View style={styles.fill}>
          <Bone width="100%" height={HEIGHT} color={theme.card} />
        </View>
      </FooterBar>
    );
  }

  const isRefused = isSoldOut || offerLimitReached;
  if (!isRefused && (onRedeemSelection || freeItemFromCart)) {
    const label = freeItemFromCart ? update : text('Select_to_order', 'Select to order');
    return (
      <FooterBar>
        <ButtonPrimary
          label={label}
          arabic={isRTL()}
          onPress={handleAddToCart}
          style={styles.fill}
        />
      </FooterBar>
    );
  }

  const refusal = offerLimitReached
    ? text('offer_limit_reached', 'Offer limit reached')
    : text('product_out_of_stock') || text('Product_out_of_stock', 'Out of stock');
  const action = props.addedQuantityFromCart ? update : text('Label_add', 'Add');
  return (
    <FooterBar>
      {!isRefused && (
        <Stepper
          quantity={props.quantity}
          isAtMost={props.isEnabledStockSystem && props.itemCurrentStock === props.quantity}
          height={HEIGHT}
          onDecrease={props.handleDecrement}
          onIncrease={props.handleIncrement}
        />
      )}
      <TouchableOpacity
        accessibilityRole="button"
        testID="add_to_cart_button"
        activeOpacity={0.8}
        onPress={handleAddToCart}
        style={[styles.button, isRefused && {backgroundColor: theme.background, opacity: 0.75}]}>
        <CustomText type="P1_BOLD" line={1} color={isRefused ? theme.text.primary : colors.white}>
          {isRefused ? refusal : action}
        </CustomText>
        {!isRefused && (
          <>
            <View style={styles.dot} />
            <CustomText type="P1_BOLD" line={1} color={colors.white}>
              {productTotal}
            </CustomText>
          </>
        )}
      </TouchableOpacity>
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    flex: 1,
    justifyContent: 'center',
    gap: wp(8),
    paddingHorizontal: wp(12),
    backgroundColor: colors.primary,
  },
  dot: {width: 4, height: 4, borderRadius: 2, backgroundColor: colors.white},
});
