import {Pressable, StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import type {Destination} from '@/records/hotel';
import {hp, wp} from '@/utils/sizing';

type Props = {item: Destination; typed: string; onPress: (item: Destination) => void};

/** A suggested destination, with what is typed picked out at its beginning. */
export function DestinationRow({item, typed, onPress}: Props) {
  const {icon, title, description} = item;
  const length = title.toLowerCase().startsWith(typed.toLowerCase()) ? typed.length : 0;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[title, description].filter(Boolean).join(', ')}
      onPress={() => onPress(item)}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}>
      <View style={styles.badge}>{icon ? <CustomText type="H4">{icon}</CustomText> : null}</View>
      <View style={styles.words}>
        <CustomText type="P1_SB" line={1} color={colors.TextSelected}>
          <CustomText type="P1_SB" color={colors.primary}>
            {title.slice(0, length)}
          </CustomText>
          {title.slice(length)}
        </CustomText>
        <CustomText type="P3" line={1} color={colors.TextUnselected}>
          {description}
        </CustomText>
      </View>
      <Icon
        name={isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line'}
        size={18}
        color={colors.border}
      />
    </Pressable>
  );
}

export const DestinationBones = () => (
  <View>
    {[1, 2, 3].map(row => (
      <View key={row} style={styles.row}>
        <Bone width={wp(40)} height={wp(40)} />
        <View style={[styles.words, styles.bones]}>
          <Bone width="50%" height={hp(14)} />
          <Bone width="30%" height={hp(10)} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12), height: hp(64)},
  pressed: {opacity: 0.6},
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(40),
    height: wp(40),
    borderRadius: wp(20),
    backgroundColor: colors.ListItemBG,
  },
  words: {flex: 1},
  bones: {gap: hp(8)},
});
