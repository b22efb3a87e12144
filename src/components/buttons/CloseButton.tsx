import {type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle} from 'react-native';

import {Icon} from '@/components/Icon';
import {BLACK, BORDER} from '@/constants/palette';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

type Props = {
  /** Instead of going back. */
  onPress?: () => void;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

export function CloseButton({onPress, color = BLACK, style}: Props) {
  const text = useText();
  const goBack = useGoBack();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={text('close', 'Close')}
      onPress={onPress ?? goBack}
      style={[styles.circle, style]}>
      <Icon name="ri-close-line" size={24} color={color} />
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
