import {StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {formatNumber} from '@/i18n/money';
import {wp} from '@/utils/sizing';

type Props = {
  quantity: number;
  /** Whose bags they are, for screen readers. */
  name: string;
  disabled?: boolean;
  onStep: (step: 1 | -1) => void;
};

/** How many bags. */
export function QuantityRow({quantity, name, disabled = false, onStep}: Props) {
  const text = useText();
  return (
    <View style={styles.row}>
      <CustomText type="P2_MEDIUM" color={colors.TextSelected} style={styles.label}>
        {text('quantity', 'Quantity')}
      </CustomText>
      <CircleButtonV2
        size="small"
        iconName="subtract"
        accessibilityLabel={`${text('one_less', 'One less')}: ${name}`}
        disabled={disabled || quantity === 0}
        onPress={() => onStep(-1)}
      />
      <CustomText type="P1_SB" textAlign="center" style={styles.count}>
        {formatNumber(quantity)}
      </CustomText>
      <CircleButtonV2
        size="small"
        iconName="add"
        accessibilityLabel={`${text('one_more', 'One more')}: ${name}`}
        disabled={disabled}
        onPress={() => onStep(1)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12), minHeight: wp(44)},
  label: {flex: 1},
  count: {minWidth: wp(20)},
});
