import {useEffect} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {shadows} from '@/components/theme/shadows';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

import {RollingNumber} from './RollingNumber';

const SIDE = wp(32);
const GROWING = {duration: 300, easing: Easing.bezier(0.25, 0.1, 0.25, 1)};

type Props = {
  /** The product's, for screen readers. */
  name?: string;
  quantity?: number;
  onAddToCart?: () => void;
  /** Opens the product. */
  onPress?: () => void;
  hasOptions?: boolean;
  isSoldOut?: boolean;
  increase?: () => void;
  decrease?: () => void;
  remove?: () => void;
  iconSize?: number;
  useDefaultTheme?: boolean;
};

/** A card's add button, which becomes a counter once the product is in the cart. */
export function Counter(props: Props) {
  const {
    name = '',
    quantity = 0,
    onAddToCart,
    onPress,
    hasOptions,
    isSoldOut,
    iconSize = wp(18),
  } = props;
  const text = useText();
  const {theme, isPrime} = useVerticalTheme(undefined, props.useDefaultTheme);
  const isCounting = !isSoldOut && quantity > 0;
  const progress = useSharedValue(0);
  useEffect(() => progress.set(withTiming(isCounting ? 1 : 0, GROWING)), [isCounting, progress]);
  const growing = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{scaleX: progress.get()}],
  }));
  if (!onAddToCart) {
    return null;
  }

  const pill = [styles.pill, {backgroundColor: theme.container}];
  const ink = isPrime && !props.useDefaultTheme ? theme.text.primary : colors.primary;
  const button = (icon: string, label: string, action?: () => void) => (
    <Pressable
      accessibilityRole="button"
      aria-label={`${label}: ${name}`}
      hitSlop={wp(6)}
      onPress={action}
      style={styles.button}>
      <Icon name={icon} size={iconSize} color={ink} />
    </Pressable>
  );

  if (isSoldOut) {
    return (
      <Pressable accessibilityRole="button" onPress={onPress} style={[pill, styles.soldOut]}>
        <CustomText type="P3_BOLD" line={1} color={theme.text.secondary}>
          {text('sold_out', 'Sold out')}
        </CustomText>
      </Pressable>
    );
  }
  return isCounting ? (
    <View key="counter">
      <Animated.View style={[pill, styles.fromEnd, growing]}>
        {button(
          'subtract-line',
          text('product_one_less', 'One less'),
          quantity > 1 ? props.decrease : props.remove,
        )}
        <RollingNumber value={quantity} color={theme.text.primary} />
        <View style={styles.button} />
      </Animated.View>
      {/* It does not grow with the pill: a quick second press would fall on the minus. */}
      <View style={styles.plus}>
        {button(
          'add-line',
          text('product_one_more', 'One more'),
          hasOptions ? onPress : props.increase,
        )}
      </View>
    </View>
  ) : (
    <Animated.View key="add" style={pill}>
      {button('add-line', text('Label_add', 'Add'), hasOptions ? onPress : onAddToCart)}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: SIDE,
    borderRadius: SIDE / 2,
    ...shadows.floating,
  },
  fromEnd: {transformOrigin: isRTL() ? '0% 50%' : '100% 50%'},
  plus: {position: 'absolute', end: 0},
  button: {alignItems: 'center', justifyContent: 'center', width: SIDE, height: SIDE},
  soldOut: {paddingHorizontal: wp(10)},
});
