/*
 * Shows one guest entry as a row with an icon, two lines of text and an arrow, and reports a press
 * to its owner. It keeps no state: the entry decides between the summary of a saved guest and the
 * prompt for missing details, so a change appears as soon as the owner passes the new entry in.
 */
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {IconBadge} from '@/components/OptionRow';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {HotelGuestEntry} from '@/records/hotel';
import {normalize, wp} from '@/utils/sizing';

type Props = {item: HotelGuestEntry; icon: string; onPress: () => void};

/** One room of many: who stays in it, or that this is still to be told. */
export function CheckoutItem({item, icon, onPress}: Props) {
  const text = useText();
  // The two words differ for adults only. An adult entry with id 0 and no first name is headed
  // "Room 1" and asks for details for "Adult", while a child's entry says "Child" in both places.
  // Ids count from zero, hence the added one.
  const kind = item.adult ? text('adult', 'Adult') : text('child', 'Child');
  const place = item.adult ? text('room', 'Room') : text('child', 'Child');
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => {
        haptic('impactLight');
        onPress();
      }}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}>
      <IconBadge name={icon} />
      <View style={styles.texts}>
        <CustomText type="P1_MEDIUM" color={colors.TextSelected} style={styles.name}>
          {item.firstName ? `${item.firstName} ${item.lastName}` : `${place} ${item.id + 1}`}
        </CustomText>
        <CustomText type="P2" color={colors.TextUnselected}>
          {item.guest || `${text('details_for', 'Details for')} ${kind}`}
          {!item.guest && (
            <CustomText type="P2" color={colors.red.tag}>
              {` (${text('required', 'required')})`}
            </CustomText>
          )}
        </CustomText>
      </View>
      <Icon
        name={isRTL() ? 'ri-arrow-left-s-line' : 'ri-arrow-right-s-line'}
        size={wp(20)}
        color={colors.graphic}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    padding: 16,
    borderRadius: normalize(24),
    backgroundColor: colors.white,
  },
  pressed: {opacity: 0.6},
  texts: {flex: 1, gap: 2},
  name: {textTransform: 'capitalize'},
});
