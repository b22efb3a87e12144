import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {Easing, useSharedValue, withRepeat, withTiming} from 'react-native-reanimated';

import {ShadedText} from '@/components/ShadedText';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';

import {shouldUseRTL} from './answerDirection';

const SWEEP = {duration: 1400, easing: Easing.linear};
const LETTERS = [colors.TextUnselected, colors.TextUnselected] as const;

/** What the assistant says that it is doing, with a light that runs over the letters. */
export function AssistantLoadingTextShimmer({label}: {label: string}) {
  const shine = useSharedValue(0);
  useEffect(() => {
    shine.set(withRepeat(withTiming(1, SWEEP), -1));
  }, [shine]);
  const isTurned = shouldUseRTL(label) !== isRTL();
  return (
    <View aria-live="polite" style={isTurned ? styles.turned : styles.line}>
      <ShadedText type="P1" colors={LETTERS} locations={[0, 1]} shine={shine}>
        {label}
      </ShadedText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {alignItems: 'flex-start'},
  turned: {alignItems: 'flex-end'},
});
