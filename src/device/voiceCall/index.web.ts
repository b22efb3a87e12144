import type {CallPeer, VoiceCall} from './types';

export const voiceCall: VoiceCall = {
  createPeer: options => new RTCPeerConnection(options) as unknown as CallPeer,
  openMicrophone: () =>
    navigator.mediaDevices.getUserMedia({
      audio: {echoCancellation: true, noiseSuppression: true, autoGainControl: true},
    }),
  playVoice(stream) {
    const player = new Audio();
    player.srcObject = stream as unknown as MediaStream;
    // A browser may refuse until the page is touched; a call begins with a touch.
    player.play().catch(() => {});
    return () => {
      player.srcObject = null;
    };
  },
};
