import {StyleSheet, TouchableOpacity, View} from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {PearlsIcons} from '@/screens/pearls/look/PearlsIcons';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {hp, wp} from '@/utils/sizing';

const SPRING = {damping: 40, stiffness: 220, mass: 0.8};

type Props = {title: string; answer: string; isActive: boolean; onPress: () => void};

/** A question whose answer unfolds below it. */
export function FaqItem({title, answer, isActive, onPress}: Props) {
  const answerHeight = useSharedValue(0);
  const expansion = useDerivedValue(() => withSpring(isActive ? 1 : 0, SPRING));
  const turn = useAnimatedStyle(() => ({transform: [{rotate: `${expansion.get() * 180}deg`}]}));
  const unfold = useAnimatedStyle(() => ({
    height: answerHeight.get() * expansion.get(),
    opacity: interpolate(expansion.get(), [0.1, 0.7], [0, 1], 'clamp'),
  }));
  const slide = useAnimatedStyle(() => ({transform: [{translateY: 6 * (expansion.get() - 1)}]}));

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-expanded={isActive}
      activeOpacity={0.8}
      hitSlop={10}
      onPress={onPress}
      style={styles.item}>
      <View style={styles.row}>
        <CustomText
          type="AEONIK_MEDIUM"
          color={pearlsTheme.text}
          style={[styles.text, styles.question]}>
          {title}
        </CustomText>
        <Animated.View style={turn}>
          <PearlsIcons.ChevronDown width={wp(12)} />
        </Animated.View>
      </View>
      <Animated.View aria-hidden={!isActive} style={[styles.window, unfold]}>
        <Animated.View
          onLayout={({nativeEvent}) => answerHeight.set(nativeEvent.layout.height)}
          style={[styles.answer, slide]}>
          <CustomText type="AEONIK_REGULAR" color={pearlsTheme.text_secondary} style={styles.text}>
            {answer}
          </CustomText>
        </Animated.View>
      </Animated.View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  item: {paddingHorizontal: wp(16), paddingVertical: hp(16)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  text: {fontSize: wp(14), lineHeight: wp(16)},
  question: {flex: 1},
  window: {overflow: 'hidden'},
  answer: {position: 'absolute', width: '100%', paddingTop: hp(12)},
});
