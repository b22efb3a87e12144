import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {isOffline, onNetworkReturn} from '@/device/network';
import {useIsSeen} from '@/hooks/useIsSeen';
import {usePresence} from '@/hooks/usePresence';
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
  const isPresent = usePresence();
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
    // An old conversation may have ended while nothing was asked.
    onServerError: () => setStep(now => (IN_FLIGHT.includes(now) ? 'failed' : now)),
    onSessionLost: () => setSession(undefined),
  });
  useMovaroAIActions({
    session_id: session?.session_id,
    history,
    onOpenPage: audio.speakOn,
  });

  /** However many turns ask for it, one conversation begins. */
  function startSession() {
    const begin = () => {
      const request = dispatch(initChatAction());
      // The button does nothing else until then.
      const limit = setTimeout(() => request.abort(), CONNECT_MS);
      return request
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
        .finally(() => {
          clearTimeout(limit);
          starting.current = undefined;
        });
    };
    starting.current ??= begin();
    return starting.current;
  }

  async function send(samples: Int16Array) {
    if (await isOffline()) {
      kept.current = samples;
      setStep('offline');
      return;
    }
    setStep('sending');
    // Now: on another page, nothing of it is heard.
    audio.expectReply();
    if (session ?? (await startSession())) {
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
    if (samples && isPresent()) {
      void send(samples);
    } else {
      // On another page, the answer would come out of the blue.
      setStep(now => (now === 'offline' ? 'idle' : now));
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
