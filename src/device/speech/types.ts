/**
 * Why a recogniser has stopped by itself: after a pause or a fault that passes, without any sound from
 * the microphone, without the permission, or for good.
 */
export type SpeechEnd = 'pause' | 'mute' | 'refused' | 'failed';

export type SpeechHandlers = {
  /** All that it has understood since it began. Later words may correct earlier ones. */
  onText: (text: string) => void;
  onEnd: (reason: SpeechEnd) => void;
};

export type Speech = {
  /** Some systems have no recogniser. */
  isAvailable: () => boolean;
  /** Whether the app may turn speech into text, which iPhones ask besides the microphone. Never asks. */
  hasPermission: () => Promise<boolean>;
  askPermission: () => Promise<boolean>;
  /** Listens until it ends, or until the given function stops it: then neither handler is called again. */
  recognise: (locale: string, handlers: SpeechHandlers) => () => void;
};
