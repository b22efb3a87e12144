import type {VideoPlayer} from 'expo-video';

import {wait} from '@/utils/wait';

/** The package tells the system of a change beside the script, usually within 5 ms. */
const SETTLED_MS = 100;

const running = new Set<VideoPlayer>();
/** Videos that have come while all rest. */
const waiting = new Set<() => void>();
/** How many need the videos to rest. */
let resting = 0;

export const mayBegin = () => resting === 0;

/** Calls `begin` as soon as no video has to rest, unless the given function is called before. */
export function awaitBeginning(begin: () => void): () => void {
  if (mayBegin()) {
    begin();
  } else {
    waiting.add(begin);
  }
  return () => void waiting.delete(begin);
}

/** Plays a video until the given function is called; it may have to rest meanwhile. */
export function run(player: VideoPlayer): () => void {
  running.add(player);
  if (mayBegin()) {
    player.play();
  }
  return () => void running.delete(player);
}

/** Holds all videos still, and gives the function that lets them go on. */
export async function restVideos(): Promise<() => void> {
  resting += 1;
  running.forEach(player => player.pause());
  if (running.size > 0) {
    await wait(SETTLED_MS);
  }
  return () => {
    resting -= 1;
    if (mayBegin()) {
      running.forEach(player => player.play());
      waiting.forEach(begin => begin());
      waiting.clear();
    }
  };
}
