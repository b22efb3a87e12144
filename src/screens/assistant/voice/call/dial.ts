import {STUN_SERVERS} from '@/constants/buildSettings';
import {keepScreenOn} from '@/device/keepAwake';
import {voiceCall} from '@/device/voiceCall';
import {routeAndroidOutput} from '@/device/voiceRoute';
import {jsonText, opaque} from '@/records/shape';

import {prepareAudio} from './audioProfile';
import {chooseVoice, type Line, sendOn, setMicrophone} from './line';
import {warnTagged} from './log';
import {applySenderAudioBitrate, tuneOpusInSdp} from './opus';

const ICE_POOL = 4;
const CHANNEL = 'oai-events';
const ANSWER_MS = 15_000;

export type Dialling = {
  askForMicrophone: () => Promise<boolean>;
  onPermissionGranted?: () => void;
  requestToken: () => Promise<{token: string; url?: string}>;
  /** The customer may mute, or turn the voice off, while the line is being opened. */
  isMuted: () => boolean;
  isSoundOn: () => boolean;
  onProfile: (profile: {hasExternalMic: boolean}) => void;
  onConnectionState: (state: string) => void;
  onEvent: (event: Record<string, unknown>) => void;
};

/** The customer does not let the app hear them. */
export class MicrophoneRefused extends Error {}

/** Opens a line to the voice. Stops at the next step once the line has been hung up. */
export async function dial(line: Line, options: Dialling) {
  const {signal} = line.end;
  const check = () => {
    if (signal.aborted) {
      throw new Error('The line has been hung up.');
    }
  };
  const isAllowed = await options.askForMicrophone();
  check();
  if (!isAllowed) {
    throw new MicrophoneRefused('Microphone permission denied');
  }
  options.onPermissionGranted?.();
  check();
  const {token, url} = await options.requestToken();
  check();
  line.microphone = await voiceCall.openMicrophone();
  check();
  setMicrophone(line, !options.isMuted());
  const {hasExternalMic, input} = await prepareAudio();
  check();
  options.onProfile({hasExternalMic});
  keepScreenOn(true);

  const peer = voiceCall.createPeer({
    iceServers: STUN_SERVERS.map(urls => ({urls})),
    iceCandidatePoolSize: ICE_POOL,
  });
  line.peer = peer;
  peer.addEventListener('connectionstatechange', () =>
    options.onConnectionState(peer.connectionState),
  );
  for (const track of line.microphone.getTracks()) {
    peer.addTrack(track, line.microphone);
  }
  // The customer may have tapped in the meantime.
  setMicrophone(line, !options.isMuted());
  peer.addEventListener('track', event => {
    const {track} = event;
    // The phone may have gone back to the earpiece by the time that the voice begins, or returns.
    track?.addEventListener('unmute', () => void routeAndroidOutput());
    if (track && !signal.aborted && chooseVoice(line, event)) {
      track.enabled = options.isSoundOn();
      line.silence = voiceCall.playVoice(track);
      void routeAndroidOutput();
    }
  });
  openChannel(line, {input, onEvent: options.onEvent});

  const offer = await peer.createOffer();
  check();
  const sdp = tuneOpusInSdp(offer.sdp ?? '');
  await peer.setLocalDescription({type: 'offer', sdp});
  check();
  if (!url) {
    throw new Error('Invalid realtime session: missing calls URL from token endpoint');
  }
  const answer = await exchangeSdp({url, token}, sdp, signal);
  check();
  await peer.setRemoteDescription({type: 'answer', sdp: answer});
  await applySenderAudioBitrate(peer);
}

type ChannelOptions = Pick<Dialling, 'onEvent'> & {input: object};

/** Events go both ways on it. It is part of the offer. */
function openChannel(line: Line, {input, onEvent}: ChannelOptions) {
  const channel = line.peer?.createDataChannel(CHANNEL);
  line.channel = channel;
  channel?.addEventListener('open', () => {
    try {
      sendOn(line, {type: 'session.update', session: {type: 'realtime', audio: {input}}});
    } catch (error) {
      warnTagged('session-update-FAILED', (error as Error).message);
    }
  });
  channel?.addEventListener('message', ({data}) => {
    const event = jsonText(opaque).read(data);
    if (event && !line.end.signal.aborted) {
      onEvent(event);
    }
  });
}

/** Posts the offer of a call, and gives the other side's answer. */
async function exchangeSdp(
  {url, token}: {url: string; token: string},
  offer: string,
  signal: AbortSignal,
): Promise<string> {
  const limit = new AbortController();
  const giveUp = () => limit.abort();
  const timer = setTimeout(giveUp, ANSWER_MS);
  signal.addEventListener('abort', giveUp);
  try {
    const response = await fetch(url, {
      method: 'POST',
      headers: {Authorization: `Bearer ${token}`, 'Content-Type': 'application/sdp'},
      body: offer,
      signal: limit.signal,
    });
    const words = await response.text();
    if (!response.ok) {
      throw new Error(`OpenAI SDP exchange failed: ${response.status} - ${words}`);
    }
    return words;
  } finally {
    clearTimeout(timer);
    signal.removeEventListener('abort', giveUp);
  }
}
