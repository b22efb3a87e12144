import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import LocationPurplePin from '@/components/icons/LocationPurplePin';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {AppMap} from '@/device/map';
import {useText} from '@/hooks/useText';
import type {Point} from '@/records/common';
import {hp, normalize, SCREEN_HEIGHT, wp} from '@/utils/sizing';

export const HEADER_HEIGHT = SCREEN_HEIGHT * 0.38;
const SPAN = {latitudeDelta: 0.001844, longitudeDelta: 0.000842};

type Props = {
  currentLocation: Point;
  addressTitle?: string;
  addressSubtitle?: string;
};

/** The point that the form describes, on a map that stands still. */
export function AddressHeader({currentLocation, addressTitle, addressSubtitle}: Props) {
  const text = useText();
  return (
    <View style={styles.block}>
      <AppMap region={{...currentLocation, ...SPAN}} look="Light" gestures="none" />
      <View style={styles.middle}>
        <LocationPurplePin width={34} height={42} />
      </View>
      <View style={styles.card}>
        <LocationPurplePin width={18} height={22} />
        <View style={styles.texts}>
          <CustomText type="P1_BOLD" line={1} color={colors.TextSelected}>
            {addressTitle || text('address_title', 'Your address')}
          </CustomText>
          <CustomText type="P2" line={2} color={colors.TextUnselected}>
            {addressSubtitle || text('address_subtitle', 'A place on the map')}
          </CustomText>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {height: HEADER_HEIGHT, backgroundColor: colors.background},
  middle: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    // The tip marks the point.
    paddingBottom: 42,
    pointerEvents: 'none',
  },
  card: {
    position: 'absolute',
    bottom: hp(36),
    start: wp(16),
    end: wp(16),
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(10),
    padding: wp(12),
    borderRadius: normalize(18),
    backgroundColor: colors.white,
    ...shadows.floating,
  },
  texts: {flex: 1},
});
