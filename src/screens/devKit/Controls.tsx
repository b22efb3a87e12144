import {Sideways} from '@brevant/design-system';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {CustomTextInput} from '@/components/CustomTextInput';
import {colors} from '@/constants/palette';
import {chosen} from '@/device/chosen';
import {wp} from '@/utils/sizing';

import type {Control} from './useControls';

export function Chip({label, isOn, onPress}: {label: string; isOn: boolean; onPress: () => void}) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...chosen(isOn)}
      onPress={onPress}
      style={[styles.chip, isOn && styles.chipOn]}>
      <CustomText type="P3_MEDIUM" color={isOn ? colors.white : colors.TextUnselected}>
        {label || 'none'}
      </CustomText>
    </TouchableOpacity>
  );
}

/** Switches together, then a row for each choice and each text. */
export function Controls({controls}: {controls: Control[]}) {
  return (
    <View style={styles.panel}>
      {controls.some(({kind}) => kind === 'switch') && (
        <View style={styles.switches}>
          {controls.map(
            control =>
              control.kind === 'switch' && (
                <Chip
                  key={control.name}
                  label={control.name}
                  isOn={control.value}
                  onPress={() => control.set(!control.value)}
                />
              ),
          )}
        </View>
      )}
      {controls.map(
        control =>
          control.kind !== 'switch' && (
            <View key={control.name} style={styles.row}>
              <CustomText type="P4_MEDIUM" color={colors.secondary.text} style={styles.name}>
                {control.name}
              </CustomText>
              {control.kind === 'text' ? (
                <CustomTextInput
                  type="P3_MEDIUM"
                  accessibilityLabel={control.name}
                  value={control.value}
                  onChangeText={control.set}
                  style={styles.field}
                />
              ) : (
                <Sideways>
                  <View style={styles.choices}>
                    {control.options.map(option => (
                      <Chip
                        key={option}
                        label={option}
                        isOn={option === control.value}
                        onPress={() => control.set(option)}
                      />
                    ))}
                  </View>
                </Sideways>
              )}
            </View>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {gap: wp(10), padding: wp(16)},
  switches: {flexDirection: 'row', flexWrap: 'wrap', gap: wp(6)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  name: {flexShrink: 0, width: wp(96)},
  choices: {flexDirection: 'row', gap: wp(6)},
  field: {
    flex: 1,
    height: wp(32),
    paddingHorizontal: wp(12),
    borderRadius: wp(10),
    backgroundColor: colors.background,
  },
  chip: {
    paddingVertical: wp(6),
    paddingHorizontal: wp(12),
    borderRadius: wp(16),
    backgroundColor: colors.background,
  },
  chipOn: {backgroundColor: colors.TextSelected},
});
