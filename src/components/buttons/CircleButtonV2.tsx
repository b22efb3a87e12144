import {BlurFill} from '@brevant/design-system';
import {type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native';

import {type Drawing, IconOrDrawing} from '@/components/Icon';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {normalize, wp} from '@/utils/sizing';

import {VARIANTS} from './buttonLooks';

const LOOKS = {
  ...VARIANTS,
  transparent: {color: colors.black, backgroundColor: 'transparent'},
};
const SIZES = {
  xs: {side: wp(24), icon: wp(12)},
  small: {side: wp(32), icon: wp(16)},
  default: {side: wp(40), icon: wp(20)},
  medium: {side: wp(40), icon: wp(20)},
  large: {side: wp(48), icon: wp(24)},
};

type Props = {
  /** Without it the circle is only a frame. */
  onPress?: () => void;
  variant?: keyof typeof LOOKS;
  size?: keyof typeof SIZES;
  Icon?: Drawing;
  iconName?: string;
  iconSize?: number;
  iconColor?: string;
  shadow?: boolean;
  /** False squares the corners. */
  rounded?: boolean;
  /** Frosts what lies behind it. */
  blur?: boolean;
  disabled?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

/** The plain round icon button of bars, cards and maps. */
export function CircleButtonV2({
  onPress,
  variant = 'secondary',
  size = 'default',
  Icon,
  iconName,
  iconSize = SIZES[size].icon,
  iconColor = LOOKS[variant].color,
  shadow = false,
  rounded = true,
  blur = false,
  disabled = false,
  accessibilityLabel,
  style,
}: Props) {
  const {side} = SIZES[size];
  const {backgroundColor} = LOOKS[variant];
  const radius = rounded ? side / 2 : normalize(12);
  const look = [
    styles.circle,
    {width: side, height: side, borderRadius: radius, backgroundColor},
    shadow && shadows.floating,
    disabled && styles.disabled,
    style,
  ];
  const icon = Icon ?? iconName;
  const content = (
    <>
      {blur && <BlurFill type="dark" tint="transparent" radius={radius} />}
      {/* In a browser a bare drawing would lie under the blur. */}
      {icon ? (
        <View>
          <IconOrDrawing icon={icon} size={iconSize} color={iconColor} />
        </View>
      ) : null}
    </>
  );
  return onPress ? (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      testID={accessibilityLabel}
      activeOpacity={0.7}
      disabled={disabled}
      hitSlop={(wp(44) - side) / 2}
      onPress={onPress}
      style={look}>
      {content}
    </TouchableOpacity>
  ) : (
    <View style={look}>{content}</View>
  );
}

const styles = StyleSheet.create({
  circle: {alignItems: 'center', justifyContent: 'center'},
  disabled: {opacity: 0.4},
});
