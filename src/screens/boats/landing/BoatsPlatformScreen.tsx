import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {BAR_END, BAR_SIDE, useBarTop} from '@/components/headers/barPlace';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {PageTitle} from '@/components/headers/PageTitle';
import {NavbarBack} from '@/components/headers/TopNavbarV3';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {resetFlow} from '@/store/app/appSlice';
import {useAppDispatch} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {BoatsListComponent} from './BoatsListComponent';

/** The bar's ground comes in between these offsets of the page. */
const BAR_FROM = 120;
const BAR_TO = 140;

/** The first page of the boats: all of them, and the next trips of the customer. */
export default function BoatsPlatformScreen() {
  const text = useText();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const top = useBarTop();
  const offset = useSharedValue(0);
  const title = text('boat_booking_header', 'Boat Booking');
  const shown = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [BAR_FROM, BAR_TO], [0, 1], Extrapolation.CLAMP),
  }));

  function leave() {
    haptic('impactLight');
    dispatch(resetFlow());
    navigation.goBack();
  }
  return (
    <View style={styles.page}>
      <FocusedStatusBar barStyle="dark-content" />
      <PageTitle title={title} />
      <BoatsListComponent scrollOffset={offset} />
      <Animated.View
        aria-hidden
        style={[styles.bar, styles.ground, shadows.card, {paddingTop: top}, shown]}>
        <View style={styles.row}>
          <CustomText type="P1_SB" textAlign="center">
            {title}
          </CustomText>
        </View>
      </Animated.View>
      <View pointerEvents="box-none" style={[styles.bar, {paddingTop: top}]}>
        <NavbarBack isPrime={false} onPress={leave} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  bar: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    alignItems: 'flex-start',
    paddingBottom: BAR_END,
    paddingHorizontal: BAR_SIDE,
  },
  ground: {
    alignItems: 'stretch',
    borderBottomStartRadius: wp(32),
    borderBottomEndRadius: wp(32),
    backgroundColor: colors.white,
    pointerEvents: 'none',
  },
  row: {justifyContent: 'center', height: wp(40)},
});
