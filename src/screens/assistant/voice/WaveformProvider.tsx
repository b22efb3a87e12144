import {createContext, type ReactNode, useContext, useMemo, useState} from 'react';

export type ConversationState = 'idle' | 'listening' | 'processing' | 'speaking';

const BARS = 40;
/** Height of a bar at rest, from 0 to 1. */
export const RESTING_LEVEL = 0.02;

function useWaveformState() {
  const [audioLevels, updateAudioLevels] = useState(() => Array<number>(BARS).fill(RESTING_LEVEL));
  const [conversationState, updateConversationState] = useState<ConversationState>('idle');
  const [isUserSpeaking, setSpeaking] = useState(false);
  const [speakingSignal, setSignal] = useState(0);
  const operations = useMemo(
    () => ({
      updateAudioLevels: (levels: number[]) => updateAudioLevels(levels),
      updateConversationState: (state: ConversationState) => updateConversationState(state),
      updateUserSpeaking: (value?: unknown) => setSpeaking(value === true),
      /** Readers react to the change, not to the number. */
      pingSpeakingSignal: () => setSignal(count => count + 1),
    }),
    [],
  );
  return [{audioLevels, conversationState, isUserSpeaking, speakingSignal}, operations] as const;
}
type Waveform = ReturnType<typeof useWaveformState>;

const WaveformContext = createContext<Waveform[0] | null>(null);
const OperationsContext = createContext<Waveform[1] | null>(null);

/** The live state of one voice conversation, for all that draws it or drives it. */
export function WaveformProvider({children}: {children: ReactNode}) {
  const [waveform, operations] = useWaveformState();
  return (
    <OperationsContext value={operations}>
      <WaveformContext value={waveform}>{children}</WaveformContext>
    </OperationsContext>
  );
}

/** For whoever drives the conversation: the levels change ten times a second, and this never. */
export function useWaveformOperations() {
  const operations = useContext(OperationsContext);
  if (!operations) {
    throw new Error('useWaveform must be used within WaveformProvider');
  }
  return operations;
}

export function useWaveform() {
  const operations = useWaveformOperations();
  const waveform = useContext(WaveformContext);
  return {...(waveform as Waveform[0]), ...operations};
}
