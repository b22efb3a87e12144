import {useRef, useState} from 'react';
import {Pressable, StatusBar, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {LoadingMark} from '@/components/LoadingMark';
import {type VideoRef, VideoView} from '@/components/VideoView';
import {WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {StarsVideo} from '@/records/listingEntries';

import {PlayMark} from './PlayMark';
import {SeekBar} from './SeekBar';
import {VideoFooter, VideoHeader} from './VideoControls';

export type PlayedVideo = Partial<StarsVideo> & {source: string};

type Props = {item: PlayedVideo; onClose: () => void; onOpenProducts: () => void};

/** A video that fills the screen. That of a chat message can only be closed. */
export function VideoWindow({item, onClose, onOpenProducts}: Props) {
  const text = useText();
  const video = useRef<VideoRef>(null);
  const isDragging = useRef(false);
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [isPaused, setIsPaused] = useState(false);
  const [time, setTime] = useState(0);
  const [duration, setDuration] = useState(0);
  const isOfVendor = !item.from_chart;

  function seek(seconds: number) {
    setTime(seconds);
    video.current?.seekTo(seconds);
  }

  return (
    <View style={styles.window}>
      <StatusBar translucent barStyle="light-content" backgroundColor="black" />
      <VideoView
        ref={video}
        source={item.source}
        poster={item.thumbnail}
        paused={isPaused}
        onReady={() => setStatus('ready')}
        onError={() => setStatus('failed')}
        onProgress={progress => {
          setDuration(progress.duration || 0);
          if (!isDragging.current) {
            setTime(progress.currentTime || 0);
          }
        }}
        onEnd={onClose}
        style={StyleSheet.absoluteFill}
      />
      {status === 'loading' && <LoadingMark size={25} color={WHITE} />}
      {status === 'failed' && (
        <CustomText
          accessibilityRole="alert"
          color={WHITE}
          textAlign="center"
          style={styles.failure}>
          {text('video_failed', 'This video cannot be played right now.')}
        </CustomText>
      )}
      {isOfVendor && status !== 'failed' && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={isPaused ? text('video_resume', 'Play') : text('video_hold', 'Pause')}
          onPress={() => setIsPaused(!isPaused)}
          style={styles.surface}>
          {isPaused && <PlayMark />}
        </Pressable>
      )}
      <VideoHeader
        vendor={isOfVendor ? item : undefined}
        onVendorPress={onOpenProducts}
        onClose={onClose}
      />
      {isOfVendor && (
        <VideoFooter onProductsPress={onOpenProducts}>
          <SeekBar
            time={time}
            duration={duration}
            onSeek={seek}
            onDragChange={isHeld => (isDragging.current = isHeld)}
          />
        </VideoFooter>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  window: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'black'},
  surface: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  failure: {margin: 32, padding: 12, borderRadius: 12, backgroundColor: 'rgba(0, 0, 0, 0.7)'},
});
