import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {usePopUpAlert} from '@/components/feedback';
import {isRTL} from '@/device/direction';
import * as speech from '@/device/speech';
import {useIsSeen} from '@/hooks/useIsSeen';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import {
  checkMicrophonePermission,
  requestMicrophonePermission,
} from '@/screens/assistant/voice/microphonePermission';
import type {useAudio} from '@/screens/assistant/voice/useAudio';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {toggleWakeWord} from '@/store/movaroAI/movaroAISlice';
import {selectLocale} from '@/store/splash/splashSlice';

import {keepListening} from './keepListening';
import {checkWakeWord} from './wakeWords';

type Options = {
  /** The message that is being written. */
  value: string;
  onChangeText: (text: string) => void;
  /** Nothing more can be sent here. */
  isFinished?: boolean;
  audio: Pick<
    ReturnType<typeof useAudio>,
    'isRecording' | 'isPlaying' | 'stopPlayback' | 'beepAndStartRecording'
  >;
};

/** Nobody dictates silence: the microphone closes after it. */
const SILENT_MS = 60_000;

const record = (event: string, properties: Record<string, string> = {}) =>
  AnalyticService.recordEvent(event, null, {Screen: 'MovaroAI', ...properties});

/**
 * Writes down what the customer says, behind what is already written. While nobody dictates, the same
 * recogniser waits for the assistant's name, if the customer has unmuted the microphone.
 */
export function useVoiceToText({value, onChangeText, isFinished = false, audio}: Options) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {openAlert, closeAlert} = usePopUpAlert();
  const isPresent = usePresence();
  const isSeen = useIsSeen();
  const {isWakeWordActive, isConversationModeActive} = useAppSelector(({movaroAI}) => movaroAI);
  const names = useAppSelector(selectLocale)?.wake_words;
  const wakeWords = Array.isArray(names) ? names : [];

  const [isListening, setListening] = useState(false);
  const [mayHear, setMayHear] = useState(false);
  const isStarting = useRef(false);
  const stop = useRef(() => {});
  const before = useRef('');

  const isElsewhere = !isSeen || isFinished || isConversationModeActive || audio.isRecording;
  if (isListening && isElsewhere) {
    // Coming back opens no microphone.
    setListening(false);
  }
  const canHear = !isElsewhere && !audio.isPlaying;
  const isWaiting = canHear && !isListening && isWakeWordActive && mayHear && wakeWords.length > 0;

  function stopListening() {
    // At once: what is still on its way belongs to a message that may have been sent.
    stop.current();
    setListening(false);
  }

  const tell = (title: string, message: string) =>
    openAlert({title, message, buttons: [{label: text('OK', 'OK'), onPress: closeAlert}]});

  const hear = useEffectEvent((heard: string) => {
    onChangeText([before.current, heard].filter(Boolean).join(' '));
  });
  const beginSentence = useEffectEvent(() => {
    before.current = value.trimEnd();
  });
  const fail = useEffectEvent((reason: 'mute' | 'refused' | 'failed') => {
    stopListening();
    if (reason === 'refused') {
      setMayHear(false);
      void requestMicrophonePermission();
    } else if (reason === 'mute') {
      tell(
        text('mic_muted_please_unmute', 'Mic is muted'),
        text('vtt_no_speech_message', 'No speech detected.'),
      );
    } else {
      record('movaro_ai_vtt_start_failed', {Language: isRTL() ? 'ar' : 'en'});
      tell(
        text('assistant_no_dictation_title', 'Dictation is not available'),
        text('assistant_no_dictation', 'Hold the microphone instead to record a voice message.'),
      );
    }
  });
  const wake = useEffectEvent((heard: string) => {
    if (checkWakeWord(heard, wakeWords)) {
      stop.current();
      audio.beepAndStartRecording();
    }
  });

  const locale = isRTL() ? 'ar' : 'en-US';
  const isDictating = canHear && isListening;
  useEffect(() => {
    if (!isDictating) {
      return undefined;
    }
    let silence = setTimeout(() => fail('mute'), SILENT_MS);
    stop.current = keepListening(speech, locale, {
      onBegin: () => beginSentence(),
      onText(heard) {
        clearTimeout(silence);
        silence = setTimeout(() => setListening(false), SILENT_MS);
        hear(heard);
      },
      onFailed: reason => fail(reason),
    });
    return () => {
      clearTimeout(silence);
      stop.current();
    };
  }, [isDictating, locale]);
  useEffect(() => {
    if (!isWaiting) {
      return undefined;
    }
    stop.current = keepListening(speech, locale, {
      onText: heard => wake(heard),
      onFailed: () => setMayHear(false),
    });
    return () => stop.current();
  }, [isWaiting, locale]);

  useEffect(() => {
    if (isSeen) {
      void checkMicrophonePermission().then(setMayHear);
    }
  }, [isSeen]);
  useEffect(() => {
    if (!speech.isAvailable()) {
      record('movaro_ai_vtt_native_missing');
    }
  }, []);

  async function start() {
    if (isStarting.current) {
      return;
    }
    isStarting.current = true;
    record('movaro_ai_vtt_started', {Language: isRTL() ? 'ar' : 'en'});
    const isGranted = await requestMicrophonePermission();
    isStarting.current = false;
    setMayHear(isGranted);
    if (isGranted && isPresent()) {
      // Or it would write down what the assistant says.
      audio.stopPlayback();
      setListening(true);
    }
  }

  function handleVoiceToTextPress() {
    if (isListening) {
      stopListening();
    } else if (isConversationModeActive) {
      tell(
        text('movaro_ai_voice_via_conversation_title', 'Voice in conversation mode'),
        text(
          'movaro_ai_voice_via_conversation_message',
          'Use conversation mode to talk to Movaro AI with your microphone.',
        ),
      );
    } else if (isWakeWordActive) {
      void start();
    } else {
      openAlert({
        title: text('movaro_ai_need_mic_title', 'Microphone needed'),
        message: text(
          'movaro_ai_need_mic_message',
          'Please unmute the microphone to use voice input.',
        ),
        buttons: [
          {label: text('CANCEL', 'Close'), variant: 'secondary', onPress: closeAlert},
          {
            label: text('movaro_ai_unmute_microphone', 'Unmute'),
            onPress() {
              closeAlert();
              dispatch(toggleWakeWord());
              void start();
            },
          },
        ],
      });
    }
  }

  return {
    isListening,
    /** While the microphone is open for it: the assistant's name. */
    awaitedName: isWaiting ? wakeWords[0] : undefined,
    /** Absent where the system cannot turn speech into text. */
    handleVoiceToTextPress: speech.isAvailable() ? handleVoiceToTextPress : undefined,
    /** For a message that is sent, and for a customer who begins to type. */
    stopListening,
  };
}
