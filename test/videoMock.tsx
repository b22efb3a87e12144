import {useImperativeHandle} from 'react';
import {View} from 'react-native';

import type {PlayerProps} from '@/device/video/types';

/**
 * Found with `getByTestId('player', {includeHiddenElements: true})`. Its props tell `source`,
 * `isPlaying` and `muted`; `fireEvent(player, 'end')` and the like stand in for the film.
 */
export function Player({ref, ...props}: PlayerProps) {
  useImperativeHandle(ref, () => ({seekTo: () => {}}));
  return <View testID="player" {...props} />;
}
