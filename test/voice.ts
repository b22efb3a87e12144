import type {Microphone} from '@/device/microphone/types';
import type {LoadClip} from '@/device/speaker/types';
import type {Speech, SpeechHandlers} from '@/device/speech/types';

type Heard = Parameters<Microphone['openMicrophone']>;

let open: Heard | undefined;
let isAllowed = true;
let listener: SpeechHandlers | undefined;

/** What the phone hears and says in tests. */
export const phoneVoice = {
  /** Samples of each clip that has begun to play, in their order. */
  played: [] as Int16Array[],
  /** Ends the clip that is heard. */
  endClip: () => {},
  isMicrophoneOpen: () => open !== undefined,
  say: (samples: Int16Array) => open?.[0](samples),
  takeMicrophone: () => open?.[1](),
  /** What the recogniser tells; nothing while nobody listens. */
  recogniser: () => listener,
  allow: (isNow: boolean) => void (isAllowed = isNow),
};

export const hasPermission: Microphone['hasPermission'] = async () => isAllowed;
export const askPermission = hasPermission;
export const openMicrophone: Microphone['openMicrophone'] = async (...heard) => {
  open = heard;
  return () => {
    if (open === heard) {
      open = undefined;
    }
  };
};

export const loadClip: LoadClip = (samples, _, onEnd) => ({
  play() {
    phoneVoice.played.push(samples);
    phoneVoice.endClip = onEnd;
  },
  release: () => {},
});

export const isAvailable = () => true;
export const recognise: Speech['recognise'] = (_, {onText, onEnd}) => {
  let isWanted = true;
  listener = {
    onText: text => isWanted && onText(text),
    onEnd: reason => isWanted && onEnd(reason),
  };
  return () => {
    isWanted = false;
    listener = undefined;
  };
};
