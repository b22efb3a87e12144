import {configureForSpeakerphone, currentAudioRoute} from '@/device/voiceRoute';

import {warnTagged} from './log';

/** What the voice service has to know of the microphone. */
export const buildAudioInputConfig = (isExternal: boolean) => ({
  noise_reduction: isExternal ? {type: 'near_field'} : null,
  transcription: {model: 'gpt-4o-transcribe', prompt: ''},
  turn_detection: {
    type: 'server_vad',
    threshold: isExternal ? 0.55 : 0.2,
    prefix_padding_ms: 500,
    silence_duration_ms: 700,
    create_response: true,
    interrupt_response: true,
  },
});

/** Android's numbers: wired headset and headphones, Bluetooth for calls and for music, USB. */
const HEADSETS = [3, 4, 7, 8, 22];
/** An iPhone calls a headset with a cable "MicrophoneWired". */
const isHeadset = (type: unknown) =>
  typeof type === 'number'
    ? HEADSETS.includes(type)
    : /bluetooth|headset|wired/i.test(String(type));

/** Prepares the phone for a conversation, and tells which microphone it has. */
export async function prepareAudio() {
  await configureForSpeakerphone().catch((error: Error) =>
    warnTagged('audio-session-FAILED', error.message),
  );
  const route = await currentAudioRoute().catch(() => null);
  return {
    hasExternalMic: route?.hasExternalMic === true,
    input: buildAudioInputConfig(isHeadset(route?.inputs?.[0]?.type)),
  };
}
