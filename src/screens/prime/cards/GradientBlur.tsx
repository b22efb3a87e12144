import {BlurFill} from '@brevant/design-system';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Gradient} from '@/components/Gradient';

/** A blur cannot be masked, so it grows in steps: the opacity of each, from the top. */
const STEPS = [0.15, 0.4, 0.7, 1];

/** A dark blur that grows towards its lower edge. */
export const GradientBlur = ({style}: {style: StyleProp<ViewStyle>}) => (
  <View style={[styles.band, style]}>
    {STEPS.map(opacity => (
      <View key={opacity} style={[styles.step, {opacity}]}>
        <BlurFill type="dark" tint="transparent" radius={0} />
      </View>
    ))}
    <Gradient colors={['#0000', '#0009']} style={StyleSheet.absoluteFill} />
  </View>
);

const styles = StyleSheet.create({
  band: {overflow: 'hidden', pointerEvents: 'none'},
  step: {flex: 1},
});
