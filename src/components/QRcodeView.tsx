import {StyleSheet, View} from 'react-native';
import Svg, {Path} from 'react-native-svg';

import {colors} from '@/constants/palette';
import {qrDrawing} from '@/utils/qrDrawing';

type Props = {value: string; size?: number; accessibilityLabel?: string};

/** Scanners find a code by a white margin that is four modules wide. */
const MARGIN_MODULES = 4;

/** A QR code of `size`, in a white box that is a little larger. */
export function QRcodeView({value, size = 50, accessibilityLabel}: Props) {
  const drawing = qrDrawing(value);
  if (!drawing) {
    return null;
  }
  const {side, path} = drawing;
  return (
    <View
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
      aria-hidden={!accessibilityLabel}
      style={[styles.box, {padding: Math.ceil((size / side) * MARGIN_MODULES)}]}>
      <Svg width={size} height={size} viewBox={`0 0 ${side} ${side}`}>
        <Path d={path} fill="#000" />
      </Svg>
    </View>
  );
}

/** Many scanners read black on white alone, whatever colours a browser gives the page. */
const PAPER = {colorScheme: 'only light', forcedColorAdjust: 'none'} as object;

const styles = StyleSheet.create({
  box: {alignSelf: 'center', borderRadius: 12, backgroundColor: colors.white, ...PAPER},
});
