import {Pressable, StyleSheet, View} from 'react-native';

import {CustomTextInput, type CustomTextInputProps} from '@/components/CustomTextInput';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, normalize, wp} from '@/utils/sizing';

type Props = Omit<CustomTextInputProps, 'type' | 'color'> & {
  color?: string;
  background?: string;
  /** Adds a cross, which empties the field. */
  canClear?: boolean;
  /** The cross was pressed. */
  onClear?: () => void;
};

/** The pill that filters a list. */
export function SearchInput({
  color = colors.TextUnselected,
  background = colors.background,
  canClear = false,
  onClear,
  placeholder,
  ...others
}: Props) {
  const text = useText();
  const hint = placeholder ?? text('search', 'Search');
  return (
    <View style={[styles.pill, {backgroundColor: background}]}>
      <View style={styles.icon}>
        <Icon name="search-line" size={hp(20)} color={color} />
      </View>
      <CustomTextInput
        style={styles.field}
        {...others}
        color={color}
        returnKeyType="search"
        placeholder={hint}
        accessibilityLabel={hint}
      />
      {canClear && others.value ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text('clear', 'Clear')}
          hitSlop={12}
          onPress={() => {
            onClear?.();
            others.onChangeText?.('');
          }}
          style={styles.icon}>
          <Icon name="close-circle-fill" size={hp(20)} color={color} />
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    paddingHorizontal: wp(4),
    borderRadius: 999,
    overflow: 'hidden',
  },
  icon: {marginHorizontal: 8},
  field: {flex: 1, height: hp(40), fontSize: normalize(14)},
});
