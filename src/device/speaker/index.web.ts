import {createWavFile} from '@/utils/voiceSound';

import type {LoadClip} from './types';

export const loadClip: LoadClip = ({buffer, byteOffset, byteLength}, rate, onEnd) => {
  const file = createWavFile(new Uint8Array(buffer, byteOffset, byteLength), rate);
  const address = URL.createObjectURL(new Blob([file.buffer as ArrayBuffer], {type: 'audio/wav'}));
  const audio = new Audio(address);
  audio.onended = onEnd;
  let isReleased = false;
  return {
    play() {
      // A browser refuses sound before the first tap.
      audio.play().catch(() => isReleased || onEnd());
    },
    release() {
      isReleased = true;
      audio.onended = null;
      audio.pause();
      URL.revokeObjectURL(address);
    },
  };
};
