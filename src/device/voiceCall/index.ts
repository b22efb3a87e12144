import {mediaDevices, RTCPeerConnection} from 'react-native-webrtc';

import type {CallPeer, VoiceCall} from './types';

export const voiceCall: VoiceCall = {
  createPeer: options => new RTCPeerConnection(options) as unknown as CallPeer,
  openMicrophone: () => mediaDevices.getUserMedia({audio: true}),
  // A phone plays the tracks of a call by itself.
  playVoice: () => () => {},
};
