/*
 * Draws options that are ticked independently of each other, as capsules that wrap onto further
 * lines. It stores no ticks: each is read from `value`, and a press reports the option with its
 * opposite state. The owner has to merge that and pass the new record down, or nothing changes on
 * screen.
 */
import {Pressable, StyleSheet, View} from 'react-native';

import {Checkmark} from '../../icons/Checkmark';
import type {ColorTable} from '../../tokens/colors';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FrameText} from './FrameText';
import {type Option, optionStyles} from './options';

/**
 * `Value` ties the keys of the record and the key given to `onChange` to the values of the
 * options.
 */
type ChecksProps<Value extends string> = {
  options: readonly Option<Value>[];
  /** An option that is missing here is not ticked. */
  value: Readonly<Partial<Record<Value, boolean>>>;
  /**
   * Gets a single option and its new state, not the whole record.
   */
  onChange: (value: Value, checked: boolean) => void;
  c: ColorTable;
};

export function Checks<Value extends string>({options, value, onChange, c}: ChecksProps<Value>) {
  return (
    <View style={optionStyles.wrap}>
      {options.map(option => {
        // The comparison turns a missing key into a plain false, which both `aria-checked` and the
        // negation in `onPress` rely on. With an empty record, the first press on an option
        // reports true for it.
        const checked = value[option.value] === true;
        return (
          <Pressable
            key={option.value}
            accessibilityRole="checkbox"
            aria-checked={checked}
            onPress={() => onChange(option.value, !checked)}
            style={({pressed}) => [
              styles.capsule,
              {
                borderColor: c[checked ? 'text/base' : 'border/strong'],
                backgroundColor: c[checked ? 'surface/secondary' : 'surface/base'],
              },
              pressed && optionStyles.pressed,
            ]}>
            <View
              style={[
                styles.disc,
                checked
                  ? {backgroundColor: c['text/base']}
                  : {
                      borderWidth: 1,
                      borderColor: c['border/strong'],
                      backgroundColor: c['surface/base'],
                    },
              ]}>
              {checked && <Checkmark size={12} color={c['icon/base-inverse']} />}
            </View>
            <FrameText c={c} type={typography.bodyS.medium}>
              {option.label}
            </FrameText>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The border is 1 wide and the paddings are 1 less than their tokens, so border and padding
 * together come to the token. The disc has a fixed size that includes its border, so the capsule
 * doesn't jump when a tick removes that border.
 */
const styles = StyleSheet.create({
  capsule: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: semanticSpacing.component['2xs'],
    borderWidth: 1,
    borderRadius: semanticCornerRadius.full,
    paddingVertical: semanticSpacing.component.xs - 1,
    paddingStart: semanticSpacing.component.xs - 1,
    paddingEnd: semanticSpacing.component.s - 1,
  },
  disc: {
    width: semanticSize.icon.s,
    height: semanticSize.icon.s,
    borderRadius: semanticCornerRadius.full,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
