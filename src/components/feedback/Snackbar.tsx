import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  runOnJS,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {useFootHeight} from '@/components/foot';
import {useBarBottom} from '@/components/headers/barPlace';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {useReadOut} from '@/hooks/useReadOut';
import {hp, wp} from '@/utils/sizing';

import {type ActionButtonProps, OveridedButton} from './OveridedButton';
import {snackbarLook, type SnackbarVariant} from './snackbarVariants';

export type SnackbarOptions = {
  title?: string;
  message?: string;
  variant?: SnackbarVariant;
  /** A Remix icon in place of the variant's. */
  icon?: string;
  /** Milliseconds until it leaves. */
  duration?: number;
  position?: 'bottom' | 'top';
  /** More distance from its edge. */
  offset?: number;
  /** Any press also sends the bar away. */
  button?: {
    label?: string;
    variant?: ActionButtonProps['variant'];
    onPress?: () => unknown;
  };
};

const AWAY = 100;
const EXIT = {duration: 250, easing: Easing.out(Easing.quad)};

const UNDER_TITLE = {type: 'P3', color: '#ffffff90', line: 2} as const;
const ALONE = {type: 'P2_MEDIUM', color: colors.white, line: 3} as const;

export function Snackbar({
  title,
  message,
  variant = 'default',
  icon,
  duration = 6000,
  position = 'bottom',
  offset = 0,
  button,
  handleClose,
}: SnackbarOptions & {handleClose: () => void}) {
  useReadOut([title, message].filter(Boolean).join('. '), true);
  const look = snackbarLook(variant);
  const barBottom = useBarBottom();
  const {bottom} = useSafeAreaInsets();
  const foot = useFootHeight();
  // Title and Back stay in reach, and so does the page's main button.
  const distance =
    position === 'top' ? barBottom : Math.max(bottom || hp(30), foot && foot + hp(8));
  const away = position === 'bottom' ? AWAY : -AWAY;
  const opacity = useSharedValue(0);
  const scale = useSharedValue(0.9);
  const shift = useSharedValue(away);

  const leave = () => {
    opacity.set(withTiming(0, EXIT));
    scale.set(withTiming(0.9, EXIT));
    shift.set(withTiming(away, EXIT, finished => finished && runOnJS(handleClose)()));
  };

  const leaveLater = useEffectEvent(leave);
  useEffect(() => {
    opacity.set(withTiming(1, {duration: 200, easing: Easing.out(Easing.quad)}));
    shift.set(withSpring(0, {damping: 10, mass: 0.5, stiffness: 120}));
    scale.set(withSpring(1, {damping: 8, mass: 0.5, stiffness: 100}));
    const timer = setTimeout(() => leaveLater(), duration);
    return () => clearTimeout(timer);
  }, [duration, opacity, scale, shift]);

  const motion = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{translateY: shift.get()}, {scale: scale.get()}],
  }));

  const press = () => {
    leave();
    return button?.onPress?.();
  };

  return (
    <Animated.View
      role="alert"
      accessibilityLiveRegion="polite"
      style={[styles.bar, {[position]: distance + offset}, motion]}>
      <View style={[styles.badge, {backgroundColor: look.badge}]}>
        <Icon name={icon || look.icon || 'ri-information-line'} size={hp(16)} color={look.color} />
      </View>
      <View style={styles.texts}>
        {title ? (
          <CustomText type="P1" color={colors.white} line={1}>
            {title}
          </CustomText>
        ) : null}
        {message ? <CustomText {...(title ? UNDER_TITLE : ALONE)}>{message}</CustomText> : null}
      </View>
      {button?.label ? (
        <OveridedButton size="xs" variant={button.variant} hitSlop={10} onPress={press}>
          {button.label}
        </OveridedButton>
      ) : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    start: wp(16),
    end: wp(16),
    zIndex: 1000,
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    padding: wp(12),
    borderRadius: 24,
    backgroundColor: colors.TextSelected,
    boxShadow: '0 8px 24px rgba(23, 32, 50, 0.3)',
  },
  badge: {
    width: hp(32),
    height: hp(32),
    borderRadius: hp(16),
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: {flex: 1, gap: 2},
});
