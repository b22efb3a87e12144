import {Spinner} from '@brevant/design-system';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {BTN_DISABLED, colors, PRIMARY} from '@/constants/palette';
import {wp} from '@/utils/sizing';

type Props = {
  label: string;
  onPress?: () => void;
  color?: string;
  disabled?: boolean;
  loading?: boolean;
  /** Follows the label. */
  iconName?: string;
  iconSize?: number;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
};

/** The tall button at the foot of a form. */
export function PrimaryButton({
  label,
  onPress,
  color = PRIMARY,
  disabled = false,
  loading = false,
  iconName,
  iconSize = 20,
  iconColor = colors.black,
  style,
  textStyle,
  contentStyle,
}: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={loading}
      aria-disabled={disabled || loading}
      activeOpacity={0.8}
      disabled={disabled || loading}
      onPress={onPress}
      style={[styles.body, {backgroundColor: disabled ? BTN_DISABLED : color}, style]}>
      <View style={[styles.content, contentStyle]}>
        <CustomText type="P1_SB" textAlign="center" color={colors.white} style={textStyle}>
          {label}
        </CustomText>
        {iconName ? <Icon name={iconName} size={iconSize} color={iconColor} /> : null}
        {loading && <Spinner size={iconSize} color={colors.white} />}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  body: {width: '100%', borderRadius: wp(12)},
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(8),
    height: wp(56),
  },
});
