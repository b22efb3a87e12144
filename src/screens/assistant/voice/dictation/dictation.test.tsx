/*
 * Runs dictation and waiting for the name through a small composer, with a simulated recogniser,
 * microphone and clock. Each test starts with the microphone unmuted and dictation on, which the
 * setup reaches by pressing the same controls as a customer. The tests then feed in words or let
 * time pass, and look at the field, the visible texts and whether the microphone is open.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {TextInput} from 'react-native';

import {renderOnScreen} from '@test/renderOnScreen';
import {phoneVoice} from '@test/voice';

import type {SpeechEnd} from '@/device/speech/types';
import {useAudio} from '@/screens/assistant/voice/useAudio';
import {splashScreenAction} from '@/store/splash/splashRequests';

import {useVoiceToText} from './useVoiceToText';
import {WakeWordSign} from './WakeWordSign';

/**
 * Holds the text itself, as dictation reads and writes the same value as typing. `aria-busy` makes
 * `isListening` visible to the tests.
 */
function Composer() {
  const [value, onChangeText] = useState('');
  const audio = useAudio();
  const {isListening, awaitedName, handleVoiceToTextPress, stopListening} = useVoiceToText({
    value,
    onChangeText,
    audio,
  });
  return (
    <>
      {awaitedName && <WakeWordSign name={awaitedName} />}
      <TextInput testID="field" value={value} onChangeText={onChangeText} />
      <TextInput testID="microphone" onPress={handleVoiceToTextPress} aria-busy={isListening} />
      <TextInput
        testID="send"
        onPress={() => {
          // Listening stops before the field is emptied, so that the sentence under way is not
          // written back.
          stopListening();
          onChangeText('');
        }}
      />
    </>
  );
}

/**
 * Each text is all that has been understood so far, not an addition. The recogniser is looked up
 * anew each time, and without one the words are lost silently.
 */
const hear = (...heard: string[]) =>
  heard.forEach(text => act(() => phoneVoice.recogniser()?.onText(text)));
const end = (reason: SpeechEnd) => act(() => phoneVoice.recogniser()?.onEnd(reason));
/**
 * The asynchronous form also lets promises settle between timers; with 0 it does little more than
 * that.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = async (name: string) => {
  fireEvent.press(screen.getByTestId(name));
  await pass(0);
};
const written = () => screen.getByTestId('field').props.value as string;

beforeEach(async () => {
  // Has to come before rendering, or timers started by the first render would run on the real
  // clock.
  jest.useFakeTimers();
  const {store} = renderOnScreen(<Composer />);
  await act(() => store.dispatch(splashScreenAction({})));
  await press('microphone');
  fireEvent.press(screen.getByText('Unmute'));
  await pass(0);
});
afterEach(() => jest.useRealTimers());

it.each([
  ['later words', ['i want', 'i want pizza', 'i want pizza now'], 'i want pizza now'],
  ['words that were corrected', ['book a table', 'book two tables'], 'book two tables'],
])('takes %s in place of the former ones', (_, heard, expected) => {
  hear(...heard);
  expect(written()).toBe(expected);
});

it('writes behind what is written, also after a pause', async () => {
  // The 500 ms outlast the 180 ms before the next recogniser starts. Its words replace only each
  // other, behind "order".
  hear('order');
  end('pause');
  await pass(500);
  hear('two', 'two pizzas');
  expect(written()).toBe('order two pizzas');
  // A recogniser may also fall silent without a word.
  await pass(25_000);
  // After 25 seconds the quiet recogniser has been replaced, the limit being 22, so this word is
  // added instead of replacing "two pizzas".
  hear('please');
  expect(written()).toBe('order two pizzas please');
});

it('leaves the field empty after a message that was sent in the middle of a sentence', async () => {
  hear('two piz');
  // Kept before sending, because a recogniser that was stopped may still deliver its last words.
  const late = phoneVoice.recogniser();
  await press('send');
  act(() => late?.onText('two pizzas'));
  expect(written()).toBe('');
});

it('ends after a minute of silence, and says so', async () => {
  await pass(61_000);
  expect(screen.getByText('Mic is muted')).toBeOnTheScreen();
  expect(screen.getByTestId('microphone', {includeHiddenElements: true})).not.toBeBusy();
});

it('hears its name once nobody dictates, says so, and records what comes then', async () => {
  // During dictation the name is an ordinary word and opens nothing.
  hear('Movaro is a name');
  expect(phoneVoice.isMicrophoneOpen()).toBe(false);
  await press('microphone');
  expect(screen.getByText('Say “Movaro” to talk')).toBeOnTheScreen();

  hear('hey', 'hey movaro');
  // The beep is not recorded.
  expect(phoneVoice.isMicrophoneOpen()).toBe(false);
  // Recording starts only when the clip has ended, and by then no recogniser is listening.
  await act(async () => phoneVoice.endClip());
  expect(phoneVoice.isMicrophoneOpen()).toBe(true);
  expect(phoneVoice.recogniser()).toBeUndefined();
});

it('stays closed once the customer has muted it', async () => {
  await press('microphone');
  fireEvent.press(screen.getByLabelText('Mute the microphone'));
  // Longer than the longest wait between recognisers, 1200 ms, so a restart would show.
  await pass(5000);
  expect(phoneVoice.recogniser()).toBeUndefined();
});
