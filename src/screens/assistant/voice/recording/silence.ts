/** Louder than this is speech, quieter than the other is silence. Between them it depends. */
const SPEECH = 0.02;
const SILENCE = 0.008;
/** Silence ends a recording after so long. */
const SILENT_MS = 1500;
const FIRST_SECOND_MS = 1000;
/** For so long after speech, a level between the two is still a part of it. */
const TRAIL_MS = 3000;

/** Hears when somebody has finished speaking. Each call brings the next level, and when it was heard. */
export function createSilenceWatch() {
  let lastSpeech = 0;
  let silentSince: number | undefined;

  return (level: number, atMs: number): boolean => {
    if (atMs < FIRST_SECOND_MS) {
      return false;
    }
    if (level > SPEECH) {
      silentSince = undefined;
      lastSpeech = atMs;
      return false;
    }
    if (level < SILENCE || atMs - lastSpeech > TRAIL_MS) {
      silentSince ??= atMs;
      return atMs - silentSince >= SILENT_MS;
    }
    return false;
  };
}
