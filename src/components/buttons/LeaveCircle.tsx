import {type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle} from 'react-native';

import {Icon} from '@/components/Icon';
import {BLACK, BORDER} from '@/constants/palette';
import {useGoBack} from '@/hooks/useGoBack';
import {wp} from '@/utils/sizing';

export type LeaveCircleProps = {
  /** Instead of going back. */
  onPress?: () => void;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** The bordered circle that leaves a page. */
export function LeaveCircle({
  label,
  iconName,
  iconSize,
  onPress,
  color = BLACK,
  style,
}: LeaveCircleProps & {label: string; iconName: string; iconSize: number}) {
  const goBack = useGoBack();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={5}
      onPress={onPress ?? goBack}
      style={[styles.circle, style]}>
      <Icon name={iconName} size={iconSize} color={color} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(40),
    height: wp(40),
    borderWidth: wp(1),
    borderColor: BORDER,
    borderRadius: wp(30),
  },
});
