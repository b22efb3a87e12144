import type {CallPeer, VoiceCall} from './types';

export const voiceCall: VoiceCall = {
  createPeer: options => new RTCPeerConnection(options) as unknown as CallPeer,
  openMicrophone: () =>
    navigator.mediaDevices.getUserMedia({
      audio: {echoCancellation: true, noiseSuppression: true, autoGainControl: true},
    }),
  playVoice(voice) {
    const player = new Audio();
    // A stream of our own: the other side may send its voice without one.
    player.srcObject = new MediaStream([voice as unknown as MediaStreamTrack]);
    // A browser may refuse until the page is touched; a call begins with a touch.
    player.play().catch(() => {});
    return () => {
      player.srcObject = null;
    };
  },
};
