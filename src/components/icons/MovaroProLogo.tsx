import {Movaro} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {hp, wp} from '@/utils/sizing';

import ProSvg from './ProSvg';

/** The brand beside the membership's tag. */
export default function MovaroProLogo({
  width = wp(148),
  height = hp(68),
}: {
  width?: number;
  height?: number;
}) {
  // The tag is as high as half the mark, and needs no room for its transparent edge.
  const size = Math.min(height, width * 0.55);
  return (
    <View
      accessibilityRole="image"
      accessibilityLabel="Movaro Pro"
      style={[styles.row, {width, height}]}>
      <Movaro size={size} color={colors.app.pro.main} />
      <ProSvg width={size * 0.7} height={size * 0.7} isMirrored={false} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    // A logo is one picture, the same in every language.
    flexDirection: isRTL() ? 'row-reverse' : 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(4),
  },
});
