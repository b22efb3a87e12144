/*
 * Draws a choice of one option as capsules that wrap onto further lines, with the chosen one in
 * inverse colours. The choice belongs to the owner: a press only reports the option's value, and
 * the fill moves once `value` comes back changed.
 */
import {Pressable, StyleSheet, View} from 'react-native';

import {chosen} from '../../components/base/chosen';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FrameText} from './FrameText';
import {type ChoiceProps, optionStyles} from './options';

export function Chips<Value extends string>({options, value, onChange, c}: ChoiceProps<Value>) {
  return (
    <View style={optionStyles.wrap}>
      {options.map(option => {
        // A `value` that matches no option leaves them all unfilled. Pressing the chosen one
        // reports it again; there is no way to clear the choice.
        const selected = option.value === value;
        return (
          <Pressable
            key={option.value}
            accessibilityRole="button"
            {...chosen(selected)}
            onPress={() => onChange(option.value)}
            style={({pressed}) => [
              styles.chip,
              {
                borderColor: c[selected ? 'surface/base-inverse' : 'border/strong'],
                backgroundColor: c[selected ? 'surface/base-inverse' : 'surface/base'],
              },
              pressed && optionStyles.pressed,
            ]}>
            <FrameText
              c={c}
              type={typography.bodyS.medium}
              color={selected ? 'text/base-inverse' : 'text/base'}>
              {option.label}
            </FrameText>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The paddings give up 1 for the border, so the chip's size follows the tokens.
 */
const styles = StyleSheet.create({
  chip: {
    borderWidth: 1,
    borderRadius: semanticCornerRadius.full,
    paddingVertical: semanticSpacing.component.xs - 1,
    paddingHorizontal: semanticSpacing.component.m - 1,
  },
});
