import {type Ref, useImperativeHandle, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, withTiming} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Icon} from '@/components/Icon';
import {FullScreen} from '@/components/images/FullScreen';
import {VideoView} from '@/components/VideoView';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

const FADE_MS = 250;

export type VideosPlayerHandle = {open: () => void};
type VideoSource = {source: string; poster?: string};
type Props = {ref: Ref<VideosPlayerHandle>; videoSource?: VideoSource; onClose: () => void};

/** Plays a video over the whole screen, with sound. A tap pauses it. */
export function VideosPlayer({ref, videoSource, onClose}: Props) {
  const [isOpen, setOpen] = useState(false);
  useImperativeHandle(ref, () => ({open: () => setOpen(true)}));
  const close = () => {
    setOpen(false);
    onClose();
  };
  return isOpen && videoSource ? (
    <FullScreen onClose={close}>
      <Playback {...videoSource} />
    </FullScreen>
  ) : null;
}

function Playback({source, poster}: VideoSource) {
  const text = useText();
  const insets = useSafeAreaInsets();
  const [isPaused, setPaused] = useState(false);
  const [played, setPlayed] = useState(0);
  const fading = useAnimatedStyle(() => ({
    opacity: withTiming(isPaused ? 1 : 0, {duration: FADE_MS}),
  }));
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={
        isPaused ? text('product_video_play', 'Play') : text('product_video_pause', 'Pause')
      }
      onPress={() => setPaused(!isPaused)}
      style={styles.stage}>
      <VideoView
        source={source}
        poster={poster}
        paused={isPaused}
        loop
        resizeMode="contain"
        onProgress={({currentTime, duration}) => setPlayed(duration ? currentTime / duration : 0)}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View style={[styles.play, fading]}>
        <Icon name="play-fill" size={wp(36)} color={colors.white} />
      </Animated.View>
      <View style={[styles.track, {bottom: insets.bottom + wp(24)}]}>
        <View style={[styles.played, {width: `${played * 100}%`}]} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  stage: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  play: {padding: wp(18), borderRadius: 999, backgroundColor: 'rgba(0, 0, 0, 0.5)'},
  track: {
    position: 'absolute',
    start: wp(24),
    end: wp(24),
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
  },
  played: {height: 4, backgroundColor: colors.white},
});
