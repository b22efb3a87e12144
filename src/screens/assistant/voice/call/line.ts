import type {CallChannel, CallPeer, CallStream, CallTrack} from '@/device/voiceCall/types';

/** Everything that one attempt to call holds open. */
export type Line = {
  /** Aborted with the line, so that whatever still waits for an answer gives up. */
  end: AbortController;
  microphone?: CallStream;
  peer?: CallPeer;
  channel?: CallChannel;
  /** The one track of the other side that is heard. */
  voice?: CallTrack;
  silence?: () => void;
};

const quietly = (step: () => unknown) => {
  try {
    step();
  } catch {
    // It was closed already.
  }
};

export const closeMicrophone = ({microphone}: Line) =>
  microphone?.getTracks().forEach(track => quietly(() => track.stop()));

export function hangUp(line: Line) {
  const {end, microphone, channel, peer, silence} = line;
  end.abort();
  closeMicrophone(line);
  quietly(() => microphone?.release?.());
  quietly(() => silence?.());
  quietly(() => channel?.close());
  quietly(() => peer?.close());
}

/** Gives false when the line is not open. */
export function sendOn(line: Line | null, event: object): boolean {
  if (line?.channel?.readyState !== 'open') {
    return false;
  }
  line.channel.send(JSON.stringify(event));
  return true;
}

export function setMicrophone(line: Line | null, isOn: boolean) {
  line?.microphone?.getAudioTracks().forEach(track => {
    track.enabled = isOn;
  });
}

type TrackEvent = {track: CallTrack | null; streams: readonly CallStream[]};

/** The other side may send several tracks: the first one is heard, all others are silenced. */
export function chooseVoice(line: Line, {track, streams: [stream]}: TrackEvent): boolean {
  if (track?.kind !== 'audio' || track.id === line.voice?.id) {
    return false;
  }
  const isFirst = !line.voice;
  line.voice ??= track;
  const received = line.peer?.getReceivers().map(receiver => receiver.track) ?? [];
  for (const one of [track, ...received, ...(stream?.getAudioTracks() ?? [])]) {
    if (one?.kind === 'audio' && one.id !== line.voice.id) {
      one.enabled = false;
    }
  }
  return isFirst;
}
