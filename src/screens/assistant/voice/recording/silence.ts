/** Louder than this is speech, quieter than the other is silence. Between them it depends. */
const SPEECH = 0.02;
const SILENCE = 0.008;
/**
 * On many phones a voice never gets so loud. Both limits then sink in the same measure, but a noise that
 * never stops stays below them, and they keep at least a tenth.
 */
const VOICE = 0.06;
const NOISE = 0.004;
const LEAST = 0.1;
/** Silence ends a recording after so long. */
const SILENT_MS = 1500;
const FIRST_SECOND_MS = 1000;
/** A microphone that opens gives nothing at first, and then less than it hears. */
const OPENING_MS = 200;
/** For so long after speech, a level between the two is still a part of it. */
const TRAIL_MS = 3000;

/** Hears when somebody has finished speaking. Each call brings the next level, and when it was heard. */
export function createSilenceWatch() {
  let loudest = 0;
  let quietest = Infinity;
  let openedAt: number | undefined;
  let lastSpeech = 0;
  let silentSince: number | undefined;

  return (level: number, atMs: number): boolean => {
    openedAt ??= level > 0 ? atMs : undefined;
    // Also in the first second: somebody who then speaks without a pause would pass for noise.
    if (openedAt !== undefined && atMs - openedAt >= OPENING_MS) {
      quietest = Math.min(quietest, level);
    }
    if (atMs < FIRST_SECOND_MS) {
      return false;
    }
    loudest = Math.max(loudest, level);
    const scale = Math.min(1, Math.max(loudest / VOICE, quietest / NOISE, LEAST));
    if (level > SPEECH * scale) {
      silentSince = undefined;
      lastSpeech = atMs;
      return false;
    }
    if (level < SILENCE * scale || atMs - lastSpeech > TRAIL_MS) {
      silentSince ??= atMs;
      return atMs - silentSince >= SILENT_MS;
    }
    return false;
  };
}
