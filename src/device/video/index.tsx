import {useEventListener} from 'expo';
import {useVideoPlayer, type VideoPlayer, VideoView} from 'expo-video';
import {type ComponentProps, useEffect, useImperativeHandle, useState} from 'react';
import {StyleSheet} from 'react-native';

import {awaitBeginning, mayBegin, run} from './rest';
import type {BufferConfig, PlayerProps} from './types';

const set = (player: VideoPlayer, settings: Partial<VideoPlayer>) =>
  void Object.assign(player, settings);

const bufferOptionsOf = ({maxBufferMs, bufferForPlaybackMs}: BufferConfig) => ({
  preferredForwardBufferDuration: maxBufferMs / 1000,
  minBufferForPlayback: bufferForPlaybackMs / 1000,
});

/** While an iPhone listens, a new video waits: even before it plays, it would take the microphone away. */
export function Player(props: PlayerProps) {
  const [hasBegun, setBegun] = useState(mayBegin);
  useEffect(() => (hasBegun ? undefined : awaitBeginning(() => setBegun(true))), [hasBegun]);
  return hasBegun ? <Film {...props} /> : null;
}

function Film({ref, buffer, ...props}: PlayerProps) {
  const {source, isPlaying, muted, loop, resizeMode, ...told} = props;
  const player = useVideoPlayer(source, created =>
    set(created, {
      timeUpdateEventInterval: 0.25,
      // Otherwise even a muted video stops the customer's music on iOS.
      audioMixingMode: 'auto',
      ...(buffer && {bufferOptions: bufferOptionsOf(buffer)}),
    }),
  );
  useImperativeHandle(ref, () => ({seekTo: currentTime => set(player, {currentTime})}));
  useEffect(() => set(player, {muted, loop}), [player, muted, loop]);
  useEffect(() => (isPlaying ? run(player) : player.pause()), [player, isPlaying]);

  useEventListener(player, 'statusChange', ({status}) => status === 'error' && told.onError?.());
  useEventListener(player, 'playToEnd', () => loop || told.onEnd?.());
  useEventListener(player, 'timeUpdate', ({currentTime}) => {
    if (isPlaying && player.duration > 0) {
      told.onProgress?.({currentTime, duration: player.duration});
    }
  });

  return (
    <VideoView
      player={player as ComponentProps<typeof VideoView>['player']}
      nativeControls={false}
      contentFit={resizeMode}
      // Android's other surface ignores rounded corners and what lies over it.
      surfaceType="textureView"
      onFirstFrameRender={told.onReady}
      style={StyleSheet.absoluteFill}
    />
  );
}
