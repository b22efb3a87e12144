import type {CallPeer} from '@/device/voiceCall/types';

import {warn} from './log';

/** Speech in one channel, mended where packets are lost, and never paused. */
const SPEECH = {
  stereo: '0',
  'sprop-stereo': '0',
  useinbandfec: '1',
  usedtx: '0',
  maxaveragebitrate: '48000',
  maxplaybackrate: '48000',
  cbr: '0',
};
const KILOBITS = 64;

const OPUS = /a=rtpmap:(\S+)\s+opus\/48000(?:\/2)?/i;

const write = (parameters: Record<string, string>) =>
  Object.entries(parameters)
    .map(([key, value]) => (value ? `${key}=${value}` : key))
    .join(';');

function read(line: string): Record<string, string> {
  const parts = line.split(';').map(part => {
    const [key = '', value = ''] = part.split('=');
    return [key.trim(), value.trim()] as const;
  });
  return Object.fromEntries(parts.filter(([key]) => key !== ''));
}

/** Fits the offer of a call to speech over a phone's network. */
export function tuneOpusInSdp(sdp: string): string {
  const type = OPUS.exec(sdp)?.[1];
  if (!type) {
    return sdp;
  }
  const format = `a=fmtp:${type} `;
  const given = sdp.split(/\r?\n/);
  const hasFormat = given.some(line => line.startsWith(format));
  const lines = given.flatMap(line => {
    if (line.startsWith(format)) {
      return format + write({...read(line.slice(format.length)), ...SPEECH});
    }
    return !hasFormat && OPUS.exec(line)?.[1] === type ? [line, format + write(SPEECH)] : line;
  });
  const audio = lines.findIndex(line => line.startsWith('m=audio '));
  if (audio >= 0 && !lines.some(line => line.startsWith('b=AS:'))) {
    const after = lines[audio + 1]?.startsWith('c=') ? audio + 2 : audio + 1;
    lines.splice(after, 0, `b=AS:${KILOBITS}`);
  }
  return lines.join('\r\n');
}

/** Without it a sender starts low and sounds muffled. */
export async function applySenderAudioBitrate(peer: CallPeer) {
  try {
    for (const sender of peer.getSenders()) {
      if (sender.track?.kind === 'audio' && sender.getParameters) {
        const parameters = sender.getParameters();
        const encodings = parameters.encodings?.length ? parameters.encodings : [{}];
        parameters.encodings = encodings.map(encoding =>
          Object.assign(encoding, {
            maxBitrate: KILOBITS * 1000,
            networkPriority: 'high',
            priority: 'high',
          }),
        );
        await sender.setParameters(parameters);
      }
    }
  } catch (error) {
    warn(`Could not raise audio sender bitrate: ${(error as Error).message}`);
  }
}
