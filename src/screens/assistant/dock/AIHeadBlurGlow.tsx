import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Svg, {RadialGradient, Rect, Stop} from 'react-native-svg';

import {wp} from '@/utils/sizing';

const DESIGN = {diameter: 263, blur: 56.25};
const STRENGTH = 0.19;

/** How a disc fades when it is blurred: the light left at each tenth of the way from its middle. */
const FALL_OFF = [0.94, 0.91, 0.86, 0.77, 0.64, 0.48, 0.32, 0.19, 0.1, 0.04, 0];

/** The side of the square that the glow needs, with room for its blurred edge. */
export function getAIHeadBlurGlowOuterSize() {
  const diameter = Math.round(wp(DESIGN.diameter));
  return Math.ceil(diameter + (4 * DESIGN.blur * diameter) / DESIGN.diameter);
}

/** A soft violet light behind the assistant's head. */
export function AIHeadBlurGlow({style}: {style?: StyleProp<ViewStyle>}) {
  const side = getAIHeadBlurGlowOuterSize();
  return (
    <View aria-hidden style={[{width: side, height: side}, styles.glow, style]}>
      <Svg width={side} height={side}>
        <RadialGradient id="assistantHeadGlow" cx="50%" cy="50%" fx="50%" fy="50%" r="50%">
          {FALL_OFF.map((light, tenth) => (
            <Stop
              key={tenth}
              offset={tenth / 10}
              stopColor="#783CF1"
              stopOpacity={STRENGTH * light}
            />
          ))}
        </RadialGradient>
        <Rect width={side} height={side} fill="url(#assistantHeadGlow)" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({glow: {pointerEvents: 'none'}});
