import {joinSentences} from './joinSentences';
import type {Speech, SpeechEnd} from './types';

/** TypeScript does not know this part of browsers. */
type Recogniser = {
  lang: string;
  continuous: boolean;
  interimResults: boolean;
  onresult: ((event: {results: ArrayLike<ArrayLike<{transcript: string}>>}) => void) | null;
  onerror: ((event: {error: string}) => void) | null;
  onend: (() => void) | null;
  start: () => void;
  abort: () => void;
};
type RecogniserClass = new () => Recogniser;

const ENDS: Record<string, SpeechEnd> = {
  'not-allowed': 'refused',
  'audio-capture': 'mute',
  'service-not-allowed': 'failed',
  'language-not-supported': 'failed',
  network: 'failed',
};

const findClass = () => {
  const browser = window as {
    SpeechRecognition?: RecogniserClass;
    webkitSpeechRecognition?: RecogniserClass;
  };
  return browser.SpeechRecognition ?? browser.webkitSpeechRecognition;
};

export const isAvailable: Speech['isAvailable'] = () => findClass() !== undefined;
// The microphone's permission is all that a browser asks for.
export const hasPermission: Speech['hasPermission'] = () => Promise.resolve(true);
export const askPermission = hasPermission;

export const recognise: Speech['recognise'] = (locale, {onText, onEnd}) => {
  const Class = findClass();
  if (!Class) {
    const late = setTimeout(() => onEnd('failed'));
    return () => clearTimeout(late);
  }
  const recogniser = new Class();
  let reason: SpeechEnd = 'pause';
  Object.assign(recogniser, {lang: locale, continuous: true, interimResults: true});
  recogniser.onresult = ({results}) =>
    onText(joinSentences(Array.from(results, ({0: best}) => best?.transcript ?? '')));
  recogniser.onerror = ({error}) => (reason = ENDS[error] ?? 'pause');
  recogniser.onend = () => onEnd(reason);
  recogniser.start();
  return () => {
    recogniser.onresult = null;
    recogniser.onend = null;
    recogniser.abort();
  };
};
