import {resample} from '@/utils/voiceSound';

import type {Microphone} from './types';

/** Runs beside the page, so that a busy page loses no sound. */
const WORKLET = `registerProcessor('pieces', class extends AudioWorkletProcessor {
  piece = new Int16Array(sampleRate / 10);
  filled = 0;
  process([[samples = []]]) {
    for (const sample of samples) {
      this.piece[this.filled] = Math.max(-1, Math.min(1, sample)) * 32767;
      this.filled += 1;
      if (this.filled === this.piece.length) {
        this.port.postMessage(this.piece);
        this.filled = 0;
      }
    }
    return true;
  }
})`;

export const hasPermission: Microphone['hasPermission'] = async () => {
  try {
    return (await navigator.permissions.query({name: 'microphone'})).state === 'granted';
  } catch {
    // Older browsers ask each time, and do not tell.
    return false;
  }
};

export const askPermission: Microphone['askPermission'] = async () => {
  try {
    if (!(await hasPermission())) {
      const microphone = await navigator.mediaDevices.getUserMedia({audio: true});
      microphone.getTracks().forEach(track => track.stop());
    }
    return true;
  } catch {
    return false;
  }
};

export const openMicrophone: Microphone['openMicrophone'] = async (onPiece, onLost) => {
  const microphone = await navigator.mediaDevices.getUserMedia({audio: true});
  const context = new AudioContext();
  const release = () => {
    microphone.getTracks().forEach(track => track.stop());
    void context.close();
  };
  try {
    const address = URL.createObjectURL(new Blob([WORKLET], {type: 'text/javascript'}));
    await context.audioWorklet.addModule(address);
    URL.revokeObjectURL(address);
  } catch (error) {
    release();
    throw error;
  }
  const pieces = new AudioWorkletNode(context, 'pieces', {
    numberOfOutputs: 0,
    channelCount: 1,
    channelCountMode: 'explicit',
  });
  pieces.port.onmessage = ({data}: MessageEvent<Int16Array>) =>
    onPiece(resample(data, context.sampleRate));
  context.createMediaStreamSource(microphone).connect(pieces);
  microphone.getTracks().forEach(track => track.addEventListener('ended', onLost));
  return () => {
    // One piece may still be on its way.
    pieces.port.onmessage = null;
    release();
  };
};
