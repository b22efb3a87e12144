import type {Ref} from 'react';

export type PlayerRef = {seekTo: (seconds: number) => void};

/** A video without controls that fills its parent. */
export type PlayerProps = {
  ref?: Ref<PlayerRef>;
  source: string;
  isPlaying: boolean;
  muted: boolean;
  loop: boolean;
  resizeMode: 'cover' | 'contain';
  /** The first picture is there. */
  onReady?: () => void;
  /** Some four times a second, both in seconds. */
  onProgress?: (progress: {currentTime: number; duration: number}) => void;
  /** Not while it loops. */
  onEnd?: () => void;
  onError?: () => void;
};
