/** Speech that is ready to be heard. */
export type Clip = {
  /** Also on a phone that is set to silent. */
  play: () => void;
  /** Ends it at any time, and frees what it holds. */
  release: () => void;
};

/**
 * `onEnd` also tells that the clip cannot be played, but not that it was released. A clip that `isCue` bids
 * the customer speak: after any other, an iPhone closes a microphone that opens right after it.
 */
export type LoadClip = (
  samples: Int16Array,
  rate: number,
  onEnd: () => void,
  isCue?: boolean,
) => Clip;
