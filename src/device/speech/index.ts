import {
  type ExpoSpeechRecognitionErrorCode,
  ExpoSpeechRecognitionModule as recogniser,
} from 'expo-speech-recognition';
import {Platform} from 'react-native';

import {within} from '@/utils/within';

import {inFront} from '../permissions/inFront';
import {inTurn} from '../permissions/inTurn';
import {joinSentences} from './joinSentences';
import type {Speech, SpeechEnd, SpeechHandlers} from './types';

const isIPhone = Platform.OS === 'ios';
/** All others pass: a pause, a busy recogniser, a call. */
const ENDS: Partial<Record<ExpoSpeechRecognitionErrorCode, SpeechEnd>> = {
  'not-allowed': 'refused',
  // Android says so when the app may not record.
  'service-not-allowed': isIPhone ? 'failed' : 'refused',
  'audio-capture': 'mute',
  'language-not-supported': 'failed',
  network: 'failed',
};
/** A recogniser that was stopped tells its end, usually at once. */
const END_MS = 1000;

export const isAvailable: Speech['isAvailable'] = () => recogniser.isRecognitionAvailable();

export const hasPermission: Speech['hasPermission'] = async () =>
  !isIPhone || (await recogniser.getSpeechRecognizerPermissionsAsync()).granted;

export const askPermission: Speech['askPermission'] = async () => {
  if (!isIPhone) {
    return true;
  }
  const {status} = await recogniser.getSpeechRecognizerPermissionsAsync();
  if (status === 'undetermined') {
    // The question for the microphone has just closed.
    await inFront();
  }
  return (await inTurn(() => recogniser.requestSpeechRecognizerPermissionsAsync())).granted;
};

async function listen(locale: string, onText: SpeechHandlers['onText']): Promise<SpeechEnd> {
  const sentences: string[] = [];
  let reason: SpeechEnd = 'pause';
  let stops: {remove: () => void}[] = [];
  const ended = new Promise<void>(resolve => {
    stops = [
      recogniser.addListener('result', ({isFinal, results}) => {
        const sentence = results[0]?.transcript ?? '';
        onText(joinSentences([...sentences, sentence]));
        if (isFinal) {
          sentences.push(sentence);
        }
      }),
      recogniser.addListener('error', ({error}) => (reason = ENDS[error] ?? 'pause')),
      recogniser.addListener('end', () => resolve()),
    ];
  });
  try {
    // Without `continuous`, Android beeps at each beginning and end.
    recogniser.start({lang: locale, interimResults: true, continuous: true});
    await ended;
  } finally {
    stops.forEach(stop => stop.remove());
  }
  return reason;
}

/** The phone has one recogniser, whose events do not say to which listening they belong. */
let last: Promise<unknown> = Promise.resolve();

export const recognise: Speech['recognise'] = (locale, {onText, onEnd}) => {
  let isWanted = true;
  let hasBegun = false;
  const listening = within(last, END_MS).then(() => {
    hasBegun = isWanted;
    return isWanted ? listen(locale, text => isWanted && onText(text)) : 'pause';
  });
  last = listening
    .catch((): SpeechEnd => 'failed')
    .then(reason => {
      hasBegun = false;
      if (isWanted) {
        isWanted = false;
        onEnd(reason);
      }
    });
  return () => {
    isWanted = false;
    if (hasBegun) {
      recogniser.abort();
    }
  };
};
