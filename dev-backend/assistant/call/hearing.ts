export const SILENCE = 127;
/** Quieter than this is a room. */
const SPEECH = 50;
/** Packets that are loud one after another; fewer are a click. */
const WORD = 5;
const PAUSE_MS = 700;

/** Hears from the loudness that each packet names, so nothing has to be decoded. */
export function hearing(onVoice: (isSpeaking: boolean) => void) {
  let isSpeaking = false;
  let loud = 0;
  let heardAt = 0;
  return {
    hear(level: number) {
      const now = Date.now();
      loud = level < SPEECH ? loud + 1 : 0;
      if (loud >= WORD) {
        heardAt = now;
      }
      if (isSpeaking !== now - heardAt < PAUSE_MS) {
        isSpeaking = !isSpeaking;
        onVoice(isSpeaking);
      }
    },
    forget() {
      isSpeaking = false;
      loud = 0;
      heardAt = 0;
    },
  };
}

export type Hearing = ReturnType<typeof hearing>;
