import {Pressable, StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {ChevronPill, useTrackButton} from '@/components/cardParts';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {RideTripSummary} from '@/records/rideHistory';
import {StatusMeter} from '@/screens/rideTracking/shared/StatusMeter';
import {useRideStatusLine} from '@/screens/rideTracking/shared/useRideStatusLine';
import {hp, wp} from '@/utils/sizing';

const HEIGHT = hp(90);

/** An active trip: where it stands, and in which car. */
export function RidesSlider({item}: {item: RideTripSummary}) {
  const text = useText();
  const go = useGo();
  const button = useTrackButton();
  const statusLine = useRideStatusLine(item);
  const {id, driver} = item;
  if (statusLine === null) {
    return <Bone width="100%" height={HEIGHT} radius={24} color={colors.background} />;
  }

  const track = () => {
    haptic('impactLight');
    if (id) {
      go('RIDE_NAVIGATOR', 'RideTrackingMap', {trip_id: id});
    }
  };
  return (
    <Pressable {...button} onPress={track} style={styles.card}>
      <View style={styles.row}>
        <Picture source={item.imageUrl} resizeMode="contain" style={styles.picture} />
        <View style={styles.texts}>
          <CustomText type="P1_MEDIUM" line={2}>
            {statusLine}
          </CustomText>
          <CustomText type="P3" line={1} color="#898C92" style={styles.detail}>
            {driver?.make ? `${driver.make} ${driver.model}` : item.dropOff?.address}
          </CustomText>
        </View>
        <ChevronPill label={text('Track', 'Track')} color={colors.secondary.light} />
      </View>
      <View style={styles.meter}>
        <StatusMeter status={item.status?.progress} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    justifyContent: 'center',
    gap: hp(10),
    // On a low screen a status of two lines needs more.
    minHeight: HEIGHT,
    marginHorizontal: 4,
    paddingVertical: hp(8),
    paddingHorizontal: wp(12),
    borderRadius: 24,
    backgroundColor: colors.background,
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  picture: {width: 48, height: 48, borderRadius: 12},
  texts: {flex: 1},
  detail: {textTransform: 'capitalize'},
  meter: {flexDirection: 'row', gap: 4},
});
