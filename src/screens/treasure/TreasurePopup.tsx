import {useNavigation} from '@react-navigation/native';
import {Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {colors, WHITE} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {useCartBadge} from '@/shop/cart/useCartBadge';
import {TreasureBox} from '@/shop/vendorCard/TreasureBox';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setIsTreasureSmall} from '@/store/treasure/treasureSlice';
import {wp} from '@/utils/sizing';

import {TimerText} from './TimerText';

const ABOVE_TAB_BAR = wp(96);
const ABOVE_CART_BUTTON = wp(176);

/** The floating way to the deals. The customer can make it small, but it stays while the time runs. */
export default function TreasurePopup() {
  const text = useText();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const {bottom} = useSafeAreaInsets();
  const isSmall = useAppSelector(state => state.treasure.isTreasureSmall);
  const lift = useCartBadge() > 0 ? ABOVE_CART_BUTTON : ABOVE_TAB_BAR;
  const title = text('treasure_deals_title', 'Treasure deals');

  function open() {
    haptic('impactLight');
    navigation.navigate('TreasureView');
  }

  return (
    <View style={[styles.popup, {bottom: bottom + lift}]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        onPress={open}
        style={[styles.button, !isSmall && styles.full]}>
        <TreasureBox size={wp(44)} />
        {!isSmall && (
          <CustomText type="P2_BOLD" color={WHITE}>
            {title}
          </CustomText>
        )}
        <TimerText />
      </Pressable>
      {!isSmall && (
        <CircleButtonV2
          size="xs"
          iconName="subtract"
          shadow
          accessibilityLabel={text('treasure_make_small', 'Make smaller')}
          onPress={() => dispatch(setIsTreasureSmall(true))}
          style={styles.shrink}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  popup: {position: 'absolute', end: wp(16)},
  button: {
    alignItems: 'center',
    gap: wp(4),
    padding: wp(6),
    borderRadius: wp(20),
    backgroundColor: colors.treasureFlotingButton,
    boxShadow: '0 4px 14px rgba(42, 0, 105, 0.35)',
  },
  full: {flexDirection: 'row', gap: wp(10), paddingEnd: wp(16), borderRadius: wp(30)},
  shrink: {position: 'absolute', top: -wp(10), end: -wp(4), backgroundColor: WHITE},
});
