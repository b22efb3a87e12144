import {useImperativeHandle} from 'react';
import {View} from 'react-native';

import type {PlayerProps, TakeFrame} from '@/device/video/types';

/**
 * Found with `getByTestId('player', {includeHiddenElements: true})`. Its props tell `source`,
 * `isPlaying` and `muted`; `fireEvent(player, 'end')` and the like stand in for the film.
 */
export function Player({ref, ...props}: PlayerProps) {
  useImperativeHandle(ref, () => ({seekTo: () => {}}));
  return <View testID="player" {...props} />;
}

/** No frame is ever made, so what stands in for it stays. */
export const takeFrame: TakeFrame = () => Promise.reject(new Error('Tests have no videos'));
