export type AudioRoute = {
  /** A headset's, of any kind. */
  hasExternalMic: boolean;
  /** By the system's own names: the microphone in use, or on Android all that could be. */
  inputs: {type: string}[];
};
type Outcome = Promise<{applied: boolean}>;

/** Where a voice conversation is heard, and which microphone hears the customer. */
export type VoiceRoute = {
  isVoiceAudioAvailable: boolean;
  /** Newer Androids let an app talk through a Bluetooth headset only if the customer agrees. Asks once. */
  askForHeadset: () => Promise<void>;
  /**
   * Begins a conversation aloud; a headset that is there, or comes, is preferred. From here to
   * `restoreAudioSession` nothing else may change how the phone plays sound.
   */
  configureForSpeakerphone: () => Outcome;
  /** Null when nobody knows. */
  currentAudioRoute: () => Promise<AudioRoute | null>;
  /** Aloud also when Android prefers the earpiece, unless there is a headset. iPhones need the same. */
  routeAndroidOutput: () => Promise<void>;
  restoreAudioSession: () => Outcome;
};
