import {useEffect, useState} from 'react';

import {takeFrame} from '@/device/video/frame';
import type {Frame} from '@/device/video/types';
import type {Reel} from '@/records/reels';

import {REEL_POSTER_CONFIG} from './constants';

/** A frame is a bitmap in memory, so only those last used are kept. */
const KEPT = 16;
const posters = new Map<string, Promise<Frame>>();

function posterNamed(name: string, videoUrl: string) {
  const poster = posters.get(name) ?? takeFrame(videoUrl, REEL_POSTER_CONFIG);
  posters.delete(name);
  posters.set(name, poster);
  [...posters.keys()].slice(0, -KEPT).forEach(oldest => posters.delete(oldest));
  return poster;
}

type Wanted = {reelId: Reel['reel_id']; videoUrl?: string; enabled?: boolean};

/** The first frame of a reel, made once for the rail and the player. Nothing until it is there. */
export function useReelVideoPoster({reelId, videoUrl, enabled = true}: Wanted) {
  const [frame, setFrame] = useState<Frame>();
  useEffect(() => {
    const name = `reel-poster-${reelId}`;
    let isWanted = true;
    if (enabled && videoUrl) {
      posterNamed(name, videoUrl).then(
        made => isWanted && setFrame(made),
        () => posters.delete(name),
      );
    }
    return () => {
      isWanted = false;
    };
  }, [enabled, reelId, videoUrl]);
  return frame;
}

/** Stands in for the frame. */
export const productPictureOf = ({products: [product]}: Reel) =>
  product?.product_img_v2 || product?.product_img;
