import type {Microphone} from '@/device/microphone/types';
import {createAnswers} from '@/utils/latest';
import {joinSamples, loudness, VOICE_RATE} from '@/utils/voiceSound';

import {levelBars} from './levelBars';
import {createSilenceWatch} from './silence';

/** Nobody says a word in less. */
const SHORTEST_MS = 300;

export type RecorderState = {
  isRecording: boolean;
  /** Bars from 0 to 255; none while nothing is recorded. */
  frequencies: number[];
};
export const NOT_RECORDING: RecorderState = {isRecording: false, frequencies: []};

export type RecorderOptions = {
  /** A recording has ended by itself, at its limit or in silence, and wants to be sent. */
  onRecordingAutoStop?: (samples: Int16Array) => void;
  /** In seconds. */
  maxRecordingDuration?: number;
  /** While a finger holds, a pause ends nothing. */
  disableSilenceDetection?: boolean;
};

type Ears = Pick<Microphone, 'askPermission' | 'openMicrophone'>;

/** One recording at a time. Whatever ends it, and whenever, the microphone is closed. */
export function createRecorder(microphone: Ears, onChange: (state: RecorderState) => void) {
  let options: RecorderOptions = {};
  const attempts = createAnswers();
  let pieces: Int16Array[] = [];
  let close: (() => void) | undefined;
  let isAsking = false;

  function end(): Int16Array | null {
    attempts.cancel();
    close?.();
    close = undefined;
    const samples = joinSamples(pieces);
    pieces = [];
    onChange(NOT_RECORDING);
    return samples.length / VOICE_RATE >= SHORTEST_MS / 1000 ? samples : null;
  }

  return {
    /** They may change during a recording. */
    configure(latest: RecorderOptions) {
      options = latest;
    },

    /** Never fails; without the permission, or a microphone, nothing is recorded. */
    async start() {
      end();
      const isWanted = attempts.begin();
      onChange({...NOT_RECORDING, isRecording: true});
      const isSilent = createSilenceWatch();
      let heard = 0;
      const hear = (piece: Int16Array) => {
        if (!isWanted()) {
          return;
        }
        pieces.push(piece);
        heard += piece.length;
        const level = loudness(piece);
        const {maxRecordingDuration = 15, disableSilenceDetection, onRecordingAutoStop} = options;
        const seconds = heard / VOICE_RATE;
        const hasPaused = isSilent(level, seconds * 1000) && !disableSilenceDetection;
        if (hasPaused || seconds >= maxRecordingDuration) {
          const samples = end();
          if (samples) {
            onRecordingAutoStop?.(samples);
          }
        } else {
          onChange({isRecording: true, frequencies: levelBars(level)});
        }
      };
      try {
        isAsking = true;
        const isAllowed = await microphone.askPermission();
        isAsking = false;
        if (isAllowed && isWanted()) {
          const opened = await microphone.openMicrophone(hear, () => isWanted() && end());
          if (isWanted()) {
            close = opened;
            return;
          }
          // The customer has let go before it was open.
          opened();
        }
      } catch (error) {
        // Another app holds the microphone.
        console.log('❌ Error starting real microphone recording:', error);
      }
      if (isWanted()) {
        end();
      }
    },

    /** What was said, or null if that was nothing. */
    stop: () => Promise.resolve(end()),

    /** The app is not seen any more. Android hides it also while it asks for the microphone. */
    leave() {
      if (!isAsking) {
        end();
      }
    },
  };
}
