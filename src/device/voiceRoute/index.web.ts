import type {VoiceRoute} from './types';

// A browser's system chooses microphone and loudspeaker.
const unchanged = () => Promise.resolve({applied: false});

export const isVoiceAudioAvailable: VoiceRoute['isVoiceAudioAvailable'] = false;
export const askForHeadset: VoiceRoute['askForHeadset'] = async () => {};
export const configureForSpeakerphone: VoiceRoute['configureForSpeakerphone'] = unchanged;
export const restoreAudioSession: VoiceRoute['restoreAudioSession'] = unchanged;
export const currentAudioRoute: VoiceRoute['currentAudioRoute'] = () => Promise.resolve(null);
export const routeAndroidOutput: VoiceRoute['routeAndroidOutput'] = async () => {};
