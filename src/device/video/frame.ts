import {createVideoPlayer, type VideoPlayer} from 'expo-video';

import type {TakeFrame} from './types';

const whenLoaded = (player: VideoPlayer) =>
  new Promise<void>((resolve, reject) => {
    const check = ({status}: Pick<VideoPlayer, 'status'>) => {
      if (status === 'readyToPlay') {
        resolve();
      } else if (status === 'error') {
        reject(new Error('The video cannot be loaded'));
      }
    };
    player.addListener('statusChange', check);
    check(player);
  });

export const takeFrame: TakeFrame = async (source, {timeStamp, ...size}) => {
  const player = createVideoPlayer(source);
  try {
    await whenLoaded(player);
    const [frame] = await player.generateThumbnailsAsync([timeStamp / 1000], size);
    if (!frame) {
      throw new Error('The video has no picture');
    }
    return frame;
  } finally {
    player.release();
  }
};
