import {semanticCornerRadius, semanticSize, typography} from '@brevant/design-system';
import {Pressable, StyleSheet} from 'react-native';

import {useDesignSystem} from '@/components/theme';
import {TokenText} from '@/components/TokenText';
import {useNow} from '@/hooks/useNow';
import {formatDateTime} from '@/i18n/dates';
import {SidewaysRow} from '@/screens/checkout/shared/sections/parts/SidewaysRow';

type Props = {
  title: string;
  /** Each `value` is minutes from now. */
  options: {value: number; text: string}[];
  selectedValue?: number;
  onSelect: (value: number) => void;
};

const {m, s} = semanticSize.component;

export function ArrivalTimeSection({title, options, selectedValue, onSelect}: Props) {
  const {colors} = useDesignSystem();
  const now = useNow();
  return (
    <>
      <TokenText type={typography.bodyL.accent} accessibilityRole="header">
        {title}
        {selectedValue !== undefined && (
          <TokenText type={typography.bodyL.accent} color="text/tertiary">
            {` ${formatDateTime(now + selectedValue * 60_000, 'h:mm a')}`}
          </TokenText>
        )}
      </TokenText>
      <SidewaysRow>
        {options.map(({value, text}) => {
          const isSelected = value === selectedValue;
          return (
            <Pressable
              key={value}
              accessibilityRole="radio"
              aria-checked={isSelected}
              hitSlop={(m - s) / 2}
              onPress={() => onSelect(value)}
              style={({pressed}) => [
                styles.chip,
                isSelected
                  ? {borderColor: colors['border/selected']}
                  : {backgroundColor: colors['surface/secondary']},
                pressed && styles.pressed,
              ]}>
              <TokenText type={typography.bodyS[isSelected ? 'bold' : 'medium']} numberOfLines={1}>
                {text}
              </TokenText>
            </Pressable>
          );
        })}
      </SidewaysRow>
    </>
  );
}

const styles = StyleSheet.create({
  chip: {
    justifyContent: 'center',
    height: s,
    paddingHorizontal: 14,
    borderWidth: 1.5,
    borderColor: 'transparent',
    borderRadius: semanticCornerRadius.full,
  },
  pressed: {opacity: 0.7},
});
