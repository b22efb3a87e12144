import {afterScrolling} from '../scrolling';
import type {TakeFrame} from './types';

const next = (video: HTMLVideoElement, event: 'loadeddata' | 'seeked') =>
  new Promise((resolve, reject) => {
    video.addEventListener(event, resolve);
    video.addEventListener('error', () => reject(new Error('The video cannot be loaded')));
  });

/** Fails for a video whose host does not let other sites read it. */
export const takeFrame: TakeFrame = async (source, {timeStamp, maxWidth, maxHeight}) => {
  await afterScrolling();
  const video = document.createElement('video');
  Object.assign(video, {crossOrigin: 'anonymous', muted: true, preload: 'auto', src: source});
  try {
    await next(video, 'loadeddata');
    // Until it has sought once, a video outside the page may draw as black.
    video.currentTime += timeStamp / 1000;
    await next(video, 'seeked');
    await afterScrolling();
    const scale = Math.min(1, maxWidth / video.videoWidth, maxHeight / video.videoHeight);
    const canvas = document.createElement('canvas');
    canvas.width = video.videoWidth * scale;
    canvas.height = video.videoHeight * scale;
    canvas.getContext('2d')?.drawImage(video, 0, 0, canvas.width, canvas.height);
    return canvas.toDataURL('image/jpeg', 0.8);
  } finally {
    video.removeAttribute('src');
    video.load();
  }
};
