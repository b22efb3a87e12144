import {AudioModule, RecordingPresets} from 'expo-audio';
import {
  DeviceEventEmitter,
  type EmitterSubscription,
  PermissionsAndroid,
  Platform,
} from 'react-native';
import inCall from 'react-native-incall-manager';

import {wait} from '@/utils/wait';

import {inTurn} from '../permissions/inTurn';
import {conversation} from './conversation';
import type {VoiceRoute} from './types';

/** How the two systems call microphones that are not the phone's own. */
const EXTERNAL = /bluetooth|headset|wired|usb/i;

const isAndroid = Platform.OS === 'android';
/** For Android to find a Bluetooth headset. */
const SEARCH_MS = 300;

/** The package's own hook puts a system's options beside the others; a recorder made by hand needs them so. */
const RECORDING = {...RecordingPresets.LOW_QUALITY, ...RecordingPresets.LOW_QUALITY.ios};

let devices: EmitterSubscription | undefined;
/** What an Android phone can be heard through. It tells only when that changes. */
let available = '';

export const isVoiceAudioAvailable: VoiceRoute['isVoiceAudioAvailable'] = true;

/** Without force the system decides. */
const forceLoudspeaker = (isForced: boolean) =>
  // Against its types, null clears the force; false would force the earpiece.
  inCall.setForceSpeakerphoneOn(isForced || (null as unknown as boolean));

const ANDROID_12 = 31;
let consent: Promise<unknown> | undefined;

export const askForHeadset: VoiceRoute['askForHeadset'] = async () => {
  if (Platform.OS === 'android' && Platform.Version >= ANDROID_12) {
    const {BLUETOOTH_CONNECT} = PermissionsAndroid.PERMISSIONS;
    consent ??= inTurn(() => PermissionsAndroid.request(BLUETOOTH_CONNECT));
    await consent.catch(() => {});
  }
};

export const configureForSpeakerphone: VoiceRoute['configureForSpeakerphone'] = async () => {
  conversation.isUnderWay = true;
  devices ??= DeviceEventEmitter.addListener(
    'onAudioDeviceChanged',
    ({availableAudioDeviceList = ''}: {availableAudioDeviceList?: string}) => {
      const isNew = !EXTERNAL.test(available);
      available = availableAudioDeviceList;
      // While it is forced to be loud, Android takes no headset. It reports once more after this.
      if (isNew && EXTERNAL.test(available)) {
        forceLoudspeaker(false);
      }
    },
  );
  // Before this, the loudspeaker cannot be forced. Android's video calls are loud also without force: so
  // is this one when a headset has gone.
  inCall.start({media: isAndroid ? 'video' : 'audio'});
  if (isAndroid) {
    await wait(SEARCH_MS);
  }
  await routeAndroidOutput();
  return {applied: true};
};

async function microphoneInUse(): Promise<string> {
  if (isAndroid) {
    return available;
  }
  const recorder = new AudioModule.AudioRecorder(RECORDING);
  try {
    return (await recorder.getCurrentInput()).type;
  } finally {
    recorder.release();
  }
}

async function hasHeadset() {
  // Also headphones without a microphone. The answer comes when `start` is done: asked for its microphone
  // before that, an iPhone may name its own one, and keep to it.
  const {isWiredHeadsetPluggedIn} = await inCall.getIsWiredHeadsetPluggedIn();
  return isWiredHeadsetPluggedIn || EXTERNAL.test(await microphoneInUse());
}

export const routeAndroidOutput: VoiceRoute['routeAndroidOutput'] = async () => {
  const isForced = !(await hasHeadset().catch(() => true));
  // The customer may have hung up meanwhile.
  if (conversation.isUnderWay) {
    forceLoudspeaker(isForced);
  }
};

export const currentAudioRoute: VoiceRoute['currentAudioRoute'] = async () => {
  const type = await microphoneInUse();
  return type ? {hasExternalMic: EXTERNAL.test(type), inputs: [{type}]} : null;
};

export const restoreAudioSession: VoiceRoute['restoreAudioSession'] = async () => {
  conversation.isUnderWay = false;
  devices?.remove();
  devices = undefined;
  available = '';
  forceLoudspeaker(false);
  inCall.stop();
  return {applied: true};
};
