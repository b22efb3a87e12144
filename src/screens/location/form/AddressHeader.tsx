import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {BACK_ARROW} from '@/components/headers/BackArrowButton';
import LocationPurplePin from '@/components/icons/LocationPurplePin';
import {colors} from '@/constants/palette';
import {AppMap} from '@/device/map';
import {useText} from '@/hooks/useText';
import type {Point} from '@/records/common';
import {hp, normalize, SCREEN_HEIGHT, wp} from '@/utils/sizing';

export const HEADER_HEIGHT = SCREEN_HEIGHT * 0.38;
const SPAN = {latitudeDelta: 0.001844, longitudeDelta: 0.000842};

type Props = {
  currentLocation: Point;
  onBackPress: () => void;
  /** Back to the map; without it the point stays as it is. */
  onEditPress?: () => void;
  addressTitle?: string;
  addressSubtitle?: string;
};

/** The point that the form describes, on a map that stands still. */
export const AddressHeader = memo(function AddressHeader({
  currentLocation,
  onBackPress,
  onEditPress,
  addressTitle,
  addressSubtitle,
}: Props) {
  const text = useText();
  const {top} = useSafeAreaInsets();
  return (
    <View style={styles.block}>
      <AppMap region={{...currentLocation, ...SPAN}} look="Light" gestures="none" />
      <View style={styles.middle}>
        <LocationPurplePin width={34} height={42} />
      </View>
      <View style={[styles.top, {top: Math.max(top, 20)}]}>
        <CircleButtonV2
          shadow
          size="medium"
          variant="default"
          iconName={BACK_ARROW}
          accessibilityLabel={text('go_back')}
          onPress={onBackPress}
        />
        {onEditPress && (
          <ButtonV2 size="xs" variant="default" style={styles.edit} onPress={onEditPress}>
            {text('edit_address', 'Edit address')}
          </ButtonV2>
        )}
      </View>
      <View style={styles.card}>
        <LocationPurplePin width={18} height={22} />
        <View style={styles.texts}>
          <CustomText type="P1_BOLD" line={1} color={colors.TextSelected}>
            {addressTitle || text('address_title', 'Address Title')}
          </CustomText>
          <CustomText type="P3" line={2} color={colors.TextUnselected}>
            {addressSubtitle || text('address_subtitle', 'Address Subtitle')}
          </CustomText>
        </View>
      </View>
    </View>
  );
}, isSamePlace);

function isSamePlace(last: Props, next: Props) {
  return (
    last.currentLocation === next.currentLocation &&
    last.addressTitle === next.addressTitle &&
    last.addressSubtitle === next.addressSubtitle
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
  top: {
    position: 'absolute',
    start: wp(16),
    end: wp(16),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  edit: {boxShadow: '0 4px 12px rgba(41, 48, 65, 0.14)'},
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
    boxShadow: '0 6px 20px rgba(41, 48, 65, 0.12)',
  },
  texts: {flex: 1},
});
