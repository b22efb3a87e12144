import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {VideoView, type VideoViewProps} from '@/components/VideoView';

/** Loops over a poster, which shows through until the first picture. A failed load is tried once more. */
export function VideoOverPoster(props: Omit<VideoViewProps, 'onReady' | 'onError'>) {
  const [isReady, setReady] = useState(false);
  const [attempt, setAttempt] = useState<'first' | 'second'>('first');
  return (
    <VideoView
      {...props}
      key={attempt}
      loop
      onReady={() => setReady(true)}
      onError={() => {
        setReady(false);
        setAttempt('second');
      }}
      style={[StyleSheet.absoluteFill, !isReady && styles.unseen]}
    />
  );
}

const styles = StyleSheet.create({unseen: {opacity: 0}});
