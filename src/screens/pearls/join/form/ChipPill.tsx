import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {hp, wp} from '@/utils/sizing';

type Props = {
  label: string;
  selected: boolean;
  onPress: () => void;
  /** Takes an equal share of its row. */
  flex?: boolean;
  size?: 'medium' | 'small';
  variant?: 'outline' | 'filled';
  error?: boolean;
  /** One of a group in which a single one is chosen. */
  isExclusive?: boolean;
};

export function ChipPill(props: Props) {
  const {label, selected, onPress, flex = true, size = 'medium', variant = 'outline'} = props;
  return (
    <TouchableOpacity
      accessibilityRole={props.isExclusive ? 'radio' : 'checkbox'}
      aria-checked={selected}
      activeOpacity={0.8}
      onPress={onPress}
      style={[
        styles.pill,
        styles[size],
        styles[variant],
        flex && styles.stretched,
        selected && styles.selected,
        props.error && styles.error,
      ]}>
      <CustomText
        type="AEONIK_TRIAL_BOLD"
        line={1}
        textAlign="center"
        color={pearlsTheme.text}
        style={size === 'small' ? styles.smallLabel : styles.label}>
        {label}
      </CustomText>
    </TouchableOpacity>
  );
}

type GroupProps<Id> = {
  options: readonly {id: Id; label: string}[];
  value: Id | null;
  onChange?: (id: Id) => void;
  error?: boolean;
};

/** One choice out of a few; it cannot be taken back. */
export function ChipPillGroupInner<Id extends string | number>(props: GroupProps<Id>) {
  const {options, value, onChange, error} = props;
  return (
    <View accessibilityRole="radiogroup" style={styles.group}>
      {options.map(({id, label}) => (
        <ChipPill
          key={id}
          isExclusive
          label={label}
          selected={id === value}
          error={error}
          onPress={() => onChange?.(id)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: {flexDirection: 'row', flexWrap: 'wrap', gap: wp(8)},
  // Every pill has the border's room, so that choosing one moves nothing.
  pill: {alignItems: 'center', justifyContent: 'center', borderRadius: 100, borderWidth: 2},
  medium: {height: hp(44), paddingHorizontal: wp(16)},
  small: {height: hp(36), paddingHorizontal: wp(12)},
  outline: {borderColor: pearlsTheme.surface_tertiary, backgroundColor: pearlsTheme.surface},
  filled: {borderColor: 'transparent', backgroundColor: pearlsTheme.surface_secondary},
  stretched: {flex: 1, minWidth: 0},
  selected: {borderColor: pearlsTheme.text, backgroundColor: pearlsTheme.surface},
  error: {borderWidth: 1, borderColor: 'red'},
  label: {fontSize: wp(16), lineHeight: wp(20)},
  smallLabel: {fontSize: wp(14), lineHeight: wp(16)},
});
