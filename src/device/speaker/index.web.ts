import {createWavFile} from '@/utils/voiceSound';

import type {LoadClip} from './types';

/** Of a reply one clip is heard while the next is ready, and a beep may still end. */
const spares = [new Audio(), new Audio(), new Audio()];

/**
 * Safari lets a new sound begin only within five seconds of a press, and an answer takes longer. What was
 * loaded during a press may always play. With every one, because a touch that ends a scroll does not count.
 */
const loadSpares = () => spares.forEach(spare => spare.load());
['touchend', 'click', 'keydown'].forEach(press => addEventListener(press, loadSpares, true));

export const loadClip: LoadClip = ({buffer, byteOffset, byteLength}, rate, onEnd) => {
  const file = createWavFile(new Uint8Array(buffer, byteOffset, byteLength), rate);
  const address = URL.createObjectURL(new Blob([file.buffer as ArrayBuffer], {type: 'audio/wav'}));
  const audio = spares.pop() ?? new Audio();
  audio.src = address;
  audio.onended = onEnd;
  let isReleased = false;
  return {
    play() {
      // A browser refuses sound before the first tap.
      audio.play().catch(() => isReleased || onEnd());
    },
    release() {
      // Given back twice, it would soon play two clips at once.
      if (isReleased) {
        return;
      }
      isReleased = true;
      audio.onended = null;
      audio.pause();
      audio.removeAttribute('src');
      audio.load();
      URL.revokeObjectURL(address);
      spares.push(audio);
    },
  };
};
