import {type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle} from 'react-native';

import {Icon} from '@/components/Icon';
import {BLACK, BORDER, WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

/** Points back, whichever way the reader goes. */
export const BACK_ARROW = isRTL() ? 'ri-arrow-right-line' : 'ri-arrow-left-line';

type Props = {
  /** Instead of going back. */
  onPress?: () => void;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** The round back arrow. */
export default function BackArrowButton({onPress, color = BLACK, style}: Props) {
  const text = useText();
  const goBack = useGoBack();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={text('go_back')}
      hitSlop={5}
      onPress={onPress ?? goBack}
      style={[styles.circle, style]}>
      <Icon name={BACK_ARROW} size={wp(20)} color={color} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(40),
    height: wp(40),
    backgroundColor: WHITE,
    borderWidth: wp(1),
    borderColor: BORDER,
    borderRadius: wp(30),
  },
});
