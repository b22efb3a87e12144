import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native';

import {Icon} from '@/components/Icon';
import {BORDER} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {wp} from '@/utils/sizing';

export type CircleIconButtonProps = {
  onPress: () => void;
  iconName?: string;
  iconSize?: number;
  iconColor?: string;
  accessibilityLabel: string;
  testID?: string;
  marginHorizontal?: number;
  disable?: boolean;
  /** Of the outer circle. */
  styles?: StyleProp<ViewStyle>;
  /** After the icon. */
  children?: ReactNode;
};

/** A bordered circle; it answers each press with a light pulse. */
export default function CircleIconButton({
  onPress,
  iconName,
  iconSize = wp(24),
  iconColor = '#000',
  accessibilityLabel,
  testID,
  marginHorizontal = 0,
  disable = false,
  styles: ownStyle,
  children,
}: CircleIconButtonProps) {
  return (
    <View style={[styles.circle, {marginHorizontal}, ownStyle]}>
      <TouchableOpacity
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        accessibilityRole="button"
        hitSlop={5}
        disabled={disable}
        onPress={() => {
          haptic('impactLight');
          onPress();
        }}
        style={styles.touch}>
        {iconName ? <Icon name={iconName} size={iconSize} color={iconColor} /> : null}
        {children}
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    height: wp(40),
    aspectRatio: 1,
    borderWidth: 1,
    borderColor: BORDER,
    borderRadius: 100,
  },
  touch: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: '100%',
  },
});
