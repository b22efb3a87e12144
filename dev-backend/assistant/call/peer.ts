import {
  MediaStream,
  MediaStreamTrack,
  type RTCDataChannel,
  RTCPeerConnection,
  RTCRtpCodecParameters,
  RTCRtpHeaderExtensionParameters,
  RTP_EXTENSION_URI,
  RtpHeader,
  RtpPacket,
} from 'werift';

import {TELEPHONE_RATE} from '@dev-backend/assistant/spoken/telephone';

import type {Params} from '@/records/common';
import {jsonText, opaque} from '@/records/shape';

import {type Hearing, hearing, SILENCE} from './hearing';

const TELEPHONE = new RTCRtpCodecParameters({
  mimeType: 'audio/PCMU',
  clockRate: TELEPHONE_RATE,
  channels: 1,
  payloadType: 0,
});
const LOUDNESS = RTP_EXTENSION_URI.audioLevelIndication;

const PACKET_MS = 20;
const SAMPLES_PER_MS = TELEPHONE_RATE / 1000;
const PACKET = PACKET_MS * SAMPLES_PER_MS;

export type Talk = {
  /** An event for the app. */
  tell: (event: {type: string} & Params) => void;
  /** Plays `telephoneSpeechOf` a sentence. Whatever still plays stops; without speech it falls silent. */
  say: (speech?: Buffer) => Promise<void>;
  /** What the customer has begun to say does not count. */
  forget: () => void;
};

/** Who answers the call. */
export type Assistant = {
  onOpen: (talk: Talk) => void;
  /** An event of the app. */
  onEvent: (event: Params, talk: Talk) => void;
  /** The customer begins to speak, or has ended. */
  onVoice: (isSpeaking: boolean, talk: Talk) => void;
  onEnd: () => void;
};

/** Answers the offer of a call. Nothing else is exchanged: the offer may name no address at all. */
export async function answerCall(offer: string, assistant: Assistant) {
  const peer = new RTCPeerConnection({
    // Without this the package asks a public server.
    iceServers: [],
    iceAdditionalHostAddresses: ['127.0.0.1'],
    codecs: {audio: [TELEPHONE], video: []},
    headerExtensions: {audio: [new RTCRtpHeaderExtensionParameters({uri: LOUDNESS})]},
  });
  const voice = new MediaStreamTrack({kind: 'audio'});
  peer.addTrack(voice, new MediaStream([voice]));

  let channel: RTCDataChannel | undefined;
  let ear: Hearing | undefined;
  const callStart = Date.now();
  let sequenceNumber = 0;
  let turn = 0;
  const talk: Talk = {
    tell: event => {
      if (channel?.readyState === 'open') {
        channel.send(JSON.stringify(event));
      }
    },
    say: async (speech = Buffer.alloc(0)) => {
      turn += 1;
      const mine = turn;
      const start = Date.now();
      for (let at = 0; at < speech.length; at += PACKET) {
        // A timer alone would fall behind.
        const wait = start + at / SAMPLES_PER_MS - Date.now();
        if (wait > 0) {
          await new Promise(resolve => setTimeout(resolve, wait));
        }
        if (mine !== turn || peer.connectionState !== 'connected') {
          return;
        }
        const timestamp = (start - callStart) * SAMPLES_PER_MS + at;
        const header = new RtpHeader({sequenceNumber, timestamp, marker: at === 0});
        voice.writeRtp(new RtpPacket(header, speech.subarray(at, at + PACKET)));
        sequenceNumber = (sequenceNumber + 1) % 2 ** 16;
      }
    },
    forget: () => ear?.forget(),
  };

  peer.onDataChannel.subscribe(opened => {
    channel = opened;
    opened.onMessage.subscribe(sent => {
      const event = jsonText(opaque).read(String(sent));
      if (event) {
        assistant.onEvent(event, talk);
      }
    });
    // It does not take anything before.
    opened.onopen = () => assistant.onOpen(talk);
  });
  peer.onTrack.subscribe(microphone => {
    ear = hearing(isSpeaking => assistant.onVoice(isSpeaking, talk));
    microphone.onReceiveRtp.subscribe((_, extensions) => {
      // 0 is the loudest.
      const loudness = extensions?.[LOUDNESS] as {level: number} | undefined;
      ear?.hear(loudness?.level ?? SILENCE);
    });
  });

  peer.connectionStateChange.subscribe(state => {
    // A caller who hangs up is missed after half a minute. Until then the call keeps its ports.
    if (state === 'failed') {
      void peer.close();
    } else if (state === 'closed') {
      assistant.onEnd();
    }
  });

  await peer.setRemoteDescription({type: 'offer', sdp: offer});
  await peer.setLocalDescription(await peer.createAnswer());
  return {answer: peer.localDescription?.sdp ?? '', hangUp: () => peer.close()};
}
