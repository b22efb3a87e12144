import {useEventListener} from 'expo';
import {useVideoPlayer, type VideoPlayer, VideoView} from 'expo-video';
import {type ComponentProps, useEffect, useImperativeHandle} from 'react';
import {StyleSheet} from 'react-native';

import type {BufferConfig, PlayerProps} from './types';

const set = (player: VideoPlayer, settings: Partial<VideoPlayer>) =>
  void Object.assign(player, settings);

const bufferOptionsOf = ({maxBufferMs, bufferForPlaybackMs}: BufferConfig) => ({
  preferredForwardBufferDuration: maxBufferMs / 1000,
  minBufferForPlayback: bufferForPlaybackMs / 1000,
});

export function Player({ref, buffer, ...props}: PlayerProps) {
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
  useEffect(() => (isPlaying ? player.play() : player.pause()), [player, isPlaying]);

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
