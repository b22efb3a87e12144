import {mediaDevices, RTCPeerConnection} from 'react-native-webrtc';

import type {CallPeer, VoiceCall} from './types';

const CLEAN = {echoCancellation: true, noiseSuppression: true, autoGainControl: true};

export const voiceCall: VoiceCall = {
  createPeer: options => new RTCPeerConnection(options) as unknown as CallPeer,
  openMicrophone: () => mediaDevices.getUserMedia({audio: CLEAN, video: false}),
  // A phone plays the tracks of a call by itself.
  playVoice: () => () => {},
};
