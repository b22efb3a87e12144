/** Speech that is ready to be heard. */
export type Clip = {
  /** Also on a phone that is set to silent. */
  play: () => void;
  /** Ends it at any time, and frees what it holds. */
  release: () => void;
};

/** `onEnd` also tells that the clip cannot be played, but not that it was released. */
export type LoadClip = (samples: Int16Array, rate: number, onEnd: () => void) => Clip;
