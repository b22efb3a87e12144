import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  cancelAnimation,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import {Icon} from '@/components/Icon';
import {colors, WHITE} from '@/constants/palette';
import {useIsSeen} from '@/hooks/useIsSeen';

import {LIME, MIST, NIGHT} from './challengeFacts';

type Props = {count: number; done: number; size: number; isOnDark?: boolean};

const circle = (size: number) => ({width: size, height: size, borderRadius: size / 2});

/** The step that is to be made next swells, and turns from the colour of a closed step to a done one's. */
function NextStep({size, isOnDark}: Pick<Props, 'size' | 'isOnDark'>) {
  const isSeen = useIsSeen();
  const beat = useSharedValue(0);
  useEffect(() => {
    beat.set(0);
    if (isSeen) {
      beat.set(withRepeat(withTiming(1, {duration: 1000}), -1, true));
    }
    return () => cancelAnimation(beat);
  }, [beat, isSeen]);
  const closed = isOnDark ? NIGHT : MIST;
  const look = useAnimatedStyle(() => {
    const color = interpolateColor(beat.get(), [0, 1], [closed, LIME]);
    return {backgroundColor: color, borderColor: color, transform: [{scale: 1 + 0.1 * beat.get()}]};
  });
  return (
    <Animated.View style={[styles.step, circle(size), look]}>
      <Icon name="lock-line" size={size * 0.6} color={isOnDark ? colors.primary_light : NIGHT} />
    </Animated.View>
  );
}

/** A check mark for each step that is done, a lock for each other. */
export function ChallengeSteps({count, done, size, isOnDark}: Props) {
  const lock = {name: 'lock-line', color: isOnDark ? WHITE : colors.secondary.text};
  return (
    <View aria-hidden style={[styles.row, {gap: size / 5}]}>
      {Array.from({length: count}, (_, step) => {
        if (step === done) {
          return <NextStep key={step} size={size} isOnDark={isOnDark} />;
        }
        const backgroundColor = step < done ? LIME : isOnDark ? NIGHT : MIST;
        return (
          <View key={step} style={[styles.step, circle(size), {backgroundColor}]}>
            <Icon
              {...(step < done ? {name: 'check-line', color: NIGHT} : lock)}
              size={size * 0.6}
            />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center'},
  step: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'transparent',
  },
});
