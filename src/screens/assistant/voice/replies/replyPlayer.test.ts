import {base64OfBytes} from '@/utils/bytes';

import {createReplyPlayer} from './replyPlayer';

it('keeps half a sample of the next words when it is told late that the last ones have ended', () => {
  const heard: number[] = [];
  let endClip = () => {};
  const loadClip = (samples: Int16Array, _rate: number, onEnd: () => void) => {
    heard.push(...samples);
    endClip = onEnd;
    return {play: () => {}, release: () => {}};
  };
  const player = createReplyPlayer(loadClip, () => {});
  const add = (...bytes: number[]) => player.add(base64OfBytes(new Uint8Array(bytes)));
  add(1, 0, 2);
  player.finish();
  add(0, 3, 0);
  endClip();
  player.stop();
  expect(heard).toEqual([1, 2, 3]);
});
