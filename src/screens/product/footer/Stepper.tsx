import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

export const STEPPER_WIDTH = wp(120);

type Props = {
  quantity: number;
  /** Greys the plus. Both ends still take a press, so that the owner can tell why it is refused. */
  isAtMost: boolean;
  height: number;
  onDecrease: () => void;
  onIncrease: () => void;
  /** Drawn over the pill. */
  children?: ReactNode;
};

/** The quantity beside the add button, on the product page and in the pop-ups. */
export function Stepper({quantity, isAtMost, height, onDecrease, onIncrease, children}: Props) {
  const text = useText();
  const {theme} = useVerticalTheme();
  const ink = (isAtEnd: boolean) => (isAtEnd ? colors.text.disable : theme.text.primary);
  return (
    <View style={[styles.pill, {height, borderRadius: height / 2, backgroundColor: theme.card}]}>
      <CircleButtonV2
        variant="transparent"
        iconName="subtract-line"
        iconColor={ink(quantity <= 1)}
        accessibilityLabel={text('product_one_less', 'One less')}
        onPress={onDecrease}
      />
      <CustomText
        testID="product_quantity"
        type="P1_BOLD"
        color={theme.text.primary}
        aria-live="polite">
        {quantity}
      </CustomText>
      <CircleButtonV2
        variant="transparent"
        iconName="add-line"
        iconColor={ink(isAtMost)}
        accessibilityLabel={text('product_one_more', 'One more')}
        onPress={onIncrease}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minWidth: STEPPER_WIDTH,
    paddingHorizontal: wp(4),
  },
});
