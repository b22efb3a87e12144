import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {AppState} from 'react-native';
import {Provider} from 'react-redux';

import {speechOf} from '@dev-backend/assistant/spoken/speechOf';
import {phoneVoice} from '@test/voice';

import {useWebsocket} from '@/screens/assistant/session/useWebsocket';
import {initChatAction} from '@/store/movaroAI/chatRequests';
import store from '@/store/store';
import {joinSamples, VOICE_RATE} from '@/utils/voiceSound';

import {useAudio} from './useAudio';

const TENTH = VOICE_RATE / 10;
const talk = (seconds: number, loudness = 0.1) => {
  for (let piece = 0; piece < seconds * 10; piece += 1) {
    const sample = (_: number, index: number) => Math.sin(index) * loudness * 46_000;
    act(() => phoneVoice.say(new Int16Array(TENTH).map(sample)));
  }
};
const record = async (options: Parameters<typeof useAudio>[0] = {}) => {
  const hook = renderHook(() => useAudio(options));
  await act(() => hook.result.current.startRecording());
  return hook;
};

it('gives what was said, and closes the microphone', async () => {
  const {result} = await record();
  talk(1);
  expect(result.current).toMatchObject({isRecording: true, frequencies: {length: 30}});
  const samples = await act(() => result.current.stopRecording());
  expect(samples).toHaveLength(VOICE_RATE);
  expect(result.current).toMatchObject({isRecording: false, frequencies: []});
  expect(phoneVoice.isMicrophoneOpen()).toBe(false);
  expect(await act(() => result.current.stopRecording())).toBeNull();
});

it.each<[string, (audio: ReturnType<typeof useAudio>, leave: () => void) => unknown]>([
  ['a tap that was no word', ({stopRecording}) => stopRecording()],
  ['a call', () => phoneVoice.takeMicrophone()],
  ['leaving the page', (_, leave) => leave()],
])('closes the microphone and sends nothing after %s', async (_, end) => {
  const onRecordingAutoStop = jest.fn();
  const {result, unmount} = await record({onRecordingAutoStop});
  talk(0.1);
  const stopped = await act(async () => end(result.current, unmount));
  expect(stopped ?? null).toBeNull();
  expect(phoneVoice.isMicrophoneOpen()).toBe(false);
  expect(onRecordingAutoStop).not.toHaveBeenCalled();
});

it('does not open the microphone for a customer who has let go before', async () => {
  const {result} = renderHook(() => useAudio());
  await act(async () => {
    const started = result.current.startRecording();
    expect(await result.current.stopRecording()).toBeNull();
    await started;
  });
  expect(phoneVoice.isMicrophoneOpen()).toBe(false);
  expect(result.current.isRecording).toBe(false);
});

it('records once Android, which hides the app to ask for the microphone, has its answer', async () => {
  const app = AppState as {currentState: string};
  const changes = jest.spyOn(AppState, 'addEventListener');
  const {result} = renderHook(() => useAudio());
  const become = (state: 'active' | 'background') =>
    act(() => {
      app.currentState = state;
      changes.mock.calls.forEach(([, tell]) => tell(state));
    });
  act(() => void result.current.startRecording());
  become('background');
  become('active');
  await act(async () => {});
  expect(phoneVoice.isMicrophoneOpen()).toBe(true);
  become('background');
  expect(phoneVoice.isMicrophoneOpen()).toBe(false);
  become('active');
});

it.each([
  {name: 'a pause', options: {}, speech: 2, isOver: true},
  {name: 'a pause of somebody who holds', options: {disableSilenceDetection: true}, speech: 2},
  {name: 'its limit', options: {disableSilenceDetection: true}, speech: 15, isOver: true},
])('ends by itself, or not, after $name', async ({options, speech, isOver = false}) => {
  const onRecordingAutoStop = jest.fn();
  const {result} = await record({...options, onRecordingAutoStop});
  talk(speech);
  talk(2, 0);
  expect(onRecordingAutoStop).toHaveBeenCalledTimes(isOver ? 1 : 0);
  expect(result.current.isRecording).toBe(!isOver);
});

it.each([
  {name: 'a quiet microphone', voice: 0.007, room: 0.0005},
  {name: 'other people who talk', voice: 0.07, room: 0.006},
])('hears somebody out, and then ends, with $name', async ({voice, room}) => {
  const {result} = await record();
  talk(0.3, 0.0005);
  talk(3, voice);
  for (let word = 0; word < 5; word += 1) {
    talk(0.5, room);
    talk(0.3, voice);
  }
  expect(result.current.isRecording).toBe(true);
  talk(2, room);
  expect(result.current.isRecording).toBe(false);
});

it('ends soon after a short word, though the microphone gave nothing as it opened', async () => {
  const {result} = await record();
  talk(0.1, 0);
  talk(0.3, 0.003);
  talk(0.5, 0.08);
  talk(3, 0.003);
  expect(result.current.isRecording).toBe(false);
});

it('speaks a long answer once, in its order, and the next from its first word', async () => {
  const wrapper = ({children}: {children: ReactNode}) => (
    <Provider store={store}>{children}</Provider>
  );
  const session = await store.dispatch(initChatAction()).unwrap();
  const {result} = renderHook(
    () => {
      const audio = useAudio();
      const chat = useWebsocket({
        ...session,
        onAudioChunk: audio.addAudioChunk,
        onAudioDone: audio.finishPlayback,
      });
      return {audio, chat};
    },
    {wrapper},
  );
  for (const [question, sentence] of [
    ['count to twenty', 'numbers'],
    ['say something', 'done'],
  ] as const) {
    phoneVoice.played.length = 0;
    act(() => result.current.chat.sendTextMessage(question));
    const expected = speechOf(sentence, 0);
    await waitFor(() => expect(result.current.audio.isPlaying).toBe(true));
    await waitFor(() => {
      act(() => phoneVoice.endClip());
      expect(joinSamples(phoneVoice.played)).toHaveLength(expected.length);
      expect(result.current.audio.isPlaying).toBe(false);
    });
    expect(joinSamples(phoneVoice.played)).toEqual(expected);
  }
});
