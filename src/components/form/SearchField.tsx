import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {wp} from '@/utils/sizing';

type Props = {
  icon: string;
  /** What is asked for; it stands over the answer, or in its place. */
  label: string;
  value?: string;
  disabled?: boolean;
  onPress: () => void;
};

/** A field of a travel search. It opens what fills it. */
export function SearchField({icon, label, value, disabled = false, onPress}: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[label, value].filter(Boolean).join(': ')}
      disabled={disabled}
      onPress={() => {
        haptic('impactLight');
        onPress();
      }}
      style={({pressed}) => [styles.field, pressed && styles.pressed]}>
      <Icon name={icon} size={wp(20)} color={colors.primary} />
      <View style={styles.words}>
        {value ? (
          <>
            <CustomText type="P4" line={1} color={colors.TextUnselected}>
              {label}
            </CustomText>
            <CustomText type="P1_MEDIUM" line={1} color={colors.TextSelected}>
              {value}
            </CustomText>
          </>
        ) : (
          <CustomText type="P1_MEDIUM" line={1} color={colors.TextUnselected}>
            {label}
          </CustomText>
        )}
      </View>
      {disabled && <Icon name="lock-line" size={wp(16)} color={colors.TextUnselected} />}
    </Pressable>
  );
}

const HEIGHT = wp(56);

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    minHeight: HEIGHT,
    paddingHorizontal: wp(20),
    borderRadius: HEIGHT / 2,
    backgroundColor: colors.background,
  },
  pressed: {opacity: 0.7},
  words: {flex: 1},
});
