import type {VideoThumbnail} from 'expo-video';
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
  /** How much a phone loads ahead; a browser decides for itself. */
  buffer?: BufferConfig;
  /** The first picture is there. */
  onReady?: () => void;
  /** Some four times a second, both in seconds. */
  onProgress?: (progress: {currentTime: number; duration: number}) => void;
  /** Not while it loops. */
  onEnd?: () => void;
  onError?: () => void;
};

export type BufferConfig = {
  maxBufferMs: number;
  /** What has to be there before the video starts. */
  bufferForPlaybackMs: number;
};

/** One picture of a video, for `Picture`: an address in a browser, a bitmap on a phone. */
export type Frame = string | VideoThumbnail;

export type FrameConfig = {
  /** In milliseconds. */
  timeStamp: number;
  maxWidth: number;
  maxHeight: number;
};

export type TakeFrame = (source: string, config: FrameConfig) => Promise<Frame>;
