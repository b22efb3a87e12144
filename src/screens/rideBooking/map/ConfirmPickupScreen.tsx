import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Bone} from '@/components/Bone';
import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {PinAddress} from '@/screens/location/shared/usePinAddress';
import {hp, normalize, wp} from '@/utils/sizing';

import {useConfirmPickup} from './useConfirmPickup';
import type {MapMode} from './useMapMode';

type Props = {
  mode: NonNullable<MapMode>;
  pin: PinAddress;
  onSearch: () => void;
};

/** Names the place under the pin, and takes it. */
export function ConfirmPickupScreen({mode, pin, onSearch}: Props) {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  const {confirmSelection, isBusy} = useConfirmPickup(mode, pin);
  const isAsking = pin.status === 'moving' || pin.status === 'asking';
  const chevron = isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line';
  return (
    <View style={[styles.panel, {paddingBottom: Math.max(bottom, hp(16))}]}>
      <View style={styles.handle} />
      <TouchableOpacity
        accessibilityRole="button"
        disabled={mode === 'spot'}
        style={styles.bar}
        onPress={() => {
          haptic('impactLight');
          onSearch();
        }}>
        <Icon name="map-pin-line" size={20} color={colors.primary} />
        {isAsking ? (
          <View accessible accessibilityLabel={text('loading', 'Loading')} style={styles.words}>
            <Bone width="64%" height={14} />
          </View>
        ) : (
          <CustomText type="P1_MEDIUM" line={1} color={colors.TextSelected} style={styles.words}>
            {pin.addressString || text('pinned_place', 'Place on the map')}
          </CustomText>
        )}
        {mode !== 'spot' && <Icon name={chevron} size={20} color={colors.TextUnselected} />}
      </TouchableOpacity>
      <ButtonV2
        size="medium"
        disabled={!pin.enableButton}
        isLoading={isBusy}
        onPress={confirmSelection}>
        {`${text('Confirm', 'Confirm')} ${
          mode === 'dropOff' ? text('DropOff', 'DropOff') : text('Pickup', 'Pickup')
        }`}
      </ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: hp(12),
    paddingTop: hp(8),
    paddingHorizontal: wp(16),
    borderTopStartRadius: normalize(28),
    borderTopEndRadius: normalize(28),
    backgroundColor: colors.white,
    ...shadows.footer,
  },
  handle: {
    alignSelf: 'center',
    width: 36,
    height: 4,
    borderRadius: 2,
    backgroundColor: colors.border,
  },
  bar: {flexDirection: 'row', alignItems: 'center', gap: wp(10), height: hp(44)},
  words: {flex: 1},
});
