import MaskedView from '@react-native-masked-view/masked-view';
import {StyleSheet, View} from 'react-native';
import Animated, {interpolate, useAnimatedStyle} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';

import {BAND, DIRECTION, OVERHANG, type ShadedTextProps} from './textShading';

const ACROSS = {start: {x: 0, y: 0}, end: {x: 1, y: 0}};

/** A text whose letters are filled with a gradient. */
export function ShadedText({children, colors, locations, shine, ...look}: ShadedTextProps) {
  const sweep = useAnimatedStyle(() => {
    const share = interpolate(shine?.get() ?? 0, [0, 1], BAND.way, 'clamp');
    return {transform: [{translateX: `${DIRECTION * share * 100}%`}]};
  });
  const letters = (
    <CustomText {...look} style={styles.letters}>
      {children}
    </CustomText>
  );
  return (
    <MaskedView
      style={styles.box}
      accessible
      aria-label={children}
      maskElement={<View aria-hidden>{letters}</View>}>
      {/* Gives the mask its size. */}
      <View style={styles.unseen}>{letters}</View>
      <Gradient {...ACROSS} colors={colors} locations={locations} style={StyleSheet.absoluteFill} />
      <Animated.View style={[StyleSheet.absoluteFill, sweep]}>
        <Gradient {...ACROSS} colors={BAND.colors} locations={BAND.locations} style={styles.band} />
      </Animated.View>
    </MaskedView>
  );
}

const styles = StyleSheet.create({
  box: {marginVertical: -OVERHANG},
  letters: {paddingVertical: OVERHANG},
  unseen: {opacity: 0},
  band: {flex: 1, width: `${BAND.width * 100}%`},
});
