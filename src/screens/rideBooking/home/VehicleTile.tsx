/*
 * Draws one pressable vehicle card: picture, name, description and a continue row. It keeps no
 * state; the vehicle and the press handler come from the parent, and the exported measurements
 * also set the card's own size and corners.
 */
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {RideVehicle} from '@/records/ride';
import {hp, normalize, wp} from '@/utils/sizing';

/**
 * The height is used as a minimum, so a tile with longer text can grow past it.
 */
export const VEHICLE_TILE = {width: wp(159), height: hp(132), radius: normalize(16)};
const PICTURE = wp(65);

type Props = {vehicle: RideVehicle; onPress: () => void};

/** A class of vehicles on the landing page; its picture stands out over the corner. */
export function VehicleTile({vehicle, onPress}: Props) {
  const text = useText();
  // Filtering drops an empty name or description, so a vehicle named "Van" without a description
  // is read as "Van", with no trailing comma.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[vehicle.vehicleName, vehicle.description].filter(Boolean).join(', ')}
      onPress={() => {
        haptic('impactLight');
        onPress();
      }}
      style={styles.tile}>
      <Picture source={vehicle.image} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <CustomText type="P1_SB" line={1} color={colors.TextSelected}>
          {vehicle.vehicleName}
        </CustomText>
        <CustomText type="P3" line={2} color={colors.TextUnselected}>
          {vehicle.description}
        </CustomText>
      </View>
      <View style={styles.on}>
        <CustomText type="P3_BOLD" color={colors.TextSelected}>
          {text('continue', 'Continue')}
        </CustomText>
        <Icon
          name={isRTL() ? 'ri-arrow-left-line' : 'ri-arrow-right-line'}
          size={wp(16)}
          color={colors.TextSelected}
        />
      </View>
    </Pressable>
  );
}

/**
 * The picture is placed absolutely and takes no room in the column, so the top padding of the
 * texts keeps them lower. A quarter of it rises above the tile: at a PICTURE of 64, top is -16 and
 * 48 stay inside. A parent that clips must leave that space.
 */
const styles = StyleSheet.create({
  tile: {
    justifyContent: 'space-between',
    gap: hp(12),
    width: VEHICLE_TILE.width,
    minHeight: VEHICLE_TILE.height,
    padding: wp(16),
    borderRadius: VEHICLE_TILE.radius,
    backgroundColor: colors.white,
  },
  picture: {position: 'absolute', top: -PICTURE / 4, end: wp(4), width: PICTURE, height: PICTURE},
  texts: {gap: hp(2), paddingTop: hp(28)},
  on: {flexDirection: 'row', alignItems: 'center', gap: wp(4)},
});
