import {
  AudioModule,
  getRecordingPermissionsAsync,
  requestRecordingPermissionsAsync,
} from 'expo-audio';
import {Platform} from 'react-native';

import {resample, VOICE_RATE} from '@/utils/voiceSound';

import {inTurn} from '../permissions/inTurn';
import {restVideos} from '../video/rest';
import type {Microphone} from './types';

/** A call leaves the stream open, but silent or without news. */
const LOST_MS = 1500;

export const hasPermission: Microphone['hasPermission'] = () =>
  getRecordingPermissionsAsync().then(
    ({granted}) => granted,
    () => false,
  );

export const askPermission: Microphone['askPermission'] = () =>
  inTurn(requestRecordingPermissionsAsync).then(
    ({granted}) => granted,
    () => false,
  );

export const openMicrophone: Microphone['openMicrophone'] = async (onPiece, onLost) => {
  // A video that begins, ends or repeats takes an iPhone's microphone away, even a silent one.
  const letVideosGoOn = Platform.OS === 'ios' ? await restVideos() : () => {};
  const stream = new AudioModule.AudioStream({
    sampleRate: VOICE_RATE,
    channels: 1,
    encoding: 'int16',
  });
  let watch: ReturnType<typeof setTimeout>;
  const rewind = () => {
    clearTimeout(watch);
    watch = setTimeout(onLost, LOST_MS);
  };
  const pieces = stream.addListener('audioStreamBuffer', ({data, sampleRate}) => {
    const samples = new Int16Array(data);
    // A real microphone is never without any noise.
    if (samples.some(sample => sample !== 0)) {
      rewind();
    }
    onPiece(resample(samples, sampleRate));
  });
  const close = () => {
    clearTimeout(watch);
    pieces.remove();
    stream.stop();
    stream.release();
    letVideosGoOn();
  };
  try {
    await stream.start();
    rewind();
  } catch (error) {
    close();
    throw error;
  }
  return close;
};
