import {BlurFill} from '@brevant/design-system';
import type {ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {PearlsIcons} from '@/screens/pearls/look/PearlsIcons';
import {wp} from '@/utils/sizing';

const SIZES = {
  default: {side: wp(52), lock: wp(22)},
  large: {side: wp(70), lock: wp(32)},
  small: {side: wp(24), lock: wp(11)},
};
const TINTS = {light: 'rgba(0, 0, 0, 0.16)', dark: 'rgba(0, 0, 0, .14)'};

type Props = {
  disabledBorder?: boolean;
  /** Lays the badge over the picture that stands before it in a row. */
  transformX?: boolean;
  size?: keyof typeof SIZES;
  mode?: keyof typeof TINTS;
  style?: ComponentProps<typeof Animated.View>['style'];
};

/** The frosted padlock of a reward, a benefit or a tier that is still to be reached. */
export function BlurIcon({
  disabledBorder = false,
  transformX = false,
  size = 'default',
  mode = 'light',
  style,
}: Props) {
  const {side, lock} = SIZES[size];
  return (
    <Animated.View
      aria-hidden
      style={[
        styles.badge,
        {width: side, height: side, borderRadius: side / 2},
        !disabledBorder && styles.border,
        transformX && styles.shifted,
        style,
      ]}>
      <BlurFill type={mode} tint={TINTS[mode]} radius={side / 2} />
      {/* In a browser a bare drawing would lie under the blur. */}
      <View>
        <PearlsIcons.Lock width={lock} height={lock} color={colors.white} />
      </View>
    </Animated.View>
  );
}

export default BlurIcon;

const styles = StyleSheet.create({
  badge: {alignItems: 'center', justifyContent: 'center', overflow: 'hidden'},
  border: {borderWidth: 4, borderColor: colors.white},
  shifted: {transform: [{translateX: isRTL() ? wp(28) : -wp(28)}]},
});
