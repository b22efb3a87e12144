import {useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Player} from '@/device/video';
import type {PlayerProps} from '@/device/video/types';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useSoundTurn} from '@/hooks/useSoundTurn';

import {Picture} from './Picture';

export type {PlayerRef as VideoRef} from '@/device/video/types';

export type VideoViewProps = Partial<Omit<PlayerProps, 'isPlaying'>> & {
  source: string;
  /** Shows until the first picture is there, and when the video fails. */
  poster?: string;
  paused?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Without it the video is hidden from screen readers. */
  accessibilityLabel?: string;
  testID?: string;
};

/** Every video of the app. It rests while its page is covered or the app is in the background. */
export function VideoView(props: VideoViewProps) {
  const {source, poster, paused, style, accessibilityLabel, testID, ...player} = props;
  const {muted = false, loop = false, resizeMode = 'cover', onReady, onError} = player;
  const [shownSource, setShownSource] = useState<string>();
  const isPlaying = useIsSeen() && !paused;
  const isHeard = useSoundTurn(isPlaying && !muted);
  return (
    <View
      accessibilityRole="image"
      aria-label={accessibilityLabel}
      aria-hidden={!accessibilityLabel}
      testID={testID}
      style={[styles.frame, style]}>
      <Player
        {...player}
        source={source}
        isPlaying={isPlaying}
        muted={!isHeard}
        loop={loop}
        resizeMode={resizeMode}
        onReady={() => {
          setShownSource(source);
          onReady?.();
        }}
        onError={() => {
          setShownSource(undefined);
          onError?.();
        }}
      />
      {poster && shownSource !== source ? (
        <Picture source={poster} resizeMode={resizeMode} style={StyleSheet.absoluteFill} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({frame: {overflow: 'hidden', pointerEvents: 'none'}});
