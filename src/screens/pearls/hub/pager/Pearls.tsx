import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {interpolate, type SharedValue, useAnimatedStyle} from 'react-native-reanimated';

import {useText} from '@/hooks/useText';
import {TOWARDS_END} from '@/screens/pearls/look/mirrored';
import {PEARL_SIZE} from '@/screens/pearls/look/tierColors';
import {useAppSelector} from '@/store/hooks';
import {selectPearlsTiers} from '@/store/pearls/pearlsSlice';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

import {Dudir} from './Dudir';
import {Shadow} from './Shadow';
import {TierStanding} from './TierStanding';
import {useTierPager} from './useTierPager';

/** From the middle of one pearl to that of the next: the neighbours look in at both edges. */
const STEP = SCREEN_WIDTH - wp(188);
const NEIGHBOUR_SCALE = 0.72;

function Page({
  index,
  progress,
  children,
}: {
  index: number;
  progress: SharedValue<number>;
  children: ReactNode;
}) {
  const place = useAnimatedStyle(() => {
    const away = index - progress.get();
    const scale = interpolate(Math.abs(away), [0, 1], [1, NEIGHBOUR_SCALE], 'clamp');
    return {transform: [{translateX: TOWARDS_END * away * STEP}, {scale}]};
  });
  return <Animated.View style={[styles.page, place]}>{children}</Animated.View>;
}

/** The tiers as a row of pearls, and below it how the member stands on the one in view. */
export function Pearls() {
  const text = useText();
  const tiers = useAppSelector(selectPearlsTiers);
  const {page, progress, goNext, goPrev} = useTierPager();
  return (
    <View>
      <View style={styles.row}>
        <Shadow />
        <View style={styles.window}>
          {tiers.map((tier, index) => (
            <Page key={index} index={index} progress={progress}>
              <Dudir item={tier} />
            </Page>
          ))}
        </View>
        <Pressable
          accessibilityRole="button"
          aria-label={text('pearls_previous_tier', 'Previous level')}
          disabled={page <= 0}
          onPress={goPrev}
          style={[styles.edge, styles.start]}
        />
        <Pressable
          accessibilityRole="button"
          aria-label={text('pearls_next_tier', 'Next level')}
          disabled={page >= tiers.length - 1}
          onPress={goNext}
          style={[styles.edge, styles.end]}
        />
      </View>
      <TierStanding />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {height: PEARL_SIZE},
  window: {flex: 1, overflow: 'hidden'},
  page: {position: 'absolute', alignSelf: 'center'},
  edge: {position: 'absolute', width: wp(80), height: '100%'},
  start: {start: 0},
  end: {end: 0},
});
