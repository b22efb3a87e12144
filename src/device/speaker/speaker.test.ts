import type {AudioMode} from 'expo-audio';
import {Platform} from 'react-native';

import {loadClip} from '.';

/** An iPhone's one sound session. Only a mode without options ends that of a microphone. */
const mockSession = {mode: '', others: '', isMute: false};
/** How it stood whenever a clip began or it changed. */
const mockHeard: object[] = [];

jest.unmock('@/device/speaker');
jest.mock('expo-file-system', () => ({
  Paths: {},
  File: class {
    write() {}
    delete() {}
  },
}));
jest.mock('expo-audio', () => ({
  async setAudioModeAsync({playsInSilentMode, interruptionMode}: Partial<AudioMode>) {
    const hasOptions = playsInSilentMode && interruptionMode !== 'doNotMix';
    Object.assign(mockSession, {
      mode: hasOptions ? mockSession.mode : 'default',
      others: interruptionMode,
      isMute: !playsInSilentMode,
    });
    mockHeard.push({...mockSession});
  },
  createAudioPlayer: () => ({
    addListener: () => ({remove() {}}),
    play: () => mockHeard.push({...mockSession}),
    release() {},
  }),
}));

it('is heard aloud, over music, whenever an iPhone has listened', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const load = () => loadClip(new Int16Array(1), 24_000, () => {});
  const play = async (clip: ReturnType<typeof load>) => {
    clip.play();
    await Promise.resolve();
  };
  for (let question = 0; question < 2; question += 1) {
    mockSession.mode = 'measurement';
    const first = load();
    mockHeard.length = 0;
    await play(first);
    const second = load();
    await play(second);
    first.release();
    second.release();
    expect(mockHeard.length).toBeGreaterThan(1);
    mockHeard.forEach(heard =>
      expect(heard).toEqual({mode: 'default', others: 'duckOthers', isMute: false}),
    );
  }
});
