import {Pressable, StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {type Drawing, IconOrDrawing} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {hp, normalize, wp} from '@/utils/sizing';

export type AccountEntry = {
  icon: string | Drawing;
  label: string;
  /** The setting's value, shown at the end of the row. */
  value?: string;
  onPress: () => void;
};

/** A large button for one of the most used entries, such as the orders. */
export function AccountTile({icon, label, onPress}: AccountEntry) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => {
        haptic('impactLight');
        onPress();
      }}
      style={({pressed}) => [styles.tile, pressed && styles.pressed]}>
      <IconOrDrawing icon={icon} size={wp(24)} color={colors.primary} />
      <CustomText
        type="P3_MEDIUM"
        line={1}
        adjustsFontSizeToFit
        textAlign="center"
        color={colors.TextSelected}>
        {label}
      </CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: hp(8),
    minHeight: hp(84),
    paddingHorizontal: wp(4),
    borderRadius: normalize(20),
    backgroundColor: colors.white,
  },
  pressed: {opacity: 0.7},
});
