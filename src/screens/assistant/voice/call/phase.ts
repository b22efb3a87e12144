import type {ConversationState} from '@/screens/assistant/voice/WaveformProvider';

import {createLevels} from './levels';

type Waveform = {
  updateAudioLevels: (levels: number[]) => void;
  updateConversationState: (state: ConversationState) => void;
  updateUserSpeaking: (isSpeaking: boolean) => void;
};

/** Who speaks at the moment, for all that shows it. */
export function createPhase(waveform: Waveform) {
  const requestLevels = createLevels(waveform.updateAudioLevels);
  let state: ConversationState = 'idle';
  let isHeard = false;

  const become = (next: ConversationState) => {
    state = next;
    waveform.updateConversationState(next);
    requestLevels(state, isHeard);
  };
  return {
    become,
    /** Whether the customer speaks. */
    hear(isSpeaking: boolean) {
      isHeard = isSpeaking;
      waveform.updateUserSpeaking(isSpeaking);
      requestLevels(state, isHeard);
    },
    /** Nothing more comes of an answer that was not spoken. */
    rest() {
      if (state === 'processing') {
        become('listening');
      }
    },
  };
}

export type Phase = ReturnType<typeof createPhase>;
