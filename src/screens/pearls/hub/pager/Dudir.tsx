import {BlurFill} from '@brevant/design-system';
import {Platform, StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import {Picture} from '@/components/Picture';
import {VideoView} from '@/components/VideoView';
import {isRTL} from '@/device/direction';
import type {PearlTier} from '@/records/pearls';
import {PEARL_SIZE} from '@/screens/pearls/look/tierColors';
import {BlurIcon} from '@/screens/pearls/rewards/cards/BlurIcon';
import {selectOwnLevel} from '@/screens/pearls/useTier';
import {useAppSelector} from '@/store/hooks';
import {selectInViewTierDetails} from '@/store/pearls/pearlsSelectors';

const easing = Easing.inOut(Easing.cubic);
const SHOWS_VIDEO = !(Platform.OS === 'android' && isRTL());

/** Fades in over the still pearl once its first picture is there, so that nothing flashes. */
function LivingPearl({source}: {source: string}) {
  const revealProgress = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({opacity: revealProgress.get()}));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, fade]}>
      <VideoView
        source={source}
        loop
        muted
        resizeMode="contain"
        onReady={() => revealProgress.set(withTiming(1, {duration: 100, easing}))}
        onError={() => revealProgress.set(0)}
        testID="pearl_video"
        style={styles.pearl}
      />
    </Animated.View>
  );
}

/** The pearl of one tier: alive on the member's own, frosted and locked on those above it. */
export function Dudir({item}: {item: PearlTier}) {
  const isInView = useAppSelector(state => selectInViewTierDetails(state)?.level === item.level);
  const ownLevel = useAppSelector(selectOwnLevel);
  const isLocked = item.level > ownLevel;
  const isFrosted = isLocked && isInView;
  const {pearl_video, locked_preview} = item.ui_config ?? {};
  const badge = useAnimatedStyle(() => ({
    transform: [{scale: withTiming(isInView ? 1 : 0.8, {duration: 300, easing})}],
  }));
  return (
    <View style={styles.circle}>
      {isFrosted && <BlurFill type="light" tint="transparent" radius={PEARL_SIZE / 2} />}
      <Picture
        source={(!isInView && locked_preview) || item.image}
        resizeMode="contain"
        style={[styles.pearl, isFrosted && styles.faint]}
      />
      {SHOWS_VIDEO && isInView && item.level === ownLevel && pearl_video ? (
        <LivingPearl source={pearl_video} />
      ) : null}
      {isLocked && <BlurIcon size="large" disabledBorder style={badge} />}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: PEARL_SIZE,
    height: PEARL_SIZE,
    borderRadius: PEARL_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  pearl: {position: 'absolute', width: '100%', height: '100%', transform: [{scale: 1.05}]},
  faint: {opacity: 0.5},
});
