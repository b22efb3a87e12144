import type {Speech, SpeechEnd} from '@/device/speech/types';

const AFTER_END_MS = 180;
/** Each recogniser that ends without a word makes the next wait longer. */
const AFTER_NOTHING_MS = 220;
const MOST_MS = 1200;
/** One that has been quiet for so long may have gone deaf. */
const DEAF_MS = 22_000;

type Listener = {
  /** All that has been understood since the latest `onBegin`. */
  onText: (text: string) => void;
  onBegin?: () => void;
  /** Listening cannot go on. */
  onFailed: (reason: Exclude<SpeechEnd, 'pause'>) => void;
};

/** Recognisers end after a pause. This starts the next one, until the given function ends it. */
export function keepListening(
  {recognise}: Pick<Speech, 'recognise'>,
  locale: string,
  {onText, onBegin, onFailed}: Listener,
): () => void {
  let stop = () => {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  let inVain = 0;

  function beginIn(ms: number) {
    clearTimeout(timer);
    timer = setTimeout(begin, ms);
  }
  function begin() {
    stop();
    onBegin?.();
    beginIn(DEAF_MS);
    stop = recognise(locale, {
      onText(text) {
        inVain = 0;
        beginIn(DEAF_MS);
        onText(text);
      },
      onEnd(reason) {
        stop = () => {};
        if (reason === 'pause') {
          inVain += 1;
          beginIn(inVain === 1 ? AFTER_END_MS : Math.min(AFTER_NOTHING_MS * inVain, MOST_MS));
        } else {
          clearTimeout(timer);
          onFailed(reason);
        }
      },
    });
  }
  begin();
  return () => {
    clearTimeout(timer);
    stop();
  };
}
