import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {isOffline, onNetworkReturn} from '@/device/network';
import {useIsSeen} from '@/hooks/useIsSeen';
import type {AssistantSession} from '@/records/assistant';
import {useMovaroAIActions} from '@/screens/assistant/commands/useMovaroAIActions';
import {useWebsocket} from '@/screens/assistant/session/useWebsocket';
import {useAudio} from '@/screens/assistant/voice/useAudio';
import {useAppDispatch} from '@/store/hooks';
import {initChatAction} from '@/store/movaroAI/chatRequests';

export type VoiceStep =
  | 'idle'
  | 'sending'
  /** It has left; the answer is awaited. */
  | 'awaiting'
  | 'cancelled'
  | 'unheard'
  | 'offline'
  | 'no_session'
  | 'timeout'
  | 'failed';

const CONNECT_MS = 10_000;
const ANSWER_MS = 20_000;
const NOTICE_MS = 3000;
const IN_FLIGHT: VoiceStep[] = ['sending', 'awaiting'];

/** One question by voice from any page, answered aloud while the customer stays there. */
export function useVoiceTurn() {
  const dispatch = useAppDispatch();
  const isSeen = useIsSeen();
  const [step, setStep] = useState<VoiceStep>('idle');
  const [session, setSession] = useState<AssistantSession>();
  const starting = useRef<Promise<AssistantSession | null>>(undefined);
  /** Said without a network. */
  const kept = useRef<Int16Array>(undefined);

  const audio = useAudio({
    // The finger says when the question ends.
    disableSilenceDetection: true,
    onRecordingAutoStop: samples => void send(samples),
  });
  const isInFlight = IN_FLIGHT.includes(step);
  const {history, isReady, isLoading, sendAudioMessage} = useWebsocket({
    // Several of these buttons are mounted at once; a covered one keeps no connection.
    websocket_url: isSeen || isInFlight ? session?.websocket_url : undefined,
    session_id: session?.session_id,
    onAudioChunk: audio.addAudioChunk,
    onAudioDone: () => {
      setStep('idle');
      audio.finishPlayback();
    },
    onConversationFinished: () => setStep('idle'),
    onServerError: () => setStep('failed'),
    onSessionLost: () => setSession(undefined),
  });
  useMovaroAIActions({
    session_id: session?.session_id,
    history,
    onOpenPage: audio.speakOn,
  });

  /** However many turns ask for it, one conversation begins. */
  function startSession() {
    starting.current ??= dispatch(initChatAction())
      .unwrap()
      .then(
        opened => {
          setSession(opened);
          return opened;
        },
        (error: unknown) => {
          console.warn('Unable to start AI voice session', error);
          return null;
        },
      )
      .finally(() => (starting.current = undefined));
    return starting.current;
  }

  async function send(samples: Int16Array) {
    if (await isOffline()) {
      kept.current = samples;
      setStep('offline');
      return;
    }
    setStep('sending');
    if (session ?? (await startSession())) {
      audio.expectReply();
      // It leaves as soon as the connection stands.
      sendAudioMessage(samples);
      setStep('awaiting');
    } else {
      setStep('no_session');
    }
  }

  const sendKept = useEffectEvent(() => {
    const samples = kept.current;
    kept.current = undefined;
    if (samples) {
      void send(samples);
    }
  });
  useEffect(() => onNetworkReturn(() => sendKept()), []);

  useEffect(() => {
    if (step === 'idle' || step === 'sending' || step === 'offline') {
      return undefined;
    }
    const giveUp = () => {
      if (step === 'awaiting' && !isReady) {
        // What was said goes with the connection, or it would be answered out of the blue.
        setSession(undefined);
        setStep('timeout');
      } else {
        setStep('idle');
      }
    };
    const patience = step !== 'awaiting' ? NOTICE_MS : isReady ? ANSWER_MS : CONNECT_MS;
    const timer = setTimeout(giveUp, patience);
    return () => clearTimeout(timer);
  }, [step, isReady]);

  /** Long speech has left by itself before the finger does: then that is what shows. */
  const end = (how: VoiceStep) => setStep(now => (now === 'idle' ? how : now));

  return {
    isRecording: audio.isRecording,
    /** An answer is awaited until it is heard; a written one no longer than it takes. */
    step: step === 'awaiting' && (audio.isPlaying || (isReady && !isLoading)) ? 'idle' : step,

    async begin() {
      kept.current = undefined;
      setStep('idle');
      await audio.startRecording();
    },
    async finish() {
      const samples = await audio.stopRecording();
      if (samples) {
        await send(samples);
      } else {
        end('unheard');
      }
    },
    async cancel() {
      await audio.stopRecording();
      end('cancelled');
    },
  } as const;
}
