import type {Clip, LoadClip} from '@/device/speaker/types';
import {createSpeechReader, joinSamples, VOICE_RATE} from '@/utils/voiceSound';

type Part = Clip & {ms: number};

/** So much speech begins a reply at once. */
const FIRST_MS = 500;
/** Less of it is all that comes when nothing has followed for so long. */
const WAIT_MS = 400;
/** The next part is loaded so long before the one that is heard ends. */
const AHEAD_MS = 300;
/** A phone that has stopped the sound for a call may never tell that a part has ended. */
const LATE_MS = 5000;

/**
 * Plays speech that arrives in small pieces, in its order and without a pause. All that has come while
 * one part is heard makes the next.
 */
export function createReplyPlayer(loadClip: LoadClip, onChange: (isPlaying: boolean) => void) {
  let pieces: Int16Array[] = [];
  let read = createSpeechReader();
  let current: Part | undefined;
  let next: Part | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  /** The rest of a reply that was cut off may still be arriving. */
  let isCutOff = false;

  const waiting = () => (pieces.reduce((sum, piece) => sum + piece.length, 0) / VOICE_RATE) * 1000;

  function load(): Part | undefined {
    const ms = waiting();
    if (ms === 0) {
      return undefined;
    }
    const samples = joinSamples(pieces);
    pieces = [];
    const part: Part = {
      ...loadClip(samples, VOICE_RATE, () => part === current && goOn()),
      ms,
    };
    return part;
  }

  function goOn() {
    clearTimeout(timer);
    const last = current;
    current = next ?? load();
    next = undefined;
    current?.play();
    last?.release();
    if (!last !== !current) {
      onChange(current !== undefined);
    }
    if (current) {
      const prepare = () => {
        next = load();
        timer = setTimeout(goOn, AHEAD_MS + LATE_MS);
      };
      timer = setTimeout(prepare, Math.max(0, current.ms - AHEAD_MS));
    }
  }

  function fallSilent() {
    pieces = [];
    read = createSpeechReader();
    next?.release();
    next = undefined;
    goOn();
  }

  return {
    add(piece: string) {
      if (isCutOff) {
        return;
      }
      pieces.push(read(piece));
      if (!current) {
        clearTimeout(timer);
        timer = setTimeout(goOn, waiting() >= FIRST_MS ? 0 : WAIT_MS);
      }
    },
    /** A question goes out: its reply may be heard, and the former one has been heard enough. */
    expect() {
      isCutOff = false;
      fallSilent();
    },
    /** Nothing more is coming, so the last words need not wait. */
    finish() {
      if (!current) {
        goOn();
      }
    },
    /** Cuts the reply off. Nothing is heard until the next question. */
    stop() {
      isCutOff = true;
      fallSilent();
    },
  };
}
