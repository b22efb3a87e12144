import {Sideways, typography} from '@brevant/design-system';
import {Pressable, StyleSheet} from 'react-native';

import {TokenText} from '@/components/TokenText';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';

export const IDLE_GREY = '#E3E5EC';

type ChipProps = {value: number; selected: boolean; disabled?: boolean; onPress: () => void};

function AmountPresetChip({value, selected, disabled = false, onPress}: ChipProps) {
  const {currency} = useCurrencyFormatter();
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={selected}
      disabled={disabled}
      onPress={onPress}
      style={[styles.chip, selected && styles.selected, disabled && styles.disabled]}>
      <TokenText type={typography.bodyS.bold}>{currency(value)}</TokenText>
    </Pressable>
  );
}

type Props = {
  values: number[];
  amount: number;
  disabled?: boolean;
  onPick: (amountText: string) => void;
};

export function AmountPresets({values, amount, disabled, onPick}: Props) {
  const pick = (value: number) => {
    haptic('impactLight');
    onPick(String(value));
  };
  return (
    <Sideways
      accessibilityRole="radiogroup"
      keyboardShouldPersistTaps="handled"
      style={styles.rail}
      contentContainerStyle={styles.chips}>
      {values.map((value, index) => (
        <AmountPresetChip
          key={index}
          value={value}
          selected={value === amount}
          disabled={disabled}
          onPress={() => pick(value)}
        />
      ))}
    </Sideways>
  );
}

const styles = StyleSheet.create({
  rail: {flexGrow: 0, marginHorizontal: -16},
  chips: {flexGrow: 1, gap: 8, paddingHorizontal: 16},
  chip: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 40,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: IDLE_GREY,
    borderRadius: 20,
  },
  selected: {paddingHorizontal: 9, borderWidth: 2, borderColor: colors.primary},
  disabled: {opacity: 0.4},
});
