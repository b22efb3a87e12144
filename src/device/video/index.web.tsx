import {useEffect, useImperativeHandle, useRef} from 'react';

import type {PlayerProps} from './types';

/** A browser refuses sound before the first tap: the video then runs silently. */
function play(video: HTMLVideoElement) {
  // Other refusals are a pause that came first, or a failure that the element reports itself.
  video.play().catch((refusal: unknown) => {
    if (refusal instanceof DOMException && refusal.name === 'NotAllowedError' && !video.muted) {
      video.muted = true;
      play(video);
    }
  });
}

/** The browser's own element: the package's player leaves each refused `play()` uncaught. */
export function Player({ref, source, isPlaying, muted, loop, resizeMode, ...told}: PlayerProps) {
  const video = useRef<HTMLVideoElement>(null);
  useImperativeHandle(ref, () => ({
    seekTo: seconds => {
      if (video.current) {
        video.current.currentTime = seconds;
      }
    },
  }));
  useEffect(() => {
    if (video.current && isPlaying) {
      play(video.current);
    } else {
      video.current?.pause();
    }
  }, [isPlaying, source]);

  return (
    // oxlint-disable-next-line jsx-a11y/media-has-caption -- the back end has no captions
    <video
      ref={video}
      src={source}
      muted={muted}
      loop={loop}
      playsInline
      disablePictureInPicture
      onLoadedData={() => told.onReady?.()}
      onTimeUpdate={({currentTarget: {currentTime, duration}}) =>
        duration > 0 && told.onProgress?.({currentTime, duration})
      }
      onEnded={() => told.onEnd?.()}
      onError={() => told.onError?.()}
      style={{position: 'absolute', width: '100%', height: '100%', objectFit: resizeMode}}
    />
  );
}
