import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {type Drawing, Icon, IconOrDrawing} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {hp, normalize, wp} from '@/utils/sizing';

export type AccountEntry = {
  icon: string | Drawing;
  label: string;
  /** The setting's value, shown at the end of the row. */
  value?: string;
  onPress: () => void;
};

const press = (onPress: () => void) => () => {
  haptic('impactLight');
  onPress();
};

const FORWARD = isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line';

export function AccountRow({icon, label, value, onPress}: AccountEntry) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={value ? `${label}: ${value}` : label}
      onPress={press(onPress)}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}>
      <View style={styles.icon}>
        <IconOrDrawing icon={icon} size={wp(20)} color={colors.TextSelected} />
      </View>
      <CustomText type="P1_MEDIUM" line={1} color={colors.TextSelected} style={styles.label}>
        {label}
      </CustomText>
      {value ? (
        <CustomText line={1} color={colors.TextUnselected}>
          {value}
        </CustomText>
      ) : null}
      <Icon name={FORWARD} size={wp(18)} color={colors.graphic} />
    </Pressable>
  );
}

/** A large button for one of the most used entries, such as the orders. */
export function AccountTile({icon, label, onPress}: AccountEntry) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={press(onPress)}
      style={({pressed}) => [styles.tile, pressed && styles.tilePressed]}>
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
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    minHeight: hp(56),
    paddingHorizontal: wp(16),
  },
  pressed: {backgroundColor: colors.bgColor},
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(36),
    height: wp(36),
    borderRadius: wp(18),
    backgroundColor: colors.background,
  },
  label: {flex: 1},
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
  tilePressed: {opacity: 0.7},
});
