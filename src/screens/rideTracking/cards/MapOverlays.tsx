import type {ReactNode} from 'react';
import {useState} from 'react';
import {type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native';
import Animated, {FadeInUp, FadeOutUp} from 'react-native-reanimated';
import Svg, {Path} from 'react-native-svg';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {chosen} from '@/device/chosen';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {hp, SCREEN_WIDTH, wp} from '@/utils/sizing';

const MOTION_MS = 200;
const THANKS_MS = 1000;

type PickupProps = {
  style?: StyleProp<ViewStyle>;
  /** The question. */
  children: ReactNode;
  /** A moment after each answer, with it. */
  handleHideRatePickup?: (isLiked: boolean) => void;
};

function RatePickupSpot({style, children, handleHideRatePickup}: PickupProps) {
  const text = useText();
  const [isLiked, setLiked] = useState<boolean | null>(null);
  const handleToggleLike = (next: boolean) => {
    setLiked(next);
    haptic(next ? 'impactLight' : 'impactMedium');
    if (handleHideRatePickup) {
      setTimeout(() => handleHideRatePickup(next), THANKS_MS);
    }
  };
  return (
    <Animated.View
      entering={FadeInUp.duration(MOTION_MS)}
      exiting={FadeOutUp.duration(MOTION_MS)}
      style={[styles.pill, style]}>
      <CustomText type="P2_MEDIUM" color={colors.TextSelected}>
        {children}
      </CustomText>
      <Thumb
        isUp
        label={text('good_spot', 'Good spot')}
        isOn={isLiked === true}
        onPress={() => handleToggleLike(true)}
      />
      <Thumb
        label={text('bad_spot', 'Bad spot')}
        isOn={isLiked === false}
        onPress={() => handleToggleLike(false)}
      />
    </Animated.View>
  );
}

type ThumbProps = {isUp?: boolean; label: string; isOn: boolean; onPress: () => void};

function Thumb({isUp = false, label, isOn, onPress}: ThumbProps) {
  const [outline, fill] = isUp
    ? [colors.primary, `${colors.primary}30`]
    : [colors.red.tag, colors.red.light];
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      {...chosen(isOn)}
      hitSlop={10}
      onPress={onPress}
      style={!isUp && styles.down}>
      <Svg width={22} height={22} viewBox="0 0 24 24">
        <Path
          d="M3.5 10.5H7V20H3.5zM7 10.5l4-7.5c1.8 0 2.8 1.3 2.5 3l-.6 3.5h5.3a2 2 0 0 1 2 2.4l-1.3 6.5a2 2 0 0 1-2 1.6H7"
          stroke={isOn ? outline : colors.TextSelected}
          fill={isOn ? fill : colors.white}
          strokeWidth={1.8}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </TouchableOpacity>
  );
}

type RecenterProps = {onPress: () => void; onAlertPress?: () => void; hideAlert?: boolean};

function Recenter({onPress, onAlertPress, hideAlert = false}: RecenterProps) {
  const text = useText();
  return (
    <View style={styles.buttons}>
      {!hideAlert && (
        <CircleButtonV2
          shadow
          size="large"
          variant="default"
          iconName="ri-alert-line"
          iconSize={22}
          accessibilityLabel={text('ride_safety', 'Get help')}
          onPress={onAlertPress}
        />
      )}
      <CircleButtonV2
        shadow
        size="large"
        variant="default"
        iconName="ri-navigation-line"
        iconSize={22}
        accessibilityLabel={text('recenter_map', 'Back to the car')}
        onPress={onPress}
      />
    </View>
  );
}

/** What floats over the live map: a question about the pick-up spot, and the map's buttons. */
export const MapOverlays = {RatePickupSpot, Recenter};

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: -hp(40),
    end: wp(8),
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: hp(8),
    paddingHorizontal: wp(16),
    borderRadius: 999,
    backgroundColor: colors.white,
    ...shadows.floating,
  },
  down: {transform: [{scaleY: -1}]},
  buttons: {
    position: 'absolute',
    top: -0.54 * SCREEN_WIDTH,
    end: wp(8),
    zIndex: 1,
    gap: 8,
  },
});
