import {type ConversationState, RESTING_LEVEL} from '@/screens/assistant/voice/WaveformProvider';

const BARS = 40;
const HEARING_MS = 165;
const MOVING_MS = 100;
/** A timer that runs a little early still counts. */
const LEAST_GAP_MS = 80;
const STEP = 0.2;

/** `place` runs from 0 at the first bar to 1 behind the last one. */
type Pattern = (place: number, phase: number) => number;

const hill: Pattern = place => {
  const height = 1 - Math.abs(place - 0.5) * 2;
  const flicker = 0.8 + Math.random() * 0.4;
  return Math.min(1, (0.5 + 0.3 * height) * height * flicker * (1 - 0.3 * place));
};
const waves: Pattern = (place, phase) => {
  const slow = 0.3 * Math.sin(3 * Math.PI * place + phase) + 0.5;
  const quick = 0.2 * Math.sin(5 * Math.PI * place - 0.8 * phase) + 0.4;
  return Math.max(0.2, Math.min(0.9, (slow + quick) / 2));
};
const breath: Pattern = (_, phase) => 0.3 + 0.15 * Math.sin(phase);

const draw = (pattern: Pattern, phase = 0) =>
  Array.from({length: BARS}, (_, bar) => pattern(bar / BARS, phase));

function patternOf(state: ConversationState, isUserSpeaking: boolean) {
  if (state === 'listening' && isUserSpeaking) {
    return {pattern: hill, everyMs: HEARING_MS, gapMs: HEARING_MS};
  }
  const moving = {speaking: waves, processing: breath, listening: null, idle: null}[state];
  return moving && {pattern: moving, everyMs: MOVING_MS, gapMs: LEAST_GAP_MS};
}

/** Moves the bars of the waveform to what happens in the call. */
export function createLevels(updateAudioLevels: (levels: number[]) => void) {
  let running = '';
  let timer: ReturnType<typeof setInterval> | undefined;
  let updatedAt = 0;

  return function requestLevels(state: ConversationState, isUserSpeaking: boolean) {
    const key = `${state}-${isUserSpeaking}`;
    if (key === running) {
      return;
    }
    running = key;
    clearInterval(timer);
    const found = patternOf(state, isUserSpeaking);
    if (!found) {
      updateAudioLevels(draw(() => RESTING_LEVEL));
      return;
    }
    let phase = 0;
    timer = setInterval(() => {
      if (Date.now() - updatedAt >= found.gapMs) {
        updatedAt = Date.now();
        phase += STEP;
        updateAudioLevels(draw(found.pattern, phase));
      }
    }, found.everyMs);
  };
}
