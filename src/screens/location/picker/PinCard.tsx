import {StyleSheet, TouchableOpacity, View} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Bone} from '@/components/Bone';
import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {shadows} from '@/components/theme/shadows';
import {colors, ERROR, LIGHT_RED} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {linesOf} from '@/screens/location/shared/addressTexts';
import type {PinAddress} from '@/screens/location/shared/usePinAddress';
import {hp, normalize, wp} from '@/utils/sizing';

type Props = {
  pin: PinAddress;
  isLocating: boolean;
  isSaving: boolean;
  label: string;
  onConfirm: () => void;
  /** The phone may not tell its position. */
  isRefused: boolean;
  onAllow: () => void;
};

/** What stands under the pin, and the way on. Its height never changes, or the map would move. */
export function PinCard({pin, isLocating, isSaving, label, onConfirm, isRefused, onAllow}: Props) {
  const {bottom} = useSafeAreaInsets();
  return (
    <View style={[styles.card, {paddingBottom: Math.max(bottom, hp(16))}]}>
      {isRefused && <PermissionNotice onAllow={onAllow} />}
      <View style={styles.place}>
        <PinTexts pin={pin} isLocating={isLocating} />
      </View>
      <ButtonV2 disabled={!pin.enableButton} isLoading={isSaving} onPress={onConfirm}>
        {label}
      </ButtonV2>
    </View>
  );
}

function PinTexts({pin, isLocating}: Pick<Props, 'pin' | 'isLocating'>) {
  const text = useText();
  if (isLocating || pin.status === 'moving' || pin.status === 'asking') {
    return (
      <View
        accessible
        accessibilityLabel={text('loading', 'Loading')}
        style={[styles.texts, styles.bones]}>
        <Bone width="62%" height={16} />
        <Bone width="44%" height={12} />
      </View>
    );
  }
  const place = linesOf(pin);
  const title = pin.isOutside
    ? text('out_dlvr_ttle', 'Out of Delivery Area')
    : place.title || text('pinned_place', 'Place on the map');
  const below = pin.isOutside
    ? text('move_pin_back', 'Move the pin to a place in the country.')
    : place.below;
  return (
    <Animated.View entering={FadeIn.duration(160)} style={styles.texts}>
      <CustomText
        type="H4"
        line={1}
        color={pin.isOutside ? colors.danger : colors.TextSelected}
        accessibilityRole="header">
        {title}
      </CustomText>
      <CustomText type="P2" line={1} color={colors.TextUnselected}>
        {below}
      </CustomText>
    </Animated.View>
  );
}

function PermissionNotice({onAllow}: {onAllow: () => void}) {
  const text = useText();
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.notice} onPress={onAllow}>
      <Icon name="navigation-fill" size={16} color={ERROR} />
      <CustomText type="P3_MEDIUM" line={2} color={colors.TextSelected} style={styles.noticeText}>
        {text('location_is_off', 'Your location is off. Turn it on to find your place faster.')}
      </CustomText>
      <CustomText type="P3_BOLD" color={colors.primary}>
        {text('turn_on', 'Turn on')}
      </CustomText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: hp(16),
    paddingTop: hp(20),
    paddingHorizontal: wp(16),
    borderTopStartRadius: normalize(28),
    borderTopEndRadius: normalize(28),
    backgroundColor: colors.white,
    ...shadows.footer,
  },
  place: {height: wp(48), justifyContent: 'center'},
  texts: {gap: 4},
  bones: {gap: 12},
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(10),
    padding: 12,
    borderRadius: normalize(16),
    backgroundColor: LIGHT_RED,
  },
  noticeText: {flex: 1},
});
