import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import type {AirportGroup} from '@/records/flight';
import {FlagIcon} from '@/screens/flights/pickers/FlagIcon';
import {hp, wp} from '@/utils/sizing';

type Props = {item: AirportGroup; onPress: (item: AirportGroup) => void};

/** A city with the flag of its country. */
export function PopularDestination({item, onPress}: Props) {
  const {title, sub_title, icon} = item;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[title, sub_title].filter(Boolean).join(', ')}
      onPress={() => {
        haptic('impactLight');
        onPress(item);
      }}
      style={({pressed}) => [styles.item, pressed && styles.pressed]}>
      <View style={styles.frame}>
        <FlagIcon icon={icon} countryName={sub_title} size={48} />
      </View>
      <View>
        <CustomText type="P2_BOLD" line={1} textAlign="center" color={colors.TextSelected}>
          {title}
        </CustomText>
        <CustomText type="P3" line={1} textAlign="center" color={colors.TextUnselected}>
          {sub_title}
        </CustomText>
      </View>
    </Pressable>
  );
}

const FRAME = wp(80);

const styles = StyleSheet.create({
  item: {alignItems: 'center', gap: hp(8), width: '31%'},
  pressed: {opacity: 0.6},
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: FRAME,
    height: FRAME,
    borderRadius: FRAME / 2,
    backgroundColor: colors.white,
  },
});
